namespace KestroGames.Varnquist.View.Components;

/// <summary>The buckle or a pouch of the belt, with the encounter that it holds.</summary>
public sealed class ExpeditionsEncounterLogEntry : Component
{
    [Bound] KestroButton button = null!;
    [Bound] Image background = null!;
    [Bound] Image encounterImage = null!;

    Action? onClicked;

    public Sprite? FullSprite { get; set; }
    public Sprite? EmptySprite { get; set; }

    public void UpdateValues(EncounterID encounter, Action showInfo)
    {
        onClicked = showInfo;
        button.Interactable = encounterImage.Object.Active = encounter != EncounterID.None;
        background.Sprite = button.Interactable ? FullSprite : EmptySprite;
        ExpeditionsViewHelper.SetRoundEncounterImage(encounter, encounterImage);
    }

    public void OnClicked() => onClicked?.Invoke();
}
