/*
 * Turns the hero's Run into named sheets of text for the client. List pairs a name with a function
 * that reads the Run, and Announced wraps the two so that nothing is written while there is no
 * event. The helpers flatten doors, steps, charms, gems and sights into plain numbers whose
 * meaning lies in their position, so short lists are padded to a fixed width or preceded by their
 * count. RunCommand sends the sheet named by State after a turn.
 */
namespace KestroGames.PracticeWorld;

/// <summary>The legendary dungeon, from its announcement until the last run must be finished.</summary>
sealed class RunSheets : Sheets
{
    /// <summary>
    /// RunCommand sends this sheet by name once Play has returned, even where the turn has changed
    /// nothing.
    /// </summary>
    public const string State = "iadungeon";

    protected override IEnumerable<Sheet> List =>
    [
        Announced(State, Save),
        Announced("iamap", run => Wire.Numbers([.. Enumerable.Range(0, DotCast.Floors).SelectMany(floor => Floor(run, floor))])),
        Announced("iadungeonstats", run => Figures(run.Descent)),
        Announced("iadungeonstatstotal", run => Totals(run.Record, run.Descent)),
        Announced("iadungeonsoulstones", run => Wire.Numbers([.. Gems(run.Descent.Gems.Kept), .. Gems(run.Descent.Gems.Offered)])),
        Announced("iadungeon20cost", _ => Wire.Number(IADungeonGetLife.PartialPrice)),
        Announced("iamerchant", run => Wire.Numbers([.. run.Descent.Offers.SelectMany(Offer)])),
        Announced("iapendingitems", run => Pending(run.Descent.Haul)),
        Announced("ialootitem", run => Wire.Items(run.Descent.Haul.Latest)),
    ];

    /// <summary>
    /// Without an event Run.Theme falls back to 0, and the totals would then make a record for a
    /// theme that is not on; the check for null comes first.
    /// </summary>
    static Sheet Announced(string name, Func<Run, string> write) => new(name, me => me.Run.Event == null ? null : write(me.Run));

    static string Save(Run run)
    {
        var descent = run.Descent;
        var blessings = descent.Charms.Blessings;
        var mishaps = descent.Charms.Mishaps;
        // Before the doors the hero has entered neither, so the step places tell the kinds of the
        // doors and both traps are told. In a room only the trap of the door he came through
        // counts, with 0 beside it.
        bool isAtDoors = descent.Status == DungeonStatus.Decision;
        var steps = isAtDoors ? descent.Doors.Select(door => new RunStep(door.Kind)).ToList() : descent.Steps;
        // Split over two fields below: the first mishap's power goes into one, the second's and
        // third's into the other.
        long?[] mishapPowers = Three(mishaps, charm => charm.Packed);
        return Wire.Record(new iadungeonsaveDataType
        {
            status = (long)run.Status,
            dungeonmode = descent.IsUltimate ? 1 : 0,
            look = descent.Look,
            level = descent.Floor,
            room = descent.Room,
            roomstotal = Descent.Rooms,
            keys = descent.Keys,
            playerhealth = descent.Life.Now,
            playerhealthlast = descent.Life.Before,
            playerhealthmax = descent.Life.Most,
            steptype = Three(steps, step => (long)step.Kind),
            stepvalue = Three(steps, step => step.Value),
            doortrap = isAtDoors ? [.. descent.Doors.Select(door => (long?)door.Trap)] : [(long)descent.Entered.Trap, 0],
            latestbufftype = (long)descent.Charms.Latest,
            playerbuff = Three(blessings, charm => (long)charm.Type),
            playerbuffpower = Three(blessings, charm => charm.Packed),
            playerbufforigduration = Three(blessings, charm => charm.Duration),
            playerdebuff = Three(mishaps, charm => (long)charm.Type),
            playerdebuffpower = mishapPowers[..1],
            playerdebuffpower2 = mishapPowers[1..],
            playerdebufforigduration = Three(mishaps, charm => charm.Duration),
        });
    }

    /// <summary>Steps, blessings and mishaps have three places each.</summary>
    static long?[] Three<T>(List<T> things, Func<T, long> number) => [.. things.Select(thing => (long?)number(thing)).Concat([0, 0, 0]).Take(3)];

    /// <summary>
    /// The count goes before the sights because their number varies. A sight's kind is negative
    /// until it is visited: two sights, the first visited, end the row with 2, kind, -kind.
    /// </summary>
    static long[] Floor(Run run, int floor)
    {
        long[] sights = [.. from sight in run.Descent.Sights where sight.Floor == floor select sight.IsVisited ? (long)sight.Kind : -(long)sight.Kind];
        return [Descent.RoomsOfAFloor, -DotCast.Boss(run.Theme, floor, run.Descent.Look), sights.Length, .. sights];
    }

    static string Figures(Descent descent) => Wire.Numbers(descent.Haul.Items, descent.Haul.Epics, descent.Haul.Keys, descent.Haul.Coins, descent.Falls);

    /// <summary>
    /// Joins the lasting record of the present theme with one number of the descent under way.
    /// Reading run.Record adds an empty record where the theme has none yet.
    /// </summary>
    static string Totals(RunRecord record, Descent descent) =>
        Wire.Numbers(record.Victories, record.FewestFalls, record.Monsters, record.Epics, record.Coins, descent.RoomOfLastFall);

    /// <summary>
    /// Six numbers for a place, and RunGems.Most places whether filled or not, so that the offered
    /// gems start at the same position however many are kept.
    /// </summary>
    static IEnumerable<long> Gems(List<DungeonGemOfFate> gems) => Enumerable.Range(0, RunGems.Most)
        .Select(place => place < gems.Count ? RunGemKinds.Of(gems[place]) : default)
        .SelectMany(gem => new long[]
        {
            (int)gem.Type, (int)gem.PositiveEffect, gem.PositiveValue, (int)gem.NegativeEffect, gem.NegativeValue, (int)gem.GenEffect,
        });

    static long[] Offer(RunOffer offer) => [(long)offer.Charm.Type, offer.Charm.Packed, offer.Keys];

    /// <summary>Slots count from 1, and are negative once the item is taken.</summary>
    static string Pending(RunHaul haul) =>
        Wire.Numbers([.. haul.Won.SelectMany((item, place) => ItemForm.Write(item).Prepend(haul.Waiting[place] == null ? -place - 1 : place + 1))]);
}
