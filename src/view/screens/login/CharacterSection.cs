namespace KestroGames.Varnquist.View.Components;

/// <summary>Cards under a common heading that folds them away. The device remembers whether it did.</summary>
public sealed class CharacterSection : Component
{
    const float Margin = 44;

    [Bound] AccordionTab tab = null!;
    [Bound] GridControlDropZone grid = null!;
    [Bound] KestroText countText = null!;

    bool isRead;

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

    /// <summary>Puts the cards in their places and joins the menu, unless it is empty.</summary>
    /// <param name="isAlone">The only section cannot be folded.</param>
    public void JoinMenu(AccordionMenu menu, bool isAlone)
    {
        if (!isRead)
        {
            isRead = true;
            tab.OnExpandedChanged += expanded => Preferences.SetInt(PrefKey, expanded ? 1 : 0);
        }
        tab.Object.Active = Cards.Count > 0;
        if (Cards.Count == 0) return;
        countText.Text = Cards.Count.ToString(CultureInfo.InvariantCulture);
        tab.SetToggleButtonInteractable(!isAlone);
        // How many cards stand beside each other depends on the menu's width.
        tab.Rect.SetParent(menu.Rect, keepWorldPosition: false);
        grid.PositionAll(forceUpdate: true);
        tab.Content.SetSize(1, grid.Rect.Size.Y + Margin);
        var wasExpanded = Preferences.GetInt(PrefKey, 1);
        menu.AddTab(tab, isAlone || wasExpanded == 1);
        if (isAlone) Preferences.SetInt(PrefKey, wasExpanded);
    }
}
