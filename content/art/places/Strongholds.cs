/*
 * Paints the backgrounds for the player's fortress and for the cave beneath it, two pictures per
 * Place, with Draw choosing by name. FortressHill builds both of its pictures on a Panorama: sky,
 * mountains and earth come first, objects are handed over through Put with a depth, and Finish
 * closes the view. UnderworldPlaces starts both of its pictures from one cave and adds either
 * building plots or the great gate. Seeds come from positions, sides and names, so moving or
 * renaming something can also change its details.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The player's own hill with levelled plots, ready for buildings; and the wall that others run against.</summary>
sealed class FortressHill : Place
{
    public override IEnumerable<string> Names => ["fortress", "fortressbattle"];

    public override SKSizeI Size => Halls.Size;

    public override void Draw(Pen pen, string name)
    {
        // Every name other than "fortress" gets the battle picture.
        if (name == "fortress") DrawHill(pen);
        else DrawBattle(pen);
    }

    void DrawHill(Pen pen)
    {
        double width = Size.Width;
        var view = new Panorama(pen, Size, 91, 420).Sky(6).Mountains(6, 220).Hills(Hex(0x8FB56C), .7).Earth(Hex(0xBCCB62), Hex(0x8CB04B), Hex(0x5C8E40));
        view.Road(.6, (1280, 1500, 330), (1190, 1250, 240), (1330, 1010, 170), (1230, 820, 110), (1290, 700, 80), (1280, 600, 60));
        // The plots are painted directly, before anything is handed to the view. They are listed
        // row by row from the back, so nearer ones lie over farther ones.
        foreach (var (x, y, half) in new[] { (420, 760, 230), (930, 720, 200), (1660, 720, 210), (2150, 770, 240), (300, 1000, 290), (860, 960, 260), (1760, 960, 270), (2290, 1020, 280),
            (500, 1290, 350), (2050, 1290, 360) }) DrawPlot(pen, x, y, half);
        view.Put(600, () => DrawWall(pen, width, 620, 90));
        // Each pass has its own side variable, so the lambda keeps the right one even if it runs
        // later. The towers stand 170 from the middle and cover the inner wall ends at 200.
        foreach (int side in Sides) view.Put(640, () => pen.Sized(width / 2 + side * 170, 640, 1, () =>
        {
            pen.Tower(0, 0, 62, 56, 210, Hex(0xC8B89C), side + 5, rows: 5);
            // The roof starts at 206 on a tower 210 high, so it overlaps the masonry slightly.
            pen.Hat(0, -206, 66, 110, Brick, side + 4, flag: Gold);
        }));
        view.Scatter(7, 690, 1100, 1150, (x, y, size, seed) => pen.Pine(x, y, size, seed));
        view.Finish();
    }

    /// <summary>
    /// A levelled building site, .3 times as high as it is wide. Whole-number parts of x and y
    /// serve as seeds, which gives plots at different places different outlines and marks.
    /// </summary>
    static void DrawPlot(Pen pen, double x, double y, double half)
    {
        var earth = Hex(0xC9AC74);
        var plot = Blob(x, y, half, half * .3, (int)x, .03, 14);
        pen.Fill(plot.Moved(6, 12), Hex(0x4E6A30).Fade(.45));
        pen.GradientDown(plot, earth.Light(.6), earth, earth.Shade(.5));
        pen.Clip(plot, () =>
        {
            // Marks are spread over a rectangle, whose corners lie outside the oval; the clip cuts
            // those off.
            for (var i = 0; i < 16; i++)
                pen.Fill(Blob(x + Dice.SwingAt((int)x, i) * half, y + Dice.SwingAt((int)y, i) * half * .3, 20 + i * 4, 6, i, .2), (i % 2 == 0 ? earth.Light(1.4) : earth.Shade(.9)).Fade(.4));
        });
        for (var i = 0; i < 9; i++)
        {
            // Nine steps of .7 make 6.3 radians, almost exactly one full turn. Adding x, taken as
            // radians, just starts the ring at another point for another plot.
            double angle = i * .7 + x;
            pen.Rock(x + Math.Cos(angle) * half, y + Math.Sin(angle) * half * .3, 20 + i % 3 * 9, i + (int)x);
        }
    }

    /// <summary>
    /// Draws two wings that leave a gap of 400 in the middle for the gate. Each runs 1120 outwards
    /// from there.
    /// </summary>
    static void DrawWall(Pen pen, double width, double foot, double height)
    {
        var stone = Hex(0xC4B498);
        foreach (int side in Sides)
        {
            double from = width / 2 + side * 200, to = width / 2 + side * 1320;
            // u runs from the gate outwards, v from the foot up. The square makes the wall curve
            // down towards the viewer: 27.5 lower halfway, 110 at the outer end.
            var face = new Surface((u, v) => new Knot(double.Lerp(from, to, u), foot + u * u * 110 - v * height), side + 4);
            pen.Wall(face, stone);
            pen.Stones(face, stone.Shade(.4), 4, 22, .4);
            for (var i = 0; i < 18; i++)
            {
                // Asking the surface for a point near its top lets the battlements follow that
                // curve. They are 34 wide and about 62 apart.
                var foot2 = face[(i + .5) / 18, .98];
                pen.Cel(RoundBox(foot2.X - 17, foot2.Y - 24, 34, 30, 3), stone.Light(.4), 4.4, 4);
            }
        }
    }

    void DrawBattle(Pen pen)
    {
        double middle = Size.Width / 2.0;
        var stone = Hex(0xC0AE90);
        var view = new Panorama(pen, Size, 95, 520).Sky().Mountains(4, 240).Hills(Hex(0x9CA86C), .4).Earth(Hex(0xC8C068), Hex(0x9AA04C), Hex(0x68743C)).Clearing(1210, 980, Hex(0xC2A068));
        // Within this one entry the order of the calls decides: wall, battlements, the band that
        // hides their lower edge, arch, gate, and the towers in front.
        view.Put(900, () =>
        {
            // The wall spans y 920 to 490 and reaches 40 beyond the picture on both sides.
            var face = new Surface((u, v) => new Knot(-40 + u * (Size.Width + 80), 920 - v * 430), 8);
            pen.Wall(face, stone);
            pen.Stones(face, stone.Shade(.35), 9, 26, .4);
            for (var i = 0; i < 19; i++) pen.Cel(RoundBox(-30 + i * 140, 420, 90, 90, 6), stone.Light(.35), 6, 9);
            pen.Cel(RoundBox(-30, 494, Size.Width + 60, 26, 4), stone.Light(.5), 5, 6);
            var arch = Polygon(5, 1, (middle - 240, 930), (middle - 240, 700, -20), (middle, 540, -20, 50), (middle + 240, 700), (middle + 240, 930));
            pen.Cel(arch, stone.Light(.6), 7, 16);
            // 54 narrower than the arch on each side, which leaves the stone frame visible.
            var gate = Polygon(6, 1, (middle - 186, 930), (middle - 186, 720, -16), (middle, 600, -16, 40), (middle + 186, 720), (middle + 186, 930));
            pen.Cel(gate, Hex(0x8A5730), 6, 14);
            pen.Clip(gate, () =>
            {
                // Planks and iron bars are longer than the gate, and the clip cuts them to its
                // arched shape.
                for (int i = -3; i <= 3; i++) pen.Stroke(Curve(false, (middle + i * 54, 560), (middle + i * 54 + 3, 940)), 5, Ink.Fade(.6));
                foreach (int y in (ReadOnlySpan<int>)[730, 850]) pen.Cel(RoundBox(middle - 200, y, 400, 26, 3), Hex(0x6A6A78), 5, 5);
            });
            foreach (int side in Sides)
            {
                double x = middle + side * 460;
                pen.Tower(x, 940, 130, 122, 610, stone.Light(.2), side + 5, rows: 11);
                // 330 is the top of the tower, its foot at 940 less its height of 610. Change
                // these together with the flag above.
                pen.Crenels(x, 330, 136, 60, stone.Light(.4), side + 6);
                pen.Flag(x, 300, side < 0 ? Sea : Brick, 2.4);
                pen.Torch(x, 720, 2);
            }
        });
        foreach (var (x, y, size) in new[] { (300, 1230, 1.5), (2250, 1240, 1.5) }) view.Put(y, () => pen.Barrel(x, y, size * 1.3, x));
        view.Put(1130, () => pen.Thing(Things.Shield, 200, 1080, 130, -18));
        view.Put(1131, () => pen.Thing(Things.Sword, 2380, 1070, 150, 24));
        view.Finish(Hex(0x8A9A48), 160);
    }
}

/// <summary>Below the fortress it goes on: the gate, and the cave in which everything gets built.</summary>
sealed class UnderworldPlaces : Place
{
    public override IEnumerable<string> Names => ["underworld", "underworldbuildings"];

    public override SKSizeI Size => Halls.Size;

    public override void Draw(Pen pen, string name)
    {
        double middle = Size.Width / 2.0;
        var rock = Hex(0x6A3A48);
        // The length of the name is passed on, 10 or 19, so the two pictures get different caves
        // and a new name would alter its own.
        pen.Cave(Size, name.Length, rock, Hex(0xFF7A3A));
        if (name == "underworldbuildings")
        {
            // Again listed from the back row to the front.
            foreach (var (x, y, half) in new[] { (480, 900, 230), (1000, 880, 200), (1560, 880, 200), (2080, 900, 230), (340, 1130, 290), (940, 1110, 260), (1620, 1110, 260),
                (2220, 1130, 290), (1280, 1330, 330) }) DrawPlot(x, y, half);
            // The braziers come after all plots, so they are never covered by one.
            foreach (var (x, y) in new[] { (720, 1010), (1840, 1010), (640, 1300), (1920, 1300) }) Brazier(x, y);
            return;
        }
        var frame = Polygon(5, 6, (middle - 380, 960), (middle - 330, 500, 20, 30), (middle, 260, -10, 60), (middle + 330, 500, 20, 30), (middle + 380, 960));
        pen.Cel(frame, rock.Light(.9), 7, 26);
        var gate = Polygon(6, 2, (middle - 240, 956), (middle - 220, 540, 10, 30), (middle, 380, -6, 50), (middle + 220, 540, 10, 30), (middle + 240, 956));
        // The gradient covers the inner half of this ink, so the outline is stroked once more
        // after it.
        pen.Ink(gate, 6);
        pen.Unlit(() => pen.GradientDown(gate, Hex(0x7A1420), Hex(0xE8502A), Hex(0xFFD05A)));
        pen.Stroke(gate, 6, Ink);
        pen.Glow(middle, 760, 560, Hex(0xFF9A3A).Fade(.6), .8);
        pen.Thing(Things.HornedSkull, middle, 330, 280);
        // Five steps, each 60 wider to both sides and 42 lower than the last. A height of 44 makes
        // them overlap by 2, so no gap shows, and the light factor sinks from 1 to .68.
        for (var i = 0; i < 5; i++)
            pen.Cel(Polygon(i, 2, (middle - 300 - i * 60, 960 + i * 42), (middle + 300 + i * 60, 960 + i * 42), (middle + 330 + i * 60, 1004 + i * 42), (middle - 330 - i * 60, 1004 + i * 42)),
                rock.Light(1 - i * .08), 5, 8);
        foreach (int side in Sides)
        {
            Brazier(middle + side * 560, 1080);
            Brazier(middle + side * 760, 1260);
        }

        // Like the plots on the hill, but in the colours of the cave rock and without stones at
        // the rim.
        void DrawPlot(double x, double y, double half)
        {
            var plot = Blob(x, y, half, half * .3, (int)x, .03, 14);
            pen.Fill(plot.Moved(6, 14), rock.Shade(2.2).Fade(.6));
            pen.Ink(plot, 4);
            pen.GradientDown(plot, rock.Light(1.5), rock.Light(.6));
            for (var i = 0; i < 7; i++) pen.Fill(Blob(x + Dice.SwingAt((int)x, i) * half * .7, y + Dice.SwingAt((int)y, i) * half * .2, 24 + i * 5, 6, i, .2), rock.Shade(.4).Fade(.4));
        }

        void Brazier(double x, double y)
        {
            pen.GroundShadow(x + 10, y, 70, 16);
            pen.Cel(Polygon(3, 1, (x - 40, y), (x - 10, y - 66), (x + 10, y - 66), (x + 40, y), (x + 22, y), (x, y - 40), (x - 22, y)), Hex(0x5A5468), 5, 5);
            pen.Flame(x, y - 96, 2.4);
            // The bowl follows the flame, whose base at y - 96 lies below the rim at y - 104, and
            // so hides it.
            pen.Cel(Smooth(Sharp(x - 58, y - 104), Sharp(x + 58, y - 104), (x + 36, y - 66), (x - 36, y - 66)), Hex(0x6A6478), 5, 8);
            pen.Glow(x, y - 110, 300, Hex(0xFF9A3A).Fade(.5));
        }
    }
}
