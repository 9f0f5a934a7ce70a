/*
 * Turns a badge number into a square medal. Size picks 200 or 110 units, and Paint scales the
 * canvas so that the drawing below it can work in 200-unit coordinates for both. The number
 * selects a pair from Subjects: its kind settles outline and colours, its delegate paints the
 * picture last, on top of the medal. Of, With and Monster return such delegates, which touch no
 * canvas until Paint hands them a Pen.
 */
namespace KestroGames.Content;

/// <summary>Medals for achievements, by number: "badge/7", and "badge/7/small" for the album's pages.</summary>
[Draws("badge")]
sealed partial class Badges : RuledPainter
{
    public static int Count => Subjects.Length;

    const int Side = 200, SmallSide = 110;

    protected override IEnumerable<string> MoreWords => ["small"];

    public override IEnumerable<string> Examples => Enumerable.Range(1, Count).Select(number => $"badge/{number}");

    public override SKSizeI Size(ArtName name) => name[2] == "small" ? new(SmallSide, SmallSide) : new(Side, Side);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        canvas.Scale(Size(name).Width / (float)Side);
        // Numbers outside 1 to Count are clamped, so "badge/0" shows the first subject, at index
        // 0.
        var (kind, subject) = Subjects[Math.Clamp(name.Number(1, 1), 1, Count) - 1];
        var (rim, field) = Colours[kind];
        // Seeded by kind and not by number, so medals of one kind start from the same dice.
        var medal = new Figure(new Dice($"badge {kind}")) { InkWidth = 7, ContourWidth = 8 };
        var outline = kind is Kind.LightDungeon or Kind.ShadowDungeon
            ? medal.Smooth(Figure.Sharp(-104, -92), (0, -112), Figure.Sharp(104, -92), (98, 30), Figure.Sharp(0, 118), (-98, 30))
            : kind is Kind.Level or Kind.Epic ? medal.Star(0, 0, 120, 10, .86) : medal.Oval(0, 0, 110);
        medal.Part(outline, Material.Metal(rim));
        medal.Part(outline.Moved(0, 0, 0, .82), Tone.Hex(field), () => medal.Glow(-10, -20, 120, Tone.Hex(field).Lighter(.5).Fade(.7)));
        medal.DrawIn(canvas, new SKRect(3, 3, Side - 3, Side - 3), ground: false, centred: true);
        subject(new Pen(canvas));
    }

    static Action<Pen> Of(Action<Pen> thing) => pen => pen.Icon(thing, Side / 2.0, Side / 2.0, 104);

    static Action<Pen> With(Action<Pen> thing, Action<Pen> small) => pen =>
    {
        // The small thing comes second and overlaps the lower right of the large one.
        pen.Icon(thing, Side / 2.0 - 8, Side / 2.0 - 6, 96);
        pen.Icon(small, Side / 2.0 + 40, Side / 2.0 + 38, 54);
    };

    static Action<Pen> Of(string picture) => pen => PaintOther(pen.Canvas, picture, new SKRect(39, 39, Side - 39, Side - 39));

    static Action<Pen> Monster(int number) => pen => Bestiary.Create(number).DrawIn(pen.Canvas, new SKRect(34, 28, Side - 34, Side - 40), ground: false, contour: 1.6);
}
