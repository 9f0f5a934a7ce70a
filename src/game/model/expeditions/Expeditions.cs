/*
 * Stores the tavern's offers and the state of the running expedition, and derives waiting times,
 * skip costs and the star bonus from them. The timing members go through HasWait, so the action
 * times count only in the Waiting state. They compare with the estimated server time at each read,
 * so nothing has to be updated as time passes. ResetModel returns the whole model to having no
 * offers and no expedition.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The tavern's expedition offers, and the expedition under way.</summary>
public sealed class Expeditions(GameModel root) : AModel<GameModel>(root)
{
    public const int MaxCrossroadNumber = 10;
    public const int BountyBonus = 10;
    public const int EncountersPerCrossroad = 3;
    public const int CrossroadFirstFight = 5;
    public const int RewardSelectOptions = 3;
    public const int FreeSkipMinutes = 5;
    public const int FreeSkipLevel = 10;
    /// <summary>
    /// The waiting time that one hourglass covers.
    /// </summary>
    public const float HourglassSkipSeconds = 750;

    public static int FreeSkipSeconds => FreeSkipMinutes * 60;

    /// <summary>The points needed for no, one, two and three stars.</summary>
    public static readonly IReadOnlyList<int> MinHeroPointsPerStar = [0, 20, 30, 40];

    public ExpeditionOption[] TavernOptions { get; set; } = [];
    public byte CrossroadNumber { get; set; }
    public WeightedEncounter[] CrossroadEncounters { get; set; } = [];
    public int MonsterFaceId { get; set; }
    public byte InventorySpaceNeeded { get; set; }
    public Reward[] HalfTimeRewardOptions { get; set; } = [];
    public long ActionStartTime { get; set; }
    public long ActionEndTime { get; set; }
    public Reward[] Rewards { get; set; } = [];
    public long StarXP { get; set; }
    public Item[] RewardItems { get; set; } = [];
    public Unlock[] RewardUnlocks { get; set; } = [];
    public int Location { get; set; }
    public ExpeditionState State { get; set; }
    public EncounterID QuestEncounter { get; set; }
    public EncounterID[] BonusEncounters { get; set; } = [];
    public short QuestEncounterAmount { get; set; }
    public short QuestEncounterMaxAmount { get; set; }
    /// <summary>
    /// ExpeditionsHelper.CheckForBounty searches this for the notice of a finished story.
    /// </summary>
    public EncounterID[] EncounterLog { get; set; } = [];
    public int Score { get; set; }
    public byte Stars { get; set; }
    public short QuestWinPoints { get; set; }
    public short QuestLosePoints { get; set; }
    public short QuestPointsPerCollected { get; set; }
    public ExpeditionQuestType QuestType { get; set; }

    public int StarXPPercentage => GetStarXPPercentage(Stars);
    /// <summary>
    /// Turns the percentage into a multiplier: 3 stars give 35 percent and so 1.35, while 0 stars
    /// leave it at 1.
    /// </summary>
    public float StarXPFactor => 1 + StarXPPercentage / 100f;
    public static int GetStarXPPercentage(int stars) => stars switch { 1 => 10, 2 => 20, 3 => 35, _ => 0 };

    /// <summary>
    /// Falls below 0 when the end has passed but the state is still Waiting.
    /// </summary>
    public double ActionSecondsLeft => HasWait ? ActionEndTime - Root.Server.EstimatedServerTime : 0;
    /// <summary>
    /// Strictly later than the end: in the very second of the end, 0 seconds are left and this is
    /// still false.
    /// </summary>
    public bool ActionHasEnded => HasWait && Root.Server.EstimatedServerTime > ActionEndTime;
    public long TotalActionDuration => HasWait ? ActionEndTime - ActionStartTime : 0;
    public int HourglassesForSkipNecessary => GetHourglassesForSkip(ActionSecondsLeft);
    /// <summary>
    /// Rounds up, so a begun portion costs a whole hourglass: 750 seconds cost 1, 751 cost 2, and 0
    /// cost none.
    /// </summary>
    public static int GetHourglassesForSkip(double secondsLeft) => (int)MathF.Ceiling((float)secondsLeft / HourglassSkipSeconds);
    public bool IsLastCrossroad => CrossroadNumber >= MaxCrossroadNumber;
    /// <summary>
    /// Before the last crossroad the wait stays visible even when its time is over; at the last one
    /// it goes away at 0.
    /// </summary>
    public bool ShowWaitTime => State == ExpeditionState.Waiting && (ActionSecondsLeft > 0 || !IsLastCrossroad);
    /// <summary>
    /// The pattern is also false when there is no own player.
    /// </summary>
    public bool ShowTutorial => Root.Players.Own is { IsInGameEntryTutorial: true, TutorialProgress: <= TutorialStep.ExpeditionsEndScore };

    /// <summary>
    /// An end time of 0, as after a reset, means that no wait is set.
    /// </summary>
    bool HasWait => State == ExpeditionState.Waiting && ActionEndTime >= 1;

    public override void ResetModel()
    {
        TavernOptions = [];
        CrossroadNumber = InventorySpaceNeeded = Stars = 0;
        CrossroadEncounters = [];
        MonsterFaceId = Location = Score = 0;
        HalfTimeRewardOptions = Rewards = [];
        ActionStartTime = ActionEndTime = StarXP = 0;
        RewardItems = [];
        RewardUnlocks = [];
        EncounterLog = [];
        State = ExpeditionState.None;
        QuestEncounter = EncounterID.None;
        QuestEncounterAmount = QuestEncounterMaxAmount = 0;
        BonusEncounters = [];
        QuestWinPoints = QuestLosePoints = QuestPointsPerCollected = 0;
        QuestType = default;
    }
}
