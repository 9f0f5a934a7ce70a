namespace KestroGames.Engine;

/// <summary>The same frames without a window: its clock and pointer are driven by tests, previews and measurements.</summary>
public sealed class OffscreenHost : IDisposable
{
    SKSurface surface;
    readonly SKSurface speck = SKSurface.Create(new SKImageInfo(1, 1));

    public OffscreenHost(int width = 1280, int height = 720)
    {
        Web.RoutesInFrame = true;
        surface = Show(width, height);
    }

    /// <summary>Seconds a frame.</summary>
    public double Step { get; set; } = 1.0 / 25;

    /// <summary>Off: only the last picture of each wait is drawn, which makes played scenes many times faster.</summary>
    public bool DrawsEveryFrame { get; set; } = true;

    /// <summary>Off: everything draws itself as ever, but only what is saved becomes pixels.</summary>
    public bool IsWatched { get; set; } = true;

    /// <summary>How long a frame waits for its pictures before it is left out.</summary>
    public TimeSpan Patience { get; set; } = Timeout.InfiniteTimeSpan;

    /// <summary>The last drawing was left out.</summary>
    public bool IsBehind { get; private set; }

    /// <summary>Ends the message of a wait in vain: the last click was on something grey, after which nothing follows. Else it is empty.</summary>
    public string GreyClick { get; private set; } = "";

    /// <summary>After each frame, and each drawing between frames, for whoever measures.</summary>
    public event Action? Framed;

    public void Run(double seconds)
    {
        for (double t = 0; t < seconds - 1e-9; t += Step) Advance();
        ShowLast();
    }

    public void Frame()
    {
        Advance();
        ShowLast();
    }

    /// <summary>Runs until the test holds; throws when it takes longer.</summary>
    /// <param name="look">Off: on the way to something else, so the last picture is not drawn either.</param>
    public void Until(Func<bool> test, double seconds = 30, string what = "condition", bool look = true)
    {
        for (double t = 0; !test(); t += Step)
        {
            if (t > seconds) throw new TimeoutException($"{what} did not hold within {seconds} s{GreyClick}");
            Advance();
        }
        if (look) ShowLast();
    }

    /// <summary>As if the player had drawn the window to another size.</summary>
    public void Resize(int width, int height)
    {
        surface.Dispose();
        surface = Show(width, height);
    }

    static SKSurface Show(int width, int height)
    {
        Device.WindowSize = new(width, height);
        return SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
    }

    /// <summary>Presses the middle of the element of that name; fails, naming the culprit, when something else lies on top.</summary>
    public void Click(string name) => Click(FindShown(Main.Root, name) ?? throw new InvalidOperationException($"nothing shown is called {name}"));

    public void Click(SceneObject target)
    {
        var point = Middle(target);
        var hit = Pointer.HitsAt(point).FirstOrDefault();
        for (var above = hit; above != target; above = above.Rect.Parent?.Object)
            if (above == null) throw new InvalidOperationException($"{hit?.Path ?? "nothing"} lies over {target.Path} at {point}");
        GreyClick = hit?.GetAbove<Selectable>() is { IsInteractable: false } grey ? $"; {grey.Object.Path} was grey when it was clicked" : "";
        Pointer.Move(point);
        Pointer.Press(point);
        Pointer.Release(point);
        Frame();
    }

    /// <summary>Rests the pointer on an element.</summary>
    public void Hover(SceneObject target)
    {
        Pointer.Move(Middle(target));
        Frame();
    }

    /// <summary>Presses an element, moves in steps of a frame each, and lets go.</summary>
    public void Drag(SceneObject target, Vector2 pixels, int frames = 5, bool release = true)
    {
        var from = Middle(target);
        Pointer.Press(from);
        for (int i = 1; i <= frames; i++)
        {
            Pointer.Move(from + pixels * i / frames);
            Frame();
        }
        if (!release) return;
        Pointer.Release(from + pixels);
        Frame();
    }

    /// <summary>Turns the wheel over an element, in notches, and waits until the view has come to rest; up is positive.</summary>
    public void Turn(SceneObject target, float notches)
    {
        Pointer.Move(Middle(target));
        Pointer.Turn(new(0, notches));
        Run(0.5);
    }

    static SceneObject? FindShown(SceneObject top, string name) =>
        !top.Active ? null : top.Name == name ? top : top.Rect.Children.Select(child => FindShown(child.Object, name)).FirstOrDefault(found => found != null);

    static Vector2 Middle(SceneObject target) => target.Rect.ToScreen(target.Rect.Rect.Center);

    /// <summary>Types into the selected field; a line feed presses Return.</summary>
    public void Type(string text)
    {
        foreach (var line in text.Split('\n').Select((t, i) => (t, i)))
        {
            if (line.i > 0) Press(Key.Return);
            if (line.t != "") Input.Type(line.t);
            Frame();
        }
    }

    public void Press(Key key)
    {
        Input.Press(key);
        Frame();
        Input.Release(key);
        Frame();
    }

    public void Draw() => IsBehind = !Renderer.Draw(IsWatched ? surface : speck, Patience);

    public void Save(string path)
    {
        Renderer.Draw(surface, Timeout.InfiniteTimeSpan);
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(path);
        data.SaveTo(file);
    }

    public void Dispose()
    {
        surface.Dispose();
        speck.Dispose();
    }

    void Advance()
    {
        Clock.Advance(TimeSpan.FromSeconds(Step));
        Main.Frame(Step, DrawsEveryFrame ? Draw : null);
        Framed?.Invoke();
    }

    void ShowLast()
    {
        if (DrawsEveryFrame || !Main.Dirty) return;
        Draw();
        Framed?.Invoke();
    }
}
