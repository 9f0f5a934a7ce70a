/*
 * Holds the state of the world boss event, for the character as well as for the tower, and derives
 * from it whether the character is fighting, for how long, and for how many more hours it can
 * join. Moments are compared with the estimated server time, and 0 means that none is set.
 * Brackets are added one by one and the highest rank is set apart from them; GetBracketOfRank
 * needs both. ServerNames is static and thus shared by all instances: a change of language empties
 * it, ResetModel does not.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The world boss, whom the players of a world fight on three levels of its tower.</summary>
public sealed class WorldBoss : AEventModel
{
    public const int LevelRequirement = 10;
    public const int AmountOfTowerLevels = 3;
    public const int UpgradeSlotsPerCatapult = 5;
    public const int MaxJoinHours = 8;
    /// <summary>
    /// MaxJoinHours in seconds, 8 times 3600; the two must change together, like the other pairs of
    /// hours or minutes and seconds here.
    /// </summary>
    public const int MaxJoinSeconds = 28_800;
    public const int MaxCatapultDurationHours = 8;
    public const int MaxCatapultDurationInSeconds = 28_800;
    public const int BaseAttackSpeedMinutes = 10;
    public const int BaseAttackSpeedSeconds = 600;
    public const int CatapultBaseCritDamage = 100;
    public const int CatapultBaseCritChance = 1;
    public const int WorldBossLowHPPercent = 30;
    public const int WorldBossHighHPPercent = 70;
    public const int BossLevelsPerKill = 5;
    public const int UpgradeMaxLevel = 10;
    public const int UpgradesInStore = 3;
    public const int BannerGeneratedAmount = 1;
    public const int BannerNeededPerHour = 1;
    public const int MaxBannerAmount = 15;
    /// <summary>
    /// In minutes, the same span as BannerGenerationTimeHours.
    /// </summary>
    public const int BannerGenerationTime = 120;
    public const int BannerGenerationTimeHours = 2;

    public static readonly ResourcePrice JoinPerHourPrice = new(RewardType.WorldBossBanners, 1);
    public static readonly ResourcePrice CatapultPrice = new(RewardType.WorldBossBanners, 3);
    public static readonly int SpecialAttackChancePerMaxUpgrade = 5;

    public WorldBoss(GameModel root) : base(root)
    {
        FightRanking = new(root);
        InternationalRanking = new(root);
        // Removing a handler that is not there does nothing, so this pair leaves one subscription
        // however many models are created. It works because the handler is static and hence the
        // same for each of them.
        LocaProvider.LanguageChanged -= ClearServerNames;
        LocaProvider.LanguageChanged += ClearServerNames;
    }

    /// <summary>World names by id, in the current language.</summary>
    public static Dictionary<int, string> ServerNames { get; } = [];

    public bool EnteredWorldBossThisCharacterSession { get; set; }
    public long Catalysts { get; set; }
    public long Medals { get; set; }
    public long Banners { get; set; }
    public long NextBannerTime { get; set; }
    public long Rank { get; set; }
    public WbTowerLevel TowerLevel { get; set; }
    public long FightInterval { get; set; }
    public long DamagePerHour { get; set; }
    public long ChestsPerHour { get; set; }
    public long ReferenceDamage { get; set; }
    public long ChestsFight { get; set; }
    public long JoinedEnd { get; set; }
    public bool SpecialAttackActive { get; set; }

    /// <summary>The character's data of the event have arrived.</summary>
    public bool HasJoinedEvent { get; set; }

    /// <summary>What the last chest held.</summary>
    public List<Reward> Rewards { get; set; } = [];

    public Reward ItemRewards { get; set; }
    public long BossLevel { get; set; }

    /// <summary>Top, middle and bottom.</summary>
    public List<WbTowerLevelData> TowerLevels { get; set; } = [];

    /// <summary>The levels, the one with the fewest fighters first.</summary>
    public List<WbTowerLevel> TowerLevelPlayerActivity { get; set; } = [WbTowerLevel.None, WbTowerLevel.None, WbTowerLevel.None];

    /// <summary>The levels, the one with the fewest special attacks first.</summary>
    public List<WbTowerLevel> TowerLevelSpecialAttacks { get; set; } = [WbTowerLevel.None, WbTowerLevel.None, WbTowerLevel.None];

    public long CatapultEndTimeStamp { get; set; }
    public long CatapultDuration { get; set; }
    public List<WbUpgradeBought> CatapultUpgrades { get; set; } = [];
    public List<WbUpgradeOffer> UpgradeOffers { get; set; } = [];
    public long ChestsBossParticipation { get; set; }
    public long ChestsBossLastHit { get; set; }
    public long ChestsBossMostDamage { get; set; }
    public List<EventBracket> WorldBrackets { get; } = [];
    /// <summary>
    /// Can be set only through SetHighestWorldBracket; while it is 0, GetBracketOfRank finds no
    /// world bracket for a positive rank.
    /// </summary>
    public long HighestWorldBracketRank { get; private set; }
    public long InternationalRankMax { get; set; }
    public List<EventBracket> InternationalBrackets { get; } = [];
    public long HighestInternationalBracketRank { get; private set; }
    public FightRanking FightRanking { get; }
    public InternationalWBRanking InternationalRanking { get; }
    public WbWorldRanking WorldRanking => Root.Ranking.WbWorldRanking;

    /// <summary>
    /// Turns negative once the banner is due.
    /// </summary>
    public double SecondsLeftFreeBanner => NextBannerTime - Root.Server.EstimatedServerTime;
    /// <summary>
    /// A JoinedEnd of 0 means not joined; the last second still counts as joined.
    /// </summary>
    public bool IsJoinedToBattle => JoinedEnd >= 1 && Root.Server.EstimatedServerTime <= JoinedEnd;
    public long JoinedSecondsLeft => SecondsUntil(JoinedEnd);
    /// <summary>
    /// During a battle the catapult runs down by the clock towards its end. Outside of one the
    /// stored duration is returned as it is, so the time stands still.
    /// </summary>
    public long CatapultSecondsLeft => IsJoinedToBattle ? SecondsUntil(CatapultEndTimeStamp) : CatapultDuration;
    /// <summary>
    /// Adds up the levels of the upgrades: 3 and 10 give 13, and no upgrades give 0.
    /// </summary>
    public int CatapultLevel => CatapultUpgrades.Sum(upgrade => upgrade.UpgradeLevel);
    public bool IsCatapultTickingDown => CatapultEndTimeStamp > 0;
    /// <summary>
    /// Damage needs all four: a damage rate, an interval between shots, at least one full second
    /// left and a chosen tower level.
    /// </summary>
    public bool CanMakeDamageCurrently => DamagePerHour >= 1 && FightInterval >= 1 && JoinedSecondsLeft >= 1 && TowerLevel != WbTowerLevel.None;

    /// <summary>The hours that the character can still join for.</summary>
    public int GetCurrentMaxJoinHours() => GetMaxJoinHours(SecondsLeft, IsJoinedToBattle ? JoinedSecondsLeft : 0);

    /// <summary>
    /// The event's last, partly used hour can still be joined, hence floor plus 1, while a started
    /// hour of the current battle counts as taken, hence the ceiling. With 10,000 seconds of event
    /// left and 4000 joined this is 3 - 2 = 1; in a long event it is 8 - 2 = 6. The caller passes 0
    /// outside a battle, because the joined seconds go negative after its end.
    /// </summary>
    public static int GetMaxJoinHours(double eventSecondsLeft, long joinedSecondsLeft) =>
        Math.Min(MaxJoinHours, (int)MathF.Floor((long)eventSecondsLeft / 3600f) + 1) - (int)MathF.Ceiling(joinedSecondsLeft / 3600f);

    /// <summary>
    /// Searches by the level's value, not by position, and gives null while the level's data are
    /// missing.
    /// </summary>
    public WbTowerLevelData? GetTowerLevelData(WbTowerLevel towerLevel) => TowerLevels.Find(l => l.TowerLevel == towerLevel);
    /// <summary>Seconds between two shots, with so many percent of attack speed.</summary>
    public static int GetAttackInterval(float speed) => (int)MathF.Ceiling(BaseAttackSpeedSeconds - speed * (BaseAttackSpeedSeconds / 100f));

    /// <summary>
    /// In percent: three upgrades at their maximum give 15.
    /// </summary>
    public static int GetSpecialAttackChance(int maxedUpgrades) => maxedUpgrades * SpecialAttackChancePerMaxUpgrade;
    public long InternationalRank => InternationalRanking.OwnWorldRank;
    public void AddWorldBracket(EventBracket bracket) => WorldBrackets.Add(bracket);
    public void AddInternationalBracket(EventBracket bracket) => InternationalBrackets.Add(bracket);
    public void SetHighestWorldBracket(int highestBracketRank) => HighestWorldBracketRank = highestBracketRank;
    /// <summary>
    /// Capped by the ranking's MaxRank as it is at this moment, so that value has to be known
    /// before the call; a later change does not move the cap.
    /// </summary>
    public void SetHighestInternationalBracket(int highestBracketRank) =>
        HighestInternationalBracketRank = Math.Min(highestBracketRank, (int)InternationalRanking.MaxRank);

    public EventBracket? GetBracketOfRank(List<EventBracket> brackets, long rank)
    {
        // Lists are compared by reference, so the limit holds only when the caller passes the
        // property itself; a copy goes straight to the search. Null means that the rank lies
        // beyond the last bracket or that no bracket includes it.
        if (brackets == InternationalBrackets && rank > HighestInternationalBracketRank) return null;
        if (brackets == WorldBrackets && rank > HighestWorldBracketRank) return null;
        return brackets.Find(bracket => bracket.IncludesRank(rank));
    }

    /// <summary>
    /// Without the check, an unset time of 0 would give a huge negative number. For a set time the
    /// cast cuts fractions, so 2.9 gives 2, and a time in the past gives a negative result.
    /// </summary>
    long SecondsUntil(long time) => time == 0 ? 0 : (long)(time - Root.Server.EstimatedServerTime);

    /// <summary>
    /// The names are in the current language, so a change of language has to drop them.
    /// </summary>
    public static void ClearServerNames() => ServerNames.Clear();
    public static void Forget() => ClearServerNames();

    public override void ResetModel()
    {
        base.ResetModel();
        EnteredWorldBossThisCharacterSession = SpecialAttackActive = HasJoinedEvent = false;
        JoinedEnd = NextBannerTime = CatapultEndTimeStamp = CatapultDuration = 0;
        Catalysts = Medals = Banners = Rank = BossLevel = 0;
        TowerLevel = WbTowerLevel.None;
        FightInterval = DamagePerHour = ChestsPerHour = ReferenceDamage = ChestsFight = 0;
        ChestsBossParticipation = ChestsBossLastHit = ChestsBossMostDamage = 0;
        Rewards = [];
        ItemRewards = default;
        TowerLevels = [];
        CatapultUpgrades = [];
        UpgradeOffers = [];
        // The bracket lists are emptied in place because their properties have no setter;
        // references to them stay valid, and GetBracketOfRank still recognises them.
        WorldBrackets.Clear();
        InternationalBrackets.Clear();
        HighestWorldBracketRank = HighestInternationalBracketRank = InternationalRankMax = 0;
        // Only the two rankings created in the constructor are reset here; WorldRanking belongs to
        // Root.Ranking and is left alone.
        FightRanking.ResetModel();
        InternationalRanking.ResetModel();
    }
}
