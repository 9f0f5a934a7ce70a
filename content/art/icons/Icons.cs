namespace KestroGames.Content;

/// <summary>The small pictures of buttons, lists and rewards. Each name is one line: a thing, or a thing with a mark at its corner.</summary>
[Draws("icon")]
sealed partial class Icons : Painter
{
    const int PictureSize = 128;
    const double ThingSize = 118;

    static readonly Lazy<Dictionary<string, Action<Pen>>> ByName = new(() => new(Controls().Concat(Players()).Concat(Features()).Concat(Rewards())));

    public override SKSizeI Size(ArtName name) => new(PictureSize, PictureSize);

    public override IEnumerable<string> Examples => ByName.Value.Keys.Select(name => $"icon/{name}");

    /// <summary>For ink and marks that reach over the edge.</summary>
    public override SKRect Overflow(ArtName name) => new(8, 8, 8, 8);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        if (!ByName.Value.TryGetValue(name[1], out var thing)) canvas.Scale(PictureSize / 256f);
        if (thing == null) MissingArt.Painter.Paint(canvas, name);
        else new Pen(canvas).Icon(thing, PictureSize / 2.0, PictureSize / 2.0, ThingSize);
    }

    static KeyValuePair<string, Action<Pen>> Of(string name, Action<Pen> thing) => new(name, thing);

    /// <summary>A thing with a smaller one at its lower right.</summary>
    static Action<Pen> With(Action<Pen> thing, Action<Pen> mark, double size = .5) => pen =>
    {
        pen.Sized(-5, -5, .88, () => thing(pen));
        pen.At(26, 25, 0, size, size, () =>
        {
            double ink = pen.InkScale;
            pen.InkScale = ink * 1.5;
            mark(pen);
            pen.InkScale = ink;
        });
    };

    static Action<Pen> Small(Action<Pen> thing, double size = .78) => pen => pen.Sized(0, 0, size, () => thing(pen));

    static Action<Pen> Mirrored(Action<Pen> thing) => pen => pen.At(0, 0, 0, -1, 1, () => thing(pen));

    static Action<Pen> Grey(Action<Pen> thing) => pen =>
    {
        using var filter = SKColorFilter.CreateColorMatrix([.20f, .42f, .14f, 0, .10f, .20f, .42f, .14f, 0, .08f, .20f, .42f, .14f, 0, .05f, 0, 0, 0, .9f, 0]);
        using var paint = new SKPaint { ColorFilter = filter };
        pen.Canvas.SaveLayer(paint);
        thing(pen);
        pen.Canvas.Restore();
    };

    /// <summary>A thing on a coloured disc, for marks that must stand out on any ground.</summary>
    static Action<Pen> Disc(SKColor colour, Action<Pen> thing, double size = .62) => pen =>
    {
        pen.Cel(Forms.Blob(0, 0, 42, 42, 1, .01), Gold, 5, 5);
        pen.Cel(Forms.Blob(0, 0, 34, 34, 1, .01), colour, 3.4, 6);
        pen.Sized(0, 0, size, () => thing(pen));
    };

    static Action<Pen> Heap(Action<Pen> thing, params (double X, double Y, double Size)[] places) => pen =>
    {
        foreach (var (x, y, size) in places) pen.Sized(x, y, size, () => thing(pen));
    };

    static Action<Pen> Three(Action<Pen> thing) => Heap(thing, (-22, 16, .56), (22, 18, .56), (0, -14, .64));

    static Action<Pen> Five(Action<Pen> thing) => Heap(thing, (-20, -20, .48), (20, -20, .48), (-26, 20, .52), (26, 20, .52), (0, 4, .62));
}
