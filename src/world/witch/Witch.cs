using KestroGames.Varnquist.Loca;

namespace KestroGames.PracticeWorld;

/// <summary>Aunt Nettle's kettle. Whenever it is full she cooks, and then knows one enchantment more.</summary>
sealed class Witch : Part
{
    const int CookingTime = 2 * Balance.Hour;

    /// <summary>Strangers alone fill the kettle in so many days.</summary>
    const int DaysToFill = 5;

    /// <summary>In the order in which they are learnt.</summary>
    public static readonly ItemType[] Scrolls =
    [
        ItemType.Armor, ItemType.Shoes, ItemType.Gloves, ItemType.Helmet, ItemType.Belt, ItemType.Necklace, ItemType.Ring, ItemType.Talisman, ItemType.Weapon,
    ];

    /// <summary>Things in the kettle.</summary>
    public int Filled { get; set; }

    /// <summary>When the next enchantment is done; 0 while she gathers.</summary>
    public long CookedAt { get; set; }

    /// <summary>When each enchantment was learnt.</summary>
    public List<long> Learnt { get; set; } = [];

    /// <summary>The last day whose share strangers have brought; 0 until she has opened.</summary>
    public long HelpedOn { get; set; }

    public bool IsOpen => Me.Character.Level >= Restrictions.WitchUnlockLevel;
    public bool KnowsAll => Learnt.Count == Scrolls.Length;

    /// <summary>Of an enchantment.</summary>
    public long Price => 10 * PriceCalculations.GoldCurve(Me.Character.Level);

    public witchdataDataType Record => new()
    {
        level = Learnt.Count,
        exp = Filled,
        expnext = Needed,
        todayitemtyp = (long)Wish,
        lastdayitemreroll = Me.Realm.Today * Balance.Day,
        status = CookedAt == 0 ? 0 : 1,
        cookingcompletedate = CookedAt,
        itemcookedcount = Learnt.Count,
        itemscooked =
        [
            .. Scrolls.Select((type, index) => new itemcookedDataType
            {
                scrollindex = index + 1, scrollpicindex = (long)type.ToEnchantmentType(), cookdate = Learnt.ElementAtOrDefault(index),
            }),
        ],
    };

    /// <summary>How many things the next enchantment takes; -1 after the last.</summary>
    int Needed => KnowsAll ? -1 : 5 * (Learnt.Count + 1);

    /// <summary>Another kind of thing each day.</summary>
    ItemType Wish => Scrolls[(int)(Me.Realm.Today % Scrolls.Length)];

    public static void Enchant(Item item)
    {
        item.EnchantmentType = item.Type.ToEnchantmentType();
        item.EnchantmentPower = (short)WitchLocaHelper.GetEnchantmentEffectValue(item.EnchantmentType);
    }

    /// <summary>Her event is for those who have all scrolls.</summary>
    public bool Wants(Item item) => ItemSlotHelper.IsCurrentWitchItemType(item.Type, item.Coins, Wish, KnowsAll && Me.Celebrates(SpecialSubEvent.Witch));

    /// <summary>What comes while she cooks counts for nothing.</summary>
    public void Fill(int things, long time)
    {
        if (KnowsAll || CookedAt != 0) return;
        Filled = Math.Min(Filled + things, Needed);
        if (Filled == Needed) CookedAt = time + CookingTime;
    }

    public override void Settle(long now)
    {
        if (!IsOpen || KnowsAll) return;
        if (HelpedOn == 0) HelpedOn = Me.Realm.Today;
        while (HelpedOn < Me.Realm.Today)
        {
            long midnight = ++HelpedOn * Balance.Day;
            FinishCooking(midnight);
            Fill(Needed / DaysToFill, midnight);
        }
        FinishCooking(now);
    }

    public override void Write(playersaveDataType save) => save.witchprice = Price;

    void FinishCooking(long time)
    {
        if (CookedAt == 0 || CookedAt > time) return;
        Learnt.Add(CookedAt);
        Filled = 0;
        CookedAt = 0;
    }
}

partial class Hero
{
    public Witch Witch => Part<Witch>();
}

sealed class WitchSheets : Sheets
{
    protected override IEnumerable<Sheet> List => [new("witch", me => Wire.Record(me.Witch.Record))];
}

partial class Blessings
{
    /// <summary>The witch knows so many enchantments, and her kettle is empty.</summary>
    [Word]
    void Scrolls(Hero me, long number)
    {
        me.Witch.Learnt = [.. Enumerable.Repeat(realm.Now, (int)Math.Clamp(number, 0, Witch.Scrolls.Length))];
        me.Witch.Filled = 0;
        me.Witch.CookedAt = 0;
        me.Witch.HelpedOn = 0;
    }

    /// <summary>Puts so many things into the witch's kettle.</summary>
    [Word] void Kettle(Hero me, long things) => me.Witch.Fill((int)Math.Clamp(things, 0, short.MaxValue), realm.Now);
}
