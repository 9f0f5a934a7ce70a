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

    public bool HasEventRunning => Start >= 1 && EventType != DailyTaskTierType.None;
    public double EventSecondsLeft => End - Root.Server.EstimatedServerTime;
    public bool EventIsBlockedByTutorial => Root.Players.Own.IsInGameEntryTutorial && LastCollectedDailyChest < 3;
    public int GetPointsNeededForNextReward(bool isDaily) => default; // shell
    public bool IsDailyTaskRewardClaimable() => default; // shell
    public bool IsEventTaskClaimable() => default; // shell
    public bool IsRewardClaimable => IsDailyTaskRewardClaimable() || (!EventIsBlockedByTutorial && IsEventTaskClaimable());
    public void ParseRewardData(long[] values) { } // shell

    public override void ResetModel() { } // shell
}
