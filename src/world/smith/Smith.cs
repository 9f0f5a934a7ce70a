/*
 * Adds sockets, sets and takes gems, upgrades items, swaps runes, changes looks, and passes bulk
 * moves on to Moves. The commands find their items by position numbers in the call, and socket and
 * gem work goes through the methods of Smith. Each step that charges checks first, pays next and
 * changes the item last, so its own failed check comes before its payment.
 */
namespace KestroGames.PracticeWorld;

/// <summary>What the blacksmith does to an item, at the client's prices.</summary>
static class Smith
{
    /// <summary>
    /// Socket holds 1 while empty, and 10 to 19 with a gem in it.
    /// </summary>
    const int EmptySocket = 1, FirstGem = 10;
    const int SocketMushrooms = 25, GemMushrooms = 10;

    public static void AddSocket(Call call, Item item, bool isPaid)
    {
        call.Refuse(item.HasSocket || item.Type == ItemType.Shield || !item.Type.IsEquippable(), "item cannot get a socket");
        Pay(call, PriceCalculations.GetBlacksmithAddingGemSocketPricing(item), isPaid ? SocketMushrooms : 0);
        item.Socket = EmptySocket;
    }

    /// <summary>A gem that was there is lost.</summary>
    public static void SetGem(Call call, Item item, Slot gem)
    {
        call.Refuse(!item.HasSocket, "item has no socket");
        call.Refuse(gem.Item!.Type != ItemType.Gem, "item does not belong here");
        (item.Socket, item.SocketPower) = (FirstGem + (int)(gem.Item.Index % 10), gem.Item.SocketPower);
        gem.Item = null;
    }

    public static void TakeGem(Call call, Item item, bool isPaid)
    {
        call.Refuse(!item.HasGem, "item has no gem");
        Pay(call, PriceCalculations.GetBlacksmithRemoveStonePricing(item), isPaid ? GemMushrooms : 0);
        // Only the last digit of a gem's index is kept: index 23 became socket 10 + 3 = 13, and
        // returns as picture 10 + 13 % 10 = 13. The gem is made before the socket and its power
        // are reset.
        call.Me.Bags.Store(new Item(ItemType.Gem, FirstGem + item.Socket % 10, 0, 0, new int[3], new int[3]) { SocketPower = item.SocketPower });
        (item.Socket, item.SocketPower) = (EmptySocket, 0);
    }

    /// <summary>
    /// Mushrooms replace the price in metal and arcane, they do not add to it; zero mushrooms means
    /// paying with materials.
    /// </summary>
    static void Pay(Call call, BlacksmithPrice price, int mushrooms)
    {
        if (mushrooms > 0) call.Pay(mushrooms: mushrooms);
        else call.Pay(metal: price.Metal, arcane: price.Arcane);
    }
}

sealed class PlayerItemUpgrade : Command
{
    public override void Run(Call call)
    {
        var item = Slot.Own(call, call.Int(0), call.Int(1)).Item!;
        var (purse, levels) = (call.Me.Purse, call.Int(2));
        call.Refuse(levels < 1 || !item.Type.IsEquippable() || item.UpgradeLevel + levels > Blacksmith.MaxUpgradeLevel);
        var price = PriceCalculations.GetBlacksmitUpgradeDetails(item, long.MaxValue, long.MaxValue, levels, out _);
        purse.Pay(metal: price.Metal, arcane: price.Arcane);
        var values = PriceCalculations.GetUpgradedValues(item, levels);
        for (var i = 0; i < values.Count; i++) item.AttributeValues[i] = values[i];
        // Raised last, because the price and the new values are worked out from the item as it
        // stood before.
        item.UpgradeLevel += levels;
    }
}

sealed class PlayerItemAddSocket : Command
{
    public override void Run(Call call)
    {
        var item = Slot.Own(call, call.Int(1), call.Int(2)).Item!;
        // An item that has a socket skips this and its payment, so the same command can also just
        // set a gem.
        if (!item.HasSocket) Smith.AddSocket(call, item, isPaid: call.Int(0) == 1);
        // Numbers 3 and 4 tell where the gem lies; a shorter call leaves the socket as it is.
        if (call.Count > 4) Smith.SetGem(call, item, Slot.Own(call, call.Int(3), call.Int(4)));
    }
}

sealed class PlayerSmithSwapRunes : Command
{
    const int Price = 20, Rune = 2;

    public override void Run(Call call)
    {
        var (first, second) = (Slot.Own(call, call.Int(0), call.Int(1)).Item!, Slot.Own(call, call.Int(2), call.Int(3)).Item!);
        // One rune between the two is enough, as the other item gives its own third attribute in
        // exchange. Weapons swap only with weapons, other items only with other items.
        call.Refuse(!(first.HasRune || second.HasRune) || first.Type == ItemType.Weapon != (second.Type == ItemType.Weapon));
        call.Pay(mushrooms: Price);
        (first.AttributeTypes[Rune], second.AttributeTypes[Rune]) = (second.AttributeTypes[Rune], first.AttributeTypes[Rune]);
        (first.AttributeValues[Rune], second.AttributeValues[Rune]) = (second.AttributeValues[Rune], first.AttributeValues[Rune]);
    }
}

/// <summary>The same thing with another look.</summary>
sealed class ItemChancePicture : Command
{
    const int Price = 10;

    public override void Run(Call call)
    {
        var slot = Slot.Own(call, call.Int(0), call.Int(1));
        var numbers = ItemForm.Write(slot.Item);
        call.Refuse(!slot.Item!.Type.IsEquippable() || call.Long(2) < 1 || Item.GetClassTypeFromPicIndex(call.Long(2)) != slot.Item.Class);
        call.Pay(mushrooms: Price);
        // Number 3 of the written form is the picture, already checked to suit the item's class;
        // the others are read back unchanged.
        numbers[3] = call.Long(2);
        slot.Item = ItemForm.Read(numbers);
    }
}

sealed class PlayerItemMovemultiple : Command
{
    const int Head = 2, EntryLength = 5;

    public override void Run(Call call)
    {
        // Entries of five numbers begin at number 2, and only the first of each is used. Twelve
        // numbers give entries at 2 and 7; with eleven, the incomplete second one is ignored.
        for (var at = Head; at + EntryLength <= call.Count; at += EntryLength) Moves.Move(call, call.Int(0), call.Int(at), call.Int(1), 0);
    }
}
