/*
 * Paints two kinds of background: a circus tent in an ordinary and a boss version, and a room with
 * a large framed picture. Both work from back to front on one Pen, so the order of the calls
 * decides what covers what. CircusPlaces chooses colours by name, hands them to DrawCanvas and
 * DrawRing, then adds poles, light and bunting itself. BackRooms looks its drawing method up in a
 * table and leaves the room to Pen.Hall.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The circus's backgrounds.</summary>
sealed class CircusPlaces : Place
{
    public override IEnumerable<string> Names => ["circus", "circus/boss"];

    public override SKSizeI Size => Halls.Size;

    public override void Draw(Pen pen, string name)
    {
        double middle = Size.Width / 2.0;
        // Any name but "circus" gets the boss's canvas here, while the sand below tests for
        // "circus/boss", so a third name would mix both looks.
        var (dark, stripe) = name switch { "circus" => (Brick, Hex(0xF6E6C4)), _ => (Hex(0x4A2A5A), Hex(0xA83A4A)) };
        DrawCanvas(pen, dark, stripe);
        DrawRing(pen, name == "circus/boss" ? Hex(0x9A7A6A) : Hex(0xD8B880), dark);
        foreach (int side in Sides)
        {
            pen.Cel(Strip(60, 54, (middle + side * 880, 1010), (middle + side * 870, 500), (middle + side * 860, -40)), Hex(0xB98550), 7, 12);
            for (var i = 0; i < 7; i++) pen.Fill(Brush(20, (middle + side * 880 - 30, 940 - i * 150), (middle + side * 880, 910 - i * 150), (middle + side * 880 + 30, 900 - i * 150)), dark.Fade(.85));
            pen.Shaft(middle + side * 700, -40, 1.57 + side * .42 - .12, 1.57 + side * .42 + .12, 1500, Hex(0xFFF0B8), .3, 60);
            pen.Thing(name == "circus" ? Things.Mask : Things.HornedSkull, middle + side * 1080, 1230, 190, side * 8);
        }
        pen.Bunting(-20, 240, middle, 330, 150, 17, 2.2);
        pen.Bunting(middle, 330, Size.Width + 20, 240, 150, 17, 2.2);
        TownMap.Wash(pen, Size.Width, Size.Height);
    }

    void DrawCanvas(Pen pen, SKColor dark, SKColor stripe)
    {
        const int Stripes = 24;
        double middle = Size.Width / 2.0;
        pen.Box(0, 0, Size.Width, 900, dark.Shade(.6));
        for (var i = 0; i < Stripes; i++)
        {
            // A stripe is 150 wide at the bottom and .22 of that, 33, at the top, so neighbours
            // meet without gaps while they run together towards the middle. The tone grows from 0
            // at stripe 12 to .6 at stripe 0, which takes the shade from .2 to .8.
            double left = -500 + i * 150, top = middle + (left - middle) * .22, tone = Math.Abs(i - Stripes / 2) * .05;
            pen.Fill(Polygon(i, 2, (top, -60), (top + 33, -60), (left + 150, 900), (left, 900)), (i % 2 == 0 ? dark : stripe).Shade(.2 + tone));
            pen.Stroke(Curve(false, (top, -60), (left, 900)), 4, Ink.Fade(.35));
        }
        pen.Glow(middle, 760, 1000, Hex(0xFFE0A0).Fade(.35), .8);
        for (var row = 0; row < 2; row++)
        {
            double y = 800 + row * 50;
            pen.Cel(RoundBox(-20, y, Size.Width + 40, 60, 4), Hex(0x8A5730).Shade(.5 - row * .3), 5, 6);
        }
    }

    void DrawRing(Pen pen, SKColor sand, SKColor edge)
    {
        double middle = Size.Width / 2.0;
        pen.GradientDown(RoundBox(-10, 900, Size.Width + 20, 560, 0), Hex(0x7A5A44), Hex(0x5A3E34));
        // One shape serves for the fill, the clip and the outline, so the wedges end exactly where
        // the line is drawn.
        var rim = Blob(middle, 1170, 1120, 230, 2, .004, 20);
        pen.GroundShadow(middle + 14, 1200, 1160, 240, .5);
        pen.Cel(rim, edge, 7, 16);
        pen.Clip(rim, () =>
        {
            // Steps of 2 fill one twenty-eighth of the circle and leave the next, so 14 pale
            // wedges alternate with the edge colour. They reach 1300 out, past the rim's 1120, and
            // the clip cuts them off.
            for (var i = 0; i < 28; i += 2)
            {
                double from = i * Math.Tau / 28, to = (i + 1) * Math.Tau / 28;
                pen.Fill(Polygon(i, 0, (middle, 1170), (middle + Math.Cos(from) * 1300, 1170 + Math.Sin(from) * 280), (middle + Math.Cos(to) * 1300, 1170 + Math.Sin(to) * 280)),
                    Hex(0xF6E6C4).Fade(.9));
            }
        });
        pen.Stroke(rim, 6, Ink);
        var ring = Blob(middle, 1166, 1020, 192, 2, .004, 20);
        pen.Ink(ring, 5);
        pen.GradientDown(ring, sand.Light(.8), sand, sand.Shade(.5));
        pen.Clip(ring, () =>
        {
            for (var i = 0; i < 60; i++)
                pen.Fill(Blob(middle + Dice.SwingAt(4, i) * 1000, 1166 + Dice.SwingAt(5, i) * 180, 30 + i % 7 * 14, 5 + i % 4 * 2, i, .2), (i % 2 == 0 ? sand.Light(1.5) : sand.Shade(.9)).Fade(.4));
        });
    }
}

/// <summary>The gambler's back room, and the background of the choice of frames.</summary>
sealed class BackRooms : PlaceTable
{
    /// <summary>
    /// An instance initializer can't use instance methods, so the drawing methods named here have
    /// to be static.
    /// </summary>
    protected override IReadOnlyDictionary<string, Setting> Settings { get; } = new Dictionary<string, Setting>
    {
        ["goldenframe"] = new(DrawFrame),
    };

    static void DrawFrame(Pen pen, int seed)
    {
        pen.Hall(new(Hex(0x6A3A4A), Hex(0x6E4A34), Hex(0xFFE0A0)) { Stripe = Hex(0x8A4E5A), HasColumns = false, IsWooden = true }, seed);
        var frame = RoundBox(780, 130, 1000, 820, 20);
        var picture = RoundBox(900, 250, 760, 580, 10);
        pen.Fill(frame.Moved(16, 26), Hex(0x140A18).Fade(.5));
        // Taking the picture out of the frame leaves a border 120 wide on all sides, 900 - 780 and
        // 250 - 130.
        pen.Cel(frame - picture, Gold, 8, 24);
        pen.Ink(picture, 5);
        pen.GradientDown(picture, Hex(0x5A4A8A), Hex(0x8A6AA8), Hex(0xE0A880));
        pen.Clip(picture, () =>
        {
            pen.Glow(1280, 500, 420, Hex(0xFFE0A0).Fade(.5), .9);
            pen.Thing(Things.Person, 1280, 600, 520);
        });
        pen.Stroke(picture, 7, Ink);
        // The stars sit in the middle of the border's corners: half the picture plus half the
        // border is 380 + 60 = 440 across and 290 + 60 = 350 down.
        foreach (int side in Sides)
            foreach (int end in Sides) pen.Thing(Things.Star, 1280 + side * 440, 540 + end * 350, 110, side * end * 12);
        pen.Thing(Things.Crown, 1280, 150, 200);
    }
}
