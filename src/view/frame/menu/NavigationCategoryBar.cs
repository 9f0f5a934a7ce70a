/*
 * Shows the sections of one category on a fixed set of reused buttons. Init must come first, as it
 * hands over the buttons, the builder and the blocking rule, and DisplayCategory throws without
 * it. DisplayCategory then gives each needed button a section and its data, and hides the rest.
 * Buttons that may hide themselves report it, and ChangeBottomButtonLayout moves the others up
 * into the recorded positions.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>Below the screens while the menu is closed: the features that belong with the one that is open.</summary>
public sealed class NavigationCategoryBar : Component
{
    List<NavigationButton> navigationButtons = [];
    APortraitNavigationBuilder? builder;
    Func<NavigationSection, bool> isBlocked = _ => false;
    NavigationButton? selectedButton;
    Vector2[] positions = [];
    bool reverseOrdered;

    /// <param name="reverseOrdered">The last section of a group comes first.</param>
    /// <param name="isBlocked">Whether the menu leads nowhere from a section now.</param>
    public void Init(List<NavigationButton> navigationButtons, APortraitNavigationBuilder builder, bool reverseOrdered,
        Func<NavigationSection, bool> isBlocked)
    {
        this.navigationButtons = navigationButtons;
        this.builder = builder;
        this.reverseOrdered = reverseOrdered;
        this.isBlocked = isBlocked;
        // The places are read from the buttons as they stand now, so Init has to run before any
        // layout moves them.
        positions = [.. navigationButtons.Select(button => button.Rect.AnchoredPosition)];
    }

    public void DisplayCategory(NavigationCategory category)
    {
        if (builder == null) throw new InvalidOperationException("Display category has not been initialized");
        var sections = category.SubButtonNavigationSections;
        for (int i = 0; i < navigationButtons.Count; i++)
        {
            var button = navigationButtons[i];
            // Buttons are reused, so the handler goes first; otherwise it would pile up with each
            // category. It is added again only after the setup, which keeps half-filled rows from
            // being laid out.
            button.OnStateRelatedVisibilityChange -= ChangeBottomButtonLayout;
            button.Object.Active = i < sections.Count;
            if (i >= sections.Count)
            {
                button.UnsubscribeFromButtonData();
                continue;
            }
            // With sections A, B, C and reversed order, button 0 takes C and button 2 takes A.
            button.NavigationSection = reverseOrdered ? sections[^(i + 1)] : sections[i];
            button.AssignNewButtonData(NavigationDataConfigurator.GetNavigationButtonData(button.NavigationSection));
            button.SetTitleText();
            builder.Link(button);
            button.SetButtonForceBlocked(isBlocked(button.NavigationSection));
            if (button.NavigationButtonData.HideWhenNotInteractable) button.OnStateRelatedVisibilityChange += ChangeBottomButtonLayout;
        }
        ChangeBottomButtonLayout();
    }

    /// <summary>Somebody came into the game, or left it.</summary>
    public void UpdateBlocked()
    {
        foreach (var button in navigationButtons.Where(button => button.Object.Active)) button.SetButtonForceBlocked(isBlocked(button.NavigationSection));
    }

    public void Localize()
    {
        foreach (var button in navigationButtons) button.SetTitleText();
    }

    public void Highlight(NavigationSection navigationSection)
    {
        var found = navigationButtons.Find(button => button.Object.Active && button.NavigationSection == navigationSection);
        // None without a match keeps the old selection, while any other section without a match
        // clears it.
        if (found == null && navigationSection == NavigationSection.None) return;
        selectedButton?.SetSelected(false);
        found?.SetSelected(true);
        selectedButton = found;
    }

    /// <summary>Who hides leaves no gap.</summary>
    void ChangeBottomButtonLayout()
    {
        // A hidden button does not use up its slot: if the second of three is hidden, the third
        // takes position 1. The slot grows by at most one per button, so it stays within the
        // positions.
        int slot = 0;
        foreach (var button in navigationButtons)
        {
            button.Rect.AnchoredPosition = positions[slot];
            if (button.Object.Active) slot++;
        }
    }
}
