/*
 * Checks whether the player may enter and picks the first screen. The client version is tested
 * first, then the level, then the state of the run; a failed check shows its message and ends the
 * command. Enter chooses between the continue screen, the statistics and the dungeon itself.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Leads into the legendary dungeon from outside: to its beginning, or to where the run stands.</summary>
public sealed class StartDungeonCommand(bool playGateSound) : AUIAction
{
    [Opens(NavigationSection.LegendaryDungeon)]
    static ACommand FromPortal() => new StartDungeonCommand(playGateSound: screenManager.CurrentScreenType == ScreenType.Town);

    protected override void DoExecute()
    {
        var dungeons = GameModel.Dungeons;
        bool isOpen = dungeons.OpenDungeonType != IADungeonType.None;
        if (!GameModel.Config.CheckVersion(GameModel.Config.required_client_version_min))
        {
            new OpenClientUpdateDialog("client_update_needed_title", "client_update_needed_text", isUpdateRequired: true).Execute();
            return;
        }
        // The level counts only while a dungeon is open; otherwise the grace period or the message
        // about a closed dungeon decides.
        if (isOpen && GameModel.Players.Own.Level < Restrictions.DotMinLevel)
        {
            IngameEventLocaHelper.ShowLevelTooLowError(Restrictions.DotMinLevel);
            return;
        }
        DotPreloader.Preload(dungeons.DungeonType);
        // Tested before isOpen, so that a run can still be entered while no dungeon is open.
        if (dungeons.DotGracePeriodActive)
        {
            TownViewHelper.HasShownDotFinishRunReminder = true;
            Enter(dungeons);
        }
        else if (!isOpen) IngameEventLocaHelper.ShowCannotEnterErrorText();
        else if (dungeons is { Status: DungeonStatus.None, CompleteRuns: <= 0 }) DotTools.OpenScreen(ScreenType.DungeonIntro);
        else if (dungeons.Status == DungeonStatus.DungeonCompleted) new EnterDungeonAction(isRespawn: false, openedFromInteraction: false).Execute();
        else Enter(dungeons);
    }

    /// <summary>
    /// A completed run gets here only in the grace period, since DoExecute otherwise sends it
    /// straight to EnterDungeonAction; with no legendaries to claim it ends at the statistics.
    /// </summary>
    void Enter(Dungeons dungeons)
    {
        if (dungeons.Status == DungeonStatus.Dead) DotTools.OpenScreen(ScreenType.DungeonContinue);
        else if (dungeons is { Status: DungeonStatus.None } or { Status: DungeonStatus.DungeonCompleted, LegendariesToClaim: false })
            DotTools.OpenStatistics(screenManager.CurrentScreenType);
        else
        {
            if (playGateSound) DotSounds.PlayGate();
            new EnterDungeonAction(isRespawn: false, openedFromInteraction: false).Execute();
        }
    }
}
