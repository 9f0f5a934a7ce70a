/*
 * Checks the rules of the places in town: tavern, toilet, witch, blacksmith, wheel, expeditions
 * and the idle game. A test sets the fields that a server's answer would fill and reads the
 * properties computed from them, mostly on both sides of a limit. Little is called in between, as
 * the properties follow the fields at once. Expeditions also depend on the clock, which the test
 * moves on by hand.
 */
namespace KestroGames.Tests;

public class TownTests : WithModel
{
    static Item Make(ItemType type, int index = 1) => new(type, index, 1, Class.Warrior);

    [Fact]
    public void Beer_is_for_the_thirsty()
    {
        var tavern = Model.Tavern;
        tavern.MaxBeerAvailable = 10;
        // The last value that still allows a beer; one more and CanDrink is false.
        tavern.AdventureTime = 4800;
        Assert.Equal((true, true, false), (tavern.CanDrink, tavern.CanStartAdventure, tavern.IsBeerFree));
        tavern.AdventureTime = 4801;
        Assert.False(tavern.CanDrink);
        tavern.EventOverride = 99;
        tavern.Special = 8;
        Assert.True(tavern.Halloween);
        tavern.EventOverride = 9;
        Assert.True(tavern.IsBeerFree);
        // Takes the free beer of the event away, so that the belt alone accounts for the one
        // counted below.
        tavern.EventOverride = 0;
        // Ten slots with the belt at index 5. The others hold items of type None, not null.
        Model.Players.Own.Inventory.ItemsEquipped = [.. Enumerable.Range(0, 10).Select(i => Make(i == 5 ? ItemType.Belt : ItemType.None))];
        Model.Players.Own.Inventory.ItemsEquipped[5].EnchantmentType = EnchantmentType.BeltBonusBeer;
        Assert.Equal(1, tavern.GetFreeBeerAmount());
    }

    [Fact]
    public void The_toilet_likes_what_is_rare()
    {
        // Refused items give -1, which cannot be mistaken for a value of 0.
        int Mana(ItemType type, int index, float factor) => Tavern.TryGetItemManaValue(Make(type, index), factor, out int mana) ? mana : -1;
        // The factor applies to the item's own value and the result is rounded: 50 times 1.5 is
        // 75, and 25 times 1.5 is 37.5, which becomes 38. A key is refused.
        Assert.Equal([75, 38, 30, 10, -1],
            new[]
            {
                Mana(ItemType.Ring, 50, 1.5f), Mana(ItemType.Ring, 2, 1.5f), Mana(ItemType.Gem, 2, 1), Mana(ItemType.Potion, 2, 1), Mana(ItemType.Key, 2, 1)
            });
        var slots = new List<int>();
        Model.Tavern.FlushedEvent += slots.Add;
        Model.Tavern.OnFlushResponse(Response.Parse("Success:&toilettspawnslot:3", null));
        Model.Tavern.OnFlushResponse(Response.Parse("Success:", null));
        Model.Tavern.OnFlushResponse(Response.Parse("Error:no", null));
        // The server counts slots from 1 and the event from 0, so 3 becomes 2. A success without a
        // slot still raises the event, with -1, but an error raises none.
        Assert.Equal([2, -1], slots);
    }

    [Fact]
    public void The_witch_knows_what_she_can_enchant()
    {
        var shop = Model.MagicShop;
        Assert.Equal((false, false, false), (shop.HasAllScrolls, shop.HasAtLeastOneScroll, shop.CanUpgradeAnyEquipped()));
        shop.XP = 1;
        shop.NextXP = 3;
        // A third in percent, cut to three decimals. The comparison is exact, so another rounding
        // would fail.
        Assert.Equal(33.333f, shop.Completion);

        var own = Model.Players.Own.Inventory;
        own.ItemsEquipped = [Make(ItemType.Helmet), Make(ItemType.Belt)];
        // The scroll that fits the helmet has a 0 at the end and does not count as owned. The
        // second one fits neither item.
        shop.Scrolls = [new(1, 60, 0), new(2, 30, 5)];
        Assert.False(shop.CanUpgradeAnyEquipped());
        shop.Scrolls = [new(1, 60, 5), new(2, 30, 5)];
        Assert.Equal((true, true), (shop.CanUpgradeAnyEquipped(), shop.HasAllScrolls));
        // An enchanted helmet needs no scroll any more, and none of the two serves the belt, so
        // nothing is left to do.
        own.ItemsEquipped[0].EnchantmentType = EnchantmentType.HelmetBonusXp;
        Assert.False(shop.CanUpgradeAnyEquipped());
        Assert.Equal(1, own.CountEnchantedItems(onlyIfEnchantable: true, skipSecondHand: false));
    }

    [Fact]
    public void The_blacksmith_does_what_an_item_allows()
    {
        var smith = Model.Blacksmith;
        var own = Model.Players.Own;
        own.Character.Level = Restrictions.BlacksmithUnlockLevel;
        smith.SmithSpendCountToday = 1;
        // Differs from the sword just in its class, so it is the class that forbids the
        // dismantling.
        Item staff = new(ItemType.Weapon, 1, 1, Class.Mage);
        var sword = Make(ItemType.Weapon);
        Assert.Equal((false, true),
            (smith.CanPerformAction(staff, ItemEvaluationContext.BlacksmithDismantle),
                smith.CanPerformAction(sword, ItemEvaluationContext.BlacksmithDismantle)));
        Assert.False(smith.CanPerformAction(Make(ItemType.Shield), ItemEvaluationContext.BlacksmithAddSocket));
        sword.UpgradeLevel = 20;
        // The two ask different things: at level 20 the action is refused, though CanUpgrade still
        // says yes. One cannot stand in for the other.
        Assert.Equal((false, true), (smith.CanPerformAction(sword, ItemEvaluationContext.BlacksmithUpgradeItem), smith.CanUpgrade(sword)));

        static Item Rune(ItemType type) => new(type, 1, 1, 1, [1, 0, 31], [1, 0, 5]);
        var ring = Rune(ItemType.Ring);
        var belt = Rune(ItemType.Belt);
        var helmet = Rune(ItemType.Helmet);
        // The ring is the same object here and in the backpack.
        own.Inventory.ItemsEquipped = [Rune(ItemType.Weapon), Make(ItemType.Belt), ring];
        own.OwnInventory.Backpack = [ring, belt];
        own.Doll = new(Model);
        own.Doll.Inventory.ItemsEquipped = [helmet];
        // Positions count from 1, so the belt behind the ring is at 2. The ring that was asked for
        // is left out in both its places, and so is the equipped weapon.
        Assert.Equal(
            new Dictionary<ItemPosition, Item> { [new(DragDropArea.Backpack, 2)] = belt, [new(DragDropArea.Doll, 1)] = helmet },
            Blacksmith.FindRuneItems(Model, ring));
    }

    [Fact]
    public void The_wheel_turns_for_free_once_a_day()
    {
        var wheel = Model.Wheel;
        Assert.Equal((true, true), (wheel.HasFreeTurn, wheel.CanSpin));
        wheel.LuckyTurnsToday = 1;
        // The free turn is used up and there are no mushrooms to pay for another.
        Assert.Equal((false, false), (wheel.HasFreeTurn, wheel.CanSpin));
        Model.Ressources.Mushrooms = 1;
        // The mushroom would pay, but 20 turns reach the day's limit. The lucky day below raises
        // it without any other change.
        wheel.LuckyTurnsToday = 20;
        Assert.False(wheel.CanSpin);
        Model.Tavern.SpecialSub = SpecialSubEvent.LuckyDay;
        Assert.True(wheel.CanSpin);
    }

    [Fact]
    public void An_expedition_waits()
    {
        var expedition = Model.Expeditions;
        expedition.State = ExpeditionState.Waiting;
        // One hourglass skips up to 750 seconds and a part counts as a whole, so 751 need two and,
        // a second later, 750 need one.
        expedition.ActionEndTime = Now + 751;
        expedition.CrossroadNumber = 10;
        Assert.Equal((751.0, 2, true), (expedition.ActionSecondsLeft, expedition.HourglassesForSkipNecessary, expedition.ShowWaitTime));
        Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.Equal(1, expedition.HourglassesForSkipNecessary);
        Clock.Advance(TimeSpan.FromSeconds(751));
        Assert.Equal((true, false), (expedition.ActionHasEnded, expedition.ShowWaitTime));
        // The end time has passed, but outside of waiting it does not count: nothing is left and
        // nothing has ended.
        expedition.State = ExpeditionState.Fight;
        Assert.Equal((0.0, false), (expedition.ActionSecondsLeft, expedition.ActionHasEnded));
        // Only 1 to 3 stars raise the factor. The 4 falls back to 1 instead of running off a
        // table.
        Assert.Equal([1, 1.1f, 1.2f, 1.35f, 1], new byte[] { 0, 1, 2, 3, 4 }.Select(stars => new Expeditions(Model) { Stars = stars }.StarXPFactor));
    }

    [Fact]
    public void The_idle_game_sells_levels()
    {
        double[] Prices(double first) => [first, .. new double[9]];
        var idle = Model.ArenaManager;
        // Before the server has sent anything the lists are not filled, and the sums must cope
        // with that.
        Assert.Equal((0.0, false), (idle.TotalMoneyPerSecond, idle.ShouldPlayerInteract));
        idle.Money = 100;
        idle.Level = new long[10];
        idle.PriceNext1 = Prices(100);
        idle.PriceNext10 = Prices(101);
        idle.PriceNext25 = Prices(0);
        // The first building earns 20 in 4 seconds, which is 5 per second. The second starts and
        // ends at 5 and is left out, as its length of 0 cannot divide.
        idle.TimerStart = [5, 5];
        idle.TimerEnd = [9, 5];
        idle.MoneyPerCycle = [20, 70];
        Assert.Equal((5.0, true), (idle.TotalMoneyPerSecond, idle.ShouldPlayerInteract));
        // The amount chooses the price list, and -1 costs the same as 1 here. There is no list for
        // 7, which gives 0.
        Assert.Equal([100, 100, 101, 0, 0], new[] { 1, -1, 10, 25, 7 }.Select(m => idle.Price(0, m)));
        // Money equal to the price is enough, 100 for 100, but not for 101. A price of 0 means
        // that nothing is on sale, not that it is free.
        Assert.Equal([true, true, false, false, false], new[] { 1, -1, 10, 25, 7 }.Select(m => idle.CanIncrease(0, m)));
        Assert.False(idle.CanIncrease(1, 1));
        // A level that reaches a step belongs to the next span: 24 lies in 0 to 25, but 25 in 25
        // to 50. For 50,000 both ends are 1.
        Assert.Equal([(0L, 25L), (25, 50), (10_000, 25_000), (1, 1)],
            new long[] { 24, 25, 24_999, 50_000 }.Select(level => (ArenaManager.GetMinLevel(level), ArenaManager.GetMaxLevel(level))));
    }
}
