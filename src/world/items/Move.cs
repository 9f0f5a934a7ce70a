/*
 * Moves one item between slots or uses it up. The constructor finds the source slot and refuses if
 * it is empty or holds another item than the player saw; To then picks the action from the target
 * area and the item's type. Shops and smith receive the source slot itself, while the other paths
 * empty it through Take, which buys the item if it lies in a shop. Ordinary moves find their slot
 * with Target and end in Place, which swaps or stores what lay there.
 */
namespace KestroGames.PracticeWorld;

/// <summary>An item on its way from its slot to somewhere else. One that leaves a shop is bought.</summary>
sealed class Move
{
    /// <summary>As a slot's number: where the item belongs, or the first free place.</summary>
    public const int Anywhere = 0;

    const string Misplaced = "item does not belong here";

    readonly Call call;
    readonly Slot source;
    readonly Item item;

    public Move(Call call, DragDropArea area, int number, SeenItem seen)
    {
        var slot = Slot.Find(call.Me, area, number);
        call.Refuse(slot?.Item == null || !seen.Is(slot.Value.Item), "source item not found");
        this.call = call;
        source = slot.Value;
        item = slot.Value.Item;
    }

    Hero Me => call.Me;

    public void To(DragDropArea area, int number)
    {
        switch (area)
        {
            // Cases are tried from the top, so those for item types must stay ahead of the
            // default, where CheckFit would refuse a potion or gem on a worn slot.
            case var _ when Slot.Find(Me, area, number) == source:
                break;
            case DragDropArea.WeaponShop or DragDropArea.MagicShop:
                Me.Shops.BuyFromHero(call, source);
                break;
            case DragDropArea.BlacksmithDismantle:
                Me.Smith.Dismantle(call, source);
                break;
            case DragDropArea.BlacksmithAddSocket or DragDropArea.BlacksmithAddSocketPaid:
                Smith.AddSocket(call, source, forMushrooms: area == DragDropArea.BlacksmithAddSocketPaid);
                break;
            case DragDropArea.BlacksmithRemoveStone or DragDropArea.BlacksmithRemoveStonePaid:
                Smith.RecoverGem(call, source, forMushrooms: area == DragDropArea.BlacksmithRemoveStonePaid);
                break;
            case var _ when item.Type == ItemType.Hourglass && area.IsOwnedByPlayer():
                Me.Give(new Reward(RewardType.Hourglass, Take().Index));
                break;
            case var _ when item.IsPotion && area.IsEquipment():
                PotionKinds.Drink(call, (int)Take().Index);
                break;
            case var _ when item.Type == ItemType.Gem && area.IsEquipment():
                // Arguments are evaluated left to right, so a missing target is refused before
                // Take empties the source.
                Gems.Set(call, Target(area, number).Item, Take());
                break;
            default:
                Place(Target(area, number));
                break;
        }
    }

    /// <summary>What lay there changes places with the item, or goes into the backpack if the item was not the hero's.</summary>
    void Place(Slot target)
    {
        var displaced = target.Item;
        if (displaced == item) return;
        CheckFit(target, item);
        target.Item = Take();
        if (displaced == null) return;
        if (source.Area.IsOwnedByPlayer())
        {
            // The source may be a worn slot too, so the displaced item has to fit there as well.
            CheckFit(source, displaced);
            source.Items[source.Index] = displaced;
        }
        else Me.Bags.Store(displaced);
    }

    /// <summary>Takes the item out of its slot.</summary>
    Item Take()
    {
        if (source.IsShop) Me.Shops.SellToHero(call, source);
        else source.Items[source.Index] = null;
        return item;
    }

    Slot Target(DragDropArea area, int number)
    {
        // Without a number, slot 1 only supplies the area's array and wearer; its index is
        // replaced below.
        var slot = Slot.Find(Me, area, number == Anywhere ? 1 : number);
        call.Refuse(slot == null || !area.IsOwnedByPlayer(), "target item not found");
        if (number != Anywhere) return slot.Value;
        return slot.Value with { Index = slot.Value.IsWorn ? PlaceOn(slot.Value) : FreePlace() };
    }

    /// <summary>The slot for the item's type; of two hands the one that is empty, else the first.</summary>
    int PlaceOn(Slot wearer)
    {
        int[] fitting = Enumerable.Range(0, Bags.WornSlots).Where(index => Bags.WornType(index, wearer.Wearer) == item.Type).ToArray();
        call.Refuse(fitting.Length == 0, item.Type.IsEquippable() ? "class cannot use this item" : Misplaced);
        // If slots 8 and 9 both take weapons and only 9 is empty, 9 is chosen; with other weapons
        // in both, 8.
        return fitting.FirstOrDefault(index => wearer.Items[index] == null || wearer.Items[index] == item, fitting[0]);
    }

    int FreePlace()
    {
        // The array holds backpack and chest together: with the five backpack places full, an
        // empty first chest slot gives index 5, whichever of the two areas was named.
        int free = Array.IndexOf(Me.Bags.Backpack, null);
        call.Refuse(free < 0, "no backspace free");
        return free;
    }

    void CheckFit(Slot slot, Item thing)
    {
        if (!slot.IsWorn) return;
        call.Refuse(Bags.WornType(slot.Index, slot.Wearer) != thing.Type, Misplaced);
        call.Refuse(!thing.IsEquippableByClass(slot.Wearer), "class cannot use this item");
    }
}
