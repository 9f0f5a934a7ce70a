using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What rooms and boards are made of: planks, nails, seams, paper, wax, and the shadows they throw.</summary>
static class Joinery
{
    public static readonly SKColor Oak = Hex(0x93602F), Walnut = Hex(0x5E3A20), Brass = Hex(0xE6B440), Steel = Hex(0xB9C4D4), Hide = Hex(0x8A4B28);
    public static readonly SKColor Paper = Hex(0xF6E9C6), Sepia = Hex(0x7A5230), Wax = Hex(0xC5382B), Twine = Hex(0xDDBE82), Gloom = Hex(0x1A0A1E);
    public static readonly SKColor Sunlight = Hex(0xFFD98A);

    /// <summary>A box cut by hand.</summary>
    public static Shape Cut(double x, double y, double width, double height, double radius = 7, double wobble = 1.4) =>
        Polygon((int)(x * 3 + y * 7), wobble, (x, y, 0, radius), (x + width, y, 0, radius), (x + width, y + height, 0, radius), (x, y + height, 0, radius));

    /// <summary>A plank whose grain runs along its longer side.</summary>
    public static void Board(this Pen pen, double x, double y, double width, double height, SKColor colour, double ink = 4.5)
    {
        var board = Cut(x, y, width, height);
        pen.Cel(board, colour, ink, Math.Min(9, board.Thickness * .16), rim: false);
        pen.WoodGrain(board, colour);
    }

    public static void WoodGrain(this Pen pen, Shape wood, SKColor colour) => pen.Clip(wood, () =>
    {
        const double AreaPerFibre = 5200;
        var box = wood.Bounds;
        Knot along = box.Width > box.Height ? (1, 0) : (0, 1);
        for (int i = 0; i < Math.Min(70, 2 + box.Width * box.Height / AreaPerFibre); i++)
        {
            Knot middle = (pen.Dice.Between(box.Left, box.Right), pen.Dice.Between(box.Top, box.Bottom));
            var reach = along * pen.Dice.Between(40, 150);
            var bend = new Knot(along.Y, along.X) * pen.Dice.Swing(4);
            pen.Fill(Brush(pen.Dice.Between(2, 4.5), middle - reach, middle + bend, middle + reach),
                (i % 3 == 0 ? colour.Light(1) : colour.Shade(1.5)).Fade(.42));
        }
    });

    /// <summary>Dashes along a line: a seam, or a route on a map.</summary>
    public static void Dashes(this Pen pen, SKPath line, SKColor colour, double width = 3.5, float dash = 13, float gap = 11)
    {
        using var walk = new SKPathMeasure(line, false);
        for (float at = 0; at + dash < walk.Length; at += dash + gap)
            pen.Stroke(Curve(false, walk.GetPosition(at), walk.GetPosition(at + dash)), width, colour);
    }

    /// <summary>The soft shadow of something that lies this far above its ground.</summary>
    public static void DropShadow(this Pen pen, Shape shape, double height, double strength = .45) =>
        pen.Blur(shape.Moved(height * .6, height), Gloom.Fade(strength), height * .5);

    /// <summary>Paper that has browned from its edges.</summary>
    public static void Sheet(this Pen pen, Shape sheet, SKColor colour, double ink = 4, double browned = 26)
    {
        pen.Ink(sheet, ink);
        pen.GradientDown(sheet, colour.Lighter(.25), colour, colour.Darker(.04));
        pen.Clip(sheet, () =>
        {
            for (int ring = 1; ring <= 4; ring++) pen.Stroke(sheet, browned * ring / 2, Hex(0xB9823E).Fade(.09));
        });
    }

    public static void Seal(this Pen pen, double x, double y, double radius, SKColor wax)
    {
        pen.Cel(Blob(x, y, radius, radius, (int)radius, .09, 15), wax, Math.Clamp(radius * .07, 2.6, 5), radius * .13);
        var hollow = Oval(x, y, radius * .7, radius * .7);
        pen.Fill(hollow.Moved(radius * .04, radius * .05), wax.Lighter(.35));
        pen.Fill(hollow, wax.Darker(.16));
        pen.Band(hollow, radius * .08, radius * .1, wax.Darker(.42));
    }

    /// <summary>A closed letter, 100 wide at size 1.</summary>
    public static void Letter(this Pen pen, double x, double y, double turn, double size, SKColor paper) => pen.At(x, y, turn, size, size, () =>
    {
        pen.Cel(Cut(-50, -33, 100, 66, 4, .6), paper, 3.4 / Math.Sqrt(size), 5, rim: false);
        pen.Stroke(Curve(false, (-47, -30), Sharp(0, 8), (47, -30)), 2.4, paper.Darker(.38));
        pen.Stud(0, 6, 8, Wax);
    });

    /// <summary>Gloom that fades from one edge of a box inward: under shelves, at the rim of rooms.</summary>
    public static void Dusk(this Pen pen, Shape box, Knot from, Knot to, double strength) => pen.Gradient(box, from, to, Gloom.Fade(strength), Gloom.Fade(0));

    /// <summary>Darkens the sides and the ceiling of a room.</summary>
    public static void DarkCorners(this Pen pen, SKSizeI room, double reach, double strength)
    {
        pen.Dusk(RoundBox(0, 0, reach, room.Height, 0), (0, 0), (reach, 0), strength);
        pen.Dusk(RoundBox(room.Width - reach, 0, reach, room.Height, 0), (room.Width, 0), (room.Width - reach, 0), strength);
        pen.Dusk(RoundBox(0, 0, room.Width, reach, 0), (0, 0), (0, reach), strength);
    }

    /// <summary>A web in a corner, spun over the quarter that begins at the angle.</summary>
    public static void Cobweb(this Pen pen, double x, double y, double radius, double angle) => pen.At(x, y, angle, 1, 1, () =>
    {
        const int Spokes = 4;
        var silk = Hex(0xF4F0E6).Fade(.6);
        for (int spoke = 0; spoke <= Spokes; spoke++) pen.Stroke(Curve(false, (0, 0), At(spoke, 1)), 2, silk);
        for (double ring = .3; ring < 1; ring += .27)
            for (int spoke = 0; spoke < Spokes; spoke++) pen.Stroke(Curve(false, At(spoke, ring), At(spoke + .5, ring * .88), At(spoke + 1, ring)), 2, silk);

        Knot At(double spoke, double share) => new Knot(Figure.Cos(spoke * 90 / Spokes), Figure.Sin(spoke * 90 / Spokes)) * (radius * share);
    });

    /// <summary>Composes a figure and puts its feet at the point.</summary>
    public static void Stand(this Pen pen, double x, double y, double size, Action<Figure> draw, bool mirrored = false)
    {
        var figure = new Figure(new Dice("standing"), mirrored) { Light = pen.Light, ContourWidth = 6.5 };
        draw(figure);
        pen.Figure(figure, x, y, size);
    }
}
