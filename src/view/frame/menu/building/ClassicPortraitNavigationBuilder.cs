/*
 * Places one entry for each category in a column and lets clicks cycle through its features by
 * ClassicCycle, closing the menu on the way.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>One entry for each kind of feature, one below the other.</summary>
public sealed class ClassicPortraitNavigationBuilder : APortraitNavigationBuilder
{
    [Bound] ClassicMenuNavigationButton navigationButtonTemplate = null!;

    public float CategorySpacing { get; set; } = 136;
    /// <summary>The first entry's place.</summary>
    public Vector2 CategoryButtonOffset { get; set; } = new(-492, 1680);

    protected override bool SetMenuButtonsActive => true;

    protected override void CreateCategoryButton(NavigationCategory category, int index)
    {
        // Counted downwards from the first place: index 2 is at 1680 - 2 * 136 = 1408, with X
        // unchanged.
        var button = Spawn(navigationButtonTemplate, category.NavigationSection, CategoryButtonOffset - new Vector2(0, CategorySpacing * index));
        AddCategory(category, button);
        category.CategoryNavigationButton = button;
        button.OnClick.AddListener(() =>
        {
            // Chosen before the menu closes; if all features are locked this is None, and the menu
            // closes all the same.
            var next = ClassicCycle.Next(category, Panel.CurrentNavSection);
            Panel.CloseMenu();
            Panel.OnNavButtonClicked(next);
        });
        button.Setup();
    }
}
