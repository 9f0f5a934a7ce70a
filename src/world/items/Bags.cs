namespace KestroGames.PracticeWorld;

/// <summary>What the character wears and carries.</summary>
sealed class Bags : Part
{
    const int WornSlots = 10, BackpackSlots = 5;

    /// <summary>By slot; null where nothing is.</summary>
    public Item?[] Worn { get; set; } = new Item?[WornSlots];

    public Item?[] Backpack { get; set; } = new Item?[BackpackSlots];
}

partial class Hero
{
    public Bags Bags => Part<Bags>();
}
