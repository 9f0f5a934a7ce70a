namespace KestroGames.PracticeWorld;

/// <summary>The floors of the tournament: who waits on each, and what beating him brings.</summary>
static class Shaft
{
    const double FirstStrength = 0.7, StrengthPerFloor = 0.001;
    const int FirstPoints = 10, FloorsPerPoint = 10, FloorsBetweenHeaps = 10;

    /// <summary>The guests of each band of floors, from the top.</summary>
    static readonly int[][] guests =
    [
        [6, 27, 56, 75, 91, 98, 106, 136, 143, 57],
        [17, 25, 30, 70, 84, 87, 119, 132, 150, 141],
        [26, 49, 54, 63, 89, 95, 127, 129, 41, 159],
        [29, 35, 40, 99, 115, 118, 131, 108, 14, 9],
        [8, 18, 50, 71, 78, 163, 146, 162, 69, 15],
        [13, 47, 96, 67, 45, 51, 103, 112, 152, 158],
        [2, 21, 28, 104, 111, 123, 133, 139, 168, 170],
        [120, 62, 59, 10, 90, 116, 153, 165, 169, 7],
        [86, 138, 80, 85, 94, 134, 137, 172, 124, 140],
        [400, 405, 409, 425, 429, 435, 445, 449, 455, 415],
    ];

    /// <summary>Two floors of three have one.</summary>
    static readonly ElementalType[] elements =
    [
        ElementalType.None, ElementalType.Fire, ElementalType.Ice, ElementalType.None, ElementalType.Lightning, ElementalType.Fire,
        ElementalType.None, ElementalType.Ice, ElementalType.Lightning,
    ];

    static readonly RewardType[] materials = [RewardType.Wood, RewardType.Stone, RewardType.Metal, RewardType.Arcane];

    public static int Areas => guests.Length;

    public static double StrengthOf(int floor) => FirstStrength + StrengthPerFloor * floor;

    public static int PointsOf(int floor) => FirstPoints + floor / FloorsPerPoint;

    /// <summary>An area is open for raids once all its floors are won; 0 while none is.</summary>
    public static int HighestRaidFrom(int floor) => GuildTournamentTools.GetAreaIndex(floor);

    public static int GuestOn(int floor) => guests[GuildTournamentTools.GetAreaIndex(floor)] is var band ? band[(floor - 1) % band.Length] : 0;

    /// <param name="hero">Without his snack.</param>
    public static Fighter MonsterOn(int floor, Fighter hero) =>
        Foes.MonsterFor(hero, GuestOn(floor), StrengthOf(floor)).OfElement(elements[(floor - 1) % elements.Length]);

    /// <summary>Only each tenth floor has one, and only of what a hero of that level has a use for.</summary>
    public static Reward? HeapOn(int floor, int level)
    {
        if (floor % FloorsBetweenHeaps != 0) return null;
        if (level < Restrictions.FortressUnlockLevel) return new(RewardType.LuckyCoins, 2);
        var material = materials[floor / FloorsBetweenHeaps % (level < Restrictions.BlacksmithUnlockLevel ? 2 : materials.Length)];
        return new(material, Balance.Heap(material, level, size: 1));
    }
}
