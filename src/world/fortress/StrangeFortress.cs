namespace KestroGames.PracticeWorld;

/// <summary>A stranger's fortress. It grows with his level; how well he guards it and how much he hoards is his nature.</summary>
sealed class StrangeFortress
{
    const int HeroLevelsAKeep = 6;

    /// <summary>In which he makes up for what a pillage has cost him.</summary>
    const int Recovery = Balance.Day;

    readonly Stranger lord;
    readonly double hoard;

    public StrangeFortress(Stranger lord)
    {
        this.lord = lord;
        var random = lord.Dice(nameof(StrangeFortress));
        double pace = 0.6 + 0.8 * random.NextDouble();
        double care = random.NextDouble();
        int beyond = lord.Level - Restrictions.FortressUnlockLevel;
        Keep = beyond < 0 ? 0 : Math.Min(FortressBalance.TopLevel, 1 + (int)(pace * beyond / HeroLevelsAKeep));
        hoard = 0.4 + 2.4 * random.NextDouble();
        Levels = [.. Enumerable.Range(1, FortressBalance.Buildings).Select(number => LevelOf((BuildingType)number))];
        Knights = (int)(Keep * care);
        // Everybody uses his smithy: against units that lag far behind, one soldier would do.
        int upgrades = Levels[(int)BuildingType.Smithy - 1];
        Army = new(Levels[(int)BuildingType.Fortifications - 1], Unit(UnitType.Soldier, 3), Unit(UnitType.Mage, 1), Unit(UnitType.Archer, 2));

        int LevelOf(BuildingType building) => building switch
        {
            BuildingType.Fortress => Keep,
            _ when Keep < Restrictions.NeededFortressLevel(building == BuildingType.Smithy ? BuildingType.MagesTower : building, 0) => 0,
            BuildingType.Fortifications => 1 + (int)(Keep * care * 0.7),
            _ => Math.Clamp(Keep - random.Next(4), 1, FortressBalance.TopLevelOf(building)),
        };

        Troop Unit(UnitType unit, int beds) => new() { Count = (int)(beds * Levels[(int)Fortress.HomeOf(unit) - 1] * care * 0.8), Upgrades = upgrades };
    }

    /// <summary>The level of its main building; 0 for somebody who has no fortress yet.</summary>
    public int Keep { get; }

    public int[] Levels { get; }
    public int Knights { get; }
    public Army Army { get; }
    public int Level => Levels.Sum();
    public long Honor => Fortress.HonorOf(Level, lord.Record?.FortressHonor ?? 0);

    /// <summary>What lies in his store. A pillage leaves it bare, and it fills by the hour.</summary>
    public long Wood(long now)
    {
        long since = (now - (lord.Record?.PillagedAt ?? 0)) / Balance.Hour * Balance.Hour;
        return Keep == 0 ? 0 : (long)(FortressBalance.WoodRoom(Keep) * hoard * Math.Min(1, (double)since / Recovery));
    }

    public long Stone(long now) => Wood(now) / FortressBalance.WoodPerStone;
}

partial class Stranger
{
    public StrangeFortress Fortress => field ??= new(this);
}

partial class StrangerRecord
{
    /// <summary>Won from players' fortresses less what was lost to them.</summary>
    public long FortressHonor { get; set; }

    public long PillagedAt { get; set; }
}
