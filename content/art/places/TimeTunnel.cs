/*
 * Paints a battle background as a tunnel of nested rings with drifting clocks and hourglasses, and
 * a great dial as the ground. Draw works from the outermost ring inwards, scatters the timepieces
 * on a spiral, and calls DrawDial last so that the ground covers whatever reaches into it.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Where the time machine's quests are fought: a whirl of yesterdays, with the clocks that got lost in it.</summary>
sealed class TimeTunnel : Place
{
    const int Rings = 11, Clocks = 16;

    static readonly SKColor Far = Hex(0xFFE8B0), Middle = Hex(0x8A5CD0), Near = Hex(0x241448), Brass = Hex(0xC8924A), Face = Hex(0xE8D8B0);

    public override IEnumerable<string> Names => ["22"];

    public override SKSizeI Size => Halls.Size;

    public override void Draw(Pen pen, string name)
    {
        double x = Size.Width / 2.0, y = Size.Height * .38;
        pen.Fill(RoundBox(0, 0, Size.Width, Size.Height, 0), Near);
        // Counting down matters: each smaller ring lies on the larger one before it.
        for (int ring = Rings; ring > 0; ring--)
        {
            double depth = (double)ring / Rings;
            // The square packs the rings tightly near the centre: the radius is about 72 for ring
            // 1, 349 for ring 5 and 1460 for ring 11.
            double radius = 60 + 1400 * depth * depth;
            // Both branches give Middle at a depth of .4, so the colour has no jump there.
            var colour = depth < .4 ? Far.Mix(Middle, depth / .4) : Middle.Mix(Near, (depth - .4) / .7);
            pen.Cel(Blob(x + Math.Cos(ring) * radius * .05, y + Math.Sin(ring) * radius * .05, radius, radius * .72, ring, .06, 14), colour, 2 + 4 * depth, 6 + 20 * depth);
        }
        pen.Glow(x, y, 420, Far.Fade(.6));
        for (int i = 0; i < Clocks; i++)
        {
            // 2.4 radians is close to the golden angle, so successive pieces land far apart
            // instead of lining up in spokes.
            double reach = 220 + i * 62, angle = i * 2.4;
            // The tilt stays between -40 and 39: for i = 3, 111 % 80 is 31, less 40 gives -9.
            pen.Thing(i % 3 == 0 ? Things.Hourglass : Things.Clock, x + Math.Cos(angle) * reach, y + Math.Sin(angle) * reach * .45, 50 + i * 11, i * 37 % 80 - 40);
        }
        DrawDial(pen, x, Size.Height * .92);
    }

    /// <summary>The fighters stand on the face of a fallen tower clock.</summary>
    static void DrawDial(Pen pen, double x, double y)
    {
        pen.Cel(Oval(x, y + 30, 1150, 300), Brass, 8, 24);
        pen.Cel(Oval(x, y, 1080, 260), Face, 6, 18);
        for (int hour = 0; hour < 12; hour++)
        {
            // Twelve marks 30 degrees apart, starting at the right. The smaller factors for y
            // flatten the circle like the face.
            var (sin, cos) = Math.SinCos(hour * Math.PI / 6);
            pen.Line(Near.Fade(.7), 14, (x + cos * 900, y + sin * 212), (x + cos * 1030, y + sin * 246));
        }
        pen.Line(Near, 20, (x - 420, y - 110), (x, y), (x + 720, y - 90));
        // The hub hides the bend where the two hands meet.
        pen.Cel(Oval(x, y, 60, 24), Brass, 6, 6);
    }
}
