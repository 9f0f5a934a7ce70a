using System.Text.Json.Serialization;

namespace KestroGames.PracticeWorld;

/// <summary>Aunt Nettle's cauldron. Whenever it is full, she knows one enchantment more.</summary>
sealed class Witch : Part
{
    /// <summary>In the order in which they are learnt.</summary>
    public static readonly ItemType[] Scrolls =
    [
        ItemType.Armor, ItemType.Shoes, ItemType.Gloves, ItemType.Helmet, ItemType.Belt, ItemType.Necklace, ItemType.Ring, ItemType.Talisman, ItemType.Weapon,
    ];

    public int Filled { get; set; }

    /// <summary>When each enchantment was learnt.</summary>
    public List<long> Learnt { get; set; } = [];

    [JsonIgnore] public bool IsOpen => Me.Character.Level >= Restrictions.WitchUnlockLevel;
    [JsonIgnore] public bool KnowsAll => Learnt.Count == Scrolls.Length;

    /// <summary>How many things the next enchantment takes; -1 after the last.</summary>
    [JsonIgnore] public int Needed => KnowsAll ? -1 : 5 * (Learnt.Count + 1);

    /// <summary>Another kind of thing each day.</summary>
    [JsonIgnore] public ItemType Today => Scrolls[(int)(Me.Realm.Today % Scrolls.Length)];

    [JsonIgnore] public long Price => 10 * PriceCalculations.GoldCurve(Me.Character.Level);

    public override void Write(playersaveDataType save) => save.witchprice = Price;

    [JsonIgnore]
    public witchdataDataType Record => new()
    {
        level = Learnt.Count,
        exp = Filled,
        expnext = Needed,
        todayitemtyp = (long)Today,
        lastdayitemreroll = Me.Realm.Today * Balance.Day,
        itemcookedcount = Learnt.Count,
        itemscooked =
        [
            .. Scrolls.Select((type, i) =>
                new itemcookedDataType { scrollindex = i + 1, scrollpicindex = 10 * (long)type, cookdate = Learnt.ElementAtOrDefault(i) })
        ],
    };
}

partial class Hero
{
    public Witch Witch => Part<Witch>();
}

sealed class WitchSheets : Sheets
{
    protected override IEnumerable<Sheet> List =>
    [
        new("witch", me => Wire.Record(me.Witch.Record)),
        new("smith", me => Wire.Numbers(me.Bags.Dismantled, me.Character.Day * Balance.Day)),
    ];
}

sealed class PlayerWitchSpendItem : Command
{
    public override void Run(Call call)
    {
        var (witch, slot) = (call.Me.Witch, Slot.Own(call, call.Int(0), call.Int(1)));
        call.Refuse(!witch.IsOpen);
        call.Refuse(slot.Item!.Type != witch.Today, "the witch does not want this item today");
        call.Me.Purse.Coins += slot.Item.Coins;
        slot.Item = null;
        if (witch.KnowsAll || ++witch.Filled < witch.Needed) return;
        witch.Filled = 0;
        witch.Learnt.Add(call.Now);
    }
}

sealed class PlayerWitchEnchantItem : Command
{
    const short Power = 10;

    public override void Run(Call call)
    {
        var (witch, scroll) = (call.Me.Witch, call.Int(0) - 1);
        call.Refuse(scroll < 0 || scroll >= witch.Learnt.Count);
        var type = Witch.Scrolls[scroll];
        var item = call.Me.Bags.Worn.FirstOrDefault(worn => worn?.Type == type);
        call.Refuse(item == null, "cannot enchant empty item slot");
        call.Refuse(item.IsEnchanted);
        call.Pay(witch.Price);
        (item.EnchantmentType, item.EnchantmentPower) = (type.ToEnchantmentType(), Power);
    }
}

sealed class PlayerWitchBrewPotion : Command
{
    const int FruitsForOne = 10, BigPotions = 11;

    public override void Run(Call call)
    {
        var (fruits, fruit) = (call.Me.Purse.Fruits, call.Int(0));
        call.Refuse(fruit < 0 || fruit >= fruits.Length || fruits[fruit] < FruitsForOne || !call.Me.Witch.KnowsAll);
        fruits[fruit] -= FruitsForOne;
        var attribute = Enumerable.Range(0, Character.Attributes).First(type => (int)((AttributeType)type).ToPetType() == fruit);
        call.Me.Bags.Store(PotionKinds.Make(BigPotions + attribute));
    }
}
