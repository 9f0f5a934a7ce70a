/*
 * Opens the landscape menu with one of three builders, chosen by Layout, and wires the buttons
 * that stand outside that menu. Until OpenPanel has run, NavigationBuilder gives the standard
 * builder, whatever the layout. OpenPanel lets the base class go first, builds the menu, connects
 * the outer buttons and fills in the texts last.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>The menu beside the screens.</summary>
public sealed class LandscapeNavigationPanel : ANavigationPanel
{
    [Bound] LandscapeNavigationBuilder landscapeNavigationBuilder = null!;
    [Bound] CompactLandscapeNavigationBuilder compactLandscapeNavigationBuilder = null!;
    [Bound] ClassicLandscapeNavigationBuilder classicLandscapeNavigationBuilder = null!;

    ANavigationBuilder<LandscapeNavigationPanel>? activeNavigationBuilder;

    public override ANavigationBuilder NavigationBuilder => activeNavigationBuilder ?? landscapeNavigationBuilder;

    public override void OpenPanel()
    {
        base.OpenPanel();
        activeNavigationBuilder = Layout switch
        {
            MenuLayout.Compact => compactLandscapeNavigationBuilder,
            MenuLayout.Classic => classicLandscapeNavigationBuilder,
            _ => landscapeNavigationBuilder,
        };
        activeNavigationBuilder.BuildNavigation(this, NavigationConfig, ElementTable, navigationOrigin);
        foreach (var button in NonNavMenuNavigationButtons)
        {
            button.AssignNewButtonData(NavigationDataConfigurator.GetNavigationButtonData(button.NavigationSection));
            // Chat opens a panel instead of a section, and nothing happens while that panel is
            // missing. The other buttons read ViewSection at the click, so a section changed later
            // is followed.
            if (button.NavigationSection == NavigationSection.Chat) button.OnClick.AddListener(() => PanelManager.Instance?.ChatPanel?.OpenChat());
            else button.OnClick.AddListener(() => OnNavButtonClicked(button.ViewSection));
        }
        // Without loaded texts the titles are left to a later call of Localize.
        if (LocaProvider.IsLocaAvailable) Localize();
    }

    public override void Localize()
    {
        base.Localize();
        LocalizeTitles();
    }

    public override void AllowNavigation(bool isActive)
    {
        base.AllowNavigation(isActive);
        if (LoginState != null) LoginState.Object.Active = isActive;
    }

    public void OnBetaBannerClicked() => new OpenBetaScenarioDialog().Execute();
}
