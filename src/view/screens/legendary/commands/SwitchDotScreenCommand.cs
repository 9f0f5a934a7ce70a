/*
 * Opens the statistics, the map or the main tab, depending on the section it was built with. The
 * three attributed factories each build it for one section, and DoExecute does nothing when that
 * section is already showing.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Changes between the three tabs of the legendary dungeon.</summary>
public sealed class SwitchDotScreenCommand(NavigationSection navigationSection) : AUIAction
{
    [Opens(NavigationSection.LegendaryDungeonMain)]
    static ACommand FromMainTab() => new SwitchDotScreenCommand(NavigationSection.LegendaryDungeonMain);

    [Opens(NavigationSection.LegendaryDungeonMap)]
    static ACommand FromMapTab() => new SwitchDotScreenCommand(NavigationSection.LegendaryDungeonMap);

    [Opens(NavigationSection.LegendaryDungeonStatistics)]
    static ACommand FromStatisticsTab() => new SwitchDotScreenCommand(NavigationSection.LegendaryDungeonStatistics);

    protected override void DoExecute()
    {
        // Without a panel the comparison is with null and fails, so the switch still goes ahead.
        if (PanelManager.Instance?.NavigationPanel?.CurrentNavSection == navigationSection) return;
        switch (navigationSection)
        {
            case NavigationSection.LegendaryDungeonStatistics: DotTools.OpenStatistics(screenManager.CurrentScreenType); break;
            case NavigationSection.LegendaryDungeonMap: new OpenDotOverview(DotOverviewMode.Default).Execute(); break;
            // Must stand before the plain main case: a dead character goes to the continue screen,
            // where EnterDungeonAction would open the room.
            case NavigationSection.LegendaryDungeonMain when GameModel.Dungeons.Status == DungeonStatus.Dead:
                DotTools.OpenScreen(ScreenType.DungeonContinue);
                break;
            case NavigationSection.LegendaryDungeonMain: new EnterDungeonAction(isRespawn: false, openedFromInteraction: false).Execute(); break;
        }
    }
}
