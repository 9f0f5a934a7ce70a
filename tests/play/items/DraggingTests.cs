/*
 * Drags items between backpack, shop counter, worn equipment and a staging slot, and checks that
 * screen and model agree afterwards. Start opens a shop and a backpack with known contents; a test
 * then drags, often while a prepared fault delays or spoils the move request, and calls
 * AssertTruthIsShown once things should be calm. Items are remembered before the drag and
 * recognised by Equals later, because their places change. Two small classes at the end stand in
 * for a staging screen and for drop handlers with a chosen result.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.Stage.ItemPlay;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Items are dragged about, and none is lost, doubled or left invisible, whatever becomes of the answer.</summary>
public class DraggingTests : WithClient
{
    const string Move = "PlayerItemMove";
    const int Late = 1500;

    static Slot Counter => SlotAt(DragDropArea.MagicShop, 0);

    /// <summary>
    /// Places count from 1 but Packed from 0, so Place(2) shows Packed[1].
    /// </summary>
    static Slot Place(int number) => SlotAt(DragDropArea.Backpack, number);

    /// <summary>With a rune item, a gem and a potion in the first three places.</summary>
    void Start(bool portrait = false, int chest = 0) => client = new PlayedClient(portrait).Collector(chest: chest, equipment: 0).OpenBackpack();

    /// <summary>Once all is calm, each place shows what the hero has there, and nothing lies over it.</summary>
    void AssertTruthIsShown()
    {
        // Two seconds let late answers and flying items come to an end; the poll then brings the
        // world's state, against which the places are checked.
        client.Host.Run(seconds: 2);
        client.CloseDialogs().Do(new PollRequest());
        Assert.Null(DraggedItem.Current);
        Assert.Empty(Main.Root.GetAllBelow<AnimatedItemSlot>());
        // Zip ends with the shorter of the two, so slots beyond the hero's places are not
        // compared.
        foreach (var (item, slot) in Packed.Zip(BackpackPanel.Instance!.InventorySlots))
        {
            Assert.Same(item, slot.DragItem!.Item);
            // Checked both ways: an item must have its picture, and an empty place must not show
            // one left over.
            Assert.Equal(slot.HasItem, slot.DragItem.DraggableItemView.Image is { Enabled: true, Sprite: not null });
            Assert.Equal(slot.HasItem, slot.ToolTip!.Enabled);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_item_follows_the_pointer_at_once_changes_places_and_is_sold(bool portrait)
    {
        Start(portrait);
        var gem = Packed[1];
        var potion = Packed[2];
        client.Drag(Place(2), Place(3), release: false);
        // The item must hang at the pointer, within a distance of 1, while the button is still
        // held.
        Assert.InRange(Vector2.Distance(Pointer.Position, DraggedItem.Current!.Rect.ToScreen(Vector2.Zero)), 0, 1);
        client.Do(new PollRequest());
        // A poll in the middle of a drag must not bring the picture back to the place the item was
        // taken from, or it would be seen twice.
        Assert.False(Place(2).DragItem!.DraggableItemView.Image.Enabled);
        client.LetGo().Settle();
        // Dropped on an occupied place, the two items change places: the potion is now in 2 and
        // the gem in 3.
        Assert.True(potion.Equals(Packed[1]) && gem.Equals(Packed[2]));

        long coins = Model.Ressources.Coins;
        client.Drag(Place(3), Counter).Host.Run(seconds: 0.2);
        Assert.Equal(2, Main.Root.GetAllBelow<AnimatedItemSlot>().Count());
        AssertTruthIsShown();
        // After the exchange place 3 holds the gem, so it is the gem's price that is added.
        Assert.Equal((coins + gem.Coins, ItemType.None), (Model.Ressources.Coins, Packed[2].Type));
    }

    [Fact]
    public void What_is_sold_under_the_pointer_is_compared_no_more()
    {
        Start();
        Item? hovered = null;
        EventBus.Instance.OnHoveredItemChangedEvent += (item, _, _) => hovered = item;
        Pointer.Move(Place(2).Rect.ToScreen(Vector2.Zero));
        client.Host.Frame();
        Assert.Same(Packed[1], hovered);
        // Sold by the action itself while the pointer rests on the item. As the pointer does not
        // move, the change of the hovered item has to come from the sale.
        new MoveItemAction(DragDropArea.Backpack, 2, Packed[1], DragDropArea.WeaponShop, 0, null).Execute();
        AssertTruthIsShown();
        Assert.Null(hovered);
    }

    [Theory]
    [InlineData(FaultKind.Refused, false)]
    [InlineData(FaultKind.Unsent, false)]
    [InlineData(FaultKind.Lost, true)]
    [InlineData(FaultKind.Late, true)]
    public void A_move_and_a_sale_that_go_wrong_leave_the_truth(FaultKind fault, bool isCarriedOut)
    {
        Start();
        var gem = Packed[1];
        var potion = Packed[2];
        long coins = Model.Ressources.Coins;
        // The fault strikes twice, once for the move and once for the sale.
        client.World.Control.Fail(Move, fault, Late, "move not allowed", times: 2);
        client.Drag(Place(2), Place(5));
        AssertTruthIsShown();
        client.Drag(Place(3), Counter);
        AssertTruthIsShown();

        // Either the gem has arrived in place 5 or it never left place 2; Single also rules out
        // that it is there twice.
        Assert.Same(Packed[isCarriedOut ? 4 : 1], Assert.Single(Packed, gem.Equals));
        // The potion was sold if the world obeyed, even though the answer failed; its coins must
        // then have come in as well.
        Assert.Equal(isCarriedOut ? 0 : 1, Packed.Count(potion.Equals));
        Assert.Equal(isCarriedOut ? coins + potion.Coins : coins, Model.Ressources.Coins);
    }

    [Fact]
    public void What_is_sold_while_its_move_is_under_way_is_not_mistaken_for_the_item_that_took_its_place()
    {
        Start();
        var gem = Packed[1];
        var potion = Packed[2];
        client.World.Control.Fail(Move, FaultKind.Late, Late);
        // The second drag starts before the first is answered. Place 2 then receives the potion,
        // and neither it nor the gem may be sold.
        client.Drag(Place(2), Place(3)).Drag(Place(2), Counter);
        AssertTruthIsShown();
        Assert.True(potion.Equals(Packed[1]) && gem.Equals(Packed[2]));
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(1, false)]
    public void An_answer_ends_the_next_drag_only_if_it_has_moved_that_item(int gemGoesTo, bool goesOn)
    {
        Start();
        var runeItem = Packed[0];
        client.World.Control.Fail(Move, FaultKind.Late, Late);
        // The rune item is held while the gem's move is still unanswered. Sent to place 5, the gem
        // leaves it alone; sent to place 1, it pushes the rune item out of the place it was
        // dragged from.
        client.Drag(Place(2), Place(gemGoesTo)).Drag(Place(1), Counter, release: false).Settle();
        // If the drag goes on, the place stays without a picture; if it is ended, the picture must
        // be back.
        Assert.Equal((goesOn, !goesOn), (DraggedItem.Current != null, Place(1).DragItem!.DraggableItemView.Image.Enabled));
        client.LetGo();
        AssertTruthIsShown();
        // Let go over the counter, the rune item is sold if its drag was still alive and kept
        // otherwise. The gem reaches its goal in both cases.
        Assert.Equal((goesOn ? 0 : 1, ItemType.Gem), (Packed.Count(runeItem.Equals), Packed[gemGoesTo - 1].Type));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Leaving_in_the_middle_of_a_drag_or_a_sale_leaves_nothing_behind(bool isDropped)
    {
        Start();
        client.World.Control.Fail(Move, FaultKind.Late, Late);
        // Escape leaves the shop either with the item in the air or with its sale not yet
        // answered.
        client.Drag(Place(2), Counter, release: isDropped).Host.Press(Key.Escape);
        client.Host.Until(() => Screen == ScreenType.Town && OnTop.Visible, what: "the town");
        Assert.Null(DraggedItem.Current);
        Assert.Empty(Main.Root.GetAllBelow<AnimatedItemSlot>());
        client.LetGo().Settle().Visit(NavigationSection.MagicShop);
        AssertTruthIsShown();
        // A sale that was dropped is completed although nobody waited for it; a drag that was cut
        // short sells nothing.
        Assert.Equal(isDropped, Packed[1].Type == ItemType.None);
    }

    [Fact]
    public void A_worn_item_is_refused_at_the_counter_and_asks_before_it_takes_a_gem()
    {
        Start();
        client.Bless("mushrooms", 100);
        var worn = Model.Players.Own.Inventory;
        // The gem needs a socket to go into, so the smith adds one if the helmet has none.
        if (!worn.ItemsEquipped[0].HasSocket) client.Do(new PlayerSmithAddSocketAndGemRequest(paid: true, DragDropArea.Inventory, 1));
        var helmet = SlotAt(DragDropArea.Inventory, 1);
        client.Drag(helmet, Counter);
        // The refusal comes from the client alone: no request is under way, and a floating text
        // gives the reason.
        Assert.Equal((0, true), (ARequest.RequestCount, FloatingTextManager.HasFloatingTexts));

        client.Drag(Place(2), helmet).Await(ScreenType.Dialog);
        // Until the question is answered the gem has to stay in the backpack.
        Assert.Equal(ItemType.Gem, Packed[1].Type);
        Click("okButton");
        AssertTruthIsShown();
        Assert.Equal((36, ItemType.None), (worn.ItemsEquipped[0].Socket, Packed[1].Type));
    }

    /// <summary>
    /// A handler that refuses is passed over or ends the chain by its mode. One that accepts must
    /// first complete: success goes on if the mode allows it, while failure ends the chain even
    /// under ContinueDropHandling.
    /// </summary>
    [Theory]
    [InlineData("refuses", false, "second", true)]
    [InlineData("refuses", true, "", false)]
    [InlineData("succeeds", false, "first second", true)]
    [InlineData("succeeds", true, "first", true)]
    [InlineData("fails", false, "first", false)]
    public void The_chain_of_handlers_goes_on_as_far_as_its_modes_and_results_allow(string first, bool stops, string expected, bool isSuccess)
    {
        Start();
        List<string> asked = [];
        var mode = stops ? SlotDropBehaviour.Modes.StopDropHandling : SlotDropBehaviour.Modes.ContinueDropHandling;
        // Not completed yet, so that the test can look at the chain while it is waiting.
        var late = new SlotDropResult { IsSuccess = first == "succeeds" };
        Place(5).DropBehaviours =
        [
            new() { DropHandler = new Handler("first", first == "refuses" ? null : late, asked), AfterInvalidDrop = mode, AfterSuccesfullDrop = mode },
            new() { DropHandler = new Handler("second", SlotDropResult.Succeeded, asked) },
        ];
        int successes = 0;
        Place(5).OnSuccessfulDrop += _ => successes++;
        client.Drag(Place(1), Place(5)).Host.Run(seconds: 0.2);
        // A refusal is known at once and the chain has already run its course; otherwise the
        // second handler must not be asked before the first is done.
        Assert.Equal(first == "refuses" ? expected : "first", string.Join(' ', asked));
        late.IsCompleted = true;
        client.Host.Run(seconds: 0.2);
        // Success is reported once for the whole drop, even when two handlers have succeeded.
        Assert.Equal((expected, isSuccess ? 1 : 0), (string.Join(' ', asked), successes));
    }

    [Theory]
    [InlineData(5, 10, 5, false)]
    [InlineData(7, 12, 3, true)]
    [InlineData(45, 50, 5, true)]
    public void Locked_places_end_the_grid_and_a_drag_on_an_empty_place_scrolls_more_than_two_rows(int chest, int places, int locked, bool scrolls)
    {
        Start(chest: chest);
        var shown = BackpackPanel.Instance!.InventorySlots.Where(slot => slot.Object.Active).ToList();
        // Locked places fill the last row of five or add one of their own: 12 open ones need 3 to
        // reach 15, while 10 fill their rows and get 5 more.
        Assert.Equal((places, locked), (shown.Count(slot => slot.Active), shown.Count(slot => !slot.Active)));
        float before = Place(1).Rect.Position.Y;
        client.Host.Drag(SlotAt(DragDropArea.FortressChest, 3).Object, new(0, 60));
        // Ten open places are two rows and stay where they are; with 12 there is a third row, and
        // the grid moves up with the drag.
        Assert.Equal(scrolls, Place(1).Rect.Position.Y > before);
    }

    [Fact]
    public void A_staged_item_stays_in_the_backpack_and_leaves_the_stage_when_it_is_dragged_away()
    {
        Start();
        var workbench = new SceneObject("workbench", ScreenManager.ScreenContainer).Add<Workbench>();
        // Opened inactive, so that the handler and the area are in place before the slot is used,
        // the handler even before it is switched on.
        var stage = Templates.Open("parts/BareItemSlot", workbench.Rect, active: false)!;
        stage.Add<StagingSlotDropHandler>();
        stage.Active = true;
        var slot = stage.Get<Slot>()!;
        slot.Area = DragDropArea.DisplayOnly;

        client.Drag(Place(1), slot);
        Assert.Same(Packed[0], slot.Item);
        // A short drag that ends on the stage itself must not clear it; the staged item still
        // refers to place 1 of the backpack.
        client.Host.Drag(stage, new(12, 0));
        Assert.Equal((DragDropArea.Backpack, 1), (workbench.Staged!.Area, workbench.Staged.Index));
        client.Drag(slot, Place(5));
        // Dragging it away only empties the stage. No request is under way, because the item never
        // left the backpack.
        Assert.Equal((null, false, 0), (workbench.Staged, slot.HasItem, ARequest.RequestCount));
        AssertTruthIsShown();
    }

    sealed class Workbench : Component, IItemHandler
    {
        public ItemInfos? Staged { get; private set; }

        /// <summary>
        /// Null clears the stage: the slot is then given no item, and Staged becomes null with it.
        /// </summary>
        public void StageItem(ItemInfos? itemInfos, Slot slot)
        {
            Staged = itemInfos;
            slot.InsertItem(itemInfos?.Item, ItemEvaluationContext.None, Class.None, showPrice: false, compare: false);
        }
    }

    /// <param name="result">None refuses the item.</param>
    sealed class Handler(string name, SlotDropResult? result, List<string> asked) : SlotDropHandler
    {
        /// <summary>
        /// A refusal leaves no name in the list, as only HandleDrop writes there.
        /// </summary>
        public override bool ValidateDrop(DraggedItem draggedItem, Slot slot) => result != null;

        public override SlotDropResult HandleDrop(DraggedItem draggedItem, Slot slot)
        {
            asked.Add(name);
            // Reached only after ValidateDrop has accepted the item, so the result is not null
            // here.
            return result!;
        }
    }
}
