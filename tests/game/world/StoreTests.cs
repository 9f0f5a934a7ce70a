/*
 * Puts a stored world through damaged files, a full or forbidden disk and wrong clocks, and checks
 * what it tells and what it keeps. Most tests enter a hero, change something, then close the
 * world, tamper with its files or the clock, and open it again with Reopen or Kill. The new world
 * knows no session, so a test logs in anew before it reads the client's model. Logged complaints
 * fail a test when it is disposed, so those it provokes are removed by their first words.
 */
using System.Text;
using KestroGames.PracticeWorld;
using Calendar = KestroGames.PracticeWorld.Calendar;

namespace KestroGames.Tests;

/// <summary>What becomes of the world when its files, its disk or its clock go wrong.</summary>
public class StoreTests() : WorldClient(isStored: true)
{
    /// <summary>
    /// SQLite's write-ahead log lies beside the database, under the same name with this ending.
    /// </summary>
    string LogFile => WorldFile + "-wal";

    /// <summary>
    /// Read from the client's model, so after a reopening it tells what was stored only once
    /// LoginAgain has run. The request counts attributes from 1, the array from 0.
    /// </summary>
    static int Bought => Model.Players.Own.AttributeBought[0];

    static void Buy() => Do(new PlayerAttributeIncreaseRequest(1));

    /// <summary>
    /// The same 5000 bytes at each run: 0, 7, 14 and so on, cut to a byte, so that number 37 gives
    /// 259 - 256 = 3.
    /// </summary>
    static void Garble(string file) => File.WriteAllBytes(file, [.. Enumerable.Range(0, 5000).Select(i => (byte)(i * 7))]);

    /// <summary>
    /// The purchase is made after the older file was read, so 1 can only come from the copy: the
    /// older file is sound in itself but would give 0.
    /// </summary>
    [Theory]
    [InlineData("missing")]
    [InlineData("empty")]
    [InlineData("garbled")]
    [InlineData("older")]
    public void The_copy_takes_the_place_of_a_file_that_knows_less(string damage)
    {
        Enter();
        Reopen();
        byte[] older = ReadShared(WorldFile);
        LoginAgain();
        Buy();
        Reopen(() =>
        {
            // A clean end leaves no log. Were one left, the purchase might be read from it, and
            // the test would prove nothing about the copy.
            Assert.False(File.Exists(LogFile));
            if (damage == "missing") File.Delete(WorldFile);
            else if (damage == "garbled") Garble(WorldFile);
            else File.WriteAllBytes(WorldFile, damage == "older" ? older : []);
        });
        IgnoreComplaints("The world's file is damaged");
        LoginAgain();
        Assert.Equal((DataTrouble.Restored, 1), (World.Trouble, Bought));
        // The trouble belongs to the start that met it; the next one finds a restored file and has
        // nothing to tell.
        Reopen();
        Assert.Equal(DataTrouble.None, World.Trouble);
    }

    [Theory]
    [InlineData("whole", DataTrouble.None, 2)]
    [InlineData("missing", DataTrouble.Incomplete, 1)]
    [InlineData("garbled", DataTrouble.Incomplete, 1)]
    public void What_a_killed_program_loses_with_its_log_is_told(string log, DataTrouble told, int bought)
    {
        Enter();
        Buy();
        // Closing brings the first purchase into the world's file. The second is made in a world
        // that is killed, so it is still in the log alone: with the log 2 are found, without it 1.
        Reopen();
        LoginAgain();
        Buy();
        Kill(() =>
        {
            if (log == "missing") File.Delete(LogFile);
            if (log == "garbled") Garble(LogFile);
        });
        LoginAgain();
        Assert.Equal((told, bought), (World.Trouble, Bought));
    }

    /// <summary>One byte in the texts of a hero, or in the key of one, while the file holds together.</summary>
    [Theory]
    [InlineData("\"Level\":", "\"Level\";", false)]
    [InlineData("\"Level\":1", "\"Level\":7", false)]
    [InlineData("Character", "Chbracter", false)]
    [InlineData("Character", "Ch\u0080racter", false)]
    [InlineData("\"Level\":1", "\"Level\":7", true)]
    public void A_spoilt_text_comes_back_from_the_copy(string text, string spoilt, bool isCopyOlder)
    {
        Enter();
        Reopen();
        // Taken before the purchase, so that putting it back later makes the copy older than the
        // file.
        byte[] copy = ReadShared(WorldFile + ".copy");
        LoginAgain();
        Buy();
        // The first start meets the spoilt file, the second shows that the repair has lasted and
        // that nothing is told twice.
        for (int start = 0; start < 2; start++)
        {
            Reopen(() =>
            {
                if (start > 0) return;
                // Latin-1 turns each byte into one character and back, so the binary file survives
                // the trip through a string. Each spoilt text is as long as the one it replaces,
                // which keeps all else in the file in its place.
                string bytes = Encoding.Latin1.GetString(File.ReadAllBytes(WorldFile));
                Assert.Contains(text, bytes);
                File.WriteAllText(WorldFile, bytes.Replace(text, spoilt), Encoding.Latin1);
                if (isCopyOlder) File.WriteAllBytes(WorldFile + ".copy", copy);
            });
            // With an up-to-date copy nothing is lost and nothing is told. Only the older copy,
            // which lacks the purchase, makes the first start report a restoration.
            Assert.Equal(isCopyOlder && start == 0 ? DataTrouble.Restored : DataTrouble.None, World.Trouble);
            LoginAgain();
            Assert.Equal((Name, 1), (Model.Players.Own.Name, Model.Players.Own.Level));
        }
        IgnoreComplaints("The world's file");
    }

    [Fact]
    public void A_spoilt_counter_is_no_damage_to_the_game()
    {
        Enter();
        string counter = WorldFile + ".count";
        Reopen(() => File.WriteAllBytes(counter, [.. File.ReadAllBytes(counter).Select((b, i) => i == 5 ? (byte)1 : b)]));
        Assert.Equal(DataTrouble.None, World.Trouble);
    }

    [Fact]
    public void A_file_that_takes_nothing_is_named_as_the_cause()
    {
        // The version that may write the file; to one that it does not know, SQLite only reads.
        const int WriteVersion = 18;
        Enter();
        Reopen(() =>
        {
            byte[] bytes = File.ReadAllBytes(WorldFile);
            // SQLite knows the versions 1 and 2 here; a higher number leaves the file readable but
            // not writable.
            bytes[WriteVersion] = 9;
            File.WriteAllBytes(WorldFile, bytes);
        });
        // The answer has to come through the program's host, since the route of the base class
        // calls the world directly.
        Web.Route(World.HostEnding, new Varnquist.App.PracticeWorldHost(() => World).Handle);
        // Cleared as LoginAgain does it, which cannot be used here because it insists on success.
        Model.Server.CryptoKey = [];
        Assert.Equal("data folder is read only", Login()?.ErrorMessage);
        IgnoreComplaints("The world cannot be stored");
    }

    [Fact]
    public void A_folder_serves_one_program_at_a_time()
    {
        using (var first = new DataFolder())
        {
            using var second = new DataFolder();
            Assert.Equal((DataTrouble.None, DataTrouble.InUse), (first.Trouble, second.Trouble));
        }
        // Both folders are disposed at the end of the block above, so this one must find the place
        // free again.
        using var next = new DataFolder();
        Assert.Equal(DataTrouble.None, next.Trouble);
        Assert.All([DataTrouble.InUse, DataTrouble.Full, DataTrouble.ReadOnly, DataTrouble.Unreadable],
            trouble => Assert.StartsWith("Varnquist ", Varnquist.App.DataTroubles.Explain(trouble)));
    }

    [Fact]
    public void A_full_disk_is_told_from_one_that_forbids_writing()
    {
        // Linux has a device that answers each write with "no space left"; elsewhere the test ends
        // here without checking anything.
        if (!OperatingSystem.IsLinux()) return;
        Assert.Equal(DataTrouble.Full, DataFolder.TroubleOf(Record.Exception(() => File.WriteAllText("/dev/full", "x"))!));
        // No folder can be made below a file. WorldFile is itself built from Files.Folder, so from
        // here on it names another path.
        Files.Folder = Path.Combine(WorldFile, "below a file");
        using var folder = new DataFolder();
        Assert.Equal(DataTrouble.ReadOnly, folder.Trouble);
    }

    [Fact]
    public void What_is_computed_is_not_stored()
    {
        Enter();
        World.Control.Bless("guild", 3);
        Create(name: "Bob Example");
        Login("Bob Example");
        // Bob has no adventure to stop. The guild of the first hero must still have its name after
        // a refused command.
        Assert.NotEqual("", Refusal(new PlayerAdventureStopRequest()));
        Do(new PlayerLookAtRequest(Name));
        Assert.Equal("Wardens of the Polite Dragon", Model.Players.CurrentPlayer!.GuildName);
    }

    [Fact]
    public void A_clock_that_is_put_back_brings_no_new_day()
    {
        Enter();
        World.Control.Bless("thirst", 100);
        var moment = Clock.Utc;
        Reopen(() => Clock.StopAt(moment.AddDays(-1)));
        LoginAgain();
        Assert.Equal(100, Model.Tavern.AdventureTime);
    }

    [Fact]
    public void Skipped_time_stays_skipped()
    {
        Enter();
        var start = Clock.Utc;
        World.Control.Bless("time", 240 * 3600);
        Reopen(() => Clock.StopAt(start.AddHours(1)));
        // 240 hours were skipped and one has passed outside. The program's own clock is moved on
        // at the opening, not just the world's.
        Assert.Equal(start.AddHours(241), Clock.Utc);
    }

    /// <summary>The program's clock, too: by its date the player is shown worlds, and what goes on in them.</summary>
    /// <param name="day">Of the last save, since 2026; none before there is a world.</param>
    /// <param name="madeUp">By how many days the world was ahead then.</param>
    [Theory]
    [InlineData(null, 0, 0, 0)]
    [InlineData(100, 0, 0, 0)]
    [InlineData(100, 30, 0, 0)]
    [InlineData(100, 0, 5, 5)]
    [InlineData(100, 0, 9_600, 0)] // ahead of no date, as older versions counted
    public void A_device_without_a_date_goes_on_from_the_last_one(int? day, int skipped, int madeUp, int daysAhead)
    {
        Clock.StopAt(new DateTime(2000, 1, 1, 0, 0, 0, DateTimeKind.Utc));
        long moment = day == null ? 0 : new DateTimeOffset(2026, 1, 1, 0, 0, 0, TimeSpan.Zero).AddDays(day.Value).ToUnixTimeSeconds();
        // The save of day 100 is the present again, whether days were skipped or not. Five days
        // ahead put the clock at day 95; 9,600 would put it at 29 December 1999, and are dropped.
        long now = new WorldClock(new(moment, skipped * 86_400, madeUp * 86_400L)).Now;
        Assert.Equal((daysAhead, now - daysAhead * 86_400), (Calendar.DaysAhead, (long)(Clock.Utc - DateTime.UnixEpoch).TotalSeconds));
        if (day == null) Assert.InRange(Clock.Utc.Year, 2025, 2026);
        else Assert.Equal(moment, now);
    }

    /// <summary>The date was wrong at one start, by so many hours, and right at those that followed, one an hour.</summary>
    /// <param name="daysAhead">What remains of it after a day.</param>
    /// <param name="later">What remains after ten more days without the game.</param>
    [Theory]
    [InlineData(-230_000, 0, 0)] // an empty battery
    [InlineData(5, 0, 0)]
    [InlineData(8760, 364, 355)]
    public void A_wrong_date_is_made_good_and_no_day_comes_twice(int hours, int daysAhead, int later)
    {
        Enter();
        var start = Clock.Utc;
        long last = 0L;
        // Must be read before the first StartAt: while last is 0, Today goes by the starting date.
        long real = Calendar.EventOn(Today()).ID;
        StartAt(hours);
        for (int hour = 1; hour <= 26; hour++) StartAt(hour);
        // A year too far leaves the world 364 days ahead, yet its day must still have the event of
        // the true date.
        Assert.Equal((daysAhead, real), (Ahead(), Calendar.EventOn(Today()).ID));
        StartAt(26 + 240);
        Assert.Equal(later, Ahead());

        void StartAt(int hour)
        {
            Reopen(() => Clock.StopAt(start.AddHours(hour)));
            LoginAgain();
            Assert.InRange(Model.Server.LastTimeStamp, last, long.MaxValue);
            last = Model.Server.LastTimeStamp;
        }

        // Compared exactly, so what remains has to be whole days.
        double Ahead() => (last - (Clock.Utc - DateTime.UnixEpoch).TotalSeconds) / 86_400;
        long Today() => (last == 0 ? (long)(start - DateTime.UnixEpoch).TotalSeconds : last) / 86_400;
    }
}
