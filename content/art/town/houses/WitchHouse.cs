/*
 * Paints a round hut under a huge bent hat, with a dead tree, a bubbling cauldron, pumpkins and
 * mushrooms. Tree and chimney go first to stay behind the wall. The hat is built in layers, brim,
 * cone, band, buckle and patch, each partly covering the one before. Night recolours the chimney's
 * last argument and adds a green glow at the cauldron.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The roof is a huge old hat.</summary>
sealed class WitchHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (240, 990, .88);

    public override SKRect Box => new(-211, -382, 234, 82);

    public override void Draw(Pen pen)
    {
        pen.GroundShadow(20, 6, 190, 36, .5);
        pen.DeadTree(-128, 4, 1, 2);
        pen.Chimney(96, -118, 28, 132, Hex(0x8A8496), true, pen.Light.IsNight ? Hex(0x5E9A4A) : Hex(0xB6DE8C));
        var wall = Hex(0xB9AE8C);
        pen.Tower(0, 0, 86, 98, 120, wall, 91, -6, 5, 8);
        // This surface must repeat the tower's measures so that door and window sit on the painted
        // wall. The tower's 5 has no counterpart here, and the final 8 is shared.
        var face = Towers.Cylinder(86, 98, 120, 91, -6, 8);
        pen.Door(face, .40, 56, 86, Hex(0x4A3A5E));
        pen.Window(face, .72, .36, 40, 44, lit: Hex(0xB6F06A));
        var brim = Smooth((-168, -112), (-120, -134), (0, -142), (124, -136), (172, -124), (150, -94), (70, -72), (0, -66), (-84, -74), (-150, -90));
        pen.Cel(brim, Hex(0x4B3C70), 6, 13);
        pen.Hat(-6, -108, 104, 214, Hex(0x4F3F78), 92, -74, 9);
        var band = Smooth((-110, -112), (-98, -142), (0, -120), (90, -142), (100, -114), (0, -84));
        pen.Cel(band, Hex(0xC2502E), 4.6, 6);
        pen.Cel(RoundBox(-24, -124, 44, 38, 6), Gold, 5, 6);
        // The inner box is set in by 11 and 10 and takes the cone's own colour, so the gold looks
        // like an open buckle. Recolour the hat and this must change too.
        pen.Cel(RoundBox(-13, -114, 22, 18, 3), Hex(0x4F3F78), 3.4, 0);
        pen.At(-34, -196, () => // a patch
        {
            pen.Cel(Polygon(2, 1, (-20, -16), (18, -20), (22, 16), (-16, 20)), Hex(0x8A7A4E), 3.4, 4);
            foreach (var (x, y) in new[] { (-14, -22), (0, -24), (14, -25), (-10, 24), (6, 23) }) pen.Stroke(Curve(false, (x, y - 4), (x + 1, y + 6)), 3, Ink);
        });
        pen.Thing(Things.Cauldron, 112, -24, 86);
        pen.Flame(112, 18, .5);
        if (pen.Light.IsNight) pen.Glow(112, -40, 150, Hex(0x8CE04A).Fade(.5));
        pen.Pumpkin(-74, 10, 1);
        pen.Pumpkin(-102, 18, .7);
        pen.Thing(Things.Mushroom, 160, -4, 45);
        pen.Thing(Things.Mushroom, 182, 2, 32);
    }
}
