/*
 * Shows one slot of the log as full or empty and reports clicks on it. UpdateValues does all the
 * work and remembers the encounter, so that the next call can tell a change from a mere refresh.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The buckle or a pouch of the belt, with the encounter that it holds.</summary>
public sealed class ExpeditionsEncounterLogEntry : Component
{
    const float JoltStrength = 0.25f;
    const double JoltSeconds = 0.4;

    [Bound] KestroButton button = null!;
    [Bound] Image background = null!;
    [Bound] Image encounterImage = null!;

    Action? onClicked;
    EncounterID held;

    public Sprite? FullSprite { get; set; }
    public Sprite? EmptySprite { get; set; }

    public void UpdateValues(EncounterID encounter, Action showInfo)
    {
        onClicked = showInfo;
        button.Interactable = encounterImage.Object.Active = encounter != EncounterID.None;
        background.Sprite = button.Interactable ? FullSprite : EmptySprite;
        ExpeditionsViewHelper.SetRoundEncounterImage(encounter, encounterImage);
        // Compared before held is overwritten; a repeated update with the same encounter therefore
        // stays still.
        if (encounter != held) Jolt();
        held = encounter;
    }

    /// <summary>Something new has dropped in.</summary>
    void Jolt()
    {
        // Finishes a running punch first, so that the new one starts from the resting scale.
        Tween.CompleteAll(encounterImage.Rect);
        encounterImage.Rect.PunchScale(new(JoltStrength), JoltSeconds, vibrato: 5);
    }

    public void OnClicked() => onClicked?.Invoke();
}
