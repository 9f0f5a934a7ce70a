namespace KestroGames.PracticeWorld;

/// <summary>The floors of the tournament: how strong their monsters are, and what beating them brings.</summary>
static class Shaft
{
    const double FirstStrength = 0.7, StrengthPerFloor = 0.001;
    const int FirstPoints = 10, FloorsPerPoint = 10, FloorsBetweenHeaps = 10;

    /// <summary>Two floors of three have one.</summary>
    static readonly ElementalType[] elements =
    [
        ElementalType.None, ElementalType.Fire, ElementalType.Ice, ElementalType.None, ElementalType.Lightning, ElementalType.Fire,
        ElementalType.None, ElementalType.Ice, ElementalType.Lightning,
    ];

    static readonly RewardType[] materials = [RewardType.Wood, RewardType.Stone, RewardType.Metal, RewardType.Arcane];

    public static double StrengthOf(int floor) => FirstStrength + StrengthPerFloor * floor;

    public static int PointsOf(int floor) => FirstPoints + floor / FloorsPerPoint;

    /// <summary>An area is open for raids once all its floors are won; 0 while none is.</summary>
    public static int HighestRaidFrom(int floor) => GuildTournamentTools.GetAreaIndex(floor);

    /// <param name="hero">Without his snack.</param>
    public static Fighter MonsterOn(int floor, Fighter hero) =>
        Foes.MonsterFor(hero, HotelCast.GuestOn(floor), StrengthOf(floor)).OfElement(elements[(floor - 1) % elements.Length]);

    /// <summary>Only each tenth floor has one, and only of what a hero of that level has a use for.</summary>
    public static Reward? HeapOn(int floor, int level)
    {
        if (floor % FloorsBetweenHeaps != 0) return null;
        if (level < Restrictions.FortressUnlockLevel) return new(RewardType.LuckyCoins, 2);
        var material = materials[floor / FloorsBetweenHeaps % (level < Restrictions.BlacksmithUnlockLevel ? 2 : materials.Length)];
        return new(material, Balance.Heap(material, level, size: 1));
    }
}
