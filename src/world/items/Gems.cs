namespace KestroGames.PracticeWorld;

/// <summary>Gems, loose and in sockets. One number names a gem in both places: its tens are the size, 1 to 3, its units the kind.</summary>
static class Gems
{
    public const int EmptySocket = 1, Legendary = 36;

    const int Diamond = 5, DiamondOdds = 12;

    public static bool Exists(long number) => number == Legendary || (number / 10 is >= 1 and <= 3 && number % 10 <= Diamond);

    /// <summary>Mostly small, and seldom a diamond, which raises all attributes.</summary>
    public static Item Any(Random random, Class owner, int level)
    {
        int size = random.Next(10) switch { 0 => 3, < 4 => 2, _ => 1 };
        int kind = random.Next(DiamondOdds) == 0 ? Diamond : (int)Forge.Favourites(owner)[random.Next(Forge.Favourites(owner).Count)];
        return Make(10 * size + kind, level);
    }

    /// <summary>Its power is a quarter, a third or half of the level, by size.</summary>
    public static Item Make(int number, int level) => Loose(number, Math.Max(1, level / LevelsForAPoint(number)));

    /// <summary>Prices climb so steeply that the strong gems of a deep mine would pay for everything: none fetches more than its owner's level.</summary>
    public static Item Appraised(Item gem, Hero owner)
    {
        gem.Coins = Math.Min(gem.Coins, Make((int)gem.Index, owner.Loot.Level).Coins);
        return gem;
    }

    /// <summary>A gem that was in the socket is lost.</summary>
    public static void Set(Call call, Item? item, Item gem)
    {
        call.Refuse(item == null || gem.Type != ItemType.Gem, "item does not belong here");
        call.Refuse(!item.HasSocket, "item has no socket");
        Set(item, gem);
    }

    public static void Set(Item item, Item gem) => (item.Socket, item.SocketPower) = ((int)gem.Index, gem.SocketPower);

    /// <summary>Empties the socket and hands over the very gem that was set.</summary>
    public static Item TakeOut(Item item)
    {
        var gem = Loose(item.Socket, item.SocketPower);
        item.Socket = EmptySocket;
        item.SocketPower = 0;
        return gem;
    }

    /// <summary>A socket keeps only number and power, so the price follows from these.</summary>
    static Item Loose(int number, int power) => new(ItemType.Gem, number, 0, 0, new int[3], new int[3])
    {
        SocketPower = power,
        Coins = Balance.Resale(Balance.Price(power * LevelsForAPoint(number), number / 10)),
    };

    static int LevelsForAPoint(int number) => 5 - number / 10;
}
