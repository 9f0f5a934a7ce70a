/*
 * Paints a mushroom to live in, from the bottom up. Draw sets the stem with its door and window,
 * DrawGills lays the underside over the stem's top, and DrawCap covers the upper part of the
 * gills. The chimney follows the cap so that it stands on it and not behind it.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Mister Mould lives in his own merchandise.</summary>
sealed class DealerHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (2096, 1352, 1.02);

    public override SKRect Box => new(-191, -444, 197, 46);

    public override void Draw(Pen pen)
    {
        var stem = Hex(0xF0E2C6);
        pen.GroundShadow(20, 8, 200, 42, .5);
        pen.Tower(0, 0, 92, 74, 150, stem, 41, rows: 3, belly: 6);
        // Has the same measures, seed and belly as the painted tower, so door and window follow
        // its curve. Keep both calls in step.
        var face = Towers.Cylinder(92, 74, 150, 41, belly: 6);
        pen.Door(face, .40, 62, 92, Hex(0x7A3A2A));
        pen.Window(face, .74, .34, 42, 44, flowers: true);
        DrawGills(pen);
        DrawCap(pen);
        pen.Chimney(74, -258, 28, 54, Hex(0xB08A6E));
        pen.At(-112, 6, () =>
        {
            pen.Crate(0, 0, 1, 3);
            pen.Thing(Things.MushroomBunch, 0, -54, 62);
        });
        pen.Crate(-150, 16, .86, 5);
        pen.Thing(Things.Mushroom, 118, -18, 62);
        pen.Thing(Things.Mushroom, 150, -6, 44);
        pen.Lantern(-62, -124);
    }

    static void DrawGills(Pen pen)
    {
        var gills = Smooth((-168, -146), (0, -110), (168, -146), (120, -168), (0, -176), (-120, -168));
        pen.Ink(gills, 5);
        pen.Fill(gills, Hex(0xD9BE96));
        pen.Clip(gills, () =>
        {
            // The lines fan out from 8 apart at the top to 19 apart below. They start above the
            // gills and the outermost end at 171, past the tip at 168, so they need the clip.
            for (int i = -9; i <= 9; i++) pen.Stroke(Curve(false, (i * 8, -178), (i * 19, -106)), 3, Hex(0x8A6A4A).Fade(.7));
        });
    }

    static void DrawCap(Pen pen)
    {
        var cap = Smooth((-176, -148), (-162, -208), (-104, -272), (-8, -296), (96, -276), (160, -212), (178, -148), (96, -154), (0, -142), (-96, -154));
        pen.Cel(cap, Hex(0xD0402C), 6.5, 24);
        pen.Clip(cap, () =>
        {
            foreach (var (x, y, radius) in new[] { (-88.0, -214.0, 27.0), (-8, -250, 31), (74, -206, 25), (-30, -180, 19), (128, -170, 18), (-140, -164, 16), (28, -168, 13), (52, -268, 15) })
                pen.Cel(Blob(x, y, radius, radius * .82, (int)x + 200, .05), Hex(0xFFF4DC), 3, 5);
            // Snow comes after the spots to cover them, and inside the clip because the puff is
            // wider than the crown.
            if (pen.Light.HasSnow) pen.Fill(Puff(-10, -286, 120, 40, 4, 11, .6), Hex(0xF7FAFF));
        });
    }
}
