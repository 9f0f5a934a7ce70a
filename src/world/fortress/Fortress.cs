/*
 * Holds what a hero's fortress has and derives its prices, room, rates and honour from the
 * building levels whenever they are read. Levels should change through SetLevel, which first
 * counts the stock at the old rates. Settle brings troops and stockpile up to a given time, Review
 * moves what overflows the store into the secret depot, and Write copies the whole state into the
 * player's save.
 */
namespace KestroGames.PracticeWorld;

/// <summary>The hero's fortress: its buildings and stores, its army, and whom it has an eye on.</summary>
sealed class Fortress : Part
{
    /// <summary>A level of the treasury hides this share of what the store takes.</summary>
    const int DepotsAStore = 5;

    /// <summary>The academy's experience an hour and level is a quest minute's, divided by this.</summary>
    const int AcademyDivisor = 3;

    const int HonorALevel = 10;

    /// <summary>By the kind of building, from its first.</summary>
    public int[] Levels { get; set; } = new int[FortressBalance.Buildings];

    /// <summary>Stays when its time is over, until the player has seen it finished.</summary>
    public Construction? Construction { get; set; }

    /// <summary>Wood, stone, experience.</summary>
    public Stockpile Stockpile { get; set; } = new();

    /// <summary>Soldiers, mages, archers.</summary>
    public Troop[] Troops { get; set; } = [new(), new(), new()];

    /// <summary>The level of the hall of knights.</summary>
    public int Knights { get; set; }

    public Job? GemSearch { get; set; }

    /// <summary>Won in battles less what was lost there.</summary>
    public long BattleHonor { get; set; }

    public Opponent? Opponent { get; set; }
    public long NextFreeOpponent { get; set; }

    /// <summary>Until when nobody raids, and until when a raid takes half.</summary>
    public long FullShield { get; set; }

    public long HalfShield { get; set; }

    /// <summary>Of all buildings together.</summary>
    public int Level => Levels.Sum();

    public long Honor => HonorOf(Level, BattleHonor);
    /// <summary>
    /// Each read makes a new Army, but around the same Troop objects, so a count that is set
    /// through it stays.
    /// </summary>
    public Army Army => new(LevelOf(BuildingType.Fortifications), Troops[0], Troops[1], Troops[2]);
    public long WoodRoom => FortressBalance.WoodRoom(LevelOf(BuildingType.Fortress));
    public long StoneRoom => WoodRoom / FortressBalance.WoodPerStone;
    /// <summary>
    /// Only the time is replaced here, so that the builders' days can halve it; the rest of the
    /// price follows from the woodcutters' level.
    /// </summary>
    public FortressPrice UnitPrice => FortressBalance.UnitPrice(LevelOf(BuildingType.WoodCuttersHut)) with { Time = Hurried(FortressBalance.TrainingTime) };
    public FortressPrice SearchPrice => new(Hurried(FortressBalance.SearchTime), FortressBalance.Coins(Me, minutes: 2), 0, 0);
    public long OpponentPrice => FortressBalance.Coins(Me, minutes: 1);

    /// <summary>
    /// The order must be that of the stockpile's amounts, since WriteStores pairs both by index.
    /// The academy multiplies before it divides: level 3 at 10 experience a minute gives 10, not 9.
    /// </summary>
    long[] PerHour =>
    [
        FortressBalance.WoodPerHour(LevelOf(BuildingType.WoodCuttersHut)),
        FortressBalance.StonePerHour(LevelOf(BuildingType.Quarry)),
        LevelOf(BuildingType.Academy) * Balance.QuestMinuteExperience(Me.Character.Level) / AcademyDivisor,
    ];

    /// <summary>
    /// With 12 levels and a battle honour of -150 this is 0, not -30. BattleHonor itself stays
    /// negative, so later wins must first make up for it.
    /// </summary>
    public static long HonorOf(int level, long battleHonor) => Math.Max(0, HonorALevel * level + battleHonor);

    public static BuildingType HomeOf(UnitType unit) => unit switch
    {
        UnitType.Soldier => BuildingType.Barracks,
        UnitType.Mage => BuildingType.MagesTower,
        _ => BuildingType.Archery,
    };

    /// <summary>
    /// Kinds of building count from 1 and the array from 0. That leaves 0 free to mean no building
    /// at all in the save.
    /// </summary>
    public int LevelOf(BuildingType building) => Levels[(int)building - 1];

    /// <summary>
    /// The number of a unit less one is its place in Troops, so the order of that array must not
    /// change.
    /// </summary>
    public Troop TroopOf(UnitType unit) => Troops[(int)unit - 1];

    /// <summary>For how many more its building has beds.</summary>
    public int RoomFor(UnitType unit) =>
        LevelOf(HomeOf(unit)) * unit switch { UnitType.Soldier => 3, UnitType.Archer => 2, _ => 1 } - TroopOf(unit).Count - TroopOf(unit).Queue;

    public FortressPrice PriceOf(BuildingType building) =>
        FortressBalance.BuildPrice(Me, building, LevelOf(building), LevelOf(BuildingType.LaborersQuarters));

    public void CountStock() => Stockpile.Count(Me.Realm.Now, PerHour);

    public void SetLevel(BuildingType building, int level)
    {
        // Must come before the level changes, or the hours since the last count would be credited
        // at the new rate.
        CountStock();
        Levels[(int)building - 1] = level;
        // Runs for any building, but always passes the treasury's level, so another building
        // leaves the size it asks for unchanged.
        Me.Bags.EnlargeChest(LevelOf(BuildingType.Treasury));
    }

    /// <summary>
    /// Needs a construction, and does not look at its time; the caller has to know that the work is
    /// done.
    /// </summary>
    public void FinishConstruction()
    {
        var building = (BuildingType)Construction!.Building;
        SetLevel(building, LevelOf(building) + 1);
        Construction = null;
    }

    public override void Settle(long now)
    {
        foreach (var troop in Troops) troop.Settle(now);
        // Troops settle in any case, the stockpile only once there is at least one building.
        if (Level > 0) Stockpile.Settle(now, PerHour);
    }

    /// <summary>What the store cannot take goes into the secret depot. What finds no room there either stays, and stops the gathering.</summary>
    public override void Review()
    {
        var purse = Me.Purse;
        // What moves is the smaller of the overflow and the depot's free room. With 1200 wood,
        // room for 1000 and a treasury of level 1 the depot takes 200; if 50 lie there already,
        // 150 move and 1050 stay. A store that is not full gives a negative overflow, which
        // becomes 0.
        long wood = Math.Max(0, Math.Min(purse.Wood - WoodRoom, DepotRoom(WoodRoom) - purse.SecretWood));
        long stone = Math.Max(0, Math.Min(purse.Stone - StoneRoom, DepotRoom(StoneRoom) - purse.SecretStone));
        purse.Wood -= wood;
        purse.SecretWood += wood;
        purse.Stone -= stone;
        purse.SecretStone += stone;
    }

    public override void Write(playersaveDataType save)
    {
        save.fortressbuildinglevel = [.. Levels.Select(level => (long?)level)];
        save.fortresslevel = Level;
        save.fortresshonor = Honor;
        save.fortressgroupbonus = Knights;
        // Without buildings no rank is looked up, and 0 is written.
        save.fortressrank = Level == 0 ? 0 : FortressRanks.Of(Me.Realm, Me.World, Honor);
        // No construction is written as three zeros. A finished one keeps its numbers until
        // FinishConstruction clears it.
        save.fortressbuildindex = Construction?.Building ?? 0;
        save.fortressbuildstarttime = Construction?.Job.Start ?? 0;
        save.fortressbuildfinishtime = Construction?.Job.Finish ?? 0;
        save.fortressgemstoneindex = GemSearch == null ? 0 : 1;
        save.fortressgemstonestarttime = GemSearch?.Start ?? 0;
        save.fortressgemstonefinishtime = GemSearch?.Finish ?? 0;
        save.fortressnextenemyid = Opponent?.ID ?? 0;
        save.fortressnextfreeenemydate = NextFreeOpponent;
        save.fortressprotectiontimerfull = FullShield;
        save.fortressprotectiontimerhalf = HalfShield;
        WriteStores(save);
        WriteTroops(save);
    }

    void WriteStores(playersaveDataType save)
    {
        // PerHour is worked out anew at each read, so it is taken once for all the fields below.
        long[] perHour = PerHour;
        long[] stored = Stockpile.Amounts;
        // The room after one more level of the main building, with stone derived from wood just as
        // in StoneRoom.
        long nextRoom = FortressBalance.WoodRoom(LevelOf(BuildingType.Fortress) + 1);
        save.fortresswood = Me.Purse.Wood;
        save.fortressstone = Me.Purse.Stone;
        save.fortresswoodmax = WoodRoom;
        save.fortressstonemax = StoneRoom;
        save.fortresswoodmaxnext = nextRoom;
        save.fortressstonemaxnext = nextRoom / FortressBalance.WoodPerStone;
        // The same limits by which Review fills the depot.
        save.fortresssafewoodlimit = DepotRoom(WoodRoom);
        save.fortresssafestonelimit = DepotRoom(StoneRoom);
        save.fortresswoodperhour = perHour[0];
        save.fortresswoodinstore = stored[0];
        save.fortresswoodinstoremax = Stockpile.Room(perHour[0]);
        save.fortressstoneperhour = perHour[1];
        save.fortressstoneinstore = stored[1];
        save.fortressstoneinstoremax = Stockpile.Room(perHour[1]);
        save.fortressexpperhour = perHour[2];
        save.fortressexpinstore = stored[2];
        save.fortressexpinstoremax = Stockpile.Room(perHour[2]);
        save.fortressresourcetimestamp = Stockpile.CountedAt;
    }

    void WriteTroops(playersaveDataType save)
    {
        // The casts hold counts up to 32767, the bound to which the Soldiers blessing clamps;
        // anything that raises a count further has to mind it.
        save.fortressunits1 = (short)Troops[0].Count;
        save.fortressunitsinqueue1 = (short)Troops[0].Queue;
        save.fortressunits2 = (short)Troops[1].Count;
        save.fortressunitsinqueue2 = (short)Troops[1].Queue;
        save.fortressunits3 = (short)Troops[2].Count;
        save.fortressunitsinqueue3 = (short)Troops[2].Queue;
        // A troop that is not training writes 0 for both start and finish, which keeps the three
        // places aligned with Troops.
        save.fortressunitsbuildstarttime = [.. Troops.Select(troop => (long?)(troop.Training?.Start ?? 0))];
        save.fortressunitsbuildfinishtime = [.. Troops.Select(troop => (long?)(troop.Training?.Finish ?? 0))];
        save.fortressunitupgrade = [.. Troops.Select(troop => (long?)troop.Upgrades)];
    }

    /// <summary>
    /// A store of 1000 and a treasury of level 3 give 600. Without a treasury this is 0, so the
    /// overflow stays in the store. Multiplying first keeps the rounding loss below one unit.
    /// </summary>
    long DepotRoom(long storeRoom) => storeRoom * LevelOf(BuildingType.Treasury) / DepotsAStore;

    /// <summary>On the builders' days searching and training take half the time.</summary>
    long Hurried(long seconds) => Me.Celebrates(SpecialSubEvent.Fortress) ? seconds / 2 : seconds;
}

partial class Hero
{
    public Fortress Fortress => Part<Fortress>();
}
