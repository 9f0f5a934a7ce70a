/*
 * Reads the dungeon's status and opens the screen that fits it: the doors, the room, the victory
 * screen or the choice of a new run. A completed room that is the last one or has no items pending
 * first sends Proceed, after which the action runs again on the new status.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Goes on in the legendary dungeon wherever the character is.</summary>
public sealed class EnterDungeonAction(bool isRespawn, bool openedFromInteraction) : AUIAction
{
    public override bool CanExecute => base.CanExecute && GameModel.Dungeons.Status != DungeonStatus.None;

    protected override void DoExecute()
    {
        var dungeons = GameModel.Dungeons;
        switch (dungeons.Status)
        {
            case DungeonStatus.Decision: OpenDoors(dungeons); break;
            // Must stay above the next case, which catches the completed rooms that still have
            // items pending and opens the room screen for them.
            case DungeonStatus.RoomCompleted when dungeons.IsLastRoom || !dungeons.PendingItemsLeft: Proceed(); break;
            case DungeonStatus.Step1 or DungeonStatus.Step2 or DungeonStatus.Step3 or DungeonStatus.Dead or DungeonStatus.RoomCompleted:
                new OpenScreenAction<DungeonRoomScreenProperties>(ScreenType.DungeonRoom, new(OpenedFromInteraction: false, DungeonStep.None)).Execute();
                break;
            case DungeonStatus.DungeonCompleted when dungeons.AllItemsCollected: DotTools.OpenEntrances(); break;
            case DungeonStatus.DungeonCompleted: DotTools.OpenVictoryScreen(); break;
        }
    }

    /// <summary>From a boss's room the way to the doors leads over the map.</summary>
    void OpenDoors(Dungeons dungeons)
    {
        if (dungeons is { CurrentFloor: 0, Room: 0 }) dungeons.ResetDungeonPrevStats();
        if (screenManager.CurrentScreenType == ScreenType.DungeonRoom && dungeons.IsBossRoom) new OpenDotOverview(DotOverviewMode.BossVictory).Execute();
        else new OpenScreenAction<DungeonDoorsScreenProperties>(ScreenType.DungeonDoors, new(isRespawn, openedFromInteraction)).Execute();
    }

    void Proceed()
    {
        new DungeonInteractRequest(DungeonInteractionType.Proceed).SendThenOpen(response =>
        {
            // Runs again only once the status has moved on; without that test an unchanged
            // RoomCompleted would send the same request over and over.
            if (response != null && GameModel.Dungeons.Status != DungeonStatus.RoomCompleted) Execute();
        });
    }
}
