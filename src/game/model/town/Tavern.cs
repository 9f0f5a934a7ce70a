/*
 * Stores the tavern's state, which is set through its properties, and derives from it which events
 * run, whether beer can be drunk, and what a flushed item is worth. Main events are read through
 * Special, where a developer's override goes before the stored value, while sub-events are bits in
 * SpecialSub. Gambling and flushing start a command or request and pass the result on through
 * GambleResultEvent and FlushedEvent, so listeners should subscribe before the call. ResetModel
 * clears the stored state, but EventOverride and the subscribers survive it.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The tavern and everything the game reports through it: quests, thirst and beer, special events, the toilet, dice and gambling.</summary>
public sealed class Tavern(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>
    /// In seconds, so 100 minutes: one minute is one percent in AdventureTimePercent.
    /// </summary>
    public const int MaximumAdventureTime = 6000;
    /// <summary>
    /// Has to be 0.8 times MaximumAdventureTime; change both together.
    /// </summary>
    public const int EightyPercentAdventureTime = 4800;
    public const int DiceCooldownSeconds = 3600;
    public const int DiceRollPerDay = 10;
    public const int DiceRollPerDayEvent = 20;
    public const int FlushLegendary = 50;
    public const int FlushValueEpic = 50;
    public const int FlushValueGem = 30;
    public const int FlushValueItem = 25;
    public const int FlushPotion = 10;
    public const int GuaranteedEpicFlushInterval = 10;
    public const int AuraMaxLevel = 400;

    const int NoOverride = 99;

    int special;

    public event Action<long>? GambleResultEvent;

    /// <summary>Tells the backpack slot of the item that a flush gave, or -1.</summary>
    public event Action<int>? FlushedEvent;

    /// <summary>A developer's choice of special event; 0 and 99 mean none.</summary>
    public int EventOverride { get; set; }

    /// <summary>
    /// Reading prefers the override, writing reaches only the stored value. With 3 stored and an
    /// override of 5 this reads 5, and once the override is 0 or 99 it reads 3 again.
    /// </summary>
    public int Special
    {
        get => EventOverride >= 1 && EventOverride != NoOverride ? EventOverride : special;
        set => special = value;
    }

    public SpecialEvent SpecialEvent => (SpecialEvent)Special;
    public SpecialSubEvent SpecialSub { get; set; }

    /// <summary>The sub-events that were running when the rewards were set.</summary>
    public SpecialSubEvent RewardSubEvent { get; set; }

    public long SpecialEnd { get; set; }

    /// <summary>Seconds of adventure left today.</summary>
    public int AdventureTime { get; set; }

    public Quest[] Quests { get; set; } = [];
    public long BeerBought { get; set; }
    public long MaxBeerAvailable { get; set; }
    public long LastToiletDate { get; set; }
    public long ToiletXPNext { get; set; }
    public long CurrentEfficiency { get; set; }
    public long SacrificesRemaining { get; set; }
    public long Aura { get; set; }
    public long ArcaneXP { get; set; }
    public long DailyQuestHydraBonus { get; set; }
    public long[]? DiceStatusFirstRoll { get; set; }
    public long[]? DiceStatusSecondRoll { get; set; }
    public int DiceRewardType { get; set; }
    public long DiceRewardAmount { get; set; }

    /// <summary>Dice rolls left today.</summary>
    public int DiceRollToday { get; set; }

    public long RewardGuildGoldBonus { get; set; }
    public long RewardGuildXPBonus { get; set; }

    /// <summary>
    /// The main event is one value compared as a whole, unlike the sub-events further down, which
    /// are bits and can run side by side.
    /// </summary>
    public bool Halloween => SpecialEvent == SpecialEvent.Halloween;
    public bool Oktoberfest => SpecialEvent == SpecialEvent.Oktoberfest;
    public bool StPatrick => SpecialEvent == SpecialEvent.StPatrick;
    public bool SummerSale => SpecialEvent == SpecialEvent.SummerSale;
    public bool WinterSale => SpecialEvent == SpecialEvent.WinterSale;
    public bool XmasStart => SpecialEvent == SpecialEvent.XmasLDStart;
    public bool XmasEnd => SpecialEvent == SpecialEvent.XmasLDEnd;
    public bool Easter => SpecialEvent == SpecialEvent.Easter;
    public bool AnniversaryStart => SpecialEvent == SpecialEvent.AnniversaryLDStart;
    public bool AnniversaryEnd => SpecialEvent == SpecialEvent.AnniversaryLDEnd;
    public bool IsPentecost => SpecialEvent == SpecialEvent.Pentecost;
    public bool BlackFriday => SpecialEvent == SpecialEvent.Blackfriday;

    public bool IsXPEvent => IsSubEventActive(SpecialSubEvent.XP);
    public bool IsGoldEvent => IsSubEventActive(SpecialSubEvent.Gold);
    public bool IsCleaningEvent => IsSubEventActive(SpecialSubEvent.CleaningDay);
    public bool IsPetEvent => IsSubEventActive(SpecialSubEvent.PetDay);
    public bool IsFortressEvent => IsSubEventActive(SpecialSubEvent.Fortress);
    public bool IsUnderworldEvent => IsSubEventActive(SpecialSubEvent.Underworld);
    public bool IsWitchEvent => IsSubEventActive(SpecialSubEvent.Witch);
    public bool IsHourglassEvent => IsSubEventActive(SpecialSubEvent.Hourglass);
    public bool IsBlacksmithEvent => IsSubEventActive(SpecialSubEvent.Blacksmith);
    public bool IsEpicShopEvent => IsSubEventActive(SpecialSubEvent.EpicShop);
    public bool IsEpicAdventureEvent => IsSubEventActive(SpecialSubEvent.EpicAdventure);
    public bool IsEpicGambleEvent => IsSubEventActive(SpecialSubEvent.EpicGamble);
    public bool IsSkipAdventureEvent => IsSubEventActive(SpecialSubEvent.SkipAdventure);
    public bool IsLuckyDayEvent => IsSubEventActive(SpecialSubEvent.LuckyDay);
    public bool IsMushroomSale => IsSubEventActive(SpecialSubEvent.MushroomSale);
    public bool IsSeasonalSale => IsSubEventActive(SpecialSubEvent.SeasonalSale);
    /// <summary>
    /// Asks the saved RewardSubEvent and not SpecialSub, so a sub-event that starts or ends
    /// afterwards does not change how the reward is shown.
    /// </summary>
    public bool RewardIsXPEvent => (RewardSubEvent & SpecialSubEvent.XP) != 0;
    public bool RewardIsGoldEvent => (RewardSubEvent & SpecialSubEvent.Gold) != 0;
    public bool IsFreeBeerEvent => Oktoberfest || IsSubEventActive(SpecialSubEvent.FreeBeer);
    public bool IsWitchEventAvailable => IsWitchEvent && Root.MagicShop.NextXP == -1;
    public bool IsAnySale => IsMushroomSale || IsSeasonalSale || BlackFriday;
    /// <summary>
    /// One shared bit is enough, so a combination of flags counts as active when just one of them
    /// is running.
    /// </summary>
    public bool IsSubEventActive(SpecialSubEvent type) => (SpecialSub & type) > 0;

    /// <summary>
    /// Turns negative once the event is over; callers have to handle that.
    /// </summary>
    public double EventSecondsLeft => SpecialEnd - Root.Server.EstimatedServerTime;
    public bool IsToiletUnlocked => Aura > 0;
    /// <summary>
    /// The cast comes before the division to keep the fraction: 150 of 200 gives 0.75. After a
    /// reset both numbers are 0 and the result is NaN, which fails the comparison in
    /// ToiletTankFull, so the tank does not count as full.
    /// </summary>
    public float TankFillAmount => (float)ArcaneXP / ToiletXPNext;
    public bool ToiletTankFull => TankFillAmount >= 1;
    public bool CanDrink =>
        Root.GameStateMachine.ActionStatus == ActionStatus.None && BeerBought < MaxBeerAvailable && !AdventureTimeOver80Percent;

    /// <summary>
    /// The comparison is strict: at 4800 seconds CanDrink still allows a beer, at 4801 it does not.
    /// A drinker therefore has at least 1200 seconds of room below the maximum.
    /// </summary>
    public bool AdventureTimeOver80Percent => AdventureTime > EightyPercentAdventureTime;
    public bool AdventureTimeLeft => AdventureTime > 0;
    public float AdventureTimePercent => (float)AdventureTime / MaximumAdventureTime * 100;
    public bool CanStartAdventure =>
        !Root.GameStateMachine.AdventureState && AdventureTimeLeft && Root.GameStateMachine.ActionStatus != ActionStatus.Expeditions;

    /// <summary>
    /// Compares the beers bought so far with the free ones: with one free beer the first is free,
    /// as BeerBought is 0, and the second is not.
    /// </summary>
    public bool IsBeerFree => IsFreeBeerEvent || BeerBought < GetFreeBeerAmount();
    /// <summary>
    /// An enchanted belt adds one free beer to those from the feature flags. A missing or empty
    /// belt slot gives null, which is not true, and so adds 0.
    /// </summary>
    public int GetFreeBeerAmount() => Root.FeatureFlags.GetExtraFreeBeerAmount()
        + (Root.Players.Own.Inventory.ItemsEquipped.ElementAtOrDefault(Inventory.BeltIndex)?.IsEnchanted == true ? 1 : 0);

    public bool CanPlayDiceGame => DiceRollToday > 0;
    public static int GetMaxDiceRolls(GameModel model) => model.Tavern.IsLuckyDayEvent ? DiceRollPerDayEvent : DiceRollPerDay;
    public int GetMaxSacrifices() => IsCleaningEvent ? 2 : 1;

    /// <summary>The mana that flushing an item gives now.</summary>
    public bool TryGetItemManaValue(Item item, bool forceFullEfficiency, out int manaValue)
    {
        // The event's factor stays even when full efficiency is forced; only the efficiency, a
        // percentage, is left out then. Outside the event an epic worth 50 gives 25 at an
        // efficiency of 50.
        float factor = IsCleaningEvent ? SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.CleaningDay) : 1;
        if (!forceFullEfficiency) factor *= CurrentEfficiency / 100f;
        return TryGetItemManaValue(item, factor, out manaValue);
    }

    /// <summary>
    /// The result tells whether this kind of item has a mana value at all, not whether manaValue is
    /// above 0: a factor of 0 still returns true for a gem.
    /// </summary>
    public static bool TryGetItemManaValue(Item item, float factor, out int manaValue)
    {
        // The order of the cases matters: potions and gems are valued by type before rarity is
        // looked at, and rarity goes before the plain value of equippable items.
        int full = item switch
        {
            { Type: ItemType.Potion } => FlushPotion,
            { Type: ItemType.Gem } => FlushValueGem,
            { IsLegendary: true } => FlushLegendary,
            { IsEpic: true } => FlushValueEpic,
            _ => item.Type.IsEquippable() ? FlushValueItem : 0,
        };
        manaValue = RoundToiletManaValue(factor * full);
        return full > 0;
    }

    /// <summary>
    /// Halves go up for positive values, where the default rounding would go to the even number: 25
    /// at half efficiency is 12.5 and gives 13, not 12.
    /// </summary>
    public static int RoundToiletManaValue(float value) => (int)MathF.Round(value, MidpointRounding.AwayFromZero);

    public void GambleMushrooms(int value, bool allowMoreThanTen)
    {
        var gamble = new TavernGambleMushroomsCommand(value, allowMoreThanTen);
        // Subscribed before Execute, so that a result raised during that call is not missed. Each
        // gamble has its own command, so handlers do not pile up.
        gamble.GotResultEvent += OnGotGambleResult;
        gamble.Execute();
    }

    public void GambleCoins(long value, bool useAbsolutGoldValue)
    {
        var gamble = new TavernGambleCoinsCommand(value, useAbsolutGoldValue);
        gamble.GotGambleResultEvent += OnGotGambleResult;
        gamble.Execute();
    }

    /// <summary>
    /// Both kinds of gambling end here, so listeners need just one event and cannot tell from it
    /// which kind was played.
    /// </summary>
    public void OnGotGambleResult(long result) => GambleResultEvent?.Invoke(result);
    public void FlushToilet() => new PlayerToiletFlushRequest { ResponseAction = OnFlushResponse }.Execute();

    public void OnFlushResponse(Response response)
    {
        const string slot = "toilettspawnslot";
        // The response counts slots from 1 and listeners from 0, so 3 is passed on as 2. A failed
        // response raises nothing, so nobody should wait for the event without another way out.
        if (response.Success) FlushedEvent?.Invoke(response.HasMessage(slot) ? response.Int(slot) - 1 : -1);
    }

    /// <summary>
    /// Drops the handlers of all subscribers, not just the caller's.
    /// </summary>
    public void UnsubscribeAllFlushedEvent() => FlushedEvent = null;

    /// <summary>
    /// Clears the rolls and the reward of one game. DiceRollToday is left alone, as it counts for
    /// the whole day and falls to 0 only in ResetModel.
    /// </summary>
    public void ResetDiceState()
    {
        DiceRewardType = 0;
        DiceRewardAmount = 0;
        DiceStatusFirstRoll = DiceStatusSecondRoll = null;
    }

    public override void ResetModel()
    {
        Quests = [];
        // Only the stored event is cleared; an active EventOverride still shows in Special after
        // the reset.
        special = 0;
        SpecialSub = RewardSubEvent = SpecialSubEvent.None;
        AdventureTime = DiceRollToday = 0;
        SpecialEnd = BeerBought = MaxBeerAvailable = DailyQuestHydraBonus = 0;
        LastToiletDate = ToiletXPNext = CurrentEfficiency = SacrificesRemaining = Aura = ArcaneXP = 0;
        ResetDiceState();
    }
}
