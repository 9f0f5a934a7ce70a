/*
 * Stacks one button for each category and creates no sub-buttons. A click asks ClassicCycle for
 * the next unlocked feature and passes it to the panel, so repeated clicks walk through the
 * category.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>One button for each kind of feature; clicks lead to its features in turn.</summary>
public sealed class ClassicLandscapeNavigationBuilder : ANavigationBuilder<LandscapeNavigationPanel>
{
    [Bound] ClassicMenuNavigationButton navigationButtonTemplate = null!;

    public float CategorySpacing { get; set; } = 88;

    protected override void CreateCategoryButton(NavigationCategory category, int index)
    {
        // Each button stands one spacing below the one before: index 2 is at -88 * 2 = -176.
        var button = Spawn(navigationButtonTemplate, category.NavigationSection, new(0, -CategorySpacing * index));
        AddCategory(category, button);
        category.CategoryNavigationButton = button;
        // The current section is read at the click, not when the button is built, so the turn goes
        // on from wherever the player is.
        button.OnClick.AddListener(() => Panel.OnNavButtonClicked(ClassicCycle.Next(category, Panel.CurrentNavSection)));
        button.Setup();
    }

    /// <summary>
    /// Null makes the base skip the sub-button, so the two methods below have nothing to do.
    /// </summary>
    protected override NavigationButton? SpawnSubButton(NavigationCategory category, int index) => null;
    protected override Vector2 SubButtonPosition(NavigationCategory category, int index) => default;
    protected override void LinkButtonAction(NavigationButton newButton) { }
    protected override void MakeSpaceForEventButton(bool isEventActive) { }
    protected override void OnPlayerLoggedOut() { }
}
