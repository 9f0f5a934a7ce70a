namespace KestroGames.PracticeWorld;

/// <summary>Coins, mushrooms and everything else that is merely counted.</summary>
sealed class Purse : Part
{
    public long Mushrooms { get; set; } = Balance.FirstMushrooms;

    /// <summary>Of those, how many ever were paid for.</summary>
    public long MushroomsBought { get; set; }

    /// <summary>100 are shown as one gold.</summary>
    public long Coins { get; set; } = Balance.FirstCoins;

    public long LuckyCoins { get; set; }
    public long Hourglasses { get; set; } = Balance.FirstHourglasses;
    public long Wood { get; set; }
    public long SecretWood { get; set; }
    public long Stone { get; set; }
    public long SecretStone { get; set; }
    public long Metal { get; set; }
    public long Arcane { get; set; }
    public long Souls { get; set; }

    /// <summary>One kind for each element of pets.</summary>
    public long[] Fruits { get; set; } = new long[5];

    /// <summary>Takes all of it or refuses.</summary>
    public void Pay(long coins = 0, long mushrooms = 0, long metal = 0, long arcane = 0, long hourglasses = 0, long luckyCoins = 0)
    {
        Need(Coins >= coins, "need more gold");
        Need(Mushrooms >= mushrooms, "need more coins");
        Need(Metal >= metal, "need more metal");
        Need(Arcane >= arcane, "need more arcane");
        Need(Hourglasses >= hourglasses && LuckyCoins >= luckyCoins, Refusal.NotPossible);
        Coins -= coins;
        Mushrooms -= mushrooms;
        Metal -= metal;
        Arcane -= arcane;
        Hourglasses -= hourglasses;
        LuckyCoins -= luckyCoins;

        static void Need(bool isThere, string text)
        {
            if (!isThere) throw new Refusal(text);
        }
    }
}

partial class Hero
{
    public Purse Purse => Part<Purse>();
}
