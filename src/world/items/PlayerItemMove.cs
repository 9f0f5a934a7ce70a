namespace KestroGames.PracticeWorld;

sealed class PlayerItemMove : Command
{
    public override void Run(Call call) => Moves.Move(call, call.Int(0), call.Int(1), call.Int(2), call.Int(3));
}

/// <summary>Items that go from one place to another: worn, packed, bought, sold, drunk or broken up.</summary>
static class Moves
{
    const int DismantledADay = 5;

    public static void Move(Call call, int area, int number, int toArea, int toNumber)
    {
        var from = Slot.Find(call.Me, area, number);
        call.Refuse(from?.Item == null, "source item not found");
        if (area == toArea && number == toNumber) return;
        var (source, item) = (from.Value, from.Value.Item!);

        switch ((DragDropArea)toArea)
        {
            case DragDropArea.WeaponShop or DragDropArea.MagicShop:
                Sell(call, source, item);
                return;
            case DragDropArea.BlacksmithDismantle:
                Dismantle(call, source, item);
                return;
            case DragDropArea.BlacksmithAddSocket or DragDropArea.BlacksmithAddSocketPaid:
                Smith.AddSocket(call, item, isPaid: toArea == (int)DragDropArea.BlacksmithAddSocketPaid);
                return;
            case DragDropArea.BlacksmithRemoveStone or DragDropArea.BlacksmithRemoveStonePaid:
                Smith.TakeGem(call, item, isPaid: toArea == (int)DragDropArea.BlacksmithRemoveStonePaid);
                return;
            case DragDropArea.Inventory when item.Type == ItemType.Potion:
                Drink(call, source, item);
                return;
        }
        var to = toNumber > 0 ? Slot.Find(call.Me, toArea, toNumber) : FreeSlot(call, toArea);
        call.Refuse(to == null, "target item not found");
        if (source.IsShop) Buy(call, source, to.Value, item);
        else Swap(call, source, to.Value, item);
    }

    static Slot? FreeSlot(Call call, int area)
    {
        var free = Array.IndexOf(call.Me.Bags.Backpack, null);
        call.Refuse(free < 0, "no backspace free");
        return new Slot((DragDropArea)area, call.Me.Bags.Backpack, free);
    }

    static void Swap(Call call, Slot from, Slot to, Item item)
    {
        CheckFit(call, to, item);
        if (to.Item is { } other) CheckFit(call, from, other);
        (from.Item, to.Item) = (to.Item, item);
    }

    /// <summary>What the new item takes the place of goes into the backpack.</summary>
    static void Buy(Call call, Slot from, Slot to, Item item)
    {
        CheckFit(call, to, item);
        call.Pay(item.Coins, item.Mushrooms);
        item.Coins = Balance.Resale(item.Coins);
        item.Mushrooms = 0;
        var old = to.Item;
        to.Item = item;
        if (old != null) call.Me.Bags.Store(old);
        call.Me.Shops.Refill(from.Items, from.Index);
    }

    static void Sell(Call call, Slot from, Item item)
    {
        call.Refuse(from.IsShop, "you cannot sell from here");
        var back = PriceCalculations.GetArcaneMetalSellPrice(item);
        call.Me.Purse.Coins += item.Coins;
        call.Me.Purse.Mushrooms += item.Mushrooms;
        call.Me.Purse.Metal += back.Metal;
        call.Me.Purse.Arcane += back.Arcane;
        from.Item = null;
    }

    static void Dismantle(Call call, Slot from, Item item)
    {
        call.Refuse(from.IsShop || !item.Type.IsEquippable(), "move not allowed");
        call.Refuse(call.Me.Bags.Dismantled >= DismantledADay * call.Me.Times(SpecialSubEvent.Blacksmith), "no more dismantle today");
        var gain = PriceCalculations.GetBlacksmithDismantleReward(item, call.Me.Celebrates(SpecialSubEvent.Blacksmith));
        call.Me.Purse.Metal += gain.Metal;
        call.Me.Purse.Arcane += gain.Arcane;
        call.Me.Bags.Dismantled++;
        from.Item = null;
    }

    /// <summary>One potion an attribute; a smaller one never takes the place of a bigger one.</summary>
    static void Drink(Call call, Slot from, Item item)
    {
        var potions = call.Me.Character.Potions;
        var same = potions.Find(potion => ((long)potion.Kind).ToPotionAttributeType() == item.Index.ToPotionAttributeType());
        call.Refuse(same == null && potions.Count >= PotionKinds.Active, "no more potions");
        call.Refuse(same != null && ((long)same.Kind).ToPotionSize() > item.Index.ToPotionSize(), "no potion downgrade");
        if (from.IsShop)
        {
            call.Pay(item.Coins, item.Mushrooms);
            call.Me.Shops.Refill(from.Items, from.Index);
        }
        else from.Item = null;
        if (same != null) potions.Remove(same);
        potions.Add(new ActivePotion((int)item.Index, call.Now + PotionKinds.Duration));
    }

    static void CheckFit(Call call, Slot slot, Item item)
    {
        call.Refuse(slot.IsShop, "move not allowed");
        if (!slot.IsWorn) return;
        var owner = call.Me.Character.Class;
        call.Refuse(Bags.WornType(slot.Index, owner) != item.Type, "item does not belong here");
        call.Refuse(!item.IsEquippableByClass(owner), "class cannot use this item");
    }
}
