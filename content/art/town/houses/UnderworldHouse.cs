/*
 * Paints a rocky mound with a glowing cave mouth, a horned skull above it and a fire bowl on each
 * side. Draw sets the mound first, scatters boulders over it, then calls DrawMouth, so the hole
 * cuts across both. The skull follows and may overlap the arch. DrawMouth confines its fire and
 * stairs to the opening, but at night lets a second glow fall outside.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A crack in the ground with a doorbell.</summary>
sealed class UnderworldHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (3730, 650, .76);

    public override SKRect Box => new(-234, -249, 234, 121);

    static readonly SKColor Rock = Hex(0x6E4A54);

    public override void Draw(Pen pen)
    {
        pen.GroundShadow(16, 12, 220, 46, .55);
        pen.Cel(Polygon(3, 4, (-196, 14, 0, 18), (-186, -70, -6, 22), (-128, -150, -6, 22), (-58, -176, 0, 20), (0, -150, 6, 20), (62, -186, 0, 20), (134, -148, -6, 22),
            (188, -66, -6, 22), (200, 14, 0, 18)), Rock, 6, 24);
        // The last number seeds the outline and also picks the tint: 2 and 4 mix in the redder
        // tone, 1 and 5 the violet one. Changing a seed may therefore change the colour.
        foreach (var (x, y, width, seed) in new[] { (-150, 6, 84, 1), (150, 8, 88, 2), (-118, -88, 66, 4), (120, -84, 70, 5) })
            pen.Cel(Polygon(seed, 2.5, (x - width * .5, y, 0, 12), (x - width * .4, y - width * .5, 0, 12), (x, y - width * .7, 0, 14), (x + width * .44, y - width * .46, 0, 12),
                (x + width * .5, y + 3, 0, 12)), Rock.Mix(seed % 2 == 0 ? Hex(0x8A5A5E) : Hex(0x54405A), .5), 4.4, 9);
        DrawMouth(pen);
        pen.Thing(Things.HornedSkull, 0, -172, 142);
        foreach (int side in Sides)
        {
            // The local origin moves with side but its contents are not mirrored, so both bowls
            // have the smaller flames at -10 and 11.
            pen.At(side * 112, -18, () =>
            {
                pen.Cel(Polygon(4, .8, (-12, 18), (-9, -44), (9, -44), (12, 18)), Hex(0x4A3A44), 4.6, 4);
                pen.Cel(Smooth((-24, -46), (24, -46), (15, -28), (-15, -28)), Hex(0x4A3A44), 4.6, 4);
                pen.Flame(0, -46, 1.25);
                pen.Flame(-10, -44, .8);
                pen.Flame(11, -44, .74);
                pen.Glow(0, -70, pen.Light.IsNight ? 150 : 84, Hex(0xFF7A2A).Fade(.5));
            });
        }
    }

    static void DrawMouth(Pen pen)
    {
        var mouth = Smooth((-86, 20), (-88, -44), (-58, -92), (0, -108), (58, -92), (88, -44), (86, 20));
        pen.Ink(mouth, 6);
        pen.FillUnlit(mouth, Hex(0x2A0A12));
        pen.Clip(mouth, () =>
        {
            // A glow of radius 170 is far wider than the mouth, whose half width is 88, so it has
            // to stay inside the clip.
            pen.Glow(0, 30, 170, Hex(0xFF5A22).Fade(.95), .8);
            pen.Glow(0, 30, 90, Hex(0xFFC04A).Fade(.8), .7);
            for (int i = 0; i < 4; i++) // stairs down
            {
                // Stairs shrink and climb to look farther away: half goes 78, 65, 52, 39 and y
                // goes 16, 0, -16, -32.
                double half = 78 - i * 13, y = 16 - i * 16;
                pen.Unlit(() =>
                {
                    // The divisor must stay 4.0, as whole-number division would give 0 throughout.
                    // The mix runs 0, .25, .5, .75, so deeper steps are darker.
                    pen.Fill(Polygon(i, 1, (-half, y), (half, y), (half - 5, y - 12), (-half + 5, y - 12)), Hex(0x7A2A20).Mix(Hex(0x2A0A12), i / 4.0));
                    // This thin strip is the lit edge in the step's top 3 units, fading from .8 to
                    // .35 with depth.
                    pen.Fill(Polygon(i, 0, (-half + 5, y - 12), (half - 5, y - 12), (half - 5, y - 9), (-half + 5, y - 9)), Hex(0xFFA04A).Fade(.8 - i * .15));
                });
            }
        });
        if (pen.Light.IsNight) pen.Glow(0, 10, 240, Hex(0xFF5A22).Fade(.4), .6);
    }
}
