/*
 * Drives the client with random deeds and gathers the faults that follow, each with the deeds
 * before it. Play loops over Step, which carries out one choice of Deed, lets time run and has
 * Losses compare the belongings. Clicks, drags, key presses and filled fields first tell Losses
 * what was seen there. SendAnswer is hooked into the world to delay answers, and leaves in hasSent
 * and lastAnswer what Step needs to judge a loss. Within a step Losses must hear Heed, Mean and
 * Find in that order.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.Stage;

/// <summary>
/// Clicks, drags and types without a plan, while answers go wrong and hours go by. It prefers what it has pressed least, and now and then looks
/// for the way back to the town. The same seed does the same again.
/// </summary>
public sealed class Monkey(PlayedClient client, int seed)
{
    const int StepsBetweenReadings = 5, StepsBetweenHaunts = 25, StepsBetweenHomecomings = 150, MostStepsHome = 400;

    static readonly Key[] keys = [Key.Escape, Key.Return, Key.Left, Key.Right, Key.Up, Key.Down, Key.Tab, Key.Backspace];
    static readonly FaultKind[] accidents = [FaultKind.Unsent, FaultKind.Lost, FaultKind.Late, FaultKind.Refused, FaultKind.Status];
    static readonly string[] words = ["Barnaby", "0", "99999999999", "-1", " ", "<b>a/b;c&d:e$", "Größe", "Wilhelmina the Unready of Upper Snoring"];
    /// <summary>
    /// In seconds, from a minute to 25 hours, so that the longest crosses midnight at whatever hour
    /// it begins.
    /// </summary>
    static readonly int[] absences = [60, 600, 3600, 30_000, 90_000];

    /// <summary>
    /// Read once at the start. Without a hero there is no town to return to, so FindsHome agrees at
    /// once and IsLoggedOut stays false.
    /// </summary>
    readonly bool hasHero = PlayedClient.Model.Players.Own.Name == PlayedClient.Name;
    readonly string world = PlayedClient.Model.Server.CurrentServerDomain;
    /// <summary>
    /// The choices here draw from this one generator, so one more or one fewer draw changes
    /// everything that follows for the same seed.
    /// </summary>
    readonly Random random = new(seed);
    readonly Losses losses = new(client);
    readonly Dictionary<string, int> presses = [];
    readonly Queue<string> lastDeeds = [];
    /// <summary>
    /// What was last chosen by ClickSomething while no dialog was open, which DoSameToAnother takes
    /// as its pattern.
    /// </summary>
    SceneObject? openedBy;
    bool hasSent;
    /// <summary>
    /// When the latest answer is due, on the clock of Time.Real.
    /// </summary>
    double lastAnswer;

    /// <summary>Each fault once, with the step and the deeds that led to it.</summary>
    public Dictionary<string, string> Faults { get; } = [];

    /// <summary>Leads it back now and then to what it shall try above all.</summary>
    public Action? Haunt { get; init; }

    public SortedSet<ScreenType> Seen { get; } = [];
    public int Steps { get; private set; }

    OffscreenHost Host => client.Host;

    bool IsLoggedOut => hasHero && IsInGame && !PlayedClient.Model.Server.IsConnected;

    static bool IsInGame => ScreenManager.Instance != null;
    static bool IsHome =>
        IsInGame && PlayedClient.Screen is ScreenType.Town or ScreenType.ServerStartIngame && PlayedClient.Dialog == ScreenType.None;
    public static string Place => IsInGame ? (PlayedClient.Dialog == ScreenType.None ? PlayedClient.Screen : PlayedClient.Dialog).ToString() : "the start";

    /// <summary>Ends early where it is stuck.</summary>
    public void Play(int steps)
    {
        using var watch = new FaultWatch();
        // Must be hooked in before the first step, or hasSent and lastAnswer would miss its
        // commands.
        client.World.Control.Slowness = SendAnswer;
        while (Steps < steps)
        {
            Step(Deed());
            if (Steps % StepsBetweenReadings == 0) Note(watch.Faults);
            if (Steps % StepsBetweenHaunts == 0) Haunt?.Invoke();
            // The way home is tried every 150 steps and after the last one: with 200 steps, at 150
            // and at 200.
            if ((Steps % StepsBetweenHomecomings != 0 && Steps != steps) || FindsHome()) continue;
            Note([$"no way back to the town from {Place}"]);
            break;
        }
        Note(watch.Faults);
    }

    /// <summary>Whether the town can be reached from here, by Escape, and by whatever can be clicked where that does not help.</summary>
    public bool FindsHome()
    {
        if (!hasHero) return true;
        for (int tries = 0; tries < MostStepsHome; tries++)
        {
            if (IsHome) return true;
            // Three times Escape, then one click, for screens that Escape does not leave.
            if (tries % 4 == 3) ClickSomething();
            else Press(Key.Escape);
            Host.Run(seconds: 1);
            if (IsLoggedOut) LogIn();
        }
        return false;
    }

    /// <summary>Each answer has a way of its own, and now and then a long one.</summary>
    int SendAnswer()
    {
        int milliseconds = random.Next(20) == 0 ? 5000 : random.Next(1000);
        hasSent = true;
        // A quick answer may overtake a slow one, so the later time is kept: 5000 ms sent at 10.0
        // is due at 15.0, and 200 ms sent at 11.0 does not lower that.
        lastAnswer = Math.Max(lastAnswer, Time.Real + milliseconds / 1000.0);
        return milliseconds;
    }

    /// <summary>
    /// One number is drawn and the first arm that fits wins; an arm whose condition fails passes it
    /// on. A 25 fills in a focused field, else repeats the last opening if an answer is under way,
    /// else clicks something.
    /// </summary>
    Action Deed() => random.Next(100) switch
    {
        < 40 when Input.Selected?.Get<InputField>() is { IsFocused: true } field => () => FillIn(field),
        < 30 when openedBy != null && lastAnswer > Time.Real => DoSameToAnother,
        < 68 => ClickSomething,
        < 71 => () => Click("anywhere", AnyPoint()),
        < 80 => Drag,
        < 86 => () => Press(Any(keys)),
        < 89 => () => Press(Key.A + random.Next(Key.Z - Key.A + 1)),
        < 92 => Rest,
        < 94 => TurnWheel,
        < 96 => () => Host.Type(Any(words)),
        < 99 => OrderAccident,
        _ => GoAway,
    };

    void Step(Action deed)
    {
        Steps++;
        hasSent = false;
        // The deed may send at once or only in the frame after it, so hasSent is cleared before
        // both and read after them.
        deed();
        Host.Frame();
        if (hasSent) losses.Mean();
        // Mostly as patient as a player; sometimes too quick for any answer.
        Host.Run(random.Next(10) switch { 0 => Host.Step, 1 => 3, _ => 0.6 });
        foreach (var screen in Main.Root.GetAllBelow<AScreen>().Where(screen => screen.Visible)) Seen.Add(screen.Type);
        // Comes after Mean, because Find forgets what was clicked. What was meant is dropped only
        // when no request runs and the last delay is over, as a late answer may still take a thing
        // away.
        Note(losses.Find(isAtRest: ARequest.RequestCount == 0 && lastAnswer < Time.Real));
        // Mostly it stays logged out for a while, so that the screens there get their share of
        // deeds.
        if (IsLoggedOut && random.Next(20) == 0) LogIn();
    }

    void LogIn()
    {
        Did("logs in");
        // Clicks may have chosen another world, and the hero belongs to the one where the run
        // began.
        PlayedClient.Model.Server.CurrentServerDomain = world;
        new LoginCommand(PlayedClient.Name, PlayedClient.Password).Execute();
        Host.Run(seconds: 2);
    }

    /// <summary>
    /// Sorts by presses plus one, times a random factor, and takes the first within reach.
    /// Something pressed nine times beats something new only about once in twenty. The screen is
    /// part of the name, so equal names on two screens count apart.
    /// </summary>
    void ClickSomething()
    {
        string place = Place;
        var curious = Reach.Pressable
            .Select(target => (Target: target, Name: target.GetAbove<AScreen>() is { } screen ? $"{screen.Type} {target.Name}" : target.Name))
            .OrderBy(each => (1 + presses.GetValueOrDefault(each.Name)) * random.NextDouble());
        if (curious.FirstOrDefault(each => Reach.Has(each.Target)) is not ({ } chosen, { } name)) return;
        presses[name] = presses.GetValueOrDefault(name) + 1;
        // Has to be noted before the click, which may itself open a dialog.
        if (!PlayedClient.HasDialog) openedBy = chosen;
        Click($"{name} on {place}", Reach.Middle(chosen));
    }

    /// <summary>Leaves a dialog whose answer may still be under way, and opens the like of it for something else.</summary>
    void DoSameToAnother()
    {
        // The first may only close the cover over the wait.
        for (int tries = 0; tries < 3 && PlayedClient.HasDialog; tries++) Press(Key.Escape);
        Host.Run(seconds: 0.2);
        // The like of it is another object with the same path.
        var others = Reach.Pressable.Where(target => target != openedBy && target.Path == openedBy?.Path).OrderBy(_ => random.Next());
        if (others.FirstOrDefault(Reach.Has) is { } other) Click($"another {other.Name} on {Place}", Reach.Middle(other));
    }

    void Click(string what, Vector2 point)
    {
        Did($"clicks {what}");
        // Looks before the pointer moves or presses, while the screen still shows what the player
        // decided on.
        losses.Heed(Pointer.HitsAt(point).FirstOrDefault());
        Pointer.Move(point);
        for (int times = random.Next(15) == 0 ? 2 : 1; times > 0; times--)
        {
            Pointer.Press(point);
            Pointer.Release(point);
            // A frame between two presses lets the second one meet what the first has opened.
            Host.Frame();
        }
    }

    void Drag()
    {
        if (AnyReachable<IDrag>() is not { } dragged) return;
        var target = random.Next(4) == 0 ? null : AnyReachable<IDrop>();
        Did($"drags {dragged.Name} to {target?.Name ?? "anywhere"} on {Place}");
        losses.Heed(dragged);
        // The host wants a distance, not a goal: from (100, 100) to (300, 150) it is (200, 50).
        Host.Drag(dragged, (target == null ? AnyPoint() : Reach.Middle(target)) - Reach.Middle(dragged));
    }

    void Press(Key key)
    {
        Did($"presses {key} on {Place}");
        losses.Heed(null);
        Host.Press(key);
    }

    /// <summary>What is asked for where it decides over heroes, and anything elsewhere.</summary>
    void FillIn(InputField field)
    {
        string name = field.Object.Name;
        Did($"fills in {name} on {Place}");
        losses.Heed(field.Object);
        field.Text = "";
        Host.Type(name.Contains("password") ? PlayedClient.Password : name.Contains("mail") ? PlayedClient.Mail
            : name == "safetyCheckInput" ? "DELETE CHARACTER FOREVER" : Any(words));
        // Confirms half the time. That click heeds the surroundings of the button in place of
        // those of the field.
        if (random.Next(2) == 0 && Main.Root.Find("okButton") is { } ok && Reach.Has(ok)) Click("okButton", Reach.Middle(ok));
    }

    void Rest()
    {
        if (AnyReachable<ToolTip>() is not { } explained) return;
        Did($"rests on {explained.Name} on {Place}");
        Host.Hover(explained);
        Host.Run(seconds: 1);
    }

    void TurnWheel()
    {
        if (AnyReachable<IWheel>() is { } list) Host.Turn(list, random.Next(-20, 21));
    }

    void OrderAccident()
    {
        var kind = Any(accidents);
        Did($"has the next command {kind}");
        // Only sets the trap; it strikes when a later deed sends a command.
        client.World.Control.Fail("*", kind, kind == FaultKind.Status ? 502 : 3000, text: "server full");
    }

    void GoAway()
    {
        int seconds = Any(absences);
        Did($"is away for {seconds} s on {Place}");
        client.Wait(seconds);
    }

    /// <summary>
    /// Shuffles first and then tests one by one, so the search ends at the first within reach; null
    /// if there is none.
    /// </summary>
    SceneObject? AnyReachable<T>() where T : class =>
        Reach.Having(component => component is T).OrderBy(_ => random.Next()).FirstOrDefault(Reach.Has);

    Vector2 AnyPoint() => new Vector2(random.NextSingle(), random.NextSingle()) * Device.WindowSize;

    T Any<T>(T[] choices) => choices[random.Next(choices.Length)];

    void Did(string deed)
    {
        const int Remembered = 10;
        lastDeeds.Enqueue(deed);
        if (lastDeeds.Count > Remembered) lastDeeds.Dequeue();
    }

    void Note(IEnumerable<string> faults)
    {
        // The first sighting of a fault stays. Those of the watch are read every five steps, so
        // one from step 6 is noted under step 10.
        foreach (string fault in faults) Faults.TryAdd(fault, $"step {Steps}: {string.Join("; ", lastDeeds)}");
    }
}
