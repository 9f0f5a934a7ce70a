/*
 * Keeps the state of the tournament: the player's climb and tickets, the guild's points and
 * chests, the final ranking and the guild fights. The plain properties are filled from outside,
 * and the computed ones combine them on each read, many with the server's estimated time, so their
 * answers change without a new message. Two periods matter: the tournament itself, up to EndTime,
 * and the longer one up to ClaimTime. Daily chests are counted by level from 1, while the arrays
 * behind them start at 0.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The guild tournament, where each character climbs a tower for its guild.</summary>
public sealed class GuildTournament(GameModel root) : AEventModel(root)
{
    public const int MaxLevels = 500;
    public const int DelevelTime = 24;
    public const int DelevelAmount = 20;
    public const int NoContributionTimeLeave = 24;
    public const int NoContributionTimeKick = 12;
    public const int LevelRequirement = 10;
    public const int MaxTicketAmount = 15;
    public const int TicketGeneratedAmount = 1;
    public const int TicketGenerationTime = 30;
    public const int PointReductionPercentOnLeave = 5;
    public const int PortraitRewardDuration = 60;
    public const int TicketsNeededForGuildFight = 5;
    public const int MaxActiveSnackAmount = 24;

    public GuildTournamentType Type { get; set; }
    public long Tickets { get; set; }
    public long NextTicketDate { get; set; }
    public long NextResetDate { get; set; }
    public long Level { get; set; }
    public long Points { get; set; }
    public long StartContributingDate { get; set; }
    public bool IsFinalRewardClaimed { get; set; }
    public long FinalRewardPlayerLevel { get; set; }
    public List<GuildTournamentSnackPurchaseData> SnackPurchaseData { get; } = [];
    public GuildTournamentSnack ActiveSnack { get; set; }
    public long PointsToday { get; set; }
    public long PointsYesterday { get; set; }
    public int ClaimedDailyRewardLevel { get; set; }
    public int ClaimedDailyRewardLevelYesterday { get; set; }
    public long LevelStartToday { get; set; }
    public long NextMonsterFace { get; set; }
    public long NextMonsterLevel { get; set; }
    public ElementalType NextMonsterElementalType { get; set; }
    public List<Reward> MonsterRewards { get; } = [];
    public List<Reward> ReceivedRewards { get; } = [];
    public List<EventBracket> Brackets { get; } = [];
    /// <summary>
    /// The largest rank number that still earns a final reward; GetBracketOfRank gives null beyond
    /// it.
    /// </summary>
    public int HighestBracketRank { get; set; }
    public long Rank { get; set; }
    public List<GuildTournamentMember> OwnGuildMembers { get; } = [];
    /// <summary>
    /// Level 1 is at index 0. With 100, 300 and 600 stored, level 2 needs 300, level 5 is held to
    /// the last entry and needs 600, and level 0 needs 0.
    /// </summary>
    public long[] ChestRequiredPoints { get; set; } = [];
    /// <summary>
    /// Runs parallel to ChestRequiredPoints, whose length alone decides how many chests there are.
    /// </summary>
    public int[] ChestType { get; set; } = [];
    public int DailyRewardLevel { get; set; }
    public GuildTournamentDailyReward DailyReward { get; set; }
    public int DailyGroupPoints { get; set; }
    public long DailyGroupPointsPrevious { get; set; }
    public int DailyRewardNextLevel { get; set; }
    public GuildTournamentDailyReward DailyRewardNext { get; set; }
    public GuildTournamentDailyReward DailyRewardYesterday { get; set; }
    public GuildTournamentDailyReward DailyRewardClaimed { get; set; }
    public GuildTournamentSnackType BonusEffectType { get; set; }
    public int BonusEffectPower { get; set; }
    public long CurrentSignedUpArea { get; set; }
    public long GuildRaidSignUpStart { get; set; }
    public long GuildRaidSignUpEnd { get; set; }
    public long GuildRaidFinalDayWins { get; set; }
    public GuildTournamentRaidCharacterResult GuildRaidFinalDayCharacterResult { get; set; }
    public long GuildRaidFinalDayHelltokensReceived { get; set; }
    public long GuildRaidFinalDayGoldReceived { get; set; }
    public List<GuildTournamentGuildFight> GuildRaids { get; } = [];
    public List<(long Area, string Name)> GuildRaidsParticipantsToday { get; } = [];
    public List<(long Area, string Name)> GuildRaidsParticipantsYesterday { get; } = [];
    public Dictionary<long, long> ParticipantsPerAreaToday { get; } = [];
    public Dictionary<long, long> ParticipantsPerAreaYesterday { get; } = [];
    public long PointsEarnedByGuild { get; set; }

    /// <summary>
    /// Turns negative once the date has passed, as do the two below; callers must not expect it to
    /// stop at 0.
    /// </summary>
    public double SecondsLeftFreeTicket => NextTicketDate - Root.Server.EstimatedServerTime;
    public double SecondsLeftDelevel => NextResetDate - Root.Server.EstimatedServerTime;
    public double SecondsLeftRaidSignUp => GuildRaidSignUpEnd - Root.Server.EstimatedServerTime;
    /// <summary>
    /// Whole days only: 200,000 seconds between the two times give 2.
    /// </summary>
    public int ClaimTimeInDays => (int)((ClaimTime - EndTime) / 86_400);
    public bool Joined => Level > 0;
    public override bool IsActive => SecondsLeft > 0 && base.IsActive;
    public bool CanSignUpForGuildFight => Root.Server.IsBetween(GuildRaidSignUpStart, GuildRaidSignUpEnd);
    public GuildTournamentType OpenTournamentType => TypeUntil(EndTime);
    /// <summary>
    /// Still names the type after the end, while rewards can be claimed, when OpenTournamentType is
    /// already None.
    /// </summary>
    public GuildTournamentType CurrentTournamentType => TypeUntil(ClaimTime);
    /// <summary>
    /// Rank 0 means no place in the ranking, hence the lower bound.
    /// </summary>
    public bool HasFinalReward => Rank >= 1 && Rank <= HighestBracketRank;
    public bool CanClaimFinalReward => StartTime != 0 && IsInClaimPhase && HasFinalReward && !IsFinalRewardClaimed;
    public int Chests => ChestRequiredPoints.Length;
    public long PointsDailyReward => GetPointsRequiredForDailyReward(DailyRewardLevel);
    public long PointsNextDailyReward => GetPointsRequiredForDailyReward(DailyRewardNextLevel);
    /// <summary>
    /// The level reached may exceed the number of chests. Without the minimum, a player who had
    /// claimed all 9 chests at level 12 would be offered more.
    /// </summary>
    public bool CanClaimDailyReward => ClaimedDailyRewardLevel < Math.Min(Chests, DailyRewardLevel);
    /// <summary>
    /// An EndLevel of 0, as after a reset, means there is no reward from yesterday. The level
    /// reached then comes from the guild, not from this model.
    /// </summary>
    public bool CanClaimDailyRewardYesterday =>
        DailyRewardYesterday.EndLevel > 0 && Root.Guilds.Own is { } guild && ClaimedDailyRewardLevelYesterday < guild.TournamentRewardLevelYesterday;

    /// <summary>
    /// Adds up in 128 bits and then holds the result within the range of long, so huge totals stop
    /// at its maximum instead of wrapping round. Members who are locked or have changed guild too
    /// recently are left out.
    /// </summary>
    public long SumPointsEarnedByPlayers => long.CreateSaturating(
        OwnGuildMembers.Where(member => member.GuildTournamentDoesContribute).Aggregate(Int128.Zero, (sum, member) => sum + member.Points));

    public EventBracket? GetBracketOfRank(long rank) => rank > HighestBracketRank ? null : Brackets.Find(bracket => bracket.IncludesRank(rank));
    public GuildTournamentMember? GetMember(long id) => OwnGuildMembers.Find(m => m.ID == id);

    /// <summary>The points that the guild needs on a day for a level of chests.</summary>
    public long GetPointsRequiredForDailyReward(int level) => level < 1 || Chests == 0 ? 0 : ChestRequiredPoints[Math.Min(level, Chests) - 1];

    /// <summary>
    /// Counts the chests of one type up to the given level: with types 0, 1, 0 and level 2, type 0
    /// gives 1. A level of 0 or less takes nothing.
    /// </summary>
    public int GetCollectedChestCounts(int level, int type) => ChestType.Take(Math.Min(level, Chests)).Count(chest => chest == type);
    /// <summary>
    /// The check for no chests must come first, because Clamp throws when its upper bound is below
    /// 1. Levels outside the range get the type of the first or last chest.
    /// </summary>
    public int GetChestType(int level) => Chests == 0 ? 0 : ChestType.ElementAtOrDefault(Math.Clamp(level, 1, Chests) - 1);

    /// <summary>
    /// Both ends are included, and the cast drops the fraction of a second, so an end of 100 still
    /// holds at 100.9.
    /// </summary>
    GuildTournamentType TypeUntil(long end) =>
        (long)Root.Server.EstimatedServerTime is var now && StartTime <= now && now <= end ? Type : GuildTournamentType.None;

    /// <summary>
    /// Lists and dictionaries are emptied in place, as they have no setter, so whoever holds one
    /// sees it empty too; the arrays are replaced. A new property needs its own line here, or its
    /// value would outlast the reset.
    /// </summary>
    public override void ResetModel()
    {
        base.ResetModel();
        NextTicketDate = NextResetDate = StartContributingDate = 0;
        Type = GuildTournamentType.None;
        Tickets = Level = Points = FinalRewardPlayerLevel = PointsToday = PointsYesterday = LevelStartToday = Rank = 0;
        IsFinalRewardClaimed = false;
        SnackPurchaseData.Clear();
        ActiveSnack = default;
        BonusEffectType = GuildTournamentSnackType.Invalid;
        BonusEffectPower = 0;
        NextMonsterFace = NextMonsterLevel = 0;
        NextMonsterElementalType = ElementalType.None;
        MonsterRewards.Clear();
        ReceivedRewards.Clear();
        Brackets.Clear();
        HighestBracketRank = 0;
        OwnGuildMembers.Clear();
        ChestRequiredPoints = [];
        ChestType = [];
        ClaimedDailyRewardLevel = ClaimedDailyRewardLevelYesterday = DailyRewardLevel = DailyRewardNextLevel = DailyGroupPoints = 0;
        DailyGroupPointsPrevious = PointsEarnedByGuild = 0;
        DailyReward = DailyRewardNext = DailyRewardYesterday = DailyRewardClaimed = default;
        CurrentSignedUpArea = GuildRaidSignUpStart = GuildRaidSignUpEnd = 0;
        GuildRaidFinalDayWins = GuildRaidFinalDayHelltokensReceived = GuildRaidFinalDayGoldReceived = 0;
        GuildRaidFinalDayCharacterResult = default;
        GuildRaids.Clear();
        GuildRaidsParticipantsToday.Clear();
        GuildRaidsParticipantsYesterday.Clear();
        ParticipantsPerAreaToday.Clear();
        ParticipantsPerAreaYesterday.Clear();
    }
}
