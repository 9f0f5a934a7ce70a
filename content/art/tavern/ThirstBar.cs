/*
 * Registers the pictures that make up a progress bar, each under a name with its size and the
 * function that paints it. Tube and straps have the full size, while the liquids and the stripes
 * are smaller by the inset on each side. The painters work out these sizes again from the same
 * constants, so constructor and painters must keep to one formula. They hold no state, and each
 * draws from 0, 0 in its own picture.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// The long tubes that show thirst for adventure, a journey or a shift of work, and what dresses them. The fills show the full bar; the screen cuts
/// them at their value.
/// </summary>
[Draws("thirst")]
sealed class ThirstBar : ListedPainter
{
    /// <summary>
    /// With an inset of 9 a fill is 1022 wide and 48 high, which leaves an even border of tube
    /// around it when centred.
    /// </summary>
    const int Width = 1040, Height = 66, Inset = 9;

    public ThirstBar()
    {
        SKSizeI whole = new(Width, Height);
        SKSizeI fill = new(Width - Inset * 2, Height - Inset * 2);
        SKSizeI candle = new(90, 120);
        // The gold bands stand 8 past each end and 7 above and below, so the tube needs room
        // outside its size.
        Add("tube", whole, DrawTube, overflow: new(16, 12, 16, 24));
        Add("tavernbar", fill, pen => DrawLiquid(pen, Hex(0xF7B23E), Hex(0xB8641C)));
        Add("adventurebar", fill, pen => DrawLiquid(pen, Hex(0x8CC04A), Hex(0x3F7A2E)));
        Add("workbar", fill, pen => DrawLiquid(pen, Hex(0x6FA8D8), Hex(0x2F5F9A)));
        Add("stripes", fill, DrawStripes);
        // The straps rise 78 above the tube and end 6 below it, within the 84 and 12 allowed here.
        Add("leatherstraps", whole, DrawStraps, overflow: new(0, 84, 0, 12));
        Add("candle", candle, pen => pen.ColdCandle(45, 106, 1.9));
        // Size, place and scale equal those of the candle, so the flame sits on the wick when both
        // pictures are laid on each other.
        Add("flame", candle, pen => pen.CandleFlame(45, 106, 1.9, 22));
        Add("worm", new(110, 70), DrawWorm);
        Add("embers", new(64, 64), pen => pen.Glow(32, 32, 32, Hex(0xFF9A3A).Fade(.9)));
        Add("caption", new(460, 60), DrawCaption, border: new(40, 0, 40, 0), overflow: AllRound(8));
    }

    static void DrawCaption(Pen pen) => pen.Cel(Polygon(6, .6, (0, 0, 0, 8), (460, 0, 0, 8), (452, 60, 0, 10), (8, 60, 0, 10)), Hex(0x7B4A28), 5, 6);

    static void DrawTube(Pen pen)
    {
        pen.GroundShadow(Width / 2.0, Height + 8, Width * .51, 20, .45);
        var tube = RoundBox(0, 0, Width, Height, Height / 2.0);
        pen.Ink(tube, 5.5);
        pen.GradientDown(tube, Hex(0x5A4438), Hex(0x2A1912), Hex(0x3A261C));
        pen.Fill(RoundBox(Height * .5, 13, Width - Height, 9, 4), SKColors.White.Fade(.18));
        foreach (double x in (ReadOnlySpan<double>)[-8, Width - 34])
        {
            pen.Cel(RoundBox(x, -7, 42, Height + 14, 12), Gold, 5, 6);
            pen.Stroke(Curve(false, (x + 21, 2), (x + 21, Height - 2)), 4, DarkGold);
        }
    }

    static void DrawLiquid(Pen pen, SKColor colour, SKColor depth)
    {
        double width = Width - Inset * 2, height = Height - Inset * 2;
        var liquid = RoundBox(0, 0, width, height, height / 2);
        // The stops at .4 and .42 are only about 1 unit apart on a height of 48, which gives a
        // sharp edge between the lit upper part and the deeper colour.
        pen.Gradient(liquid, SKPoint.Empty, new SKPoint(0, (float)height), [colour.Light(1.5), colour, colour.Mix(depth, .4), depth], [0, .4f, .42f, 1]);
        pen.Clip(liquid, () =>
        {
            var dice = new Dice(5);
            for (int i = 0; i < 40; i++)
            {
                double size = dice.Between(2.5, 6);
                pen.Dot(dice.Between(0, width), dice.Between(0, height), size, size, Hex(0xFFF3C0).Fade(.6));
            }
            pen.Box(0, 5, width, 8, SKColors.White.Fade(.3));
        });
    }

    /// <summary>What a quest would drink.</summary>
    static void DrawStripes(Pen pen)
    {
        double width = Width - Inset * 2, height = Height - Inset * 2;
        var part = RoundBox(0, 0, width, height, height / 2);
        pen.Fill(part, Hex(0xE8B46A));
        pen.Clip(part, () =>
        {
            // Stripes are 24 wide with gaps of 24 and lean right by the full height. Starting at
            // -height lets the first one reach 0 to 24 at the top; starting at 0 would leave the
            // left end bare.
            for (double x = -height; x < width; x += 48) pen.Fill(Polygon(1, 0, (x, height), (x + 24, height), (x + 24 + height, 0), (x + height, 0)), Hex(0xFFF3C8));
            pen.Box(0, 0, width, 8, SKColors.White.Fade(.35));
            pen.Box(0, height - 10, width, 10, Hex(0x8A4A1C).Fade(.3));
        });
    }

    static void DrawStraps(Pen pen)
    {
        foreach (double x in (ReadOnlySpan<double>)[Width * .16, Width * .84])
        {
            // The strap goes first, then buckle and stud on top of it.
            pen.Cel(Polygon((int)x, .8, (x - 15, -78, 0, 3), (x + 15, -78, 0, 3), (x + 17, Height + 6, 0, 6), (x - 17, Height + 6, 0, 6)), Hex(0x9A5F38), 4.4, 5);
            pen.Cel(RoundBox(x - 12, Height * .5 - 11, 24, 22, 5), Gold, 3.6, 3);
            pen.Cel(Blob(x, -40, 6, 6), Gold, 3, 1);
        }
    }

    /// <summary>It lives in the bottle and marks how far one has come.</summary>
    static void DrawWorm(Pen pen)
    {
        pen.Cel(Strip(26, 20, (8, 48), (30, 34), (54, 48), (78, 30)), Hex(0xE89AA8), 4.6, 5);
        // The head covers the end of the body at 78, 30, so it has to come before the eyes and
        // mouth but after the body.
        pen.Cel(Blob(84, 26, 18, 17, 2, .03), Hex(0xF0AAB4), 4.6, 5);
        foreach (int x in (ReadOnlySpan<int>)[79, 92]) pen.Dot(x, 23, 3, 4, Ink);
        pen.Stroke(Curve(false, (80, 32), (86, 35), (92, 32)), 2.8, Ink);
        foreach (int x in (ReadOnlySpan<int>)[24, 42, 60]) pen.Stroke(Curve(false, (x, 32), (x + 3, 50)), 2.6, Hex(0xB5606E));
    }
}
