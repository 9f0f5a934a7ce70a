/*
 * Fills the portrait menu with an icon for each category and widens the strip behind it to fit its
 * entries. The event category gets a clickable button instead, which starts inactive.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>Every feature in view: a sign for each group, and its features to the left of it.</summary>
public sealed class CompactPortraitNavigationBuilder : APortraitNavigationBuilder
{
    [Bound] NavigationIcon categoryIconTemplate = null!;

    public float AdditionalSubButtonBackgroundWidth { get; set; } = 24;

    protected override bool SetMenuButtonsActive => true;

    protected override void CreateCategoryButton(NavigationCategory category, int index)
    {
        if (category.NavigationSection == NavigationSection.Events)
        {
            var button = Spawn(eventNavigationButtonTemplate, category.NavigationSection, CategoryPosition(index), active: false);
            LinkButtonAction(button);
            AddCategory(category, button);
            return;
        }
        var icon = Spawn(categoryIconTemplate, category.NavigationSection, CategoryPosition(index));
        // One grid cell for each entry and one more, plus the margin: three entries give 4 *
        // Grid.X + 24.
        icon.SubButtonBackground.SetWidth(Grid.X * (category.SubButtonNavigationSections.Count + 1) + AdditionalSubButtonBackgroundWidth);
        AddCategory(category, icon);
    }
}
