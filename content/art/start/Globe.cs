/*
 * Paints the separate layers of a globe that turns: the sea, a long strip of lands, the glass with
 * its grid and shine, the stand with its ring, and a dragon. Sea, glass and stand share one square
 * of twice Radius, so they fit when laid at the same position; the strip has the same height but
 * its own width. Mountain, Serpent and Stand are public and keep no state, so other painters can
 * call them with their own pen.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The globe of the world selection, in layers from back to front. The lands are one long picture that slides behind the glass; the tenant is a dragon on top.</summary>
[Draws("globe")]
sealed class Globe : ListedPainter
{
    const double Radius = 312, LandsWidth = 1900;

    public Globe()
    {
        // With a Radius of 312 the ball is a square of 624, and each layer that has to cover it
        // takes its size from here.
        var ball = new SKSizeI((int)(2 * Radius), (int)(2 * Radius));
        Add("sea", ball, Sea);
        Add("lands", new((int)LandsWidth, ball.Height), Lands);
        Add("glass", ball, Glass);
        // The stand reaches far below the ball. Its ground shadow is centred 160 under the square
        // and is 50 high from there, which uses up the 210 of the last number; moving the feet
        // down means raising it.
        Add("stand", ball, Stand, overflow: new(70, 70, 70, 210));
        Add("tenant", new(520, 440), pen => Bestiary.Create("dragon", 8).DrawIn(pen.Canvas, new SKRect(8, 8, 512, 432)));
    }

    static Shape Ball => Oval(Radius, Radius, Radius, Radius);

    static void Sea(Pen pen)
    {
        // The light sits up and left of the centre, at about (206, 193). The farthest point of the
        // rim is 471 away from it and the gradient ends at 468, so Clamp fills the last sliver at
        // the lower right with the darkest colour.
        using var shader = SKShader.CreateRadialGradient(new SKPoint((float)(Radius * .66), (float)(Radius * .62)), (float)Radius * 1.5f,
            [Hex(0xBFEAE6), Hex(0x5FB6C4), Hex(0x2E7FA0), Hex(0x1E4E78)], [0, .30f, .66f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        pen.Canvas.DrawCircle((float)Radius, (float)Radius, (float)Radius, paint);
    }

    /// <summary>The Americas at a quarter, Europe past the middle, and everybody else beyond.</summary>
    static void Lands(Pen pen)
    {
        // Coast points are fractions of Radius around the centre given first: (-.62, -.40) around
        // (470, 300) becomes about (277, 175). The coasts run from x 277 to 1654, which leaves
        // both ends of the strip of 1900 without land.
        Land(470, 300, Hex(0x8FB450), (-.62, -.40), (-.28, -.64), (.10, -.56), (.20, -.30), (.02, -.14), (.10, .02), (-.14, .14), (-.48, .00));
        Land(560, 420, Hex(0xD9B75E), (-.22, .04), (.10, -.02), (.26, .16), (.14, .46), (-.02, .62), (-.22, .40));
        Land(1090, 300, Hex(0x7DAA44), (-.52, -.36), (-.18, -.62), (.20, -.58), (.52, -.40), (.46, -.12), (.20, -.10), (.06, .06), (-.16, -.04), (-.30, -.18));
        Land(1080, 430, Hex(0xC9A24A), (-.28, -.08), (.10, -.06), (.30, .12), (.16, .42), (-.04, .58), (-.20, .30), (-.34, .10));
        Land(1430, 290, Hex(0x8FB450), (-.40, -.30), (-.02, -.54), (.40, -.40), (.50, -.10), (.22, .10), (-.06, .20), (-.34, .02));
        Land(1560, 500, Hex(0xD9B75E), (-.24, -.10), (.12, -.16), (.30, .04), (.12, .22), (-.20, .16));
        // The decimals in the first tuple make the whole array one of doubles. The trees below
        // stay whole numbers because x is also handed to pen.Tree as its last argument.
        foreach (var (x, y, size) in new[] { (400.0, 230.0, 1.0), (450, 204, .8), (1120, 190, 1.1), (1170, 214, .9), (1440, 216, 1), (1090, 520, .9) }) Mountain(pen, x, y, size);
        foreach (var (x, y) in new[] { (520, 300), (360, 290), (590, 500), (1010, 260), (1230, 250), (1500, 300), (1580, 510) }) pen.At(x, y, 0, .36, .36, () => pen.Tree(0, 20, 1, x));
        Serpent(pen, 790, 330, .8);
        foreach (var (x, y, flag) in new[] { (470.0, 290.0, "regionam"), (1102, 300, "regioneu"), (1410, 330, "xx") }) Pin(pen, x, y, flag);

        void Land(double x, double y, SKColor colour, params (double X, double Y)[] coast)
        {
            var land = Smooth([.. coast.Select(point => new Knot(x + point.X * Radius, y + point.Y * Radius))]);
            // The shadow is the coast itself, moved by (4, 9), and has to be filled before the
            // land that covers most of it.
            pen.At(4, 9, () => pen.Fill(land, Hex(0x123A5A).Fade(.45)));
            pen.Cel(land, colour, 5, Radius * .05);
        }
    }

    public static void Mountain(Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () =>
    {
        pen.Cel(Polygon(2, .6, (-30, 14, 0, 4), (0, -32, 0, 5), (30, 14, 0, 4)), Stone, 4, 6);
        // The snow shares the peak with the rock, and its outer corners lie on the slopes: at y
        // -15 the right slope has reached x 11.
        pen.Fill(Polygon(2, .4, (-11, -15, 0, 3), (0, -32, 0, 3), (11, -15, 0, 3), (3, -9, 0, 3), (-4, -14, 0, 3)), SKColors.White);
    });

    /// <summary>The sea has opinions too.</summary>
    public static void Serpent(Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () =>
    {
        var skin = Hex(0x7A5AA0);
        // Each hump ends where the next begins: the first runs from -24 to 28, the second from 28
        // to 80. They are drawn from the tail forward, so that at the joins the hump nearer the
        // head lies on top, and the head follows last.
        for (int i = 2; i >= 0; i--)
            pen.Cel(Smooth((i * 52 - 24, 10), (i * 52 - 18, -22), (i * 52 + 2, -32), (i * 52 + 22, -22), (i * 52 + 28, 10), (i * 52 + 12, 10), (i * 52 + 2, -8), (i * 52 - 8, 10)), skin, 4.6, 5);
        pen.Cel(Smooth((-44, 10), (-50, -34), (-74, -52), (-92, -40), (-84, -24), (-64, -22), (-62, 10)), skin, 4.6, 5);
        pen.Dot(-74, -39, 4.6, 5, SKColors.White);
        pen.Dot(-75, -38, 2.4, 3, Ink);
        for (int i = 0; i < 3; i++) pen.Stroke(Curve(false, (-70 + i * 58, 16), (-52 + i * 58, 12), (-34 + i * 58, 16)), 4, SKColors.White.Fade(.7));
    });

    static void Pin(Pen pen, double x, double y, string flag)
    {
        pen.GroundShadow(x + 10, y, 26, 8, .5);
        // The pole is drawn twice, 10 wide in ink and 4.6 wide in wood, which leaves an outline of
        // 2.7 on each side. Its top leans 2 to the left, and flag and knob are placed to match.
        pen.Line(Ink, 10, (x, y), (x - 2, y - 96));
        pen.Line(Hex(0xD8B07A), 4.6, (x, y), (x - 2, y - 96));
        Flags.Hang(pen, flag, x, y - 98, 84, 54);
        pen.Cel(Blob(x - 2, y - 102, 8, 8, 1, .02), Gold, 3.6, 3);
    }

    static void Glass(Pen pen)
    {
        var ball = Ball;
        pen.Clip(ball, () =>
        {
            // The grid is tilted by -20 around the centre of the ball. Stand tilts its ring by the
            // same angle, so changing one alone would set the poles beside their studs.
            pen.At(Radius, Radius, -20, 1, 1, () =>
            {
                foreach (double part in (double[])[.25, .62, .92]) pen.Stroke(Oval(0, 0, Radius * part, Radius), 3.4, Hex(0xFFF6DC).Fade(.28));
                foreach (double part in (double[])[-.6, -.3, 0, .3, .6])
                {
                    // Half the width of the ball at this height, by Pythagoras. For part .6 it is
                    // .8 of Radius, about 250, so the line ends on the rim; between its ends it
                    // sags by .12 of Radius to look round.
                    double half = Math.Sqrt(1 - part * part) * Radius;
                    double y = part * Radius;
                    pen.Stroke(Curve(false, (-half, y), (-half * .5, y + Radius * .09), (0, y + Radius * .12), (half * .5, y + Radius * .09), (half, y)), 3.4, Hex(0xFFF6DC).Fade(.28));
                }
            });
            pen.Band(ball, -Radius * .10, -Radius * .13, Hex(0x0E1E4A).Fade(.34));
            pen.Glow(Radius * .58, Radius * .50, Radius * .42, SKColors.White.Fade(.42), .7, SKBlendMode.SrcOver);
        });
        // The outline comes after the clip has ended, because inside it the outer half of the
        // stroke would be cut away.
        pen.Stroke(ball, 7, Ink);
    }

    public static void Stand(Pen pen)
    {
        const double Middle = Radius, Foot = Radius * 2;
        pen.GroundShadow(Middle + 30, Foot + 160, Radius, 50, .7);
        foreach (int side in Sides)
            pen.Cel(Strip(54, 34, (Middle + side * 20, Foot + 70), (Middle + side * Radius * .42, Foot + 106), (Middle + side * Radius * .70, Foot + 154)), Hex(0x8A5730), 6, 11);
        pen.Cel(Polygon(3, 1, (Middle - 34, Foot + 6, 0, 9), (Middle + 34, Foot + 6, 0, 9), (Middle + 26, Foot + 50, -6, 14), (Middle + 46, Foot + 88, 0, 14), (Middle, Foot + 112, 0, 14),
            (Middle - 46, Foot + 88, 0, 14), (Middle - 26, Foot + 50, -6, 14)), Hex(0xA06A3C), 6, 12);
        foreach (int side in Sides) pen.Cel(Blob(Middle + side * Radius * .72, Foot + 160, 26, 22, 2, .03), Gold, 5, 6);
        // The ring comes after legs and column and covers their upper ends. Its gold starts about
        // 336 from the centre, so a gap of some 24 stays open around the ball of 312.
        pen.At(Middle, Middle, -20, 1, 1, () =>
        {
            var ring = Oval(0, 0, Radius * 1.13, Radius * 1.13);
            // Four strokes on one path, from wide to narrow, build the ring: each leaves the edges
            // of the one before visible. The ink is moved by (3, 6) and so shows more on one side,
            // like a shadow.
            pen.At(3, 6, () => pen.Stroke(ring, 44, Ink));
            pen.Stroke(ring, 33, DarkGold);
            pen.Stroke(ring, 20, Gold);
            pen.Stroke(ring, 5, Hex(0xFFEFA8).Fade(.7));
            for (int i = 0; i < 36; i++)
            {
                // A mark for each ten degrees, from 342 to 363 away from the centre, which stays
                // within the gold band.
                var (sin, cos) = Math.SinCos(i * Math.Tau / 36);
                pen.Line(Hex(0x7A4A10), 4, (cos * Radius * 1.095, sin * Radius * 1.095), (cos * Radius * 1.165, sin * Radius * 1.165));
            }
            foreach (int side in Sides) pen.Cel(Blob(0, side * Radius * 1.12, 23, 23, 1, .02), Hex(0xE8C25A), 5, 6);
        });
    }
}
