/*
 * Tests the blacksmith and the witch by comparing purse and items before and after each request.
 * Expected sums come from the client's own PriceCalculations or from the item's coins, and are
 * worked out before the request, since that changes or consumes the item. Slots in requests count
 * from 1, whereas Backpack and Worn are indexed from 0, so slot 1 is Backpack[0]. Bless and Find
 * supply the materials, days and events that a case needs.
 */
using static KestroGames.Varnquist.Models.DragDropArea;

namespace KestroGames.Tests;

/// <summary>Both charge and give what their screens announce.</summary>
public class SmithAndWitchTests : WithHero
{
    const DragDropArea Pack = DragDropArea.Backpack, Body = DragDropArea.Inventory;

    static (long Metal, long Arcane) Materials => (Purse.Metal, Purse.Arcane);
    static MagicShop Witch => Model.MagicShop;

    /// <summary>
    /// Both prices default to zero, so a caller names only the side that applies: dismantling only
    /// gets, a socket only costs, and taking a stone out does both.
    /// </summary>
    static (long, long) After((long Metal, long Arcane) had, BlacksmithPrice paid = default, BlacksmithPrice got = default) =>
        (had.Metal - paid.Metal + got.Metal, had.Arcane - paid.Arcane + got.Arcane);

    [Fact]
    public void Dismantling_takes_the_points_of_the_day()
    {
        EnterRich(90);
        Assert.Equal("move not allowed", Refusal(Move(Body, 1, DragDropArea.BlacksmithDismantle)));
        // Each dismantling takes two points, from 5 to 3 to 1. The single point left is too little
        // for a third, which is refused below.
        foreach (int left in new[] { 3, 1 })
        {
            var expected = After(Materials, got: PriceCalculations.GetBlacksmithDismantleReward(Find(ItemType.Weapon, Class.Mage)));
            Do(Move(Pack, 1, DragDropArea.BlacksmithDismantle));
            Assert.Equal((expected, left), (Materials, Model.Blacksmith.SmithSpendCountToday));
        }
        Find(ItemType.Weapon, Class.Mage);
        Assert.Equal("no more dismantle today", Refusal(Move(Pack, 1, DragDropArea.BlacksmithDismantle)));
        Bless("sub", (long)SpecialSubEvent.Blacksmith);
        // The event adds ten to the one point left; on day 3 the count is back at a plain 5.
        Assert.Equal(11, Model.Blacksmith.SmithSpendCountToday);
        Bless("day", 3);
        Assert.Equal(5, Model.Blacksmith.SmithSpendCountToday);
    }

    [Fact]
    public void A_gem_comes_out_as_it_went_in_and_the_upgrades_are_paid_back()
    {
        EnterRich(90);
        Bless("gem", 36);
        var gem = Backpack[0];
        // Kept from before the first request, as the upgraded values and the restored ones are
        // both measured against it.
        var plain = Worn[0];
        var had = Materials;
        Assert.Equal("item has no socket", Refusal(Move(Pack, 1, Body, 1)));
        Do(new PlayerSmithAddSocketAndGemRequest(paid: false, Body, 1, Pack, 1));
        Assert.Equal((After(had, PriceCalculations.GetBlacksmithAddingGemSocketPricing(plain)), 36, 45), (Materials, Worn[0].Socket, Worn[0].SocketPower));

        var upgraded = After(Materials, PriceCalculations.GetBlacksmitUpgradeDetails(Worn[0], Purse.Metal, Purse.Arcane, 7, out _));
        Do(new PlayerSmithUpgradeItemRequest(Body, 1, 7));
        Assert.Equal((upgraded, 7), (Materials, Worn[0].UpgradeLevel));
        Assert.Equal(PriceCalculations.GetUpgradedValues(plain, 7), Worn[0].AttributeValues);
        Assert.Equal("not possible now", Refusal(new PlayerSmithUpgradeItemRequest(Body, 1, 14)));

        // The stone is removed from an item in the pack, so the weapon is taken off first, into
        // the slot that the gem has vacated.
        Do(Move(Body, 1, Pack, 1));
        // The fee for the stone is paid and the worth of the upgrades comes back, both reckoned
        // while the item still has its gem and its seven upgrades.
        var expected = After(Materials, PriceCalculations.GetBlacksmithRemoveStonePricing(Backpack[0]), PriceCalculations.GetArcaneMetalSellPrice(Backpack[0]));
        Do(Move(Pack, 1, BlacksmithRemoveStone));
        // The gem's 36 is gone from Socket but 1 remains, and the gem itself lies in the next
        // slot.
        Assert.Equal((expected, 1, 0), (Materials, Backpack[0].Socket, Backpack[0].UpgradeLevel));
        Assert.Equal(plain.AttributeValues, Backpack[0].AttributeValues);
        Assert.True(Backpack[1].Equals(gem) && Backpack[1].SocketPower == gem.SocketPower);
    }

    [Fact]
    public void Runes_change_places_but_not_between_a_weapon_and_a_ring()
    {
        EnterRich(105);
        foreach (int rune in new[] { 36, 31, 40 }) Bless("runeitem", rune);
        var first = ItemHelper.GetRuneAndValue(Backpack[0]);
        var second = ItemHelper.GetRuneAndValue(Backpack[1]);
        long mushrooms = Purse.Mushrooms;
        Assert.Equal("not possible now", Refusal(new PlayerSmithSwapRunesRequest(Pack, 1, Pack, 3)));
        Do(new PlayerSmithSwapRunesRequest(Pack, 1, Pack, 2));
        // The 20 mushrooms pay for the one swap that worked; the refused one cost nothing.
        Assert.Equal((second, first, mushrooms - 20), (ItemHelper.GetRuneAndValue(Backpack[0]), ItemHelper.GetRuneAndValue(Backpack[1]), Purse.Mushrooms));
    }

    [Fact]
    public void An_epic_takes_any_look_that_the_album_shows_and_no_other()
    {
        EnterRich(90, Class.Scout);
        var armor = Worn[1];
        // Covers indexes 50 to 111, as Range takes a start and a count, and leaves out the look
        // that the armor already has.
        ItemIdentifier[] Looks() =>
            [.. Enumerable.Range(50, 62).Select(index => new ItemIdentifier(armor.Type, index, 1, armor.Class)).Where(look => look.Index != armor.Index)];
        Assert.Equal("not possible now", Refusal(new ItemChancePictureRequest(Body, 2, Looks()[0].RawPicIndex)));

        Bless("album", 100);
        // The client's Scrapbooks must learn of the filled album before HasFoundItem can answer
        // from it.
        Do(new PlayerPollScrapbookRequest());
        var offered = Array.FindAll(Looks(), Scrapbooks.HasFoundItem);
        Assert.True(offered[^1].Index >= 100);
        foreach (var look in offered)
        {
            Do(new ItemChancePictureRequest(Body, 2, look.RawPicIndex));
            // Moving the armor onto its own place must change neither the new look nor the damage
            // and coins it had before.
            Do(new PlayerItemMoveRequest(Body, 2, Body, 2, null));
            Assert.Equal((look, armor.MinDamage, armor.Coins), (Worn[1].Identifier, Worn[1].MinDamage, Worn[1].Coins));
        }
    }

    [Fact]
    public void The_kettle_pays_double_and_cooks_when_it_is_full()
    {
        EnterRich(66);
        // An item that is surely unwanted: a ring, or a belt on a day for rings. It stays in slot
        // 1, so the wanted ones below arrive in slot 2.
        Find(Witch.TodayItemType == ItemType.Ring ? ItemType.Belt : ItemType.Ring);
        Assert.Equal("the witch does not want this item today", Refusal(new PlayerWitchSpendItemRequest(Pack, 1)));
        for (int percent = 20; percent <= 100; percent += 20)
        {
            long coins = Purse.Coins + 2 * Find(Witch.TodayItemType).Coins;
            Do(new PlayerWitchSpendItemRequest(Pack, 2));
            Assert.Equal((coins, percent), (Purse.Coins, Witch.Completion));
        }
        // The fifth item fills the kettle, but the scroll is unlocked only when the 7200 seconds
        // of cooking are over.
        Assert.Equal((1, Hero.Realm.Now + 7200, 0), (Witch.Status, Witch.CookingCompletDate, Witch.UnlockedScrollsAmount));
        Bless("time", 7200);
        Assert.Equal((0, 0, 1), (Witch.Status, Witch.Completion, Witch.UnlockedScrollsAmount));

        // Strangers bring a fifth a day.
        Bless("day", 12);
        // Twelve fifths are two full kettles and two fifths more: the scrolls rise from 1 to 3 and
        // 40 percent remain.
        Assert.Equal((40, 3), (Witch.Completion, Witch.UnlockedScrollsAmount));
        Bless("day", 60);
        Bless("sub", (long)SpecialSubEvent.Witch);
        Assert.True(Model.Tavern.IsWitchEventAvailable);
        // Slot 1 still holds the item that was refused at the start; during the event it is
        // accepted.
        Do(new PlayerWitchSpendItemRequest(Pack, 1));
    }

    [Fact]
    public void Ten_fruits_make_the_potion_that_the_juicer_shows()
    {
        EnterRich(75);
        Bless("scrolls", 9);
        // Nineteen is one short of two potions: ten go into the first, and the nine left cannot
        // make another.
        Change(me => me.Purse.Fruits = [19, 10, 10, 10, 10]);
        for (var fruit = PetType.Shadow; fruit <= PetType.Water; fruit++) Do(new PlayerWitchBrewPotionRequest(fruit));
        Assert.Equal([14, 12, 13, 15, 11], Backpack.Select(potion => potion.Index));
        // Using up a potion first makes room in the pack, so that the refusal below is about the
        // fruits.
        Use();
        Assert.Equal("not possible now", Refusal(new PlayerWitchBrewPotionRequest(PetType.Shadow)));
    }

    [Fact]
    public void Companions_have_only_weapon_and_gloves_enchanted()
    {
        EnterRich(66);
        Bless("scrolls", 9);
        Bless("companions");
        foreach (var type in new[] { ItemType.Weapon, ItemType.Armor })
        {
            Find(type, Class.Mage);
            Use(TowerCompanion2);
        }
        long coins = Purse.Coins - Witch.WitchPrice;
        Enchant(ItemType.Weapon, TowerCompanion2);
        // The power must land on the second companion's weapon, at index 1, and leave the hero's
        // own weapon without any.
        Assert.Equal((coins, 5, 0),
            (Purse.Coins, Model.Towers.Own.Companions[1].GetEnchantmentPower(ItemType.Weapon), Own.GetEnchantmentPower(ItemType.Weapon)));
        Assert.Equal("not possible now", Refusal(new PlayerWitchEnchantItemRequest(1, TowerCompanion2)));
    }
}
