/*
 * Registers the small pictures "dust", "dot", "glow", "star" and "sparkle", each with a size and
 * the code that paints it. The drawing methods work in the pixels of that size, so a middle of 48
 * belongs to the 96 square and one of 16 to the dot's 32. Star and sparkle share a helper that
 * computes the corners around (48, 48).
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Small things that fly over the screens. White or nearly so, because they are coloured when they are thrown.</summary>
[Draws("particle")]
sealed class Specks : ListedPainter
{
    /// <summary>
    /// Counts the registered frames and also divides the wave in DrawSparkle, so the sparkle still
    /// closes at the end when this changes.
    /// </summary>
    public const int SparkleFrames = 10;

    static readonly SKColor gold = Hex(0xFFE58F);

    public Specks()
    {
        var size = new SKSizeI(96, 96);
        Add("dust", size, DrawDust);
        Add("dot", new(32, 32), DrawDot);
        Add("glow", size, pen => pen.Glow(48, 48, 48, SKColors.White, blend: SKBlendMode.SrcOver));
        AddFrames("star", 3, size, DrawStar);
        AddFrames("sparkle", SparkleFrames, size, DrawSparkle);
    }

    static void DrawDust(Pen pen)
    {
        pen.Blur(Puff(48, 50, 34, 30, 4), SKColors.White.Fade(.5), 6);
        pen.Blur(Puff(44, 44, 22, 18, 7), SKColors.White.Fade(.7), 5);
    }

    static void DrawDot(Pen pen)
    {
        pen.Fill(Blob(16, 16, 14, 13, 3, .12), SKColors.White);
        pen.Fill(Blob(18, 20, 10, 8, 3, .12), Hex(0x000000).Fade(.16));
    }

    static void DrawStar(Pen pen, int number)
    {
        pen.Glow(48, 48, 46, gold.Fade(.5), blend: SKBlendMode.SrcOver);
        pen.Fill(Star(number + 3, 34, .46, number * 20), gold);
        pen.Fill(Star(number + 3, 24, .46, number * 20), SKColors.White);
    }

    /// <summary>Opens, turns a little, and closes.</summary>
    static void DrawSparkle(Pen pen, int frame)
    {
        // Half a sine wave: frames 1 and 10 give .16, frames 5 and 6 give .99. The -.5 takes the
        // middle of each step, so neither end shrinks to nothing.
        double open = Math.Sin(Math.PI * (frame - .5) / SparkleFrames);
        pen.Glow(48, 48, 12 + 34 * open, gold.Fade(.7 * open), blend: SKBlendMode.SrcOver);
        pen.Fill(Star(4, 46 * open, .16, frame * 7), SKColors.White);
        // The 45 degrees set these four tips between those of the white star.
        pen.Fill(Star(4, 24 * open, .3, 45 + frame * 7), gold);
    }

    static Shape Star(int points, double radius, double inner, double turn)
    {
        var corners = new Corner[points * 2];
        for (int i = 0; i < corners.Length; i++)
        {
            // Corners lie 180 / points degrees apart, and -90 puts the first at the top. Even
            // corners are tips; odd ones are notches, pulled in to radius * inner.
            double angle = (turn + 180.0 * i / points - 90) * Math.PI / 180;
            double reach = i % 2 == 0 ? radius : radius * inner;
            corners[i] = (48 + Math.Cos(angle) * reach, 48 + Math.Sin(angle) * reach);
        }
        return Polygon(1, 0, corners);
    }
}
