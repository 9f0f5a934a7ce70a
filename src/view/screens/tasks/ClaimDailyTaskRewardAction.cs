namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Claims a chest of the tasks, and with it the closed ones before it.</summary>
public sealed class ClaimDailyTaskRewardAction(ChestType type, int chestIndex, int chestsToOpen) : AUIAction
{
    /// <summary>What waits until the player has seen the chests open. A claim that fails hands it over at once.</summary>
    public static readonly IReadOnlyList<string> HeldMessages = ["ownplayersave", "achievement", "unlockfeature", "resources"];

    /// <summary>One claim at a time: a second one would count its chests from the same old state.</summary>
    public override bool CanExecute => base.CanExecute && !HeldMessages.All(GameModel.PostponedResponses.IsPostponed);

    protected override void DoExecute() => new DailyTaskClaimRequest(type, chestIndex) { HeldBack = [.. HeldMessages], Ended = ShowChests }.Execute();

    void ShowChests(Response? response)
    {
        if (response is not { Success: true }) return;
        var opened = new DailyTaskRewardScreenProperties(type, chestIndex, chestsToOpen);
        new OpenDialogAction<DailyTaskRewardScreenProperties>(ScreenType.DailyTasksReward, opened, PopupType.Automatic, hideChat: false).Execute();
    }
}
