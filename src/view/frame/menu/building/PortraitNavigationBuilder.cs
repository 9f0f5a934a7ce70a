/*
 * Builds the portrait menu in which a click on a category button unfolds its entries. The click
 * goes to the panel's ToggleCategory, while OpenCategory and CloseCategory here carry out the
 * change through Show. Show keeps the IsOpen flag, the button's background and the visibility of
 * the entries in step, so IsOpen should not be set elsewhere in this builder.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>A column of groups. The features of the open one fold out to the left.</summary>
public sealed class PortraitNavigationBuilder : APortraitNavigationBuilder
{
    [Bound] CategoryNavigationButton categoryPrototypeTemplate = null!;
    [Bound] RectTransform categoryBackground = null!;

    /// <summary>What the strip behind the features has beyond them.</summary>
    public float AdditionalSubButtonBackgroundWidth { get; set; } = 24;

    protected override bool SetMenuButtonsActive => false;

    protected override void CreateCategoryButton(NavigationCategory category, int index)
    {
        bool isEvent = category.NavigationSection == NavigationSection.Events;
        var button = Spawn(isEvent ? eventNavigationButtonTemplate : categoryPrototypeTemplate, category.NavigationSection,
            CategoryPosition(index), active: !isEvent);
        // Show skips the first element of the section's list as the category button, so this comes
        // before entries are added.
        AddCategory(category, button);
        category.CategoryNavigationButton = button;
        if (isEvent)
        {
            LinkButtonAction(button);
            return;
        }
        // One grid cell more than there are entries, plus the margin: four entries give 5 * Grid.X
        // + 24.
        button.SubButtonBackground?.SetWidth(Grid.X * (category.SubButtonNavigationSections.Count + 1) + AdditionalSubButtonBackgroundWidth);
        button.OnClick.AddListener(() => Panel.ToggleCategory(category, tryScrollToBuilding: true));
    }

    /// <summary>One at a time, beside the one where the player is.</summary>
    public override void OpenCategory(NavigationCategory category, NavigationSection currentNavCategory, NavigationSection currentSection)
    {
        if (category.IsOpen) return;
        // Has to come before Show, or the category just opened could be closed along with the
        // others.
        Panel.CloseAllOpenedCategories();
        Show(category, true);
    }

    public override void CloseCategory(NavigationCategory category, NavigationSection currentSection, bool forceClose)
    {
        // With forceClose even a category already marked closed goes through Show, which hides its
        // entries again. The current section has no say here.
        if (category.IsOpen || forceClose) Show(category, false);
    }

    /// <summary>The board behind the groups reaches up to the event.</summary>
    protected override void MakeSpaceForEventButton(bool isEventActive) =>
        categoryBackground.SetHeight(Grid.Y * (NavigationConfig.MenuCategories.Count - (isEventActive ? 0 : 1)) + AdditionalSubButtonBackgroundWidth);

    /// <summary>
    /// Without an event the board is one row shorter: six categories give 5 * Grid.Y plus the
    /// margin.
    /// </summary>
    protected override void OnPlayerLoggedOut() => MakeSpaceForEventButton(false);

    void Show(NavigationCategory category, bool open)
    {
        // Set before ToggleBackground, which is handed the category and can read the new value.
        category.IsOpen = open;
        category.CategoryNavigationButton?.ToggleBackground(category);
        foreach (var button in SpawnedElements[category.NavigationSection].Skip(1))
        {
            button.Object.Active = open;
            // Refreshed only on opening, and after activation.
            if (open) button.OnStateChanged();
        }
    }
}
