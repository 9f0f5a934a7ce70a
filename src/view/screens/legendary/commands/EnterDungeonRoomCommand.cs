namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Tries one of the two doors, and tells what came of it.</summary>
public sealed class EnterDungeonRoomCommand(DungeonDoor door) : AUIAction
{
    /// <param name="wasLocked">Something had to be unlocked or paid.</param>
    /// <param name="endAction">Opens the room; none where the door stayed shut.</param>
    public delegate void Outcome(bool wentThrough, bool wasLocked, DungeonStep step, Action? endAction);

    public Outcome? AfterCommandAction { get; set; }

    /// <summary>Called in its place when the request was refused or lost.</summary>
    public Action? FailedAction { get; set; }

    public static void OpenRoom(DungeonStep doorType) =>
        new OpenScreenAction<DungeonRoomScreenProperties>(ScreenType.DungeonRoom, new(OpenedFromInteraction: true, doorType)).Execute();

    protected override void DoExecute()
    {
        bool isLeft = door == DungeonDoor.Left;
        var step = GameModel.Dungeons.StepType.ElementAtOrDefault(isLeft ? 0 : 1);
        if (!Yields(step))
        {
            AfterCommandAction?.Invoke(wentThrough: false, wasLocked: true, step, null);
            return;
        }
        var interaction = DotTools.IsLockedDoor(step)
            ? isLeft ? DungeonInteractionType.GoLeftWithKey : DungeonInteractionType.GoRightWithKey
            : isLeft ? DungeonInteractionType.GoLeft : DungeonInteractionType.GoRight;
        new DungeonInteractRequest(interaction) { Ended = response => Report(response, step) }.Execute();
    }

    bool Yields(DungeonStep step) => step switch
    {
        DungeonStep.Blocked => false,
        _ when HungryDoors.IsHungry(step) => DotHungryDoorHelper.HasEnoughResources(step),
        _ => !DotTools.IsLockedDoor(step) || DotTools.CanOpenDoor(GameModel.Dungeons, step),
    };

    void Report(Response? response, DungeonStep step)
    {
        if (response is { Success: true }) AfterCommandAction?.Invoke(wentThrough: true, IsShut(step), step, () => OpenRoom(step));
        else FailedAction?.Invoke();
    }

    static bool IsShut(DungeonStep step) => DotTools.HasBoss(step)
        || step is >= DungeonStep.DoorLocked and <= DungeonStep.ChallengeDoorExit and not (DungeonStep.Special or DungeonStep.DoorMerchant);
}
