namespace KestroGames.Varnquist.Models;

/// <summary>What the own character is doing now, and until when.</summary>
public sealed class GameStateMachine(GameModel root) : AUpdatableModel<GameModel>(root)
{
    bool actionHadEnded;
    long actionEndTime;

    /// <summary>Raised once for each end time that passes.</summary>
    public event Action? ActionEndedEvent;

    /// <summary>What the city guard pays an hour.</summary>
    public long WagesPerHour { get; set; }

    /// <summary>The pay of the finished shift.</summary>
    public long WorkReward { get; set; }

    /// <summary>The city guard has paid, and the player has not looked yet.</summary>
    public bool WorkFinished { get; set; }

    public long ActionStartTime { get; set; }

    public long ActionEndTime
    {
        get => actionEndTime;
        set
        {
            actionEndTime = value;
            actionHadEnded = false;
        }
    }

    public ActionStatus ActionStatus { get; set; }

    /// <summary>The number of the quest while questing, the hours of the shift while working.</summary>
    public short ActionIndex { get; set; }

    public bool ActionHasEnded => Root.Server.EstimatedServerTime > ActionEndTime;
    public double ActionSecondsLeft => ActionEndTime - Root.Server.EstimatedServerTime;
    public long TotalActionDuration => ActionEndTime < 1 ? 0 : ActionEndTime - ActionStartTime;

    public bool WorkState => WorkingHours != 0;
    public bool AdventureState => CurrentQuest != 0;

    public short CurrentQuest => ActionStatus == ActionStatus.Questing ? ActionIndex : (short)0;
    public short WorkingHours => ActionStatus == ActionStatus.Working ? ActionIndex : (short)0;

    public override void DoUpdate()
    {
        if (actionHadEnded || !ActionHasEnded) return;
        actionHadEnded = true;
        ActionEndedEvent?.Invoke();
    }

    public override void ResetModel()
    {
        ActionEndedEvent = null;
        ActionEndTime = 0;
        ActionStatus = ActionStatus.None;
        ActionIndex = 0;
        WagesPerHour = WorkReward = ActionStartTime = 0;
        WorkFinished = false;
    }
}
