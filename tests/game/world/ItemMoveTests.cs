/*
 * Moves items between backpack, body, shops, chest, doll and companions by the client's own
 * request and compares both ends of each move. Places in a request count from 1, while the arrays
 * in Model count from 0, hence the many subtractions of one. Refusal returns the reason, or an
 * empty text if the command was served, which lets one test cover both outcomes. EnterRich and
 * Bless prepare the hero, Find puts an item into the backpack, and Move builds the request.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.Models.DragDropArea;

namespace KestroGames.Tests;

/// <summary>Wearing, packing, buying, selling and drinking.</summary>
public class ItemMoveTests : WithHero
{
    const DragDropArea Pack = DragDropArea.Backpack, Body = DragDropArea.Inventory, Weapons = DragDropArea.WeaponShop, Magic = DragDropArea.MagicShop;

    /// <summary>
    /// The slot is where the item should end up although the drop names none; 0 stands for a
    /// refused move.
    /// </summary>
    [Theory]
    [InlineData(Class.Warrior, ItemType.Helmet, Class.Warrior, Body, 1, "")]
    [InlineData(Class.Warrior, ItemType.Shield, Class.Warrior, Body, 10, "")]
    [InlineData(Class.Mage, ItemType.Ring, Class.Scout, DragDropArea.Doll, 7, "")]
    [InlineData(Class.Warrior, ItemType.Weapon, Class.Mage, TowerCompanion2, 9, "")]
    [InlineData(Class.Warrior, ItemType.Weapon, Class.Mage, Body, 0, "class cannot use this item")]
    [InlineData(Class.Warrior, ItemType.Shield, Class.Warrior, TowerCompanion1, 0, "class cannot use this item")]
    public void An_item_dropped_on_a_face_goes_where_it_belongs(Class own, ItemType type, Class maker, DragDropArea wearer, int slot, string refusal)
    {
        EnterRich(30, own);
        Bless("companions");
        Bless("feature", (long)UnlockType.Doll);
        // The doll has to be unlocked by command before it can wear anything.
        Do(new UnlockFeatureRequest(new Unlock(UnlockType.Doll, 1)));
        var item = Find(type, maker);
        var before = PlayerHelper.GetActiveInventory(Model, wearer)!.ItemsEquipped;

        Assert.Equal(refusal, Refusal(Move(Pack, 1, wearer)));
        // A served move is an exchange, so the first place now holds what was worn before. A
        // refused one leaves the item where it was.
        Assert.True(Backpack[0].Equals(slot == 0 ? item : before[slot - 1]));
        if (slot > 0) Assert.True(PlayerHelper.GetActiveInventory(Model, wearer)!.ItemsEquipped[slot - 1].Equals(item));
    }

    [Fact]
    public void An_assassin_fills_the_empty_hand_first()
    {
        Enter(Class.Assassin);
        var first = Worn[WeaponSlot - 1];
        var second = Find(ItemType.Weapon);
        Do(Move(Pack, 1, Body));
        // The weapon already worn keeps its slot, and the second goes into the one after it
        // instead of replacing the first.
        Assert.True(Worn[WeaponSlot - 1].Equals(first) && Worn[WeaponSlot].Equals(second));
    }

    [Fact]
    public void A_ware_is_bought_once_and_sold_for_a_quarter()
    {
        EnterRich(30);
        Bless("chest", 3);
        long coins = Purse.Coins;
        var ware = Model.WeaponShop.Items[0];
        // Built before anything is bought, so this request still describes the ware that was on
        // the shelf then.
        var purchase = Move(Weapons, 1, FortressChest, 3);
        Assert.Equal(30, ware.ItemQualityLevel);
        // The world carries out the purchase but its answer never arrives, so the client knows
        // nothing of it.
        World.Control.Fail("PlayerItemMove", FaultKind.Lost);
        Assert.Null(Send(Move(Weapons, 1, FortressChest, 3)));
        IgnoreComplaints("");

        // The player tries again, and the shelf holds something else by now.
        Assert.Equal("source item not found", Refusal(purchase));
        // Paid once only, despite two attempts. The third place of the chest is index 7, as it
        // follows the five places of the backpack.
        Assert.Equal((coins - ware.Coins, ware.RawPicIndex), (Purse.Coins, Backpack[7].RawPicIndex));
        Do(Move(FortressChest, 3, Magic));
        // A quarter, rounded down, and the other shop pays it too: a ware for 1000 coins brings
        // back 250.
        Assert.Equal(coins - ware.Coins + ware.Coins / 4, Purse.Coins);
        Assert.Equal("you cannot sell from here", Refusal(Move(Body, 1, Weapons)));
    }

    [Fact]
    public void A_beginner_always_finds_the_weapon_that_the_first_steps_ask_for()
    {
        // Must be set before he enters, as the first stock is already on the shelves then.
        World.Control.GuidesNewcomers = true;
        EnterRich(1, Class.Mage);
        for (int stocks = 0; stocks < 10; stocks++)
        {
            Assert.Contains(Model.WeaponShop.Items, item => item.Type == ItemType.Weapon);
            // Each new stock is checked, not just the first, since a beginner may renew the
            // shelves before he buys.
            Do(new PlayerNewWaresRequest(ShopType.Weapon, false));
        }
    }

    [Fact]
    public void A_purchase_that_would_push_an_item_into_a_full_backpack_is_refused_but_hourglasses_need_no_room()
    {
        EnterRich(30);
        for (int i = 0; i < 5; i++) Bless("item");
        // The worn piece would have to move into the backpack, where five items leave no room for
        // it.
        Assert.Equal("your backpack is full", Refusal(Move(Weapons, 1, Body)));

        int shelf;
        while ((shelf = Array.FindIndex(Model.MagicShop.Items, item => item.Type == ItemType.Hourglass)) < 0)
            Do(new PlayerNewWaresRequest(ShopType.Magic, false));
        // For hourglasses the item's index is the amount, which goes straight to the purse.
        long expected = Purse.HourGlassCount + Model.MagicShop.Items[shelf].Index;
        Do(Move(Magic, shelf + 1, Body));
        Assert.Equal(expected, Purse.HourGlassCount);
    }

    /// <summary>
    /// Starts with potions 6, 2 and 16, which fill all three places. Another 6 adds its three days
    /// to make six, and 11 replaces it with three fresh days. 1 is a smaller potion of the same
    /// kind, and 5 is of a kind that finds no free place.
    /// </summary>
    [Theory]
    [InlineData(6, "", 6, 6)]
    [InlineData(11, "", 11, 3)]
    [InlineData(1, "no potion downgrade", 6, 3)]
    [InlineData(5, "no more potions", 6, 3)]
    public void The_same_potion_prolongs_and_a_bigger_one_replaces(int kind, string refusal, int working, int days)
    {
        EnterRich(30);
        foreach (int first in new[] { 6, 2, 16 })
        {
            Bless("potion", first);
            Use();
        }
        Bless("potion", kind);
        Assert.Equal(refusal, Refusal(Move(Pack, 1, Body)));
        Assert.Equal((working, Hero.Realm.Now + days * 86_400), (Own.Potions[0]!.RawType, Own.Potions[0]!.Time));
        // A potion that was drunk is gone, and a refused one is still in the backpack.
        Assert.Equal(refusal == "" ? ItemType.None : ItemType.Potion, Backpack[0].Type);

        Do(new PlayerPotionKillRequest(2));
        // The second potion is removed and the third moves up, so the gap is at the end.
        Assert.Equal([working, 16, null], Own.Potions.Select(potion => potion?.RawType));
    }

    [Fact]
    public void Several_items_move_together_or_not_at_all()
    {
        EnterRich(30);
        // Six pieces do not fit into five places, and then none of them may move, not even the
        // five that would.
        Assert.Equal("no backspace free", Refusal(TakeOff(6)));
        Assert.Equal(0, Own.OwnInventory.UsedStorageSlots);
        // Copied before the move, because the slots are empty afterwards.
        var worn = Worn[..5];
        Do(TakeOff(5));
        Assert.Equal(worn.Select(item => item.Identifier), Backpack.Select(item => item.Identifier));

        static PlayerItemMoveMultipleRequest TakeOff(int count)
        {
            // Each piece is named together with its slot, read from what is worn at the time of
            // the call.
            var request = new PlayerItemMoveMultipleRequest(Body, Pack);
            for (int slot = 1; slot <= count; slot++) request.AddItem(slot, Worn[slot - 1]);
            return request;
        }
    }

    [Fact]
    public void A_frame_that_has_run_out_is_taken_off()
    {
        Enter();
        Bless("frame", (long)FrameType.WorldBossGold);
        Do(new PlayerSetActiveFrameRequest(FrameType.WorldBossGold));
        Bless("time", 86_400);
        // The active frame is read before the refused command is sent, so the client has learned
        // of the expiry by then.
        Assert.Equal((FrameType.None, "not possible now"), (Own.ActiveFrame, Refusal(new PlayerSetActiveFrameRequest(FrameType.WorldBossGold))));
    }

    [Fact]
    public void Loot_comes_as_often_as_it_should_and_can_be_worn()
    {
        EnterRich(120, Class.Druid);
        // Needed for the share of runes below.
        Bless("runes", 3);
        // A quest without loot yields null, which is dropped here; the first share is therefore
        // measured against all 20,000 draws.
        var draws = Enumerable.Range(0, 20_000).Select(_ => Hero.Loot.QuestItem()).OfType<Item>().ToArray();
        var pieces = draws.Where(item => item.Type != ItemType.Gem).ToArray();
        // About 5000 finds are expected, roughly 4500 of them not gems. The tolerances leave
        // several standard deviations for chance, so fewer draws would need wider ones.
        Assert.Equal(0.25, draws.Length / 20_000.0, 0.015);
        Assert.Equal(0.9, (double)pieces.Length / draws.Length, 0.015);
        Assert.Equal(0.125, pieces.Average(item => item.HasSocket ? 1 : 0), 0.02);
        Assert.Equal(0.2, pieces.Average(item => item.HasRune ? 1 : 0), 0.02);
        Assert.All(draws, item => Assert.True(item.Coins > 0));
        Assert.All(pieces, item => Assert.True(item.IsEquippableByClass(Class.Druid) && AlbumPlaces.OfItem(item) != null, item.Identifier.ToString()));
        // Holds in both directions: each epic piece has the blacksmith's epic quality, and no
        // other piece has it.
        Assert.All(pieces, item => Assert.Equal(item.IsEpic, PriceCalculations.GetBlacksmithQuality(item) == Forge.Epic));
    }
}
