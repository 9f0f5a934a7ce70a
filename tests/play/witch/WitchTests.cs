/*
 * Plays the three tabs of the witch, kettle, enchantment and juicer, by dragging items between
 * slots and pressing her button, then compares the slots with the model. Worn gives the player's
 * equipment, while SlotNamed, Fruit and WantedItem supply what is dragged. Blessings of the
 * practice world prepare gold, items and the state of the kettle. The last test puts each of her
 * commands through the faults and demands that the effect comes in the end.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.Stage.ItemPlay;
using static KestroGames.Varnquist.Stage.WitchStates;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Aunt Nettle's kettle, enchantments and press.</summary>
public class WitchTests : WithClient
{
    const string Enchant = "enchantmentButton";

    /// <summary>
    /// Builds a new array at each call, so reading it again after an enchantment shows the present
    /// items. Empty places are left out, as is the secondary weapon.
    /// </summary>
    static Item[] Worn => [.. Model.Players.Own.Inventory.ItemsEquippedWithoutSecondaryWeapon.Where(item => item.Type != ItemType.None)];

    static Slot SlotNamed(string name) => Find(name).Get<Slot>()!;
    static Slot Fruit(PetType type) => Find("fruitView").Get<PetFruitsView>()!.FruitAt((int)type).Slot;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_kettle_pays_double_for_the_wish_of_the_day_and_cooks_when_it_is_full(bool portrait)
    {
        client = new PlayedClient(portrait).AtTheWitch(scrolls: 0).OpenBackpack();
        client.Bless("kettle", 4);
        Assert.Contains("80%", TextOf("descriptionText"));
        Assert.False(CanClick("juicerTab"));
        var wanted = WantedItem();
        // Kept aside because the slot is empty after the drop, while the price is still needed to
        // work out the coins.
        var item = wanted.Item!;
        long coins = Model.Ressources.Coins;
        // The poll arrives while the item is still held, so the drag has to survive a refresh of
        // the model before it is let go.
        client.Drag(wanted, SlotNamed("kettleSlot"), release: false).Do(new PollRequest());
        client.LetGo().Settle();
        // An item worth 50 coins must bring 100, and its slot must be empty.
        Assert.Equal((coins + 2 * item.Coins, false), (Model.Ressources.Coins, wanted.HasItem));
        Assert.Contains("cooking", TextOf("descriptionText"));
    }

    [Theory]
    [InlineData(FaultKind.Late)]
    [InlineData(FaultKind.Lost)]
    public void The_kettle_does_not_get_the_item_that_an_unanswered_move_has_put_in_the_place_of_the_one_shown(FaultKind fault)
    {
        client = new PlayedClient().AtTheWitch(AllScrolls).OpenBackpack();
        client.Bless("sub", 64);
        client.CloseDialogs();
        var first = SlotAt(DragDropArea.Backpack, 1);
        var second = SlotAt(DragDropArea.Backpack, 2);
        Item[] both = [first.Item!, second.Item!];
        // Set only after both items have been read, so that the swap is the move whose answer is
        // late or lost.
        client.World.Control.Fail("PlayerItemMove", fault, 3000);
        client.Drag(first, second).Host.Run(seconds: 0.5);
        // What the first place shows now is the item that the player believes he throws in,
        // whatever the world already holds there.
        var shown = first.Item!;
        client.Drag(first, SlotNamed("kettleSlot")).Settle().Do(new PollRequest());
        // With A shown in the first place and B already there in the world, B must still be in the
        // backpack afterwards. Single also demands that the place shows exactly one of the two;
        // anything else throws.
        Assert.Contains(Packed, both.Single(item => !item.Equals(shown)).Equals);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void One_worn_item_after_the_other_is_enchanted(bool portrait)
    {
        client = new PlayedClient(portrait).AtTheWitch(AllScrolls);
        Click("enchantmentTab");
        long coins = Model.Ressources.Coins;
        // Nothing in the loop chooses an item. The witch has to stage the next one herself, in the
        // order of Worn, whose array is taken once at the start.
        foreach (var item in Worn)
        {
            Assert.Equal(item.Type, SlotNamed("enchantmentSlot").Item!.Type);
            Click(Enchant);
            Assert.True(ItemViewHelper.GetCurrentInventoryView()!.InventorySlots.First(slot => slot.Item?.Type == item.Type).Item!.IsEnchanted);
        }
        Assert.All(Worn, item => Assert.True(item.IsEnchanted));
        // Each piece costs the same price, so 8 pieces at 10 coins take 80. The button must vanish
        // when nothing is left to enchant.
        Assert.Equal((coins - Worn.Length * Model.MagicShop.WitchPrice, false), (Model.Ressources.Coins, IsShown(Enchant)));
        Assert.StartsWith("Everything", TextOf("descriptionText"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_item_that_the_menu_names_is_staged_and_a_click_chooses_another(bool portrait)
    {
        client = new PlayedClient(portrait).AtTheWitch(AllScrolls).Visit(NavigationSection.Town);
        var inventory = Model.Players.Own.OwnInventory;
        // The last worn item is named on purpose: the first would be staged without any wish, as
        // the test before this one shows, and would prove nothing.
        inventory.TryGetItemAreaAndSlot(Worn[^1], out var last);
        inventory.TryGetItemAreaAndSlot(Worn[1], out var second);
        new OpenWitchCommand(new() { TabToOpen = WitchTabs.Enchantment, ItemToEnchant = last }).Execute();
        Await(ScreenType.Witch);
        Assert.Same(last.Item, SlotNamed("enchantmentSlot").Item);
        client.Click(SlotAt(second.Area, second.Index).Object);
        // A negative blessing takes exactly the gold there is. The chosen item must stay staged
        // while the button can no longer be pressed.
        client.Bless("gold", -Model.Ressources.Coins);
        Assert.Equal((second.Item!.Type, false), (SlotNamed("enchantmentSlot").Item!.Type, CanClick(Enchant)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Turning_to_a_companion_stages_his_weapon(bool portrait)
    {
        client = new PlayedClient(portrait).Collector(Class.Mage, equipment: 0);
        client.Bless("gold", 987_654_300);
        var staff = Model.Players.Own.Inventory.GetWeapon(secondaryWeapon: false);
        // The weapon goes to the companion by way of the backpack's place 4. WeaponIndex counts
        // from 0 and the request from 1, hence the added one.
        client.Do(new PlayerItemMoveRequest(DragDropArea.Inventory, Inventory.WeaponIndex + 1, DragDropArea.Backpack, 4, staff));
        client.Do(new PlayerItemMoveRequest(DragDropArea.Backpack, 4, DragDropArea.TowerCompanion2, 0, staff));
        Visit(NavigationSection.Witch);
        Click("enchantmentTab");
        // In portrait the inventory panel turns to the companion while the witch stays open;
        // otherwise his own section is visited.
        if (portrait) InventoryPanel.Instance!.Display(CompanionType.Mark);
        else Visit(NavigationSection.Companion2);
        Click(Enchant);
        Assert.True(PlayerHelper.GetCompanionInventory(Model, CompanionType.Mark)!.IsEnchanted(ItemType.Weapon));
        // The enchantment must land on the companion alone, so nothing the player wears may have
        // received it.
        Assert.DoesNotContain(Worn, item => item.IsEnchanted);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_doll_shows_at_once_what_it_is_given_and_what_is_enchanted(bool portrait)
    {
        client = new PlayedClient(portrait).Collector(equipment: 0);
        client.Bless("gold", 987_654_300);
        client.OpenSheet().TurnTo(CompanionType.Doll);
        if (portrait) client.OpenBackpack();
        var strength = SheetPlay.Sheet.Object.GetBelow<PlayerStatsComponent>()!.ValueTexts[0];
        // The text is copied before the drag, because the component itself changes with the doll's
        // equipment.
        string bare = strength.Text;
        client.Drag(SlotAt(DragDropArea.Backpack, 1), SlotAt(DragDropArea.Doll, 0)).Settle();
        Assert.NotEqual(bare, strength.Text);

        Visit(NavigationSection.Witch);
        Click("enchantmentTab");
        // Where there is no inventory panel this does nothing, and the view that is already
        // current is used.
        InventoryPanel.Instance?.Display(CompanionType.Doll);
        Click(Enchant);
        // Single demands that the doll wears exactly one item, the one dragged to it above.
        Assert.True(ItemViewHelper.GetCurrentInventoryView()!.InventorySlots.Single(slot => slot.HasItem).Item!.IsEnchanted);
    }

    [Fact]
    public void Ten_fruits_make_a_potion_and_the_rest_stay_where_they_are()
    {
        client = new PlayedClient().AtTheWitch(AllScrolls);
        Click("juicerTab");
        // The first drag uses up ten and leaves 4. The second finds too few, so it must brew no
        // further potion, take no fruit and open no dialog.
        for (int tries = 0; tries < 2; tries++) client.Drag(Fruit(PetType.Water), SlotNamed("juicerSlot")).Settle();
        Assert.Single(Packed, item => item.IsPotion);
        Assert.Equal(("4x", ScreenType.None), (Fruit(PetType.Water).DragItem!.DraggableItemView.Amount.Text, Dialog));
    }

    [Theory]
    [EveryFault("PlayerWitchSpendItem", "PlayerWitchEnchantItem", "PlayerWitchBrewPotion")]
    public void What_fails_can_be_tried_again(string command, FaultKind fault)
    {
        client = new PlayedClient().AtTheWitch(AllScrolls).OpenBackpack();
        // Fetched before the fault is set, because the search sends requests of its own.
        var wanted = WantedItem();
        (string Tab, Action Act, Func<bool> IsDone) job = command switch
        {
            "PlayerWitchSpendItem" => ("kettleTab", () => client.Drag(wanted, SlotNamed("kettleSlot")), () => !wanted.HasItem),
            "PlayerWitchEnchantItem" => ("enchantmentTab", () => Click(Enchant), () => Worn.Count(item => item.IsEnchanted) == 1),
            _ => ("juicerTab", () => client.Drag(Fruit(PetType.Fire), SlotNamed("juicerSlot")), () => Packed.Any(item => item.IsPotion)),
        };
        Click(job.Tab);
        Suffer(command, fault, job.Act);
        // After Refused and Unsent the act has to be done again by hand. After the other faults
        // the effect must arrive without a second try.
        if (fault is FaultKind.Refused or FaultKind.Unsent) job.Act();
        client.Host.Until(job.IsDone, what: "the effect, which the next poll tells at the latest");
    }

    /// <summary>Sells what is found until it is of the kind that she wants.</summary>
    Slot WantedItem()
    {
        client.Bless("epic");
        // The index counts from 0 while slots and requests count from 1, so index 2 is place 3 of
        // the backpack. Without an epic item it would be -1, and the next access would throw.
        int place = Array.FindIndex(Packed, item => item.IsEpic);
        // The place is not searched for again after a sale, so the loop relies on the next epic
        // item landing in the place just freed.
        while (!ItemActionHelper.CanThrowIntoCauldron(Packed[place], Model))
        {
            client.Do(new PlayerItemMoveRequest(DragDropArea.Backpack, place + 1, DragDropArea.WeaponShop, 0, Packed[place]));
            client.Bless("epic");
        }
        client.CloseDialogs();
        return SlotAt(DragDropArea.Backpack, place + 1);
    }
}
