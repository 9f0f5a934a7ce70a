/*
 * Paints the arena from back to front, each step covering part of the one before. Draw lays the
 * shadow, then the seats, the outer wall over their front, the gatehouse, the flags and at night a
 * glow. Wall is shared: DrawWall paints it and hangs arches and ledges on it, and Draw reads its
 * rim for the flags. A point on it is Wall[u, v], with u running from left to right and v from the
 * foot at 0 to the rim at 1.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A round theatre with an audience that never goes home.</summary>
sealed class ArenaHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (2040, 628, .74);

    public override SKRect Box => new(-215, -221, 256, 81);

    const double Radius = 206, Flatness = .34;

    static readonly SKColor Sandstone = Hex(0xDCC497);
    static readonly Surface Wall = Towers.Cylinder(Radius, Radius * .97, 128, 51, flatness: Flatness);

    public override void Draw(Pen pen)
    {
        pen.GroundShadow(24, 20, 270, 70, .5);
        DrawSeats(pen);
        DrawWall(pen);
        DrawGatehouse(pen);
        for (int i = 0; i < 6; i++)
        {
            // The six flags run from u = .03 to .03 + 5 * .188 = .97, which leaves the same margin
            // at both ends.
            var rim = Wall[.03 + i * .188, 1];
            pen.Flag(rim.X, rim.Y + 6, (i % 3) switch { 0 => Brick, 1 => Gold, _ => Sea }, .92);
        }
        if (pen.Light.IsNight) pen.Glow(0, -130, 230, Hex(0xFFAE4A).Fade(.45), .5);
    }

    static void DrawSeats(Pen pen)
    {
        const int Tiers = 4, Guests = 44;
        var top = Blob(0, -128, Radius * .97, Radius * Flatness * .97, 1, .004, 14);
        pen.Ink(top, 5.5);
        pen.Fill(top, Sandstone.Light(.3));
        for (int i = 0; i < Tiers; i++)
        {
            // Each tier is smaller and 9 lower than the last, so the bowl has to be painted from
            // the outside in. The parts are .88, .75, .62 and .49; the last is the arena floor and
            // gets no guests.
            double part = .88 - i * .13, down = i * 9 - 128;
            var tier = Blob(0, down + 4, Radius * part, Radius * part * Flatness, 1, .003, 14);
            pen.Stroke(tier, 3, Ink.Fade(.6));
            pen.Fill(tier, i == Tiers - 1 ? Hex(0xEBCB84) : i % 2 == 0 ? Hex(0xB98B5C) : Hex(0xD6B07A));
            if (i == Tiers - 1) continue;
            var dice = new Dice(i + 3);
            for (int guest = 0; guest < Guests; guest++)
            {
                // The angle runs from pi to two pi, where the sine is negative and y points down,
                // so guests sit only on the far half. The near half lies behind the wall that is
                // painted later.
                double angle = Math.PI + dice.Next() * Math.PI;
                double x = Math.Cos(angle) * Radius * (part - .06);
                double y = down + 2 + Math.Sin(angle) * Radius * (part - .06) * Flatness;
                pen.Dot(x, y, 4.6, 5, dice.Pick(Brick, Gold, Sea, Hex(0xF4E4C8), Hex(0x6B4E8A)));
                pen.Dot(x, y - 5, 3.2, 3.2, Hex(0xF0C39A));
            }
        }
        pen.Band(top, 14, 14, Hex(0x2A1838).Fade(.4));
    }

    static void DrawWall(Pen pen)
    {
        const int Arches = 9, LedgeSteps = 16;
        var ring = Wall.Region(0, 0, 1, 1, 1.5, 5);
        pen.Ink(ring, 5.5);
        pen.GradientDown(ring, Sandstone.Light(.7), Sandstone, Sandstone.Shade(.3));
        pen.Stones(Wall, Sandstone.Mix(Stone, .5), 7, 24, .22);
        for (int i = 0; i < Arches; i++)
        {
            if (i == Arches / 2) continue; // the gatehouse
            // Arch 0 stands at u = .07, arch 8 at .93, and the skipped arch 4 at exactly .5.
            double u = .07 + i * .1075;
            // Arches narrow towards the sides, where the round wall turns away. At u = .07 the
            // cosine is only .22, so the floor of .34 applies and keeps the lower arch 10.5 wide.
            double narrow = Math.Max(.34, Math.Cos((u - .5) * Math.PI));
            Arch(Wall[u, .10], 31 * narrow, 46, i);
            Arch(Wall[u, .56], 27 * narrow, 32, i);
        }
        foreach (double v in (ReadOnlySpan<double>)[.50, .95])
        {
            var points = new Knot[LedgeSteps + 1];
            // The cast matters: whole-number division would put all points but the last at u = 0.
            for (int i = 0; i <= LedgeSteps; i++) points[i] = Wall[i / (double)LedgeSteps, v];
            using var ledge = Curve(false, points);
            // The dark stroke is 6 wider and sits 2 lower, so it shows 1 above the ledge and 5
            // below it.
            pen.At(0, 2, () => pen.Stroke(ledge, 15, Ink));
            pen.Stroke(ledge, 9, Sandstone.Light(.7));
        }
        pen.Rounding(ring, .9);

        void Arch(SKPoint foot, double width, double height, int seed)
        {
            double left = foot.X - width / 2, right = foot.X + width / 2;
            var opening = Polygon(seed, .8, (left, foot.Y), (left, foot.Y - height * .62, -3), (foot.X, foot.Y - height, -3, 12), (right, foot.Y - height * .62), (right, foot.Y));
            pen.Ink(opening, 3);
            if (pen.Light.IsNight) pen.FillUnlit(opening, Hex(0xE8883A));
            else pen.GradientDown(opening, Hex(0x3A2230), Hex(0x7A4A3A));
            pen.Band(opening, -5, 0, Sandstone.Light(.2).Fade(.9));
        }
    }

    static void DrawGatehouse(Pen pen) => pen.At(0, 66, () =>
    {
        var front = new Surface((u, v) => new Knot(-52 + u * 104, -v * 148), 5);
        pen.Wall(front, Hex(0xE3CFA2), 5.5, 3);
        pen.Stones(front, Stone, 7, 5, .3);
        pen.Cel(Polygon(2, 1, (-66, -144), (0, -196, -4), (66, -144)), Brick, 5.5, 9);
        var gate = Polygon(3, .8, (-31, 0), (-31, -54, -6), (0, -86, -6, 16), (31, -54), (31, 0));
        pen.Ink(gate, 5);
        pen.GradientDown(gate, Hex(0x20131F), pen.Light.IsNight ? Hex(0xD8722E) : Hex(0x6A4032));
        pen.Clip(gate, () =>
        {
            // The bars stop at -40 while the gate reaches down to 0, so the grille hangs half
            // raised. The clip trims their upper ends to the arch.
            for (int i = -1; i <= 1; i++) pen.Stroke(Curve(false, (i * 15, -90), (i * 15, -40)), 5, Hex(0x8C98AA));
            pen.Stroke(Curve(false, (-30, -52), (30, -52)), 5, Hex(0x8C98AA));
        });
        pen.Thing(Things.Swords, 0, -118, 64);
    });
}
