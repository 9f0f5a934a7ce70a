/*
 * Shows the hero's statistics and leads back to the screen they were opened from. Opening fills
 * the banner and hands Dungeons to DungeonStats. Closing, by button or return key, picks the way
 * back from PreviousScreenType and falls back on the base class's closing.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The narrator's guest book, open at the hero's page.</summary>
public sealed class DungeonStatsScreen : ADotGateScreen<DungeonStatsScreenProperties>
{
    [Bound] DotModeBanner modeBanner = null!;
    [Bound] DungeonStats stats = null!;

    public override ScreenType Type => ScreenType.DungeonStats;
    public override NavigationSection NavigationSection => NavigationSection.LegendaryDungeonStatistics;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        modeBanner.Show(Dungeons.IsUltimate);
        stats.ShowStats(Dungeons);
    }

    protected override void OnReturn() => OnCloseClicked();

    /// <summary>Leads back, or to the town where the dungeon has nothing more to show.</summary>
    public override void OnCloseClicked()
    {
        // Screen types not named here lead into the dungeon itself, as a plain entry and not a
        // respawn.
        AUIAction wayBack = Properties.PreviousScreenType switch
        {
            ScreenType.DungeonContinue => new StartDungeonCommand(playGateSound: false),
            ScreenType.DotModeSelect => new OpenDotModeSelectCommand(openedFromEndScreen: false),
            ScreenType.DotOverview => new OpenDotOverview(DotOverviewMode.Default),
            _ => new EnterDungeonAction(isRespawn: false, openedFromInteraction: false),
        };
        // Open means a running dungeon, a last run that can be finished, or legendaries still to
        // be claimed.
        bool isOpen = Dungeons.OpenDungeonType != IADungeonType.None || Dungeons.CanFinishLastRun || Dungeons.LegendariesLeftAndAllowToClaim(0);
        // The way back is tried only if the dungeon is open; if it can't be executed, the base
        // class closes the screen.
        if (!isOpen || !wayBack.TryExecute()) base.OnCloseClicked();
    }
}
