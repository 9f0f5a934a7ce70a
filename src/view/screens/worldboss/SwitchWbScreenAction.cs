/*
 * Turns a navigation section into the action that opens its screen. The three static methods give
 * the navigation a command for each tab, and DoExecute picks the action; a section without a case
 * does nothing.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Turns to another tab of the siege.</summary>
public sealed class SwitchWbScreenAction(NavigationSection navigationSection) : AUIAction
{
    [Opens(NavigationSection.WorldBossFight)]
    static ACommand FromFightTab() => new SwitchWbScreenAction(NavigationSection.WorldBossFight);

    [Opens(NavigationSection.WorldBossShop)]
    static ACommand FromShopTab() => new SwitchWbScreenAction(NavigationSection.WorldBossShop);

    [Opens(NavigationSection.WorldBossRanking)]
    static ACommand FromRankingTab() => new SwitchWbScreenAction(NavigationSection.WorldBossRanking);

    protected override void DoExecute()
    {
        // Stops a tab from opening itself again. Without a navigation panel the comparison is
        // false, and the screen opens.
        if (PanelManager.Instance?.NavigationPanel?.CurrentNavSection == navigationSection) return;
        switch (navigationSection)
        {
            case NavigationSection.WorldBossFight: new OpenWbFightAction().Execute(); break;
            case NavigationSection.WorldBossShop: new OpenWbShopAction().Execute(); break;
            case NavigationSection.WorldBossRanking: new OpenWBRankingCommand().Execute(); break;
        }
    }
}
