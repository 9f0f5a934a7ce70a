using static KestroGames.Content.Forms;
using static KestroGames.Content.Joinery;

namespace KestroGames.Content;

/// <summary>The cast, the backdrops and the noises that the three comics share. Backdrops are as wide as the widest panel.</summary>
static class ComicKit
{
    public const double Widest = 900, Foot = ComicPanel.Height;

    public static readonly SKColor Flash = Hex(0xFFD84A), Cream = Hex(0xFFF6E0), Alarm = Hex(0xE8502E), Turf = Hex(0x7FB044);
    public static readonly Action EmptyHand = () => { };

    static Shape Everything => RoundBox(0, 0, Widest, Foot, 0);

    /// <summary>Puts somebody's feet at the point. Figures look to the left unless they are mirrored.</summary>
    public static void Put(Pen pen, double x, double y, double size, Func<Figure, Somebody> create, bool mirrored = false) =>
        pen.Stand(x, y, size, figure => create(figure).Draw(), mirrored);

    /// <summary>The lad in what Brannock has given him.</summary>
    public static void Hero(Pen pen, double x, double y, double size, Pose pose, Mood mood, bool mirrored = false) =>
        Put(pen, x, y, size, figure => new WarriorOutfit(figure, Greenhorn.Looks) { Pose = pose, Face = mood }, mirrored);

    public static void Countryside(Pen pen, double horizon)
    {
        pen.Heaven(Widest, Foot, horizon);
        foreach (var (x, y, width) in new[] { (110, 110, 190), (520, 80, 150), (760, 150, 210) }) pen.Cloud(x, y, width, x);
        for (int peak = 0; peak < 4; peak++) pen.Mountain(60 + peak * 260, horizon + 10, 400, 120 + peak % 2 * 50, peak);
        pen.Woods(0, Widest, _ => horizon + 8, 30, 3, .25);
        pen.Meadow(Ridge(Widest, horizon + 14, 8, 4, 260, Foot + 40), 2, strokes: 70);
    }

    /// <summary>A wall of planks under a beam, lit from a point.</summary>
    public static void Indoors(Pen pen, SKColor wood, Knot lamp)
    {
        for (int plank = 0; plank < 10; plank++) pen.Board(plank * 92 - 10, -10, 94, Foot + 20, wood.Darker(pen.Dice.Next() * .16), 3);
        pen.Dusk(Everything, (0, 0), (0, 300), .6);
        pen.Board(-10, 4, Widest + 20, 52, Walnut);
        pen.Glow(lamp.X, lamp.Y, 420, Hex(0xFF9A3C).Fade(.42));
    }

    /// <summary>A counter or a table, from its top down to the foot of the panel.</summary>
    public static void Counter(Pen pen, double top)
    {
        for (int plank = 0; plank < 8; plank++) pen.Board(plank * 120 - 20, top + 30, 122, Foot - top, Walnut, 3);
        pen.Dusk(RoundBox(0, top + 40, Widest, 60, 0), (0, top + 40), (0, top + 100), .6);
        pen.Board(-10, top, Widest + 20, 46, Oak.Lighter(.14));
    }

    public static void Rays(Pen pen, Knot middle, SKColor colour)
    {
        const int Wedges = 24;
        pen.Fill(Everything, colour);
        for (int i = 0; i < Wedges; i += 2)
            pen.At(middle.X, middle.Y, i * 360.0 / Wedges, 1, 1, () => pen.Fill(Polygon(1, 0, (0, 0), (Widest, -118), (Widest, 118)), colour.Light(1.2).Fade(.6)));
        pen.Glow(middle.X, middle.Y, 340, Cream.Fade(.7), 1, SKBlendMode.SrcOver);
    }

    /// <summary>A jagged star behind whatever has just hit something.</summary>
    public static void Bang(Pen pen, double x, double y, double reach, SKColor colour)
    {
        var corners = new Corner[24];
        for (int i = 0; i < corners.Length; i++)
        {
            double angle = i * Math.Tau / corners.Length;
            double length = reach * (i % 2 == 0 ? 1 + Dice.SwingAt(i) * .16 : .62);
            corners[i] = (x + Math.Cos(angle) * length, y + Math.Sin(angle) * length, 0, 0);
        }
        pen.Cel(Polygon(2, 0, corners), colour, 5, 0, false);
    }

    /// <summary>A sound in letters that every language can read.</summary>
    public static void Noise(Pen pen, string sound, double x, double y, double size, double turn) =>
        pen.At(x, y, turn, 1, 1, () => pen.Text(sound, 0, 0, size, Flash, outline: Math.Min(size * .13, 12)));

    /// <summary>A speech bubble for a picture, with its tip at the speaker's mouth.</summary>
    public static void Bubble(Pen pen, double x, double y, double radius, Knot mouth) =>
        pen.Cel(Blob(x, y, radius * 1.15, radius, 3, .02, 12) + Polygon(1, 0, (x - radius * .3, y - radius * .2), (x + radius * .3, y + radius * .4), (mouth.X, mouth.Y)), Cream, 5, 7, false);

    /// <summary>Streaks behind something fast.</summary>
    public static void Streaks(Pen pen, Knot from, Knot way, Knot apart, int count)
    {
        for (int i = 0; i < count; i++)
        {
            var start = from + apart * i + way * (i % 3 * .16);
            pen.Fill(Brush(9, start, start + way * .5, start + way), SKColors.White.Fade(.85));
        }
    }

    /// <summary>A forearm that comes down from above and ends in a fist at the point.</summary>
    public static void Thump(Pen pen, double x, double y, SKColor sleeve, SKColor skin) => pen.Stand(x, y, 1, figure =>
    {
        figure.Part(figure.Tube((70, -170, 42), (6, -30, 34)), skin);
        figure.Part(figure.Tube((190, -420, 64), (84, -190, 54)), sleeve);
        figure.Part(figure.Tube((38, -182, 18), (118, -150, 18)), sleeve.Lighter(.2));
        new PlayerHead(figure, Greenhorn.Looks).Fist(0, 0, 62, 14, skin);
    });

    public static void Coin(Pen pen, double x, double y, double turn) => pen.At(x, y, turn, 1, 1, () =>
    {
        pen.Cel(Oval(0, 0, 20, 14), Gold, 3.5, 4);
        pen.Stroke(Oval(0, 0, 11, 7), 2.5, DarkGold);
    });
}
