/*
 * Listens to BeforeSendingRequest while enabled, and so acts before an answer can change the
 * player's inventory. The kind of request, and for moves the target area, decides which item
 * positions are animated and how. Cover then lays pooled copies over the registered slot at such a
 * position and over the first of ChangingSlots that shows the same item. A request whose item is
 * in none of these slots animates nothing.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Watches the item requests that leave, and puts an <see cref="AnimatedItemSlot"/> over each of its slots that shows the item concerned.</summary>
public sealed class ItemSlotAnimationHandler : Component
{
    const string AnimatedSlotTemplate = "AnimatedItemSlot";

    /// <summary>What is worn in the slots 1 to 9.</summary>
    static readonly ItemType[] enchantedTypes =
        [ItemType.Helmet, ItemType.Armor, ItemType.Gloves, ItemType.Shoes, ItemType.Necklace, ItemType.Belt, ItemType.Ring, ItemType.Talisman, ItemType.Weapon];

    /// <summary>
    /// A set, so registering a slot twice changes nothing. Slots are not taken out again; inactive
    /// ones are passed over in ShowsOwnItemAt.
    /// </summary>
    readonly HashSet<Slot> slotsToObserve = [];
    readonly List<AnimatedItemSlot> animatedSlotPool = [];

    /// <summary>A feature's own slots, which show items that lie elsewhere.</summary>
    public List<Slot> ChangingSlots { get; set; } = [];

    static GameModel Model => GameModelManager.CurrentGameModel;

    public void RegisterSlot(Slot slot) => slotsToObserve.Add(slot);

    public void RegisterSlots(IEnumerable<Slot> slots) => slotsToObserve.UnionWith(slots);

    protected override void OnEnabled() => AItemRequest.BeforeSendingRequest += OnBeforeSending;

    /// <summary>
    /// The event belongs to the request type and outlives this component, so the handler must be
    /// taken off here. Copies still at work are interrupted, and those already destroyed are
    /// skipped.
    /// </summary>
    protected override void OnDisabled()
    {
        AItemRequest.BeforeSendingRequest -= OnBeforeSending;
        foreach (var copy in animatedSlotPool) copy.Alive()?.Interrupt();
    }

    void OnBeforeSending(AItemRequest request)
    {
        switch (request)
        {
            case PlayerToiletLoadRequest toilet:
                Animate(request, ItemAnimationType.Destructive, new(toilet.SourceArea, toilet.SourceSlot));
                break;
            case PlayerWitchSpendItemRequest kettle:
                Animate(request, ItemAnimationType.Destructive, new(kettle.SourceArea, kettle.SourceSlot));
                break;
            case PlayerItemMoveRequest move:
                OnMove(move);
                break;
            default:
                foreach (var position in ImprovedBy(request)) Animate(request, ItemAnimationType.Improving, position);
                break;
        }
    }

    /// <summary>
    /// Gives the positions of the items that a request changes for the better: two for a swap of
    /// runes, none for a request that is not listed, which then animates nothing.
    /// </summary>
    static ItemPosition[] ImprovedBy(AItemRequest request) => request switch
    {
        PlayerSmithUpgradeItemRequest upgrade => [new(upgrade.SourceArea, upgrade.SourceSlot)],
        PlayerToilettWashRequest wash => [new(wash.SourceArea, wash.SourceSlot)],
        ItemChancePictureRequest look => [new(look.SourceArea, look.SourceSlot)],
        PlayerSmithSwapRunesRequest swap => [new(swap.SourceAreaA, swap.SourceSlotA), new(swap.SourceAreaB, swap.SourceSlotB)],
        PlayerSmithAddSocketAndGemRequest socket => [new(socket.ItemArea, socket.ItemSlot)],
        PlayerWitchEnchantItemRequest enchantment => EnchantedBy(enchantment),
        _ => [],
    };

    /// <summary>
    /// The request names a scroll, not the worn item, so the slot follows from the scroll's item
    /// type. ItemIndex counts from 1: index 3 reads Scrolls[2], and if that is for a belt, found at
    /// 5 in enchantedTypes, the position is slot 6. A missing scroll gives no position.
    /// </summary>
    static ItemPosition[] EnchantedBy(PlayerWitchEnchantItemRequest request)
    {
        if (Model.MagicShop.Scrolls?.ElementAtOrDefault(request.ItemIndex - 1) is not { } scroll) return [];
        int index = Array.IndexOf(enchantedTypes, scroll.ItemType);
        if (index >= 0) return [new(request.Area, index + 1)];
        Log.Warning("Enchantment slot index should be findable.");
        return [];
    }

    /// <summary>
    /// The target area tells what a move means. Moves to areas not listed here, such as plain
    /// rearranging, are left without animation.
    /// </summary>
    void OnMove(PlayerItemMoveRequest move)
    {
        var source = new ItemPosition(move.SourceArea, move.SourceSlot);
        switch (move.TargetArea)
        {
            case DragDropArea.BlacksmithRemoveStone or DragDropArea.BlacksmithRemoveStonePaid:
                // Here the two places differ: the item shines in its own slot, if that is in
                // storage, while the one in the feature's slot is destroyed.
                if (source.Area.IsStorage()) Cover(move, ItemAnimationType.Improving, source, ObservedSlotAt(source));
                Cover(move, ItemAnimationType.Destructive, source, StagingSlotOf(source));
                break;
            case DragDropArea.WeaponShop or DragDropArea.MagicShop or DragDropArea.Witch or DragDropArea.Toilet or DragDropArea.Dump
                or DragDropArea.BlacksmithDismantle:
                Animate(move, ItemAnimationType.Destructive, source);
                break;
            case DragDropArea.BlacksmithAddSocket or DragDropArea.BlacksmithAddSocketPaid:
                Animate(move, ItemAnimationType.Improving, source);
                break;
            case var area when area.IsEquipment() && move.SourceItemType == ItemType.Gem:
                // The worn item that receives the gem shines, not the gem, so this takes the
                // target position where the other cases take the source.
                Animate(move, ItemAnimationType.Improving, new(area, move.TargetSlot));
                break;
        }
    }

    void Animate(ARequest request, ItemAnimationType type, ItemPosition position)
    {
        Cover(request, type, position, ObservedSlotAt(position));
        Cover(request, type, position, StagingSlotOf(position));
    }

    /// <summary>Not the same place on the sheet of another player.</summary>
    Slot? ObservedSlotAt(ItemPosition position) => slotsToObserve.FirstOrDefault(slot => slot.Position == position && ShowsOwnItemAt(slot, position));

    /// <summary>
    /// Compares the item alone, since the Position of such a slot need not be where its item lies.
    /// </summary>
    Slot? StagingSlotOf(ItemPosition position) => ChangingSlots.Find(slot => ShowsOwnItemAt(slot, position));

    /// <summary>
    /// Looks the position up in the player's own inventory and compares the item found with the one
    /// shown. A slot with the right area and number but another item fails, as does a position
    /// where nothing is found.
    /// </summary>
    static bool ShowsOwnItemAt(Slot slot, ItemPosition position) =>
        slot.Object.ActiveInHierarchy && Model.Players.Own.OwnInventory.TryFindPlayerOwnedItem(position, out var item) && item.Equals(slot.Item);

    /// <summary>What is thrown away by a drag vanishes where it was let go, and its slot looks empty at once.</summary>
    void Cover(ARequest request, ItemAnimationType type, ItemPosition position, Slot? slot)
    {
        if (slot == null) return;
        // Matches by position, not by slot, so a drag counts whenever it began where the request's
        // item lies. Improving animations ignore the drag.
        var dragged = type == ItemAnimationType.Destructive && DraggedItem.Current?.OriginSlot.Position == position ? DraggedItem.Current : null;
        if (dragged != null)
        {
            var item = FreeCopy();
            item.ShowNoSlot = true;
            item.PrepareForAnimation(request, type, slot, dragged.Rect);
        }
        var place = FreeCopy();
        place.ShowNoItem = dragged != null;
        place.PrepareForAnimation(request, type, slot);
    }

    /// <summary>
    /// Marks nothing as taken: it returns the first copy that calls itself idle, so prepare each
    /// copy before asking for the next. The pool grows by one only when none is idle.
    /// </summary>
    AnimatedItemSlot FreeCopy()
    {
        if (animatedSlotPool.Find(copy => copy.IsIdle) is { } free) return free;
        animatedSlotPool.Add(Templates.Open(AnimatedSlotTemplate, Rect, active: false)!.Get<AnimatedItemSlot>()!);
        return animatedSlotPool[^1];
    }
}
