namespace KestroGames.PracticeWorld;

/// <summary>The gems of fate of a descent, and what they come to.</summary>
sealed class RunGems
{
    /// <summary>So many are offered, and so many can be kept: one after every boss but the last.</summary>
    public const int Most = 3;

    public List<DungeonGemOfFate> Kept { get; set; } = [];
    public List<DungeonGemOfFate> Offered { get; set; } = [];

    /// <summary>The sum of advantages and disadvantages of one kind, in per cent or in rooms.</summary>
    public int Amount(DungeonGemOfFateEffect effect) => Kept.Select(RunGemKinds.Of)
        .Sum(gem => (gem.PositiveEffect == effect ? gem.PositiveValue : 0) + (gem.NegativeEffect == effect ? gem.NegativeValue : 0));

    /// <summary>What the gems make of a number that they raise or lower by per cent.</summary>
    public double Scale(DungeonGemOfFateEffect effect, double plain) => plain * (100 + Amount(effect)) / 100;

    public bool Has(DungeonGemOfFateGenerationEffect effect) => Kept.Exists(gem => RunGemKinds.Of(gem).GenEffect == effect);

    public void Offer(Random random) => Offered = [.. RunGemKinds.All.Select(gem => gem.Type).Except(Kept).Shuffled(random).Take(Most)];
}
