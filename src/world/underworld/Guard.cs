namespace KestroGames.PracticeWorld;

/// <summary>The goblins, the trolls or the keeper of an underworld.</summary>
/// <param name="Home">The level of their building.</param>
sealed record Guard(UnderworldUnitType Type, int Home, int Upgrades)
{
    const int FirstGoblin = 900, LooksAKind = 20, MostGoblins = 5, LevelsAnUpgrade = 4;

    /// <summary>A fighter's worth grows with about this power of his level.</summary>
    const double Steepness = 5;

    /// <summary>A hero with his equipment is worth more than a creature of his level.</summary>
    const double HeroShare = 0.85;

    public int Count => Home == 0 ? 0 : Type switch
    {
        UnderworldUnitType.Goblin => Math.Min(Home, MostGoblins),
        UnderworldUnitType.Troll => Home switch { >= 15 => 4, >= 13 => 3, >= 9 => 2, _ => 1 },
        _ => 1,
    };

    /// <summary>Each kind begins higher than the one before, and grows faster with its building.</summary>
    public int Level => 10 + 10 * (int)Type + (3 + (int)Type) * Home + LevelsAnUpgrade * Upgrades;

    public long Attribute => Foes.TypicalAttributes(Class.Warrior, Level)[(int)AttributeType.Strength];

    public IEnumerable<Fighter> Fighters
    {
        get
        {
            int look = FirstGoblin + LooksAKind * ((int)Type - 1) + (Type == UnderworldUnitType.Goblin ? Math.Max(0, Home - MostGoblins) : Home - 1);
            var fighter = Foes.AsMonster(Foes.Typical(Class.Warrior, Level), look);
            fighter.Attribute[(int)AttributeType.Luck] = Attribute / 2;
            return Enumerable.Repeat(fighter, Count);
        }
    }

    /// <summary>The level of the heroes whom all these together mostly beat.</summary>
    public static int Match(IEnumerable<Guard> guards) =>
        (int)(HeroShare * Math.Pow(guards.Sum(guard => guard.Count * Math.Pow(guard.Level, Steepness)), 1 / Steepness));
}
