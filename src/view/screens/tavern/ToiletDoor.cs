namespace KestroGames.Varnquist.View.Components;

/// <summary>The tavern's door of which one thinks with respect: whether it opens, and what is new behind it.</summary>
public sealed class ToiletDoor : Component
{
    [Bound] KestroButton toiletButton = null!;
    [Bound] SceneObject toiletBoard = null!;
    [Bound] SceneObject canOpenToiletIndicator = null!;
    [Bound] SceneObject toiletFullLight = null!;
    [Bound] Image toiletHighlightLight = null!;

    public static ItemIdentifier ToiletKeyIdentifier { get; } = new(ItemType.Key, 20);

    public Component Highlight => toiletHighlightLight;

    static bool CanUnlock(GameModel model) => model.Tavern.Aura == 0 && model.Players.Own.OwnInventory.HasItemOfType(ToiletKeyIdentifier);

    /// <summary>Points the door out to a player who has just come in with its key.</summary>
    public void ShowKey(GameModel model) => canOpenToiletIndicator.Active = CanUnlock(model);

    public void Show(GameModel model)
    {
        toiletFullLight.Active = model.Tavern.SacrificesRemaining < 1;
        toiletBoard.Active = toiletButton.Interactable = CanUnlock(model)
            || (Restrictions.HasToilet(model) && Restrictions.HasLevel(model, Restrictions.ToiletTutorialLevel));
    }
}
