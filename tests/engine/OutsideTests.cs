/*
 * Checks the engine's dealings with what lies outside it: web requests, stored preferences and
 * secrets, the data folder, the terminal and the device's clock. Storage tests play a new start of
 * the program by calling Forget, which drops what is in memory, and reading again from disk. Keep
 * and Kept do this for one preference and one secret together, and files are damaged, locked or
 * swapped in between. Console and environment belong to the whole process, so tests that change
 * them restore them in a finally block.
 */
using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

public class OutsideTests : Fresh
{
    readonly List<string> ends = [];

    [Fact]
    public void A_web_request_ends_exactly_once_and_never_inside_the_send()
    {
        ExpectsExceptions = true;
        Web.RoutesInFrame = true;
        // The leading dot stands for whatever host ends this way, and the routes for single hosts
        // below win over it. The answer is the last part of the address, "hello" for the first
        // request.
        Web.Route(".test.invalid", r => WebAnswer.Of(r.Address.Split('/')[^1]));
        Web.Route("late.test.invalid", _ => new WebAnswer { Delay = TimeSpan.FromSeconds(60) });
        Web.Route("broken.test.invalid", _ => throw new InvalidOperationException());

        Send("https://a.test.invalid/hello");
        Send("https://broken.test.invalid/");
        Send("https://late.test.invalid/");
        Send("nonsense");
        Send("https://late.test.invalid/").Abort();
        // Not even the nonsense address or the aborted request may call back from inside Send or
        // Abort.
        Assert.Empty(ends);
        // 775 frames of 0.04 make 31 seconds. The late answer would need 60, so its request ends
        // as a failure by running out of time, last in the list. The first two failures are the
        // nonsense address and the aborted request; the route that throws gives the HttpError.
        for (int i = 0; i < 31 * 25; i++) Main.Frame(0.04);

        Assert.Equal(
            ["ConnectionFailure ", "ConnectionFailure ", "Success hello", "HttpError ", "ConnectionFailure "],
            ends);
    }

    [Fact]
    public void What_was_kept_survives_and_secrets_are_not_readable_on_disk()
    {
        Preferences.SetInt("fights", 3);
        // JSON has no number for NaN, so this checks that one such value does not cost the others
        // their saving.
        Preferences.SetFloat("volume", float.NaN);
        Preferences.Save();
        // No Secrets.Save follows, so Set alone has to bring the secret to disk before Forget.
        Secrets.Set("token", "mellon-42");
        Preferences.Forget();
        Secrets.Forget();

        Assert.Equal(3, Preferences.GetInt("fights"));
        Assert.Equal("mellon-42", Secrets.Get("token"));
        Assert.All(Directory.GetFiles(Files.Folder), f => Assert.DoesNotContain("mellon", File.ReadAllText(f)));
    }

    /// <summary>
    /// A key store in memory that can be made unreachable. Read gives null both then and for an
    /// unknown name, and Write refuses to replace a key that exists.
    /// </summary>
    sealed class Keyring : IKeyStore
    {
        readonly Dictionary<Guid, byte[]> keys = [];

        public bool IsReachable { get; set; }

        public byte[]? Read(Guid name) => IsReachable ? keys.GetValueOrDefault(name) : null;

        public bool Write(Guid name, byte[] key) => IsReachable && keys.TryAdd(name, key);
    }

    [Fact]
    public void The_key_moves_into_the_systems_store_and_a_day_without_it_costs_no_secret()
    {
        var keyring = new Keyring();
        Start(reachable: false);
        Secrets.Set("ann", "first");
        Secrets.Set("token", "old");
        Secrets.Set("bob", "second");

        // Now that the store can be reached, the key moves there: its file is gone and the three
        // secrets are still readable.
        Start(reachable: true);
        Assert.Equal(("first second old", false), (All(), Files.Exists("secrets.key")));

        Start(reachable: false);
        // Two blanks mean three empty values, as the key is out of reach. What is set in this
        // state must still last over the next start.
        Assert.Equal("  ", All());
        Secrets.Set("bob", "changed");
        Secrets.Delete("token");
        Start(reachable: false);
        Assert.Equal(" changed ", All());

        Start(reachable: true);
        // Even with this file damaged the result must hold: ann is back, bob has the newer value,
        // and token stays deleted.
        Files.Write("secrets.vault", "damaged, but longer than a name");
        Start(reachable: true);
        Assert.Equal(("first changed ", false), (All(), Files.Exists("secrets.key")));

        // Plays one start of the program. The store is set to its state before the first read, and
        // the secrets are read before they are saved, so that Save works on what was loaded.
        void Start(bool reachable)
        {
            Secrets.Forget();
            Secrets.KeyStore = keyring;
            keyring.IsReachable = reachable;
            All();
            Secrets.Save();
        }

        static string All() => $"{Secrets.Get("ann")} {Secrets.Get("bob")} {Secrets.Get("token")}";
    }

    /// <summary>
    /// An empty folder, or one with the program's own file, is closed to others and goes from 755
    /// to 700. A foreign picture in it shows that the folder serves somebody else too, and its
    /// rights stay.
    /// </summary>
    [Theory, InlineData("", "700"), InlineData("preferences.json", "700"), InlineData("holiday.jpg", "755")]
    public void The_data_folder_is_the_users_alone_unless_it_is_somebody_elses(string holding, string mode)
    {
        if (OperatingSystem.IsWindows()) return;
        File.SetUnixFileMode(Files.Folder, (UnixFileMode)Convert.ToInt32("755", 8));
        if (holding != "") Files.Write(holding, "{}");
        Files.MakePrivate();
        Assert.Equal(mode, Convert.ToString((int)File.GetUnixFileMode(Files.Folder), 8));
    }

    [Fact]
    public void A_terminal_shows_no_tags_of_colours_but_listeners_hear_them()
    {
        // The colour tags are to vanish on the terminal, but the brackets of List are no tag and
        // stay. Listeners get the line untouched, without the "Warning: " in front.
        const string line = "<color=#00FFFF>bundles</color> of List<int>";
        Log.On = true;
        var before = Console.Error;
        var terminal = new StringWriter();
        string heard = "";
        Log.Written += (_, text) => heard = text;
        Console.SetError(terminal);
        try
        {
            Log.Warning(line);
        }
        finally
        {
            Console.SetError(before);
        }
        Assert.Equal(($"Warning: bundles of List<int>{Environment.NewLine}", line), (terminal.ToString(), heard));
    }

    /// <summary>
    /// Behaves like a full disk behind a redirected output.
    /// </summary>
    sealed class DeadOutput : StringWriter
    {
        public override void Write(string? value) => throw new IOException("No space left on device");
    }

    [Fact]
    public void An_output_that_takes_nothing_ends_no_game()
    {
        var before = Console.Error;
        Console.SetError(new DeadOutput());
        try
        {
            Log.On = true;
            // There is nothing to assert: an exception that came out of Info would fail the test.
            Log.Info("Who hears this?");
        }
        finally
        {
            Console.SetError(before);
        }
    }

    [Fact]
    public void A_new_user_without_a_folder_for_programs_gets_one()
    {
        const string setting = "XDG_DATA_HOME";
        string? before = Environment.GetEnvironmentVariable(setting);
        // Neither of the two levels exists yet, so the answer must not depend on the folder being
        // there. The setting is checked on Linux alone; elsewhere a rooted path is enough.
        string fresh = Path.Combine(Files.Folder, "nobody", "yet");
        Environment.SetEnvironmentVariable(setting, fresh);
        try
        {
            if (OperatingSystem.IsLinux()) Assert.StartsWith(fresh, Files.UserFolder);
            Assert.True(Path.IsPathRooted(Files.UserFolder));
        }
        finally
        {
            Environment.SetEnvironmentVariable(setting, before);
        }
    }

    /// <summary>One damaged file costs nothing; two cost what they held, but not the start.</summary>
    [Theory]
    [InlineData("preferences.json", true)]
    [InlineData("preferences.json.twin", true)]
    [InlineData("secrets.bin", true)]
    [InlineData("secrets.key", true)]
    [InlineData("preferences.json secrets.key secrets.bin.twin", true)]
    [InlineData("preferences.json preferences.json.twin secrets.bin secrets.bin.twin", false)]
    public void What_was_kept_survives_a_damaged_file(string damaged, bool survives)
    {
        // Empty, cut off, a name given twice, half a surrogate pair, and a text of exactly 32
        // characters, which has the length of a key but not its content.
        string[] damages = ["", "{ \"fights\": 1", "{\"fights\":1,\"fights\":2}", "{\"name\":\"\\ud800\"}", "as long as a key: 32 signs long!"];
        foreach (string damage in damages)
        {
            Preferences.SetInt("fights", 3);
            Preferences.SetText("name", "Ann");
            Secrets.Set("token", "mellon-42");
            Preferences.Save();
            foreach (string file in damaged.Split(' ')) Files.Write(file, damage);
            // The second start reads what the first one mended and saved, so a repair that lasts
            // for one start is not enough.
            for (int start = 0; start < 2; start++)
            {
                Preferences.Forget();
                Secrets.Forget();
                Assert.Equal(survives ? (3, "Ann", "mellon-42") : (0, "", ""),
                    (Preferences.GetInt("fights"), Preferences.GetText("name"), Secrets.Get("token")));
                Preferences.Save();
            }
            // Cutting the five characters of ".twin" gives the main file. Both copies must be
            // equal again, even where the content was lost.
            Assert.All(Directory.GetFiles(Files.Folder, "*.twin"), twin => Assert.Equal(File.ReadAllBytes(twin[..^5]), File.ReadAllBytes(twin)));
        }
    }

    [Fact]
    public void A_date_that_is_put_right_is_no_time_that_goes_by()
    {
        var date = new DateTime(2000, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        // The lambda reads the variable itself, so the new date below reaches the clock without
        // setting AskDevice again. The 26 years must not show up as time gone by.
        Clock.AskDevice = () => date;
        var before = Clock.Utc;
        date = date.AddYears(26);
        Assert.InRange(Clock.Utc - before, TimeSpan.Zero, TimeSpan.FromMinutes(1));
    }

    /// <summary>Whichever byte it is: the other copy has it right.</summary>
    [Theory, InlineData(0xFF), InlineData(';'), InlineData('1')]
    public void One_spoilt_byte_changes_nothing(byte spoilt)
    {
        Keep("first");
        string file = Path.Combine(Files.Folder, "preferences.json");
        byte[] whole = File.ReadAllBytes(file);
        // The file is rebuilt from whole in each round, so there is just one wrong byte at a time.
        // 0xFF is not valid in UTF-8, but a 1 can leave readable JSON with a wrong value, such as
        // "f1rst", so parsing alone would not notice the damage.
        for (int i = 0; i < whole.Length; i++)
        {
            File.WriteAllBytes(file, [.. whole[..i], spoilt, .. whole[(i + 1)..]]);
            Preferences.Forget();
            Assert.Equal("first", Preferences.GetText("name"));
        }
    }

    [Fact]
    public void Of_two_copies_the_newer_counts()
    {
        Keep("first");
        // Holds the main files of the first state. Writing them back after the second Keep leaves
        // old main files beside newer twins, and the twins must win. The third Keep shows that
        // later saves count as newer still.
        var former = Directory.GetFiles(Files.Folder).Where(file => Path.GetExtension(file) != ".twin").ToDictionary(file => file, File.ReadAllBytes);
        Keep("second");
        foreach (var (file, bytes) in former) File.WriteAllBytes(file, bytes);
        Assert.Equal("second second", Kept());
        Keep("third");
        Assert.Equal("third third", Kept());
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(60, 1)]
    public void Who_holds_a_file_for_a_moment_alarms_nobody(double seconds, int alarms)
    {
        int heard = 0;
        Preferences.OnRefused = () => heard++;
        Preferences.SetText("name", "Ann");
        // The lock is on the file that a save writes first, so each attempt is refused while the
        // stream is open.
        using (new FileStream(Path.Combine(Files.Folder, "preferences.json.new"), FileMode.Create, FileAccess.Write, FileShare.None))
            for (int i = 0; i < 4; i++)
            {
                // Time passes between the second and the third attempt. One second is too short
                // for an alarm; after 60 one is raised, and the fourth refusal does not raise it
                // again.
                if (i == 2) Main.Frame(seconds);
                Assert.False(Preferences.Save());
            }
        Assert.True(Preferences.Save());
        Assert.Equal(alarms, heard);
    }

    [Fact]
    public void What_found_no_room_leaves_the_rest_of_it_to_others()
    {
        if (!OperatingSystem.IsLinux()) return;
        string half = Path.Combine(Files.Folder, "bundle.new");
        // Writes to this device fail for want of space. The link puts it in the place of the
        // half-written file, which must be gone afterwards so that it takes no room.
        File.CreateSymbolicLink(half, "/dev/full");
        Assert.False(Files.Write("bundle", "too much"));
        Assert.Equal((DataTrouble.Full, false), (Files.LastRefusal, File.Exists(half)));
    }

    /// <summary>After a run with other rights, for example. The lock of a file works even for who may read everything.</summary>
    [Theory]
    [InlineData("preferences.json")]
    [InlineData("secrets.bin")]
    [InlineData("secrets.key")]
    public void What_cannot_be_read_is_never_replaced(string name)
    {
        // There a locked file cannot get another name either.
        if (OperatingSystem.IsWindows()) return;
        Keep("first");
        string file = Path.Combine(Files.Folder, name);
        // The main file stays locked up to the check for "third"; the twin is locked for the inner
        // block alone.
        using (Close(file))
        {
            using (Close(file + ".twin"))
            {
                // The second folder is opened while the first is still in use, and both must
                // report the same trouble.
                using (DataFolder first = new(), next = new())
                    Assert.Equal((DataTrouble.Unreadable, DataTrouble.Unreadable), (first.Trouble, next.Trouble));
                // With neither copy readable nothing may be written, as it would replace content
                // that nobody has seen.
                Assert.False(Keep("second"));
            }
            // The twin can be read again, which is enough to get the content back and to save anew
            // while the main file is still locked.
            Assert.Contains("first", Kept());
            Assert.True(Keep("third"));
        }
        Assert.Equal("third third", Kept());
        // The unreadable file was moved out of the way under another name, not overwritten.
        Assert.True(File.Exists(file + ".aside"));

        static FileStream Close(string file) => new(file, FileMode.Open, FileAccess.Read, FileShare.None);
    }

    /// <summary>In a run of its own.</summary>
    static bool Keep(string name)
    {
        // Drops what is in memory and loads from disk, so the new values are set on top of what a
        // fresh start finds.
        Kept();
        Preferences.SetText("name", name);
        // The single & runs both calls, so the preferences are saved even if the secret was
        // refused.
        return Secrets.Set("name", name) & Preferences.Save();
    }

    static string Kept()
    {
        Preferences.Forget();
        Secrets.Forget();
        return $"{Preferences.GetText("name")} {Secrets.Get("name")}";
    }

    WebRequest Send(string address)
    {
        var request = new WebRequest(address);
        // Failures have an empty text, hence the blank at the end of "ConnectionFailure ".
        Web.Send(request, a => ends.Add($"{a.Result} {a.Text}"));
        return request;
    }
}
