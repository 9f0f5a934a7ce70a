namespace KestroGames.PracticeWorld;

/// <summary>Who fights for a fortress.</summary>
/// <param name="Wall">The level of the fortifications.</param>
sealed record Army(int Wall, Troop Soldiers, Troop Mages, Troop Archers)
{
    const int FirstSoldier = 710, FirstMage = 720, FirstArcher = 730, FirstWall = 740;
    const int LevelsALook = 80, WallLife = 5;

    /// <summary>A wall outlasts anybody, but all it can do is drop things.</summary>
    const double WallDamage = 0.2;

    /// <summary>The advice is the number of soldiers that wins so many of so many trials.</summary>
    const int Trials = 10, TrialsToWin = 8, MostAdvised = 99;

    /// <summary>The wall's, then by the kind of unit.</summary>
    public long[] Levels => [FortressBalance.WallLevel(Wall), Soldiers.Level, Mages.Level, Archers.Level];

    /// <summary>Soldiers against wall, archers and mages in turn.</summary>
    public Chain Attack(int soldiers, Army defenders, Random random) =>
        new([.. Units(FirstSoldier, Class.Warrior, Soldiers.Level, soldiers)], defenders.Defenders(), random);

    public int SoldiersNeededAgainst(Army defenders, Random random) =>
        Enumerable.Range(0, Trials).Select(_ => Attack(MostAdvised, defenders, random).LeftLosses + 1).Order().ElementAt(TrialsToWin - 1);

    /// <summary>How many archers and mages are among so many fallen defenders; the wall is rebuilt for nothing.</summary>
    public (int Archers, int Mages) Fallen(int losses) => (Math.Clamp(losses - 1, 0, Archers.Count), Math.Max(0, losses - 1 - Archers.Count));

    Fighter[] Defenders()
    {
        int level = FortressBalance.WallLevel(Wall);
        var wall = Foes.AsMonster(Foes.Typical(Class.Warrior, level), FirstWall + Math.Max(0, Wall - 1));
        var damage = Foes.WeaponDamage(WallDamage * (wall.Damage.Min + wall.Damage.Max) / 2);
        return
        [
            wall with { Life = WallLife * wall.Life, Damage = damage, Weapon = new Item(ItemType.StoneFist, 0, 0, Class.Warrior), Troop = (1, 1) },
            .. Units(FirstArcher, Class.Scout, Archers.Level, Archers.Count),
            .. Units(FirstMage, Class.Mage, Mages.Level, Mages.Count),
        ];
    }

    static IEnumerable<Fighter> Units(int firstLook, Class own, int level, int count)
    {
        int look = firstLook + (int)Math.Round((level - 1.0) / LevelsALook);
        var weapon = new Item(ItemType.Weapon, new ItemIdentifier(ItemType.Weapon, 1, 0, own).RawPicIndex, 0, 0, new int[3], new int[3]);
        var unit = Foes.AsMonster(Foes.Typical(own, level), look) with { Weapon = weapon };
        return Enumerable.Range(1, count).Select(number => unit with { Troop = (number, count) });
    }
}
