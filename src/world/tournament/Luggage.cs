namespace KestroGames.PracticeWorld;

/// <summary>Some of a day's chests, as a hero finds them filled.</summary>
/// <param name="Claimed">The levels up to this one are left out.</param>
/// <param name="Reached">The last level that belongs to it.</param>
readonly record struct Luggage(int Claimed, int Reached, Hero Hero)
{
    public const int Levels = 12;

    const int GoldChest = 0, FortressChest = 1, BlacksmithChest = 2, Kinds = 3, QuestMinutes = 10;

    public bool IsEmpty => Reached <= Claimed;

    public Reward[] Contents =>
    [
        new(RewardType.Gold, Count(GoldChest) * Hero.CoinsFor(QuestMinutes)),
        Heaps(RewardType.Wood, FortressChest), Heaps(RewardType.Stone, FortressChest),
        Heaps(RewardType.Arcane, BlacksmithChest), Heaps(RewardType.Metal, BlacksmithChest),
    ];

    /// <summary>As the client reads a tier of the daily reward.</summary>
    public long[] Numbers =>
        [Math.Min(Claimed + 1, Reached), Reached, Count(GoldChest), Count(FortressChest), Count(BlacksmithChest), .. Contents.Select(prize => prize.Amount)];

    /// <summary>The kinds take turns.</summary>
    public static int KindOf(int level) => (level - 1) % Kinds;

    int Count(int kind) => Enumerable.Range(Claimed + 1, Math.Max(0, Reached - Claimed)).Count(level => KindOf(level) == kind);

    Reward Heaps(RewardType material, int kind) => new(material, Count(kind) * Balance.Heap(material, Hero.Character.Level, size: 1));
}
