/*
 * Runs the blacksmith's jobs through the screen: dismantling, upgrading, adding sockets,
 * recovering gems, swapping runes and changing looks. A test starts at the forge, puts an item on
 * the anvil by a click, a drag or Choose, presses a payment button, then compares the backpack,
 * the anvil and the player's means with what they were before. Items and prices are read live from
 * the Model, so values needed for a later comparison are stored before the job. Several tests also
 * check the static item evaluation state, which the slots share with other screens.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.Stage.BlacksmithStates;
using static KestroGames.Varnquist.Stage.ItemPlay;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Ingrith's six services.</summary>
public class BlacksmithTests : WithClient
{
    const string Recovery = "recoveryTab", Upgrade = "upgradeTab", Modification = "modificationTab";
    const string Submit = "submitButton", ForMaterials = "materialsButton";

    /// <summary>
    /// Places count from 1 and the packed items from 0, hence the subtraction. Read anew each time,
    /// it gives whatever lies in that place now, which need not be the epic any more.
    /// </summary>
    static Item Epic => Packed[EpicPlace - 1];
    static Slot Anvil => Find("stagingSlot").Get<Slot>()!;
    static BlacksmithPrice Materials => new((int)Model.Ressources.Metal, (int)Model.Ressources.Arcane);

    void Start(bool portrait = false, int level = 110) => client = new PlayedClient(portrait).AtTheForge(level);

    static BlacksmithPrice GainedSince(BlacksmithPrice before) => new(Materials.Metal - before.Metal, Materials.Arcane - before.Arcane);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_item_dragged_onto_the_anvil_falls_apart_into_what_was_announced(bool portrait)
    {
        Start(portrait);
        Click(Place(GemPlace).Object);
        // A gem cannot be dismantled: it stays off the anvil, and a floating text appears.
        Assert.Equal((false, false, true), (Anvil.HasItem, CanClick(Submit), FloatingTextManager.HasFloatingTexts));

        // The poll is answered while the item still hangs on the pointer; the drop has to work in
        // spite of the refreshed data.
        client.Drag(Place(EpicPlace), Anvil, release: false).Do(new PollRequest());
        client.LetGo().Settle();
        var before = Materials;
        string announced = TextOf("metalAmount");
        Click(Submit);
        // The space keeps a gain of 50 from passing for an announced 150.
        Assert.EndsWith(" " + GainedSince(before).Metal.ToNumberString(), announced);
        Assert.Equal((ItemType.None, false), (Epic.Type, Anvil.HasItem));
        Assert.StartsWith("4/5", TextOf("dismantlePoints"));
    }

    [Fact]
    public void A_chosen_item_is_compared_no_more()
    {
        Start();
        client.Choose(Upgrade, 0, EpicPlace);
        Assert.True(Anvil.HasItem);
        Assert.Empty(ToolTip.VisibleTooltips);
    }

    [Fact]
    public void The_slider_stops_at_what_can_be_paid_and_stays_put_when_news_comes()
    {
        client = new PlayedClient().AtTheForge(materials: 0);
        // Priced with unlimited means, so the sum covers all three levels, not just what the empty
        // purse allows.
        var three = PriceCalculations.GetBlacksmitUpgradeDetails(Epic, long.MaxValue, long.MaxValue, 3, out _);
        client.Choose(Upgrade, 0, EpicPlace);
        // With no materials not even one level can be paid, so the item is not accepted.
        Assert.False(Anvil.HasItem);
        client.Bless("metal", three.Metal);
        client.Bless("arcane", three.Arcane);
        Click(Place(EpicPlace).Object);
        Assert.Equal("1/20 (1x)", TextOf("sliderText"));
        Click("upgradeSlider");
        // Unrelated news refreshes the screen; the slider must keep the three levels picked by the
        // click before.
        client.Bless("mushrooms", 1);
        Assert.Equal("3/20 (3x)", TextOf("sliderText"));
        Click(Submit);
        // The default price means no metal and no arcane: the amounts granted were exactly those
        // of three levels.
        Assert.Equal((3, default, false), (Epic.UpgradeLevel, Materials, Anvil.HasItem));
    }

    [Theory]
    [InlineData(FaultKind.Late)]
    [InlineData(FaultKind.Lost)]
    public void No_job_is_done_on_the_item_that_an_unanswered_move_has_put_in_the_place_of_the_chosen_one(FaultKind fault)
    {
        Start();
        client.Choose(Upgrade, 0, EpicPlace);
        var other = Packed[FireRunePlace - 1];
        client.World.Control.Fail("PlayerItemMove", fault, 3000);
        // Half a second is far less than the 3000 ms of the fault, so the move is still unanswered
        // when the button is clicked.
        client.Drag(Place(FireRunePlace), Place(EpicPlace)).Host.Run(seconds: 0.5);
        client.Host.Click(Submit);
        client.Settle().Do(new PollRequest());
        // The poll has brought the state after the move. The item now in the epic's place must
        // equal the one remembered, so the upgrade has not touched it.
        Assert.True(other.Equals(Packed[EpicPlace - 1]));
    }

    [Theory]
    [InlineData(Submit, 35)]
    [InlineData(ForMaterials, 0)]
    public void A_socket_is_added_and_its_gem_recovered_for_either_payment(string button, int mushrooms)
    {
        Start();
        var gem = Packed[GemPlace - 1];
        long owned = Model.Ressources.Mushrooms;
        var before = Materials;
        client.Choose(Upgrade, 1, EpicPlace).Click(button);
        var worn = WearEpic();
        // Moving the gem onto the worn epic sets it in the new socket. That empties the gem's
        // place, which the epic then takes in the next move.
        client.Do(new PlayerItemMoveRequest(DragDropArea.Backpack, GemPlace, worn.Area, worn.SlotNumber, gem));
        client.Do(new PlayerItemMoveRequest(worn.Area, worn.SlotNumber, DragDropArea.Backpack, GemPlace, worn.Item));

        client.Choose(Recovery, 0, GemPlace).Click("section1");
        Assert.True(Anvil.Item!.HasGem);
        Click(button);
        Assert.Contains(Packed, item => item.Identifier.Equals(gem.Identifier));
        // The 35 mushrooms are the sum of both jobs, socket and recovery. Paid in materials, no
        // mushroom goes, but metal or arcane must have changed.
        Assert.Equal((mushrooms, mushrooms > 0), (owned - Model.Ressources.Mushrooms, Materials == before));
    }

    [Theory]
    [InlineData("payMushroomsButton", false)]
    [InlineData("payWithResourcesButton", true)]
    public void A_gem_dropped_on_an_item_without_a_socket_gets_one(string button, bool portrait)
    {
        Start(portrait);
        var worn = WearEpic();
        client.Carry(Place(GemPlace), worn).Await(ScreenType.BlacksmithAddSocketAndGemDialog);
        Click(button);
        Assert.Equal((true, ItemType.None, ScreenType.None), (worn.Item!.HasGem, Packed[GemPlace - 1].Type, Dialog));
    }

    [Theory]
    [EveryFault("PlayerItemAddSocket")]
    public void The_gem_is_either_set_or_still_in_the_backpack(string command, FaultKind fault)
    {
        Start();
        var worn = WearEpic();
        client.Drag(Place(GemPlace), worn).Await(ScreenType.BlacksmithAddSocketAndGemDialog);
        Suffer(command, fault, () => Click("payMushroomsButton"));
        // Lost and late requests are carried out and only their answer suffers, so the gem is set;
        // after other faults it must lie in its old place.
        bool isSet = fault is FaultKind.Lost or FaultKind.Late;
        Assert.Equal((isSet, !isSet), (worn.Item!.HasGem, Place(GemPlace).HasItem));
        // The picture of the moving item must be gone too, however the request ended.
        Assert.Empty(Main.Root.GetAllBelow<AnimatedItemSlot>());
    }

    [Fact]
    public void Two_items_swap_their_runes_for_twenty_mushrooms()
    {
        Start();
        var first = ItemHelper.GetRuneAndValue(Packed[0]);
        var second = ItemHelper.GetRuneAndValue(Packed[1]);
        // Brings the mushrooms to exactly 19, one short of the price; the one added later makes
        // 20, and the swap leaves 0.
        client.Bless("mushrooms", 19 - Model.Ressources.Mushrooms);
        // The same place is picked twice: an item cannot be its own partner, so the second slot
        // stays empty.
        client.Choose(Modification, 0, FireRunePlace, FireRunePlace);
        Assert.False(Find("secondaryStagingSlot").Get<Slot>()!.HasItem);
        Click(Place(GoldRunePlace).Object);
        Assert.False(CanClick(Submit));
        client.Bless("mushrooms", 1);
        Click(Submit);
        Assert.Equal((second, first, 0), (ItemHelper.GetRuneAndValue(Packed[0]), ItemHelper.GetRuneAndValue(Packed[1]), Model.Ressources.Mushrooms));
        Assert.Equal((false, null), (Anvil.HasItem, ItemSlotHelper.ItemEvaluationReferenceItem));
    }

    [Fact]
    public void A_look_is_picked_with_the_keys_while_the_rune_swap_is_still_locked()
    {
        Start(level: 90);
        // Asks for the rune swap, which this level does not have yet; the forge opens on the
        // change of look instead, with nothing to submit until one is picked.
        new OpenBlacksmithCommand(ItemEvaluationContext.BlacksmithSwitchRunes, new() { Area = DragDropArea.Backpack, Index = EpicPlace, Item = Epic })
            .Execute();
        Assert.Equal((ItemEvaluationContext.BlacksmithChangeLook, false, false),
            (ItemSlotHelper.ItemEvaluationContext, CanClick("section0"), CanClick(Submit)));
        // One step to the left from the start wraps round to the last available look.
        PickLook(Key.Left);
        var last = BlacksmithLookItemDialog.FindAvailableLooks(Epic.Identifier).Last();
        Click(Submit);
        Assert.Equal((last, false, ScreenType.None), (Epic.Identifier, Anvil.HasItem, Dialog));
    }

    [Theory]
    [EveryFault("PlayerItemMove", "PlayerItemUpgrade", "PlayerSmithSwapRunes", "ItemChancePicture")]
    public void A_job_that_fails_can_be_asked_for_again(string command, FaultKind fault)
    {
        Start();
        if (command == "PlayerSmithSwapRunes") client.Choose(Modification, 0, FireRunePlace, GoldRunePlace);
        else client.Choose(command == "ItemChancePicture" ? Modification : Upgrade, command == "PlayerItemUpgrade" ? 0 : 1, EpicPlace);
        if (command == "ItemChancePicture") PickLook(Key.Right);
        // Remembered before the job, because a finished job clears the anvil.
        var staged = Anvil.Item!;
        Suffer(command, fault, () => Click(Submit));
        // Refused and unsent requests changed nothing, so they are asked for again; a second click
        // after the others could meet an empty anvil.
        if (fault is FaultKind.Refused or FaultKind.Unsent) Click(Submit);
        // Each job alters the staged item, so no packed item may equal it any longer; four used
        // slots show that none was lost or doubled.
        Assert.DoesNotContain(Packed, staged.Equals);
        Assert.Equal((4, false), (Model.Players.Own.OwnInventory.UsedStorageSlots, Anvil.HasItem));
    }

    [Fact]
    public void Leaving_gives_the_slots_back_to_the_next_screen()
    {
        Start();
        client.Choose(Modification, 0, FireRunePlace).Visit(NavigationSection.MagicShop);
        // The shop must find its own evaluation context, no item left for comparison, and no click
        // action of the forge on the backpack slots.
        Assert.Equal((ItemEvaluationContext.Shops, null, null),
            (ItemSlotHelper.ItemEvaluationContext, ItemSlotHelper.ItemEvaluationReferenceItem, Place(1).ItemClickAction));
        Visit(NavigationSection.Blacksmith);
        Assert.Equal((ItemEvaluationContext.BlacksmithDismantle, false), (ItemSlotHelper.ItemEvaluationContext, Anvil.HasItem));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_worn_item_is_chosen_by_a_click_again_after_each_job(bool portrait)
    {
        Start(portrait);
        var worn = WearEpic();
        // With the backpack closed, the worn slot is the one to click.
        BackpackPanel.Instance!.SetClosed();
        Click(Upgrade);
        // The anvil is emptied after each job, so the worn item has to be clicked again for level
        // 2.
        for (int level = 1; level <= 2; level++)
        {
            Click(worn.Object);
            Click(Submit);
            Assert.Equal(level, worn.Item!.UpgradeLevel);
        }
    }

    void Click(SceneObject target) => client.Click(target);

    /// <summary>Puts the epic on, and returns its slot.</summary>
    Slot WearEpic()
    {
        // Kept before the move, since afterwards its old place no longer holds it.
        var epic = Epic;
        client.Do(new PlayerItemMoveRequest(DragDropArea.Backpack, EpicPlace, DragDropArea.Inventory, 0, epic));
        // The move names slot 0 as its target, so the slot is found by looking for the item. An
        // array index of 3 becomes slot 4, as slots count from 1.
        return SlotAt(DragDropArea.Inventory, Array.FindIndex(Model.Players.Own.Inventory.ItemsEquipped, epic.Equals) + 1);
    }

    /// <summary>
    /// Expects an item on the anvil. The album is filled first so that there are looks to choose
    /// from, and dialogs are closed because they would cover the second slot. The button stays
    /// disabled until the key has moved to a look.
    /// </summary>
    void PickLook(Key key)
    {
        client.Bless("album", 100);
        client.CloseDialogs();
        Click("secondSlot");
        Assert.False(CanClick("okButton"));
        client.Host.Press(key);
        Click("okButton");
    }
}
