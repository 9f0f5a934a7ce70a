namespace KestroGames.PracticeWorld;

/// <summary>One of the ten buildings of the arena manager: what it costs, and what it earns.</summary>
sealed class Business
{
    /// <summary>Prices would overflow at about twice as many levels.</summary>
    public const int HighestLevel = 5000;

    /// <summary>The money upgrades, by the numbers that the client knows.</summary>
    public const int Gold = 1, Platinum = 3;

    const double CheapestPrice = 5, PricePerBuilding = 12, PricePerLevel = 1.07;

    /// <summary>The share of its first price that the cheapest building earns a second and level, and what is left of that share in each next one.</summary>
    const double BestYield = 0.05, YieldPerBuilding = 0.9;

    const int ShortestCycle = 4;

    /// <summary>From 0.</summary>
    public int Index { get; set; }

    public int Level { get; set; }
    public long CycleStart { get; set; }
    public bool IsFast { get; set; }
    public int MoneyUpgrade { get; set; }

    /// <summary>In seconds.</summary>
    public int Cycle => IsFast ? UsualCycle / 2 : UsualCycle;

    /// <summary>Before what the runes add.</summary>
    public double MoneyPerCycle => FirstPrice * BestYield * Math.Pow(YieldPerBuilding, Index) * Level * UsualCycle * Math.Pow(2, Doublings);

    int UsualCycle => ShortestCycle * (Index + 1) * (Index + 1);
    double FirstPrice => CheapestPrice * Math.Pow(PricePerBuilding, Index);
    int Doublings => ArenaManager.CountMilestones(Level) + MoneyUpgrade switch { Gold => 1, Platinum => 2, _ => 0 };

    /// <summary>Of the next levels; 0 where they would lead past the last.</summary>
    public double Price(int levels) => Level + levels > HighestLevel ? 0
        : FirstPrice * Math.Pow(PricePerLevel, Level) * ((Math.Pow(PricePerLevel, levels) - 1) / (PricePerLevel - 1));

    public int LevelsFor(double money) => Enumerable.Range(1, HighestLevel - Level).TakeWhile(levels => Price(levels) <= money).Count();

    /// <summary>Ends the cycles that are over, and tells what they have earned.</summary>
    public double Collect(long now)
    {
        long cycles = Level == 0 ? 0 : (now - CycleStart) / Cycle;
        CycleStart += cycles * Cycle;
        return cycles * MoneyPerCycle;
    }
}
