namespace KestroGames.Varnquist.Models;

/// <summary>The circus event.</summary>
public sealed class Circus(GameModel root) : AModel<GameModel>(root)
{
    public const int LevelRequirement = 10;
    public const int MaxTicketAmount = 15;
    public const int TicketGeneratedAmount = 1;
    public const int TicketGenerationTime = 60;

    public CircusType Type { get; set; }
    public long StartTime { get; set; }
    public long EndTime { get; set; }
    public long ClaimTime { get; set; }
    public int Tickets { get; set; }

    /// <summary>Golden tickets.</summary>
    public int SuperTickets { get; set; }

    public int RankingPointsDaily { get; set; }
    public int RankingPointsTotal { get; set; }
    public List<bool> CircusTrashGoldenTickets { get; set; } = [];
    public long NextTicketDate { get; set; }

    /// <summary>When the levels of the fights fall back.</summary>
    public long NextResetDate { get; set; }

    public int BossLastEnemyLife { get; set; }
    public CircusCurrentEnemyData? CurrentCircusTrashEnemy { get; set; }
    public CircusCurrentEnemyData? CurrentCircusBossEnemy { get; set; }
    public int CurrentTrashMonsterMultiplierLevel { get; set; }
    public int CurrentTrashLootLevel { get; set; }
    public int CurrentBossMonsterMultiplierLevel { get; set; }
    public int CurrentBossLootLevel { get; set; }
    public long OwnDailyRank { get; set; }
    public long OwnTotalRank { get; set; }
    public List<EventBracket> DailyBrackets { get; set; } = [];
    public List<EventBracket> TotalBrackets { get; set; } = [];
    public int HighestDailyBracketRank { get; set; }
    public int HighestTotalBracketRank { get; set; }
    public Dictionary<RewardType, long> TrashRewards { get; set; } = [];
    public Dictionary<List<RewardType>, long> BossRewards { get; set; } = [];
    public Dictionary<RewardType, long> BossReachedRewards { get; set; } = [];
    public bool Joined { get; set; }
    public bool HasCurrentFightGoldenTicket { get; set; }

    public double SecondsUntilOpening => StartTime - Root.Server.EstimatedServerTime;
    public double SecondsLeft => EndTime - Root.Server.EstimatedServerTime;
    public double SecondsLeftFreeTicket => NextTicketDate - Root.Server.EstimatedServerTime;
    public double SecondsLeftDelevel => NextResetDate - Root.Server.EstimatedServerTime;
    public double SecondsLeftClaiming => ClaimTime - Root.Server.EstimatedServerTime;
    public bool IsActive => default; // shell
    public bool IsInClaimPhase => default; // shell
    public void ParseRewardData(long[] values) { } // shell
    public void UpdateReward(RewardType type, long amount) { } // shell
    public void UpdatePetMixedFruits(long amount) { } // shell
    public EventBracket? GetBracketOfRank(List<EventBracket> brackets, long rank) => default; // shell

    public override void ResetModel() { } // shell
}
