namespace KestroGames.Varnquist.Stage;

/// <summary>
/// Presses everything that example states offer, each thing in the very state that offers it, and then whatever a press has newly opened. What
/// is found again in another state is pressed there only if it did nothing so far.
/// </summary>
/// <param name="startAnew">Makes the program forget everything; called before each client.</param>
/// <param name="album">A folder for pictures of what the presses open; empty for none.</param>
public sealed class Inspector(Action startAnew, string album = "") : IDisposable
{
    /// <summary>How many presses lead away from a state, how many rows of a list are tried, and in how many states what does nothing.</summary>
    const int Deepest = 2, MostAlike = 3, MostTries = 4;

    /// <summary>Seconds in which tool tips come and go, and in which every press must have shown something.</summary>
    const double HoverSeconds = 0.8, AnswerSeconds = 1.5;

    static readonly Vector2 nowhere = new(-1, -1);

    /// <param name="Nth">Among those of the same path.</param>
    readonly record struct Target(string Place, string Path, int Nth, string Words)
    {
        public override string ToString() => $"{string.Join('/', Path.Split('/')[^2..])}{(Words == "" ? "" : $" \"{Words}\"")}";
    }

    readonly HashSet<string> opened = [], leadHome = [], restless = [], findings = [];
    readonly HashSet<Target> useful = [];
    readonly Dictionary<Target, (int Tries, string Story)> useless = [];
    PlayedClient? client;
    FaultWatch? watch;
    MonkeyRun start = null!;

    /// <summary>A command was sent, an address opened, or something sounded.</summary>
    bool hasAnswered;

    /// <summary>Each finding once, with the way that led to it.</summary>
    public event Action<string, string>? Found;

    public int Findings => findings.Count;
    public int Presses { get; private set; }
    public int Targets => useful.Count + useless.Count;

    /// <summary>How many different screens and dialogs were seen, each counted again when it offers something else.</summary>
    public int Views => opened.Count;

    OffscreenHost Host => client!.Host;

    public void Inspect(MonkeyRun run)
    {
        start = run;
        var ways = new Queue<Target[]>([[]]);
        while (ways.TryDequeue(out var way))
        {
            try
            {
                PressAll(way, ways);
            }
            catch (Exception e) when (e is TimeoutException or InvalidOperationException)
            {
                Note($"gets stuck: {e.Message}", $"{start}: {string.Join(", ", way)}");
            }
        }
    }

    /// <summary>Tells what never did anything.</summary>
    public void Conclude()
    {
        foreach (var (target, (_, story)) in useless) Note($"nothing happens: {target.Place}, {target}", story);
    }

    public void Dispose()
    {
        client?.Dispose();
        watch?.Dispose();
    }

    bool IsWorthAPress(Target target) => !useful.Contains(target) && useless.GetValueOrDefault(target).Tries < MostTries;

    void PressAll(Target[] way, Queue<Target[]> ways)
    {
        if (!Go(way)) return;
        string view = View();
        opened.Add(view);
        var screen = PlayedClient.Screen;
        var targets = Offers().FindAll(IsWorthAPress);
        if (targets.Count > 0) Rest();
        foreach (var target in targets)
        {
            if (target != targets[0] && !(Returns(view) && Find(target) != null))
            {
                if (!Go(way)) return;
                Rest();
            }
            // Other screens have states of their own.
            if (Press(target, way) && PlayedClient.Screen == screen && way.Length + 1 < Deepest) ways.Enqueue([.. way, target]);
        }
    }

    /// <summary>Starts anew, and presses what led there.</summary>
    bool Go(Target[] way)
    {
        Dispose();
        startAnew();
        watch = new();
        client = start.Arrive();
        Device.OpenAddress = _ => hasAnswered = true;
        Speakers.Began += clip => hasAnswered |= clip != KestroButton.ClickSound;
        Host.Framed += () => hasAnswered |= ARequest.RequestCount > 0;
        Host.Run(AnswerSeconds);
        foreach (var target in way)
        {
            if (Find(target) is not { } found) return false;
            Click(found);
        }
        return true;
    }

    /// <summary>Presses, and notes what is wrong. True when something opened that was never seen before.</summary>
    bool Press(Target target, Target[] way)
    {
        if (Find(target) is not { } found) return false;
        string story = $"{start}: {string.Join(", ", way.Append(target))}";
        Host.Hover(found);
        Host.Run(HoverSeconds);
        var before = Look();
        hasAnswered = false;
        Click(found);
        Presses++;
        if (hasAnswered || HasChanged(before))
        {
            useful.Add(target);
            useless.Remove(target);
        }
        else useless[target] = (useless.GetValueOrDefault(target).Tries + 1, story);
        foreach (string fault in watch!.Faults) Note(fault, story);
        bool isNew = opened.Add(View());
        if (isNew && album != "") Host.Save(Path.Combine(album, $"{start.Start.Replace('/', '-')}-{Presses:0000}.png"));
        if (leadHome.Add(Place) && !new Monkey(client!, seed: 1).FindsHome()) Note($"no way back to the town from {Place}", story);
        return isNew;
    }

    void Click(SceneObject target)
    {
        var point = PointOf(target);
        Pointer.Move(point);
        Pointer.Press(point);
        Host.Frame();
        Pointer.Release(point);
        Host.Run(AnswerSeconds);
    }

    /// <summary>Whether the same can be pressed as before, if need be after a dialog is closed.</summary>
    bool Returns(string view)
    {
        Pointer.Move(nowhere);
        Host.Run(HoverSeconds);
        if (View() == view) return true;
        Host.Press(Key.Escape);
        Host.Run(HoverSeconds);
        return View() == view;
    }

    /// <summary>Learns what moves or changes by itself.</summary>
    void Rest()
    {
        const int Looks = 4;
        restless.Clear();
        Pointer.Move(nowhere);
        Host.Run(HoverSeconds);
        var look = Look();
        for (int i = 0; i < Looks; i++)
        {
            Host.Run(HoverSeconds);
            restless.UnionWith(Changes(look).Select(PathOf));
        }
    }

    bool HasChanged(HashSet<string> before) => Changes(before).Any(each => !restless.Contains(PathOf(each)));

    static IEnumerable<string> Changes(HashSet<string> before)
    {
        var now = Look();
        return now.Except(before).Concat(before.Except(now));
    }

    static string PathOf(string entry) => entry[..entry.IndexOf('|')];

    /// <summary>What can be seen, as words: a picture would differ with every cloud. Tool tips vanish on any press.</summary>
    static HashSet<string> Look() => [..
        from graphic in Main.Root.GetAllBelow<Graphic>()
        where graphic.Running && graphic.Color.A * graphic.RenderAlpha > 0 && graphic.Object.GetAbove<AToolTipView>() == null
        let place = PlaceIn(graphic.Object.GetAbove<ScrollRect>()?.Content, graphic.Object) / 8
        select $"{graphic.Object.Path}|{place.X:0} {place.Y:0} {(graphic as RichText)?.PlainText} {(graphic as Image)?.Picture} {graphic.Color}"];

    /// <summary>Where it lies, however far its list is scrolled.</summary>
    static Vector2 PlaceIn(RectTransform? list, SceneObject shown)
    {
        var place = Reach.Middle(shown);
        return list != null && list.ToLocal(place, out var inList) ? inList : place;
    }

    /// <summary>The screen or dialog and what it offers.</summary>
    static string View() => $"{Place}: {string.Join(' ', Reach.Pressable.Select(each => each.Path).Distinct().Order())}";

    /// <summary>The screen; or the dialog with its words, since many share a type. Numbers don't make another one of it.</summary>
    static string Place => PlayedClient.Dialog == ScreenType.None
        ? Monkey.Place
        : $"{Monkey.Place} \"{string.Concat(string.Join(' ', PlayedClient.OnTop.Object.GetAllBelow<RichText>().Take(2).Select(text => text.PlainText))
            .Where(letter => !char.IsDigit(letter)))}\"";

    /// <summary>What can be pressed here, also further down in a list.</summary>
    static List<Target> Offers() => [..
        from target in Reach.Having(IsButton)
        group target by target.Path into alike
        from each in alike.Take(MostAlike).Select((target, i) => new Target(PlaceOf(target), alike.Key, i, target.GetBelow<RichText>()?.PlainText ?? ""))
        where Find(each) != null
        select each];

    /// <summary>Not what only explains itself, shines, or waits for letters.</summary>
    static bool IsButton(Component component) =>
        component is (IClick or IPress) and not (ToolTip or HighlightedImage or LightFxHover or Draggable or InputField or Scrollbar)
        && (component is not LinkText || component.Object.Get<RichText>() is { Links.Count: > 0 });

    /// <summary>What stands around all screens is the same everywhere.</summary>
    static string PlaceOf(SceneObject target) => target.GetAbove<AScreen>() == null ? "frame" : Place;

    static SceneObject? Find(Target target)
    {
        if (Reach.Having(IsButton).Where(each => each.Path == target.Path).ElementAtOrDefault(target.Nth) is not { } found) return null;
        if (found.Get<Selectable>() is { IsInteractable: false }) return null;
        if (!Reach.Has(found)) Reach.ScrollTo(found);
        return Reach.Has(found) ? found : null;
    }

    /// <summary>The middle of what is pressed: of a text, that is its first link.</summary>
    static Vector2 PointOf(SceneObject target) => target.Get<RichText>() is { Links: [{ Places: [var place, ..] }, ..] } text
        ? text.Rect.ToScreen(place.Center)
        : Reach.Middle(target);

    void Note(string finding, string story)
    {
        if (findings.Add(finding)) Found?.Invoke(finding, story);
    }
}
