/*
 * Registers the parts of the result and level-up screens: each name gets a canvas size, a drawing
 * callback and, where the drawing or its outline reaches past the canvas, an overflow. The ribbon,
 * wreath, window, laurel and shield are drawn around an origin and need pen.At to bring it into
 * place, while the rays, disc and progress bar count from the top left corner. The glory and the
 * disc share the rays, the wreath and the window's laurel share the leaves. Nothing is kept
 * between drawings.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What surrounds a new level or an unlocked feature: rays, wreaths, stars and ribbons.</summary>
[Draws("result", "levelup")]
sealed class Festivity : ListedPainter
{
    public Festivity()
    {
        Add("result/rays", new(1600, 1600), DrawGlory);
        Add("levelup/star", new(128, 128), pen => pen.At(64, 66, () => pen.Star(58, Hex(0xFFD23A), 6)), overflow: AllRound(12));
        Add("levelup/frame", new(960, 900), pen => pen.At(480, 490, () => DrawWreath(pen, 268)), overflow: AllRound(40));
        Add("levelup/disc", new(520, 520), pen => DrawDisc(pen, 260));
        Add("levelup/shield", new(320, 300), pen => pen.At(160, 144, () => DrawShield(pen)), overflow: AllRound(16));
        Add("levelup/progress", new(1000, 56), DrawProgress);
        // The box fills the canvas, so the blur spills outside; without the overflow it would be
        // cut off straight.
        Add("levelup/progressglow", new(1000, 56), pen => pen.Blur(RoundBox(0, 0, 1000, 56, 28), Hex(0xFFE27A).Fade(.9), 12), overflow: AllRound(30));
        Add("levelup/window", new(490, 490), pen => pen.Fill(RoundBox(0, 0, 490, 490, 60), SKColors.White));
        // 245 is half the 490 of "levelup/window". The frame's inner edge lies at 245 - 4 = 241,
        // so with both centred alike it covers the outermost 4 units of the window.
        Add("levelup/window/frame", new(960, 760), pen => pen.At(480, 380, () => DrawWindow(pen, 245)), overflow: AllRound(60));
        Add("levelup/window/laurel", new(960, 760), pen => pen.At(480, 380, () =>
        {
            // 245 * 1.52 is about 372, just beyond the frame's rounded corners, which reach about
            // 363 from the centre.
            foreach (int side in Sides) DrawLaurel(pen, 245 * 1.52, side);
        }), overflow: AllRound(60));
        Add("levelup/ribbon", new(900, 160), pen => pen.At(450, 8, () => DrawRibbon(pen, 0, Brick, 350)), overflow: AllRound(20));
    }

    /// <summary>Golden rays from a warm glow; paler ones would look grey on the dark veil.</summary>
    static void DrawGlory(Pen pen)
    {
        pen.Glow(800, 800, 720, Hex(0xFF9A2A).Fade(.7), blend: SKBlendMode.SrcOver);
        DrawRays(pen, 800, Hex(0xFFD04A), .8);
    }

    internal static void DrawRays(Pen pen, double radius, SKColor colour, double strength)
    {
        const int Count = 18;
        // Centre and reach both equal the radius, so the rays need a square of twice that: 1600
        // for 800, 520 for 260. The colour fades to nothing at the rim, which hides the straight
        // outer ends of the triangles.
        using var shader = SKShader.CreateRadialGradient(new SKPoint((float)radius, (float)radius), (float)radius,
            [colour.Fade(strength), colour.Fade(strength * .5), colour.Fade(0)], [0, .5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        for (int i = 0; i < Count; i++)
        {
            // Rays stand 20° apart and are 11° wide (180 / 18 * .55 to either side), which leaves
            // gaps of 9°.
            double middle = i * Math.Tau / Count + .1, half = Math.PI / Count * .55;
            using var ray = Polygon(1, 0, (radius, radius, 0, 0), (radius + Math.Cos(middle - half) * radius, radius + Math.Sin(middle - half) * radius, 0, 0),
                (radius + Math.Cos(middle + half) * radius, radius + Math.Sin(middle + half) * radius, 0, 0)).Path;
            pen.Canvas.DrawPath(ray, paint);
        }
    }

    /// <summary>The sky behind a celebrated face.</summary>
    static void DrawDisc(Pen pen, double radius)
    {
        // The light sits above the middle and reaches 1.3 radii, so the darkest blue falls on the
        // lowest point: 182 + 338 = 520 for a radius of 260.
        using var shader = SKShader.CreateRadialGradient(new SKPoint((float)radius, (float)(radius * .7)), (float)(radius * 1.3),
            [Hex(0xA6DCF2), Hex(0x4E9CCB), Hex(0x2A5F94)], [0, .55f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        pen.Canvas.Save();
        pen.Canvas.ClipPath(Oval(radius, radius, radius, radius).Path, antialias: true);
        pen.Canvas.DrawRect(0, 0, (float)radius * 2, (float)radius * 2, paint);
        DrawRays(pen, radius, Hex(0xFFFFFF), .4);
        pen.Canvas.Restore();
    }

    /// <summary>Empty: the word on it is translated.</summary>
    static void DrawRibbon(Pen pen, double y, SKColor colour, double half = 150)
    {
        const double Height = 124;
        // The tails come first, so that the cloth painted after the loop hides their inner ends.
        // They hang 14 lower than the cloth, and the dark wedge closes that step like a fold.
        foreach (int side in Sides)
        {
            double edge = side * half;
            pen.Cel(Polygon(side + 4, .8, (edge - side * 34, y + 14, 0, 4), (edge + side * 60, y + 17, 0, 5), (edge + side * 32, y + Height * .5 + 15, 0, 4),
                (edge + side * 62, y + Height + 14, 0, 5), (edge - side * 34, y + Height + 14, 0, 4)), colour.Shade(.8), 5.5, 6);
            pen.Fill(Polygon(1, 0, (edge - side * 4, y + Height, 0, 1), (edge - side * 34, y + Height, 0, 1), (edge - side * 32, y + Height + 14, 0, 1)), Ink);
        }
        var cloth = Polygon(3, .6, (-half, y + 3, 5, 7), (half, y + 3, 0, 7), (half, y + Height, -5, 7), (-half, y + Height, 0, 7));
        pen.Cel(cloth, colour, 6, 8);
        pen.Clip(cloth, () =>
        {
            foreach (double line in (ReadOnlySpan<double>)[y + 13, y + Height - 12]) pen.Stroke(Curve(false, (-half, line + 1), (0, line - 4), (half, line + 1)), 3.6, Gold.Fade(.9));
        });
    }

    /// <summary>The golden ring for the portrait with its laurel and five stars; the middle stays open.</summary>
    static void DrawWreath(Pen pen, double radius)
    {
        foreach (int side in Sides) DrawLaurel(pen, radius * 1.32, side);
        // The outlines differ only in their part of the radius and so stay parallel. For 268 the
        // ring runs from about 241 to 295.
        Shape Disc(double part) => Blob(0, 0, radius * part, radius * part, 1, .003, 18);
        var ring = Disc(1.10) - Disc(.90);
        pen.Ink(ring, 7);
        pen.Gradient(ring, new SKPoint((float)-radius, (float)-radius), new SKPoint((float)radius, (float)radius), Hex(0xFFF0A8), Gold, DarkGold, Hex(0x8A5A18));
        pen.Stroke(Disc(1.05), 5, Hex(0xFFF6CC).Fade(.85));
        for (int i = 0; i < 24; i++) pen.Cel(Blob(Math.Cos(i * Math.Tau / 24) * radius, Math.Sin(i * Math.Tau / 24) * radius, 7, 7), Gold, 2.6, 2);
        pen.Stroke(Disc(.90), 6, Ink);
    }

    /// <summary>The golden frame of what has just been unveiled; the middle stays open.</summary>
    static void DrawWindow(Pen pen, double half)
    {
        // The corner radius grows with the box, so the band between two boxes keeps its width
        // round the corners.
        Shape Box(double more) => RoundBox(-half - more, -half - more, 2 * (half + more), 2 * (half + more), 56 + more);
        var frame = Box(40) - Box(-4);
        pen.Ink(frame, 7);
        pen.Gradient(frame, new SKPoint((float)-half, (float)-half), new SKPoint((float)half, (float)half), Hex(0xFFF0A8), Gold, DarkGold, Hex(0x8A5A18));
        pen.Stroke(Box(28), 5, Hex(0xFFF6CC).Fade(.85));
        pen.Stroke(Box(-2), 6, Ink);
        foreach (int x in Sides)
            foreach (int y in Sides) pen.Cel(Blob(x * (half - 3), y * (half - 3), 21, 21), Brick, 4, 5);
    }

    static void DrawLaurel(Pen pen, double radius, int side)
    {
        const int Leaves = 11;
        for (int i = 0; i < Leaves; i++)
        {
            double t = i / (Leaves - 1.0);
            // y grows downwards, so π / 2 is the lowest point. On the right (side 1) the leaves
            // climb from 1.41 to -.64, about 37° above the horizontal.
            double angle = Math.PI / 2 - side * (.16 + t * 2.05);
            double size = 1.12 - .40 * t;
            foreach (int edge in Sides)
            {
                // A leaf points up along the circle and leans about 36° off it: outwards for edge
                // 1, in the darker gold, inwards for -1. The factor side mirrors this on the left.
                double turn = (angle - side * Math.PI / 2 + side * edge * .62) * 180 / Math.PI;
                pen.At(Math.Cos(angle) * radius, Math.Sin(angle) * radius, turn, size, size, () =>
                {
                    pen.Cel(Smooth((0, 0), (22, -17), (58, -15), (84, 0), (58, 13), (22, 14)), edge > 0 ? Hex(0xE8B83A) : Hex(0xF6D468), 4.6, 5);
                    pen.Stroke(Curve(false, (6, 0), (40, -1), (74, 0)), 3, Hex(0x9A6A18));
                });
            }
        }
    }

    /// <summary>It carries the new level.</summary>
    static void DrawShield(Pen pen)
    {
        pen.Cel(Polygon(3, .6, (-156, -117, 0, 16), (0, -141, 0, 18), (156, -117, 0, 16), (137, 63, -10, 30), (0, 153, -10, 16), (-137, 63, 0, 30)), Brick, 7, 11);
        pen.Stroke(Polygon(3, .6, (-132, -95, 0, 16), (0, -117, 0, 18), (132, -95, 0, 16), (115, 54, -10, 28), (0, 127, -10, 14), (-115, 54, 0, 28)), 6, Gold);
    }

    static void DrawProgress(Pen pen)
    {
        var bar = RoundBox(0, 0, 1000, 56, 28);
        // The stops .4 and .42 almost coincide, which makes a hard edge of gloss about 22 below
        // the top.
        pen.Gradient(bar, SKPoint.Empty, new SKPoint(0, 56), [Hex(0xFFE9A0), Hex(0xF7C24A), Hex(0xF0B030), Hex(0xC8841C)], [0, .4f, .42f, 1]);
    }
}
