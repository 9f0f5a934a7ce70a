/*
 * Paints a rock with a face, from back to front. The outline and its boulders come first, then the
 * mouth with a stair inside, and then teeth, eyes and torches over them. Only the glow and the
 * stair are clipped to the mouth; the teeth come after the clip so that they can overlap its edge.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A rock that disapproves of visitors.</summary>
sealed class DungeonsHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (330, 640, .72);

    public override SKRect Box => new(-266, -292, 266, 54);

    public override void Draw(Pen pen)
    {
        pen.GroundShadow(20, 10, 220, 44, .5);
        var rock = Hex(0x7E7B8C);
        pen.Cel(Polygon(3, 4, (-196, 8, 0, 18), (-206, -70, -8, 26), (-150, -160, -8, 26), (-96, -176, 0, 20), (-70, -252, -6, 20), (-10, -286, -6, 26), (52, -262, 0, 22),
            (86, -190, 0, 18), (140, -178, -8, 22), (192, -90, -8, 26), (204, 10, 0, 18)), rock, 6, 26);
        foreach (var (x, y, width, seed) in new[] { (-152, -4, 92, 1), (-128, -84, 80, 4), (150, 2, 90, 2), (134, -92, 74, 5), (66, -196, 66, 8), (-72, -196, 60, 7) })
        {
            double height = width * .72;
            // An even seed mixes in the lighter colour and an odd one the darker, so changing a
            // seed alters the shade as well as the outline.
            pen.Cel(Polygon(seed, 2.5, (x - width * .5, y, 0, 12), (x - width * .42, y - height * .7, 0, 12), (x, y - height, 0, 14),
                (x + width * .44, y - height * .66, 0, 12), (x + width * .5, y + 3, 0, 12)), rock.Mix(seed % 2 == 0 ? Hex(0x9C92A6) : Hex(0x6C7286), .5), 4.4, 10);
        }
        var mouth = Smooth((-92, 10), (-98, -60), (-70, -116), (0, -134), (70, -116), (98, -60), (92, 10));
        pen.Ink(mouth, 6);
        pen.FillUnlit(mouth, Hex(0x160E1E));
        pen.Clip(mouth, () =>
        {
            pen.Glow(0, 0, 150, Hex(0xD8452A).Fade(pen.Light.IsNight ? .85 : .6), .8);
            for (int i = 0; i < 4; i++)
            {
                // Steps lie 13 apart and are 14 high, so each overlaps the one above by 1 and no
                // gap shows. Half widths grow from 70 to 106, and the clip cuts the widest to the
                // mouth.
                double w = 70 + i * 12, y = -34 + i * 13;
                // The divisor is 4.0 because whole-number division would give 0 for each step. The
                // shares are 0, .25, .5 and .75, so the stair gets lighter towards the front.
                pen.Fill(Polygon(i, 1, (-w, y), (w, y), (w + 8, y + 14), (-w - 8, y + 14)), Hex(0x3A2A3A).Mix(Hex(0x8A7A86), i / 4.0));
                pen.Fill(Polygon(i, 0, (-w, y), (w, y), (w, y + 3.5), (-w, y + 3.5)), Hex(0xB39AA0).Fade(.8));
            }
        });
        for (int i = 0; i < 6; i++)
        {
            double x = -70 + i * 28;
            // The sine bends the row along the upper lip: the outer teeth start at about -111 and
            // the two in the middle at about -125.
            double y = -112 - Math.Sin((i + .5) / 6 * Math.PI) * 20 + 6;
            double length = i == 0 || i == 5 ? 34 : i == 1 || i == 4 ? 46 : 32;
            pen.Cel(Polygon(i + 5, 1, (x - 13, y, 0, 4), (x + 13, y, 0, 4), (x + 1, y + length, 0, 4)), Hex(0xF1E4C6), 4, 5);
        }
        foreach (int side in Sides) pen.Cel(Polygon(side + 5, 1, (side * 74 - 12, 14, 0, 4), (side * 74 + 12, 14, 0, 4), (side * 72, -30, 0, 4)), Hex(0xF1E4C6), 4, 5);
        foreach (int side in Sides)
        {
            var eye = Smooth((side * 22, -172), (side * 62, -196), (side * 66, -172), (side * 44, -158));
            pen.Ink(eye, 5);
            pen.FillUnlit(eye, Hex(0x2A1420));
            pen.FillUnlit(Blob(side * 46, -173, 12, 10, 3), Hex(0xFFB03A));
            pen.FillUnlit(Blob(side * 44, -172, 4, 8, 3), Hex(0x7A1E12));
            pen.Glow(side * 46, -173, pen.Light.IsNight ? 90 : 46, Hex(0xFF8A2A).Fade(.6));
            // The brow comes last in each pass to cover the top of the eye and part of its glow.
            pen.Cel(Polygon(side + 3, 1.5, (side * 10, -172, 0, 8), (side * 14, -190, 0, 8), (side * 80, -222, 0, 10), (side * 84, -200, 0, 10)), rock.Light(.4), 5, 6);
        }
        pen.Torch(-122, -76, 1);
        pen.Torch(122, -76, 1);
    }
}
