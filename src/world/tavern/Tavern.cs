namespace KestroGames.PracticeWorld;

/// <summary>The quests on offer, the thirst for adventure that they use up, and beer.</summary>
sealed class Tavern : Part
{
    public const int UsualBeers = 10, BeerThirst = 20 * Balance.Minute;
    public const int FullThirst = Varnquist.Models.Tavern.MaximumAdventureTime;

    /// <summary>The most that leaves room for a beer.</summary>
    public const int DrinkableThirst = Varnquist.Models.Tavern.EightyPercentAdventureTime;

    /// <summary>Seconds of adventure left today.</summary>
    public int Thirst { get; set; } = FullThirst;

    /// <summary>Seconds by which the quest under way is longer than the thirst that was left for it.</summary>
    public int Overrun { get; set; }

    public int Beers { get; set; }
    public Offer[] Quests { get; set; } = [];

    /// <summary>The special days whose factors the offers hold.</summary>
    public SpecialSubEvent OfferedOn { get; set; }

    /// <summary>The offers as the client was sent them last, and their days.</summary>
    (Offer[] Quests, SpecialSubEvent OfferedOn) sent = ([], SpecialSubEvent.None);

    /// <summary>No thirst was used today, and no beer drunk.</summary>
    public bool IsUntouched => Thirst >= FullThirst && Beers == 0;

    public int BeersADay => UsualBeers + Me.Bags.Enchantment(EnchantmentType.BeltBonusBeer);

    public override void Settle(long now)
    {
        if (Quests.Length == 0 || OfferedOn != Me.Holiday.Days) Renew();
    }

    /// <summary>Offers that had to wait for a quest to be given up change with that command, not with whichever comes next.</summary>
    public override void Review() => Settle(Me.Realm.Now);

    /// <summary>A quest under way keeps what it promised.</summary>
    public override void Renew()
    {
        if (Me.Character.Action != ActionStatus.Questing) MakeOffers();
    }

    public override void NewDay()
    {
        Me.Underworld.KeepThirst(Thirst);
        Thirst = FullThirst;
        Beers = 0;
    }

    public void MakeOffers() => (Quests, OfferedOn) = (Offer.Make(Me), Me.Holiday.Days);

    /// <summary>Special days may have begun since the client heard last: whoever accepts a quest gets the one that he has read.</summary>
    public void ReturnToSent()
    {
        if (sent.Quests.Length > 0) (Quests, OfferedOn) = sent;
    }

    public override void Write(playersaveDataType save)
    {
        sent = (Quests, OfferedOn);
        var pay = Me.QuestPay;
        save.abenteuerzeit = Thirst;
        save.bierbuyed = Beers;
        save.maxbeer = BeersADay;
        save.questoffer_duration = Each(quest => pay.Duration(quest.Duration));
        save.questoffer_typ = Each(quest => (long)quest.Type);
        save.questoffer_enemy = Each(quest => -quest.Monster);
        save.questoffer_location = Each(quest => quest.Place);
        save.questoffer_exp = Each(quest => pay.OfferedExperience(quest.Experience));
        save.questoffer_gold = Each(quest => pay.OfferedCoins(quest.Coins));
        save.questoffer_level = Each(_ => Me.Character.Level);

        long?[] Each(Func<Offer, long> value) => [.. Quests.Select(quest => (long?)value(quest))];
    }
}

partial class Hero
{
    public Tavern Tavern => Part<Tavern>();

    /// <summary>At the city guard.</summary>
    public long WagePerHour => CoinsFor(Balance.WorkHour) * Times(SpecialSubEvent.Gold);
}
