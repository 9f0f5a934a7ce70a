/*
 * Keeps the state of the classic dungeons, the portal and the legendary dungeon's run, and derives
 * from it what can be entered, fought or claimed. The settable properties are filled from outside;
 * the derived ones are worked out anew on each read from them, the estimated server time and the
 * own character. Times are in seconds on the server's clock. ResetModel clears everything by
 * calling the narrower resets first, and CachePrevStats has to run before ResetDungeon, which
 * zeroes the counters it copies.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Every dungeon the character fights through, the legendary one included.</summary>
public sealed class Dungeons(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>
    /// Seconds in which life refills from nothing to full: one day.
    /// </summary>
    public const int FullLifeDuration = 86_400;
    public const int DECISION_ROOM = 75;
    /// <summary>
    /// Packed buffs are duration times this plus power, so power must stay below 10,000.
    /// DungeonBuff and DungeonMerchantItem both unpack with it.
    /// </summary>
    public const int BuffDurationMultiplier = 10_000;

    const int PortalMinLevel = 99;
    /// <summary>
    /// Counted from 0, so the portal has 50 levels: five acts of ten floors.
    /// </summary>
    const int LastPortalLevel = 49;
    const int PortalFloorsPerAct = 10;
    const int NoLifeMushroomCost = 48;

    public static int FightCooldownSeconds => 3600;

    /// <summary>Levels done; -1 is closed, less is coming soon.</summary>
    public Dictionary<DungeonModel.DungeonType, int> DungeonProgressLight { get; } = [];

    /// <summary>
    /// Counts like the light world's progress; a missing entry is read as closed by
    /// DungeonHelper.GetDungeonLevel.
    /// </summary>
    public Dictionary<DungeonModel.DungeonType, int> DungeonProgressShadow { get; } = [];
    public Dictionary<DungeonModel.DungeonType, DungeonCurrentEnemyData> CurrentLightEnemies { get; } = [];
    public Dictionary<DungeonModel.DungeonType, DungeonCurrentEnemyData> CurrentShadowEnemies { get; } = [];
    /// <summary>
    /// One flat list for all dungeons of the world; DungeonHelper.GetDungeonPreviewData picks out
    /// those of one dungeon.
    /// </summary>
    public List<DungeonPreviewMonsterData> PreviewMonsterLight { get; } = [];
    public List<DungeonPreviewMonsterData> PreviewMonsterShadow { get; } = [];
    public long DungeonQuestState { get; set; }
    public long DungeonQuestNextFreeTry { get; set; }
    public long DungeonPetNextFreeTry { get; set; }
    public bool ShowTrainingCampComic { get; set; }

    /// <summary>-1 until the server told it.</summary>
    public int PortalLevel { get; set; } = -1;

    public short PlayerPortalEnemyLife { get; set; }
    /// <summary>
    /// A day of the year, from 1 to 366, so the 0 set by ResetModel matches no day.
    /// </summary>
    public short LastPortalFightDay { get; set; }

    /// <summary>What the last dungeon reward was.</summary>
    public (RewardType Type, long Amount)? Reward { get; set; }

    /// <summary>The theme of the legendary dungeon; none while no event is announced.</summary>
    public IADungeonType DungeonType { get; set; }

    public long OpenTime { get; set; }
    public long CloseTime { get; set; }

    /// <summary>The end for runs that have begun.</summary>
    public long CloseTimeWithGracePeriod { get; set; }

    public bool IsUltimate { get; set; }
    public int Keys { get; set; }
    public int KeysLast { get; set; }
    public int Level { get; set; }
    public int Room { get; set; }
    public int RoomsTotal { get; set; }
    public int Look { get; set; }
    public long PlayerHealth { get; set; }
    public long PlayerHealthLast { get; set; }
    public long PlayerHealthMax { get; set; }
    public DungeonBuff[] Buffs { get; set; } = [];
    public DungeonBuff[] Debuffs { get; set; } = [];
    public DungeonBuff[] PreviousDebuffs { get; set; } = [];
    public DungeonBuffType LatestBuffType { get; set; }
    public DungeonStatus Status { get; set; }
    public Item? LootItem { get; set; }
    public DungeonTrap[] DoorTrap { get; set; } = [];
    public DungeonStep[] StepType { get; set; } = [];
    public long[] StepValue { get; set; } = [];
    /// <summary>
    /// Taken items stay in the list with a negative slot, so the checks further down look at
    /// Handled, not at the count.
    /// </summary>
    public List<PendingItemReward> PendingItemRewards { get; } = [];
    public List<DungeonMerchantItem> MerchantItems { get; set; } = [];
    public DungeonBuffType[] UsedBuffs { get; set; } = [];
    public DungeonBuffType[] UsedDebuffs { get; set; } = [];
    public GemOfFateData[] GemsOfFate { get; set; } = [];
    public GemOfFateData[] OfferedGemsOfFate { get; set; } = [];
    public long DotPartialLifeMushroomCost { get; set; }
    /// <summary>
    /// Must be in ascending order of rooms, because LastBossRoom takes the entry before the current
    /// one as the floor before.
    /// </summary>
    public List<DungeonFloorData> Floors { get; set; } = [];
    public long IADungeonLastTry { get; set; }
    public long RunItemsFound { get; set; }
    public long RunEpicsFound { get; set; }
    public long RunKeysFound { get; set; }
    public long RunGoldFound { get; set; }
    public long Attempts { get; set; }
    public long RunItemsFoundPrev { get; set; }
    public long RunEpicsFoundPrev { get; set; }
    public long RunKeysFoundPrev { get; set; }
    public long RunGoldFoundPrev { get; set; }
    public long RunRoomPrev { get; set; }
    public long RunAttemptsPrev { get; set; }
    public long CompleteRuns { get; set; }
    public long AttemptsBest { get; set; }
    public long TotalMonstersKilled { get; set; }
    public long TotalEpicsFound { get; set; }
    public long TotalGoldFound { get; set; }

    /// <summary>
    /// True right after a reset, as the time of the next free try is then 0.
    /// </summary>
    public bool HasFreeTry => Root.Server.EstimatedServerTime >= DungeonQuestNextFreeTry;
    /// <summary>
    /// Turns negative once the free try is available, so callers that show it have to deal with
    /// values below 0.
    /// </summary>
    public double SecondsLeft => DungeonQuestNextFreeTry - Root.Server.EstimatedServerTime;
    public bool HasFreePetTry => Root.Server.EstimatedServerTime >= DungeonPetNextFreeTry;
    public double SecondsLeftPet => DungeonPetNextFreeTry - Root.Server.EstimatedServerTime;
    /// <summary>
    /// Without an entry for the tower the level counts as 0 and the next one is 1.
    /// </summary>
    public int NextTowerLevel => DungeonProgressLight.GetValueOrDefault(DungeonModel.DungeonType.Tower) + 1;
    /// <summary>
    /// Level 23 is act 23 / 10 + 1 = 3 and floor 23 % 10 + 1 = 4. The cap at 49 keeps a finished
    /// portal at act 5, floor 10, instead of running on to act 6.
    /// </summary>
    public int PlayerPortalAct => Math.Min(PortalLevel, LastPortalLevel) / PortalFloorsPerAct + 1;
    public int PlayerPortalFloor => Math.Min(PortalLevel, LastPortalLevel) % PortalFloorsPerAct + 1;
    /// <summary>
    /// Level 0 gives 5 and level 23 gives 7; unlike the act, this is not capped at the last level.
    /// </summary>
    public int PlayerPortalLocation => (PortalLevel + 50) / 10;

    /// <summary>
    /// The order of the checks matters: a finished portal is Done even on a day with a fight, and
    /// the day is compared last. Done depends on the portal bonus in the character's stats, not on
    /// PortalLevel.
    /// </summary>
    public DungeonState PortalState
    {
        get
        {
            var own = Root.Players.Own;
            if (own.Level < PortalMinLevel) return DungeonState.Closed;
            if (own.Stats.PlayerPortalBonus > LastPortalLevel) return DungeonState.Done;
            return Root.Server.EstimatedServerDateTime.DayOfYear == LastPortalFightDay ? DungeonState.ClosedForToday : DungeonState.Open;
        }
    }

    /// <summary>Takes the reward of a message: its source, type and amount.</summary>
    public void ParseRewardData(long[] values) => Reward = values.Length < 3 ? null : ((RewardType)values[1], values[2]);

    /// <summary>The theme while new runs can be begun.</summary>
    public IADungeonType OpenDungeonType =>
        (long)Root.Server.EstimatedServerTime is var now && OpenTime <= now && now < CloseTime ? DungeonType : IADungeonType.None;

    /// <summary>
    /// Positive before the opening and negative after it; the two below count down in the same way
    /// to the close and to the end of the grace period.
    /// </summary>
    public double SecondsUntilOpening => OpenTime - Root.Server.EstimatedServerTime;
    public double DotSecondsLeft => CloseTime - Root.Server.EstimatedServerTime;
    public double DotSecondsLeftWithGracePeriod => CloseTimeWithGracePeriod - Root.Server.EstimatedServerTime;

    /// <summary>Only runs that have begun go on.</summary>
    public bool DotGracePeriodActive => DungeonType != IADungeonType.None && OpenDungeonType == IADungeonType.None && DotSecondsLeftWithGracePeriod > 0;

    /// <summary>
    /// A run counts as begun in every status but None and DungeonCompleted, so one that stands at
    /// Dead is included.
    /// </summary>
    public bool CanFinishLastRun => Status is not (DungeonStatus.None or DungeonStatus.DungeonCompleted) && DotGracePeriodActive;

    /// <summary>Between two rooms it is the next one.</summary>
    public int VisualRoom => Status is DungeonStatus.RoomCompleted or DungeonStatus.Dead or DungeonStatus.Decision ? Room + 1 : Room;

    public bool IsLastRoom => Room >= RoomsTotal;
    /// <summary>
    /// Uses Room, while CurrentFloor uses VisualRoom: after the boss in room 10 is beaten this is
    /// still true, but the floor is already the one that holds room 11.
    /// </summary>
    public bool IsBossRoom => Floors.Any(f => f.EndRoom == Room);
    public bool IsStep => Status is DungeonStatus.Step1 or DungeonStatus.Step2 or DungeonStatus.Step3;
    /// <summary>
    /// Counts from 0: Step2 is 11 - 10 = 1. Outside the steps it is -1, which must not be used as
    /// an index.
    /// </summary>
    public int CurrentStep => IsStep ? Status - DungeonStatus.Step1 : -1;
    /// <summary>
    /// FindIndex gives -1 if no floor holds the room; Max turns that into the first floor, so 0 can
    /// also mean that there is no match.
    /// </summary>
    public int CurrentFloor => Math.Max(0, Floors.FindIndex(floor => floor.IsActive(VisualRoom)));
    /// <summary>
    /// Null while there are no floors, since index 0 is then out of range.
    /// </summary>
    public DungeonFloorData? CurrentFloorData => Floors.ElementAtOrDefault(CurrentFloor);
    /// <summary>
    /// The end of the floor before, or 0 on the first floor. An index above 0 comes from a real
    /// match, so the entry before it exists.
    /// </summary>
    public int LastBossRoom => CurrentFloor == 0 ? 0 : Floors[CurrentFloor - 1].EndRoom;
    public long SavePlayerHealth => Math.Min(PlayerHealth, PlayerHealthMax);
    /// <summary>
    /// Positive for healing, negative for damage. Health is capped first: with 1200 of at most 1000
    /// and 900 before, the difference is 100, not 300.
    /// </summary>
    public long HealthDiff => SavePlayerHealth - PlayerHealthLast;
    public bool HasHealthDiff => HealthDiff != 0;
    public float DotLifePercent => GetLifePercent(Root.Server.EstimatedServerTime, IADungeonLastTry);
    /// <summary>
    /// The last try plus one day, less the time now; negative once life is full.
    /// </summary>
    public double SecondsUntilLifeFull => IADungeonLastTry - Root.Server.EstimatedServerTime + FullLifeDuration;
    public long DotLifeMax => Root.Players.Own.LifeBarValue;
    /// <summary>
    /// Half a life costs 48 - 24 = 24. The share already there is rounded down, so at 0.99 it
    /// counts as 47 and one mushroom is still due.
    /// </summary>
    public int DotFullLifeMushroomCost => GetFullLifeMushroomCost(DotLifePercent);
    public bool PendingItemsLeft => PendingItemRewards.Any(p => !p.Handled);
    public bool AnyItemsCollected => PendingItemRewards.Any(p => p.Handled);
    /// <summary>
    /// True for an empty list as well; check AnyItemsCollected too where it matters that there was
    /// something to collect.
    /// </summary>
    public bool AllItemsCollected => PendingItemRewards.All(p => p.Handled);
    public bool LegendariesToClaim => PendingItemsLeft && IsLastRoom;
    /// <summary>
    /// The offset in seconds moves the deadline forward, leaving time for the claim to be made
    /// before the grace period ends.
    /// </summary>
    public bool LegendariesLeftAndAllowToClaim(float safetyOffset) => LegendariesToClaim && DotSecondsLeftWithGracePeriod - safetyOffset > 0;

    /// <summary>How much life has come back since the last run, from 0 to 1. The server counts in single precision as well.</summary>
    public static float GetLifePercent(double serverTime, long lastTry) => Math.Clamp(((float)serverTime - lastTry) / FullLifeDuration, 0, 1);

    /// <summary>Mushrooms for the life that is missing.</summary>
    public static int GetFullLifeMushroomCost(float lifePercent) =>
        Math.Clamp(NoLifeMushroomCost - (int)MathF.Floor(lifePercent * NoLifeMushroomCost), 0, NoLifeMushroomCost);

    /// <summary>Forgets the run of the legendary dungeon, but not how the one before went.</summary>
    public void ResetDungeon()
    {
        // Without a theme, OpenDungeonType is None and DotGracePeriodActive is false, even though
        // CloseTimeWithGracePeriod keeps its value here.
        DungeonType = IADungeonType.None;
        Status = DungeonStatus.None;
        LatestBuffType = DungeonBuffType.None;
        Keys = KeysLast = Level = Room = RoomsTotal = Look = 0;
        PlayerHealth = PlayerHealthLast = PlayerHealthMax = OpenTime = CloseTime = DotPartialLifeMushroomCost = 0;
        RunItemsFound = RunEpicsFound = RunKeysFound = RunGoldFound = Attempts = 0;
        CompleteRuns = AttemptsBest = TotalMonstersKilled = TotalEpicsFound = TotalGoldFound = 0;
        // Both properties receive the same empty array, which has no elements that could be
        // changed through either.
        Buffs = Debuffs = [];
        GemsOfFate = OfferedGemsOfFate = [];
        MerchantItems = [];
        Floors = [];
        Reward = null;
        // This list has no setter and is emptied in place, so whoever holds it sees it empty; the
        // merchant items and floors above are replaced by new lists.
        PendingItemRewards.Clear();
        ResetUsedBuffs();
    }

    /// <summary>
    /// Copies the counters of the current run; called after ResetDungeon it would store zeros.
    /// </summary>
    public void CachePrevStats()
    {
        RunItemsFoundPrev = RunItemsFound;
        RunEpicsFoundPrev = RunEpicsFound;
        RunKeysFoundPrev = RunKeysFound;
        RunGoldFoundPrev = RunGoldFound;
        RunAttemptsPrev = Attempts;
    }

    public void ResetDungeonPrevStats() =>
        RunItemsFoundPrev = RunEpicsFoundPrev = RunKeysFoundPrev = RunGoldFoundPrev = RunRoomPrev = RunAttemptsPrev = 0;

    public void ResetUsedBuffs() => UsedBuffs = UsedDebuffs = [];

    /// <summary>
    /// Leaves the portal, the pet try and the legendary dungeon alone. Until progress is filled in
    /// again, dungeons judged by their level read as Closed.
    /// </summary>
    public void ResetClassicDungeons()
    {
        DungeonQuestState = DungeonQuestNextFreeTry = 0;
        DungeonProgressLight.Clear();
        DungeonProgressShadow.Clear();
        CurrentLightEnemies.Clear();
        CurrentShadowEnemies.Clear();
        PreviewMonsterLight.Clear();
        PreviewMonsterShadow.Clear();
        ShowTrainingCampComic = false;
    }

    public override void ResetModel()
    {
        ResetClassicDungeons();
        ResetDungeon();
        ResetDungeonPrevStats();
        // From here on come the values that the resets above leave in place.
        DungeonPetNextFreeTry = CloseTimeWithGracePeriod = IADungeonLastTry = 0;
        // Back to unknown, not 0, which would read as act 1, floor 1.
        PortalLevel = -1;
        PlayerPortalEnemyLife = LastPortalFightDay = 0;
        IsUltimate = false;
        LootItem = null;
        PreviousDebuffs = [];
        DoorTrap = [];
        StepType = [];
        StepValue = [];
    }
}
