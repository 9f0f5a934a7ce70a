/*
 * Keeps two parallel sets of state, one for the day and one for the event: tasks, chests, points
 * and the last chest collected. The methods on progress and claiming pick one set and compare its
 * points with what each chest requires. Tasks, chests and points are filled in from outside, and
 * ResetModel empties both sets together with the rewards and the event's times and type.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The tasks of the day and of a running task event, with their chests.</summary>
public sealed class DailyTasks(GameModel root) : AModel<GameModel>(root)
{
    public List<TaskListEntry> DailyTaskList { get; } = [];
    public List<TaskListEntry> EventTaskList { get; } = [];
    public List<TaskRewardPreview> DailyTaskRewardPreview { get; } = [];
    public List<TaskRewardPreview> EventTaskRewardPreview { get; } = [];

    /// <summary>What the last chest held.</summary>
    public Dictionary<RewardType, long> Rewards { get; } = [];

    public long Start { get; set; }
    public long End { get; set; }
    public DailyTaskTierType EventType { get; set; }

    /// <summary>How many tasks at the end of the daily list are special.</summary>
    public int SpecialAmount { get; set; }

    public int LastCollectedDailyChest { get; set; }
    public int LastCollectedEventChest { get; set; }
    public int CurrentPointsDaily { get; set; }
    public int CurrentPointsEvent { get; set; }
    public int MaxPointsDaily { get; set; }
    public int MaxPointsEvent { get; set; }

    /// <summary>
    /// Either a Start of 0 or the type None is enough to rule an event out; ResetModel sets both.
    /// </summary>
    public bool HasEventRunning => Start >= 1 && EventType != DailyTaskTierType.None;
    /// <summary>
    /// Turns negative once End has passed, as nothing holds it at 0.
    /// </summary>
    public double EventSecondsLeft => End - Root.Server.EstimatedServerTime;
    /// <summary>
    /// During the entry tutorial the event stays blocked until LastCollectedDailyChest reaches 3;
    /// after the tutorial that number no longer matters.
    /// </summary>
    public bool EventIsBlockedByTutorial => Root.Players.Own.IsInGameEntryTutorial && LastCollectedDailyChest < 3;

    /// <summary>0 when every chest is reached.</summary>
    public int GetPointsNeededForNextReward(bool isDaily)
    {
        var (chests, points) = isDaily ? (DailyTaskRewardPreview, CurrentPointsDaily) : (EventTaskRewardPreview, CurrentPointsEvent);
        // Find takes the first chest above the points, so the list must run from the lowest
        // requirement up. With chests at 20, 50 and 100 and 30 points, it finds the one at 50 and
        // returns 20.
        return chests.Find(chest => chest.Required > points) is { } next ? next.Required - points : 0;
    }

    public bool IsDailyTaskRewardClaimable() => IsClaimable(DailyTaskRewardPreview, CurrentPointsDaily);
    public bool IsEventTaskClaimable() => IsClaimable(EventTaskRewardPreview, CurrentPointsEvent);
    /// <summary>
    /// The tutorial's block is applied only here; IsEventTaskClaimable alone doesn't ask about it.
    /// </summary>
    public bool IsRewardClaimable => IsDailyTaskRewardClaimable() || (!EventIsBlockedByTutorial && IsEventTaskClaimable());
    public void ParseRewardData(long[] values) => RewardList.Read(values, Rewards);

    /// <summary>
    /// Points equal to the requirement are enough, which matches the strict comparison in
    /// GetPointsNeededForNextReward.
    /// </summary>
    static bool IsClaimable(List<TaskRewardPreview> chests, int points) => chests.Exists(chest => chest.Required <= points && !chest.Collected);

    public override void ResetModel()
    {
        DailyTaskList.Clear();
        EventTaskList.Clear();
        DailyTaskRewardPreview.Clear();
        EventTaskRewardPreview.Clear();
        Rewards.Clear();
        Start = End = 0;
        EventType = DailyTaskTierType.None;
        SpecialAmount = LastCollectedDailyChest = LastCollectedEventChest = 0;
        CurrentPointsDaily = CurrentPointsEvent = MaxPointsDaily = MaxPointsEvent = 0;
    }
}
