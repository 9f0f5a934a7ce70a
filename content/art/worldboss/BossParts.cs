namespace KestroGames.Content;

/// <summary>
/// The world boss is a tower of three bad tempers: "boss/top/1/3" is part, strength and kind, "boss/middle/broken" a defeated one.
/// Parts are equally wide where they meet.
/// </summary>
[Draws("boss")]
sealed class BossParts : Painter
{
    public const int Kinds = 5, Strengths = 4;

    const int Width = 1480, Height = 640;

    static readonly string[] Levels = ["top", "middle", "bottom"];

    public override IEnumerable<string> Examples =>
        from kind in Enumerable.Range(1, Kinds) from level in Levels select $"boss/{level}/1/{kind}";

    public override SKSizeI Size(ArtName name) => new(Width, Height);

    /// <summary>Horns and claws reach into the neighbours' room.</summary>
    public override SKRect Overflow(ArtName name) => new(0, 120, 0, name[1] == "bottom" ? 20 : 60);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        bool isBroken = name[2] == "broken";
        var overflow = Overflow(name);
        var figure = new Figure(new Dice(name.Full)) { InkWidth = 10, ContourWidth = 12, Frame = new SKRect(-Width / 2f, -Height - overflow.Top, Width / 2f, overflow.Bottom) };
        new BossPart(figure, isBroken ? 0 : name.Number(2, 1), name.Number(3, 1) - 1) { Mood = isBroken ? Mood.Sleepy : Mood.Angry }.Draw(name[1]);
        canvas.Translate(Width / 2f, Height);
        figure.Draw(canvas);
    }
}
