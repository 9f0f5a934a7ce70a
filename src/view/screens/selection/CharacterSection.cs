namespace KestroGames.Varnquist.View.Components;

/// <summary>Cards under a common heading that folds them away. The device remembers whether it did.</summary>
public sealed class CharacterSection : Component
{
    const float Margin = 38;

    [Bound] AccordionTab tab = null!;
    [Bound] GridControlDropZone grid = null!;
    [Bound] KestroText countText = null!;

    bool isFollowed, isRemembered;

    /// <summary>Under which its state is stored.</summary>
    public string PrefKey { get; set; } = "";

    public AccordionTab Tab => tab;
    public GridControlDropZone Grid => grid;
    public List<CharacterSelectButton> Cards { get; } = [];

    public void Add(CharacterSelectButton card)
    {
        Cards.Add(card);
        card.Rect.SetParent(grid.Rect, keepWorldPosition: false);
        card.Rect.SetAsLast();
    }

    /// <summary>Puts the cards in their places and joins the menu.</summary>
    /// <param name="isAlone">The only section cannot be folded.</param>
    /// <param name="remembers">Those of the device are always open, and tell nothing of those of the account.</param>
    public void JoinMenu(AccordionMenu menu, bool isAlone, bool remembers)
    {
        isRemembered = remembers;
        if (!isFollowed) tab.OnExpandedChanged += RememberState;
        isFollowed = true;
        tab.Object.Active = true;
        countText.Text = Cards.Count.ToString(CultureInfo.InvariantCulture);
        tab.SetToggleButtonInteractable(!isAlone);
        // How many cards stand beside each other depends on the menu's width.
        tab.Rect.SetParent(menu.Rect, keepWorldPosition: false);
        grid.PositionAll(forceUpdate: true);
        tab.Content.SetSize(1, grid.Rect.Size.Y + Margin);
        menu.AddTab(tab, isAlone || Preferences.GetInt(PrefKey, 1) == 1);
    }

    void RememberState(bool isExpanded)
    {
        if (isRemembered) Preferences.SetInt(PrefKey, isExpanded ? 1 : 0);
    }
}
