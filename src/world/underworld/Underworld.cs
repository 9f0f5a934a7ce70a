namespace KestroGames.PracticeWorld;

/// <summary>The hero's underworld: its buildings and stores, its guards, and the thirst in its time machine.</summary>
sealed class Underworld : Part, IWritesTower, IGivesBonuses
{
    /// <summary>Places in the <see cref="Stockpile"/>.</summary>
    public const int GoldPile = 0, SoulPile = 1;

    /// <summary>By the kind of building, from its first.</summary>
    public int[] Levels { get; set; } = new int[UnderworldBalance.Buildings];

    public Construction? Construction { get; set; }
    public Stockpile Stockpile { get; set; } = new();

    /// <summary>Of goblins, trolls and keeper.</summary>
    public int[] Upgrades { get; set; } = new int[3];

    public int LuredToday { get; set; }

    /// <summary>Won by beating heroes.</summary>
    public long BattleHonor { get; set; }

    /// <summary>Of unused thirst, in the time machine.</summary>
    public int Minutes { get; set; }

    /// <summary>The last day whose thirst the time machine has seen.</summary>
    public long ThirstDay { get; set; }

    /// <summary>Of all buildings together.</summary>
    public int Level => Levels.Sum();

    public long Honor => Fortress.HonorOf(Level, BattleHonor);
    public bool IsOpen => LevelOf(UnderworldBuildingType.HeartOfDarkness) > 0;
    public int EnemyLevel => Guard.Match(Guards);
    public int LuresADay => Math.Min(LevelOf(UnderworldBuildingType.UnderworldGate), Varnquist.Models.Underworld.MaxHeroLuresPerDay);
    public int MinutesADay => UnderworldBalance.MinutesALevel * LevelOf(UnderworldBuildingType.TimeMachine);
    public long SoulsPerHour => UnderworldBalance.SoulsPerHour(LevelOf(UnderworldBuildingType.SoulExtractor));
    public long SoulRoom => UnderworldBalance.SoulRoom(LevelOf(UnderworldBuildingType.HeartOfDarkness));
    public long SoulsOfAHero => UnderworldBalance.SoulsOfAHero(LevelOf(UnderworldBuildingType.SoulExtractor), LevelOf(UnderworldBuildingType.TortureChamber));

    /// <summary>In the order in which they fight.</summary>
    public Guard[] Guards =>
    [
        new(UnderworldUnitType.Goblin, LevelOf(UnderworldBuildingType.GoblinPit), Upgrades[0]),
        new(UnderworldUnitType.Troll, LevelOf(UnderworldBuildingType.TrollBlock), Upgrades[1]),
        new(UnderworldUnitType.Keeper, LevelOf(UnderworldBuildingType.Keeper), Upgrades[2]),
    ];

    int MinuteRoom => UnderworldBalance.DaysKept * MinutesADay;

    long[] PerHour =>
        [UnderworldBalance.CoinsPerHour(Me, LevelOf(UnderworldBuildingType.GoldPit)), SoulsPerHour];

    public int LevelOf(UnderworldBuildingType building) => Levels[(int)building - 1];

    public UnderworldPrice PriceOf(UnderworldBuildingType building) => UnderworldBalance.BuildPrice(Me, building, LevelOf(building));

    public void CountStock() => Stockpile.Count(Me.Realm.Now, PerHour);

    public void SetLevel(UnderworldBuildingType building, int level)
    {
        CountStock();
        Levels[(int)building - 1] = level;
        ThirstDay = Me.Realm.Today;
    }

    public void FinishConstruction()
    {
        var building = (UnderworldBuildingType)Construction!.Building;
        SetLevel(building, LevelOf(building) + 1);
        Construction = null;
    }

    /// <summary>At midnight the time machine takes what is left of the day's thirst, and all it can of days on which nobody came.</summary>
    public void KeepThirst(int seconds)
    {
        long daysAway = Math.Clamp(Me.Realm.Today - ThirstDay - 1, 0, UnderworldBalance.DaysKept);
        Minutes = (int)Math.Min(MinuteRoom, Minutes + Math.Min(seconds / Balance.Minute, MinutesADay) + daysAway * MinutesADay);
        if (IsOpen) ThirstDay = Me.Realm.Today;
    }

    /// <summary>The underworld travels in the tower's record, so it brings the companions along for one who has come by a short cut.</summary>
    public override void Open(Unlock unlock)
    {
        if (unlock.Type != UnlockType.Underworld || IsOpen) return;
        Me.Companions.Join();
        SetLevel(UnderworldBuildingType.HeartOfDarkness, 1);
    }

    public override void NewDay() => LuredToday = 0;

    public override void Settle(long now)
    {
        if (IsOpen) Stockpile.Settle(now, PerHour);
    }

    public void AddTo(Bonuses bonuses) => bonuses.Gladiator += LevelOf(UnderworldBuildingType.GladiatorTrainer);

    public void Write(towersaveDataType tower)
    {
        tower.underworldbuildinglevel = [.. Levels.Select(level => (long?)level)];
        if (!IsOpen) return;
        tower.underworldbuildindex = Construction?.Building ?? 0;
        tower.underworldbuildstarttime = Construction?.Job.Start ?? 0;
        tower.underworldbuildfinishtime = Construction?.Job.Finish ?? 0;
        tower.underworldenemylevel = EnemyLevel;
        tower.underworldbattlestoday = LuredToday;
        tower.underworldadventuretimeinstore = Minutes;
        tower.underworldadventuretimeinstoremax = MinuteRoom;
        tower.underworldadventuretimeperdaymax = MinutesADay;
        WriteStores(tower);
        foreach (var (guard, record) in Guards.Zip(tower.companion!))
        {
            record!.underworldunitlevel = guard.Level;
            record.underworldunitupgradelevel = guard.Upgrades;
            record.underworldunitcount = guard.Count;
            record.underworldunitattribut = guard.Attribute;
        }
    }

    void WriteStores(towersaveDataType tower)
    {
        long coins = PerHour[GoldPile];
        long souls = PerHour[SoulPile];
        tower.underworldgoldperhour = coins;
        tower.underworldgoldinstoremax = Stockpile.Room(coins);
        tower.underworldsoulsperhour = souls;
        tower.underworldsoulsinstoremax = Stockpile.Room(souls);
        tower.underworldgoldinstore = Stockpile.Amounts[GoldPile];
        tower.underworldsoulsinstore = Stockpile.Amounts[SoulPile];
        tower.underworldresourcetimestamp = Stockpile.CountedAt;
        tower.underworldsoulsmax = SoulRoom;
        tower.underworldsoulsmaxnext = UnderworldBalance.SoulRoom(LevelOf(UnderworldBuildingType.HeartOfDarkness) + 1);
    }
}

partial class Hero
{
    public Underworld Underworld => Part<Underworld>();
}
