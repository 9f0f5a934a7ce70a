/*
 * Keeps the own character's balances as plain numbers that other code sets, and answers from them
 * what the character can pay for. Gold and silver are worked out from Coins at each reading, so
 * only Coins has to be changed. GameModel.ResetModel brings all balances back to zero through
 * ResetModel here.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The own character's currencies and materials.</summary>
public sealed class Resources(GameModel root) : AModel<GameModel>(root)
{
    public const int CoinsPerGold = 100;
    const int LuckyCoinsPerTurn = 10;

    /// <summary>The currency that real money buys.</summary>
    public long Mushrooms { get; set; }

    /// <summary>Money; 100 coins make one gold.</summary>
    public long Coins { get; set; }

    public long LuckyCoins { get; set; }
    public long HourGlassCount { get; set; }
    public long Wood { get; set; }
    public long SecretWood { get; set; }
    public long Stone { get; set; }
    public long SecretStone { get; set; }
    public long Metal { get; set; }
    public long Arcane { get; set; }
    public long Souls { get; set; }

    /// <summary>Fruits for pets, one count for each kind.</summary>
    public long[] Fruits { get; set; } = [];

    /// <summary>
    /// With 12345 coins this is 123, and SilverCoins is the remaining 45.
    /// </summary>
    public long GoldCoins => Coins / CoinsPerGold;
    public long SilverCoins => Coins % CoinsPerGold;
    public bool HasEnoughLuckyCoins => LuckyCoins >= LuckyCoinsPerTurn;
    public bool CanSkipJourney => HourGlassCount > 0;
    /// <summary>
    /// Summing in Int128 keeps large counts from overflowing; a sum beyond int's range becomes
    /// int.MaxValue. No fruits give 0.
    /// </summary>
    public int TotalFruitCount => int.CreateSaturating(Fruits.Aggregate(Int128.Zero, (sum, fruits) => sum + fruits));

    /// <summary>
    /// Both parts of the price must be covered; a part of 0 passes with an empty balance.
    /// </summary>
    public bool HasEnoughMoney(int coins, int mushrooms) => Coins >= coins && Mushrooms >= mushrooms;

    public bool CanAffordAttributeUpgrade(Item item)
    {
        var price = PriceCalculations.GetBlacksmitUpgradePricing(item);
        return price.Metal <= Metal && price.Arcane <= Arcane;
    }

    public override void ResetModel()
    {
        Mushrooms = Coins = LuckyCoins = HourGlassCount = Wood = SecretWood = Stone = SecretStone = Metal = Arcane = Souls = 0;
        // The list is empty after a reset, so check its length before reading a kind by index.
        Fruits = [];
    }
}
