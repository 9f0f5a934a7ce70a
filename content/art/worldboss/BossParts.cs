namespace KestroGames.Content;

/// <summary>
/// The giant is three brothers in one overcoat: "boss/top/1/3" is part, strength and kind, "boss/middle/broken/1" a defeated one.
/// Any three stack, the lowest drawn first. "boss/whole/1/3" is a complete giant.
/// </summary>
[Draws("boss")]
sealed class BossParts : ListedPainter
{
    public const int Kinds = 5, Strengths = 4;

    const int Width = 860, PartHeight = 320, HatRoom = 170, SeamRoom = 70;

    /// <summary>From the ground up.</summary>
    public static readonly string[] Levels = ["bottom", "middle", "top"];

    /// <summary>All parts share one frame, so that the light falls alike on them.</summary>
    static readonly SKRect Frame = new(-Width / 2f, -3 * PartHeight - HatRoom, Width / 2f, 30);

    public BossParts()
    {
        foreach (var (index, level) in Levels.Index())
        {
            var size = new SKSizeI(Width, PartHeight);
            int soles = PartHeight * (index + 1);
            var overflow = new SKRect(0, level == "top" ? HatRoom : SeamRoom, 0, 2 * SeamRoom);
            AddFamily($"{level}/#/#", [1, 1], name => new(size, pen => Draw(pen, soles, name.Number(2, 1), name.Number(3, 1), level), default, overflow, null));
            Add($"{level}/broken/1", size, pen => Draw(pen, soles, Giant.Broken, kind: 1, level), overflow: overflow);
        }
        AddFamily("whole/#/#", [2, 2],
            name => new(new(Width, (int)Frame.Height), pen => Draw(pen, -Frame.Top, name.Number(2, 1), name.Number(3, 1), Levels), default, default, null));
    }

    static void Draw(Pen pen, float soles, int strength, int kind, params string[] levels)
    {
        pen.Canvas.Translate(Width / 2f, soles);
        foreach (string level in levels)
        {
            var figure = new Figure(new Dice($"{level}/{strength}/{kind}")) { InkWidth = 5.5, ContourWidth = 8, Frame = Frame };
            new Giant(figure, strength, kind).Draw(level);
            figure.Draw(pen.Canvas);
        }
    }
}
