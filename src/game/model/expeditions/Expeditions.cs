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
    public EncounterID[] EncounterLog { get; set; } = [];
    public int Score { get; set; }
    public byte Stars { get; set; }
    public short QuestWinPoints { get; set; }
    public short QuestLosePoints { get; set; }
    public short QuestPointsPerCollected { get; set; }
    public ExpeditionQuestType QuestType { get; set; }

    public int StarXPPercentage => default; // shell
    public float StarXPFactor => 1; // shell
    public double ActionSecondsLeft => default; // shell
    public bool ActionHasEnded => default; // shell
    public long TotalActionDuration => default; // shell
    public int HourglassesForSkipNecessary => default; // shell
    public bool IsLastCrossroad => CrossroadNumber >= MaxCrossroadNumber;
    public bool ShowWaitTime => default; // shell
    public bool ShowTutorial => default; // shell

    public override void ResetModel() { } // shell
}
