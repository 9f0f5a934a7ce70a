namespace KestroGames.PracticeWorld;

/// <summary>Coins, mushrooms and everything else that is merely counted.</summary>
sealed class Purse : Part
{
    public long Mushrooms { get; set; } = Balance.FirstMushrooms;

    /// <summary>100 are shown as one gold.</summary>
    public long Coins { get; set; } = Balance.FirstCoins;

    public long LuckyCoins { get; set; }
    public long Hourglasses { get; set; }
    public long Wood { get; set; }
    public long SecretWood { get; set; }
    public long Stone { get; set; }
    public long SecretStone { get; set; }
    public long Metal { get; set; }
    public long Arcane { get; set; }
    public long Souls { get; set; }

    /// <summary>One kind for each element of pets.</summary>
    public long[] Fruits { get; set; } = new long[5];
}

partial class Hero
{
    public Purse Purse => Part<Purse>();
}
