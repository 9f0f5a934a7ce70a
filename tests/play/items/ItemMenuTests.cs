/*
 * Plays the menus of an item in two ways: some tests ask ItemContextMenuHelper for its entries
 * without opening anything, others click, press and drag in a running client. Each test first
 * assigns the inherited client, because the model, the backpack and the menus are read through the
 * game it started. Slots are counted from 1 in Place and from 0 in Packed, so Place(3) and
 * Packed[2] are the same slot. Portrait clients get the compare menu, landscape ones the context
 * menu.
 */
using static KestroGames.Varnquist.Models.ItemEvaluationContext;
using static KestroGames.Varnquist.Stage.ItemPlay;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>What a tap on an item offers: the small menu in landscape, the compare menu in portrait.</summary>
public class ItemMenuTests : WithClient
{
    static Slot Place(int number) => SlotAt(DragDropArea.Backpack, number);

    /// <summary>
    /// Looks the part up anew at each call, and the menu must exist by then, since neither the
    /// instance nor the result is checked for null.
    /// </summary>
    static SceneObject InCompareMenu(string name) => ItemCompareMenu.Instance!.Object.Find(name)!;

    /// <summary>
    /// Finds a button by the caption it has now, so a button awaiting confirmation is found under
    /// "Sure?" and no longer under "Drink". Single fails the test when no entry or more than one
    /// bears the caption.
    /// </summary>
    static SceneObject ButtonCalled(string caption) =>
        Main.Root.GetAllBelow<ContextMenuButton>().Select(entry =>
            entry.Object.GetBelow<KestroButton>()!).Single(button => button.Text!.PlainText == caption).Object;

    /// <summary>
    /// The item is handed over directly and need not lie in the slot, which lets a test try a place
    /// without filling it.
    /// </summary>
    static List<ContextEntry> EntriesOf(DragDropArea area, int slot, Item item) =>
        new ItemContextMenuHelper(area, slot, item, ItemContextMenuFlags.All).GetItemActions();

    static Item Make(ItemType type, int socket = 0, long coins = 10_000) => new(type, 1, 50, 60, coins, 0, [1, 0, 0], [80, 0, 0], socket, 0, 0, 0, 0, 0);

    [Fact]
    public void Entries_follow_the_place_the_item_and_the_level()
    {
        client = new PlayedClient().Enter(level: 20);
        // At level 20 the blacksmith offers nothing yet; the same helmet gains his entries once
        // the level is 90.
        Expect(DragDropArea.Backpack, Make(ItemType.Helmet), Shops);
        Expect(DragDropArea.Inventory, Make(ItemType.Helmet), ItemEvaluationContext.OwnInventory);
        Expect(DragDropArea.Backpack, Make(ItemType.Potion), ItemEvaluationContext.Potion, Shops);
        Expect(DragDropArea.DisplayOnly, Make(ItemType.Helmet));

        client.Bless("level", 90);
        Expect(DragDropArea.Backpack, Make(ItemType.Helmet),
            ItemEvaluationContext.BlacksmithDismantle, Shops, ItemEvaluationContext.BlacksmithAddSocket, ItemEvaluationContext.BlacksmithUpgradeItem);
        // A filled socket turns the offer to add one into the offer to remove the gem; the shield
        // below gets neither.
        Expect(DragDropArea.Backpack, Make(ItemType.Helmet, socket: 10),
            ItemEvaluationContext.BlacksmithDismantle, Shops, BlacksmithRemoveGem, ItemEvaluationContext.BlacksmithUpgradeItem);
        Expect(DragDropArea.Backpack, Make(ItemType.Shield), ItemEvaluationContext.BlacksmithDismantle, Shops, ItemEvaluationContext.BlacksmithUpgradeItem);
        Assert.DoesNotContain(EntriesOf(DragDropArea.Inventory, 1, Make(ItemType.Helmet, socket: 10)), entry => entry.ContextType == BlacksmithRemoveGem);

        // An item that costs exactly what the player owns can be bought. One coin more keeps the
        // entry in the list but disables it.
        long coins = Model.Ressources.Coins;
        Assert.True(Assert.Single(EntriesOf(DragDropArea.WeaponShop, 1, Make(ItemType.Helmet, coins: coins))).Interactable);
        Assert.False(Assert.Single(EntriesOf(DragDropArea.WeaponShop, 1, Make(ItemType.Helmet, coins: coins + 1))).Interactable);

        // Compares the order of the entries as well as their kinds; without features it demands an
        // empty list.
        static void Expect(DragDropArea area, Item item, params ItemEvaluationContext[] features) =>
            Assert.Equal(features, EntriesOf(area, 1, item).Select(entry => entry.ContextType));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_potion_is_drunk_at_the_second_click_and_removed_by_its_dialog(bool portrait)
    {
        client = new PlayedClient(portrait).Collector(equipment: 0).OpenBackpack();
        client.Click(Place(3).Object);
        var drink = ButtonCalled("Drink");
        // Another button with a confirmation is clicked first, to prove that clicking "Drink"
        // takes its question back.
        var other = Main.Root.GetAllBelow<KestroButton>().First(button => button.IsConfirmationButton && button.Object != drink);
        client.Click(other.Object);
        client.Click(drink);
        // The first click changes only the caption: the same object now asks "Sure?" and the
        // potion is still packed.
        Assert.Equal((drink, false, true), (ButtonCalled("Sure?"), other.ConfirmText, Packed[2].IsPotion));
        client.Click(drink);
        Assert.Equal((ItemType.None, false, false), (Packed[2].Type, KestroContextMenu.IsOpen, ItemCompareMenu.IsVisible));

        // The list of active potions can hold null or entries of type 0, so only a type above 0
        // counts as a potion at work.
        var potion = Assert.Single(Model.Players.Own.Potions, active => active?.RawType > 0)!;
        new OpenDialogAction<RemovePotionDialogProperties>(ScreenType.RemovePotionDialog, new(potion)).Execute();
        Await(ScreenType.RemovePotionDialog);
        Click("removeButton");
        Assert.Equal((ScreenType.None, ScreenType.Shop), (Dialog, Screen));
        Assert.DoesNotContain(Model.Players.Own.Potions, active => active?.RawType > 0);
    }

    [Fact]
    public void A_long_press_opens_no_menu_and_the_right_button_does()
    {
        client = new PlayedClient().Collector(equipment: 0).OpenBackpack();
        var middle = Place(1).Rect.ToScreen(Vector2.Zero);
        Pointer.Press(middle);
        // Holding for 0.4 seconds makes it a long press, whose release must not count as a tap.
        client.Host.Run(seconds: 0.4);
        client.LetGo();
        Assert.False(KestroContextMenu.IsOpen);
        Pointer.Press(middle, PointerEvent.Right);
        Pointer.Release(middle, PointerEvent.Right);
        client.Host.Frame();
        Assert.True(KestroContextMenu.IsOpen);
    }

    [Fact]
    public void An_entry_whose_item_has_moved_does_not_sacrifice_the_one_that_took_its_place()
    {
        client = new PlayedClient().Collector(equipment: 0).OpenBackpack();
        // The action is taken while Packed[1] still lies in slot 2. The drag then puts another
        // item there, and the late call must send no request and only show a floating text.
        var sacrifice = EntriesOf(DragDropArea.Backpack, 2, Packed[1]).Single(entry => entry.ContextType == Toilet).Action!;
        client.Drag(Place(1), Place(2)).Settle();
        sacrifice();
        Assert.Equal((0, true), (ARequest.RequestCount, FloatingTextManager.HasFloatingTexts));
    }

    [Fact]
    public void The_compare_menu_dresses_a_companion_and_the_second_hand_of_an_assassin()
    {
        client = new PlayedClient(portrait: true).Collector(Class.Assassin, equipment: 0);
        var own = Model.Players.Own.Inventory;
        // Both items are fetched before the moves, as the inventory no longer returns them once
        // they lie in the backpack.
        var ring = own.GetEquippedItem(ItemType.Ring)!;
        var weapon = own.GetWeapon(secondaryWeapon: false)!;
        client.Do(new PlayerItemMoveRequest(DragDropArea.Inventory, 7, DragDropArea.Backpack, 4, ring));
        client.Do(new PlayerItemMoveRequest(DragDropArea.Inventory, 9, DragDropArea.Backpack, 5, weapon));

        client.OpenBackpack().Click(Place(4).Object);
        // Tab 3 belongs to the companion Mark, as the check of his inventory shows. For the
        // assassin's weapon the same tab is locked.
        client.Click(InCompareMenu("characterTabs").Get<TabController>()!.TabButtons[3].Object);
        client.Click(InCompareMenu("equipButton"));
        Assert.True(ring.Equals(PlayerHelper.GetCompanionInventory(Model, CompanionType.Mark)!.GetEquippedItem(ItemType.Ring)));

        client.Click(Place(5).Object);
        Assert.False(InCompareMenu("characterTabs").Get<TabController>()!.IsInteractable(3));
        // The first hand was emptied above, so it offers equipping and no swap. The swap is made
        // on the tab of the second hand.
        Assert.Equal((true, false), (InCompareMenu("equipButton").Active, InCompareMenu("swapButton").Active));
        client.Click(InCompareMenu("weaponTabs").Get<TabController>()!.TabButtons[1].Object);
        client.Click(InCompareMenu("swapButton"));
        Assert.True(weapon.Equals(own.GetWeapon(secondaryWeapon: true)));

        // The swap has put a weapon back into slot 5, so the menu opens again; Escape closes the
        // menu alone and leaves the shop open.
        client.Click(Place(5).Object);
        client.Host.Press(Key.Escape);
        Assert.Equal((false, ScreenType.Shop), (ItemCompareMenu.IsVisible, Screen));
    }
}
