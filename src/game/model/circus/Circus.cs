/*
 * Keeps the player's standing in the circus event: tickets, enemies, levels, ranks, brackets and
 * rewards. The remaining times are worked out from stored dates and the estimated server time at
 * each reading. Rewards reached at the boss go through RewardList into one dictionary, whether
 * read as a block or added singly. ResetModel brings it all back to the empty state.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The circus event.</summary>
public sealed class Circus(GameModel root) : AEventModel(root)
{
    public const int LevelRequirement = 10;
    public const int MaxTicketAmount = 15;
    public const int TicketGeneratedAmount = 1;
    public const int TicketGenerationTime = 60;

    public CircusType Type { get; set; }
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
    /// <summary>
    /// Lists compare by reference, so an entry is found with the same key object, not with another
    /// list of equal content.
    /// </summary>
    public Dictionary<List<RewardType>, long> BossRewards { get; set; } = [];
    public Dictionary<RewardType, long> BossReachedRewards { get; set; } = [];
    public bool Joined { get; set; }
    public bool HasCurrentFightGoldenTicket { get; set; }

    /// <summary>
    /// Negative once the date has passed; it is not cut off at 0.
    /// </summary>
    public double SecondsLeftFreeTicket => NextTicketDate - Root.Server.EstimatedServerTime;
    public double SecondsLeftDelevel => NextResetDate - Root.Server.EstimatedServerTime;
    public void ParseRewardData(long[] values) => RewardList.Read(values, BossReachedRewards);
    /// <summary>
    /// Adds to the dictionary that ParseRewardData fills, so both ways end in the same rewards.
    /// </summary>
    public void UpdateReward(RewardType type, long amount) => RewardList.Add(BossReachedRewards, type, amount);
    public void UpdatePetMixedFruits(long amount) => UpdateReward(RewardType.PetMixedFruits, amount);

    /// <summary>
    /// Null when the rank lies beyond the highest bracket or no bracket includes it.
    /// </summary>
    public EventBracket? GetBracketOfRank(List<EventBracket> brackets, long rank)
    {
        // The list is recognised by reference, so a copy of it would skip this limit. With a
        // highest rank of 100, rank 101 gives null without a search.
        if (brackets == DailyBrackets && rank > HighestDailyBracketRank) return null;
        if (brackets == TotalBrackets && rank > HighestTotalBracketRank) return null;
        return brackets.Find(bracket => bracket.IncludesRank(rank));
    }

    /// <summary>
    /// A new property must be added here too, or its value survives the reset. The collections are
    /// emptied in place, so whoever holds one of them sees it empty as well.
    /// </summary>
    public override void ResetModel()
    {
        base.ResetModel();
        Type = CircusType.None;
        Joined = false;
        NextTicketDate = NextResetDate = 0;
        DailyBrackets.Clear();
        TotalBrackets.Clear();
        HighestDailyBracketRank = HighestTotalBracketRank = 0;
        OwnDailyRank = OwnTotalRank = 0;
        CircusTrashGoldenTickets.Clear();
        CurrentCircusTrashEnemy = CurrentCircusBossEnemy = null;
        Tickets = SuperTickets = RankingPointsDaily = RankingPointsTotal = BossLastEnemyLife = 0;
        CurrentTrashMonsterMultiplierLevel = CurrentTrashLootLevel = CurrentBossMonsterMultiplierLevel = CurrentBossLootLevel = 0;
        TrashRewards.Clear();
        BossRewards.Clear();
        BossReachedRewards.Clear();
        HasCurrentFightGoldenTicket = false;
    }
}
