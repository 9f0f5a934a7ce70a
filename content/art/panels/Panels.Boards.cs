/*
 * Turns the names of the game frame's parts into PanelParts and paints them. Board only describes
 * a part, by its size, insets, overflow and painter; the painter does its work once it is given a
 * Pen. Variants such as hover and pressed share size, insets and painter and differ in colour or a
 * flag, so one can take the place of another. The painters go from back to front in the part's own
 * units, counted from its upper left corner.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The timber of the game frame: bars, menu planks, name boards, title ribbons, the ring around the portrait.</summary>
partial class Panels
{
    /// <summary>
    /// Gives null for a name that it does not know, as Basic does. The numbers are width, height,
    /// inset and overflow; ribbons and sign have no inset but set Sides, so they stretch in width
    /// alone.
    /// </summary>
    static PanelPart? Board(ArtName name) => name.Rest switch
    {
        "timber" => new(1024, 112, 0, 0, pen => Plank(pen, 1024, 112, Hex(0x6A4225), 5)),
        "timber/upright" => new(284, 1024, 0, 0, pen => Plank(pen, 284, 1024, Hex(0x4F3019), 3)),
        "rail" => new(64, 12, 0, 0, pen => Rail(pen, true)),
        "rail/upright" => new(12, 64, 0, 0, pen => Rail(pen, false)),
        "plank" => new(248, 98, 40, 8, pen => MenuPlank(pen, Hex(0x7F5230), false)),
        "plank/hover" => new(248, 98, 40, 8, pen => MenuPlank(pen, Hex(0x96663F), false)),
        "plank/pressed" => new(248, 98, 40, 8, pen => MenuPlank(pen, Hex(0x64401F), false)),
        "plank/disabled" => new(248, 98, 40, 8, pen => MenuPlank(pen, Hex(0x6E5B49), false)),
        "plank/chosen" => new(248, 98, 40, 8, pen => MenuPlank(pen, Hex(0x2F8A84), true)),
        "plank/disc" => new(78, 78, 0, 6, pen => Disc(pen, Hex(0xE2C48C))),
        "plank/disc/chosen" => new(78, 78, 0, 6, pen => Disc(pen, Hex(0xF7DFA0))),
        "ribbon" => new(300, 90, 0, 10, pen => Ribbon(pen, Brick)) { Sides = 96 },
        "ribbon/blue" => new(300, 90, 0, 10, pen => Ribbon(pen, Hex(0x3F6C9A))) { Sides = 96 },
        "ribbon/green" => new(300, 90, 0, 10, pen => Ribbon(pen, Hex(0x4E8A3B))) { Sides = 96 },
        "sign" => new(240, 84, 0, 16, NameBoard) { Sides = 74 },
        "ring" => new(206, 206, 0, 26, pen => PortraitRing(pen, 103)),
        "level" => new(92, 56, 0, 6, LevelShield),
        "crest" => new(196, 208, 0, 12, Crest),
        _ => null,
    };

    static void Plank(Pen pen, double width, double height, SKColor colour, int seed)
    {
        const double GrainStep = 5.5;
        // A lying board takes its shading and the number of its grain lines from its height, an
        // upright one from its width.
        bool lies = width >= height;
        var board = RoundBox(0, 0, width, height, 0);
        pen.Gradient(board, SKPoint.Empty, lies ? new SKPoint(0, (float)height) : new SKPoint((float)width, 0), [colour.Light(.8), colour, colour.Shade(.9)], [0, .3f, 1]);
        var dice = new Dice(seed);
        // One line for each 5.5 units of thickness, rounded down: 112 gives 20 and the upright's
        // 284 gives 51.
        int lines = (int)((lies ? height : width) / GrainStep);
        pen.Clip(board, () =>
        {
            for (int i = 0; i < lines; i++)
            {
                double across = (i + .5) / lines + dice.Swing(.02);
                // A line may start near .7 and be up to .6 long, so it can run past the end of the
                // board; the clip cuts it there.
                double from = dice.Next() * .7;
                double length = dice.Between(.2, .6);
                double bend = dice.Swing(5);
                pen.Fill(Brush(dice.Between(2, 4), At(from, 0), At(from + length * .5, bend), At(from + length, 0)), Ink.Fade(dice.Between(.12, .30)));

                // Swaps the axes for an upright board, so the loop need not know which way it
                // lies. along and across are shares of the board, off is in units.
                Knot At(double along, double off) => lies ? (width * along, height * across + off) : (width * across + off, height * along);
            }
        });
    }

    static void Rail(Pen pen, bool lies)
    {
        // Swaps x and y, so that the lying rail of 64 by 12 fills 12 by 64 without being moved;
        // its light line, above the middle, comes to lie left of it. PreConcat puts the swap
        // before the transform that the canvas already has.
        if (!lies) pen.Canvas.SetMatrix(pen.Canvas.TotalMatrix.PreConcat(new SKMatrix(0, 1, 0, 1, 0, 0, 0, 0, 1)));
        pen.Box(0, 0, 64, 12, Ink);
        pen.Box(0, 3, 64, 6, DarkGold);
        pen.Box(0, 3.5, 64, 2.7, Hex(0xFFE28A));
    }

    static void MenuPlank(Pen pen, SKColor colour, bool chosen)
    {
        const double Width = 248, Height = 98;
        var plank = Polygon(7, .8, (5, 2, 0, 9), (Width - 4, 0, 0, 9), (Width, Height * .5, 0, 20), (Width - 5, Height, 0, 9), (3, Height - 2, 0, 9), (0, Height * .5, 0, 20));
        pen.Ink(plank, 4.4);
        pen.GradientDown(plank, colour.Light(.55), colour, colour.Shade(.55));
        pen.Clip(plank, () =>
        {
            // The same seed and the same throws for each state, chosen or not, so the grain stays
            // in place when one plank is exchanged for another.
            var dice = new Dice(7);
            for (int i = 0; i < 7; i++)
            {
                double y = Height * (i + .6) / 7.4;
                pen.Fill(Brush(3, (dice.Between(0, Width * .4), y), (Width * .5, y + dice.Swing(4)), (Width * dice.Between(.6, 1), y)), Ink.Fade(chosen ? .10 : .22));
            }
        });
        pen.Band(plank, 0, 4, colour.Light(1.6).Fade(.7));
        pen.Band(plank, 0, -6, colour.Shade(1.1).Fade(.7));
        if (chosen) pen.Stroke(RoundBox(7, 7, Width - 14, Height - 14, 9), 3.4, Gold);
    }

    /// <summary>The light disc behind a menu entry's icon.</summary>
    static void Disc(Pen pen, SKColor colour)
    {
        var disc = Blob(39, 39, 38, 38, 1, .01);
        pen.Ink(disc, 2.6);
        pen.Fill(disc, colour);
        pen.Band(disc, 3, 5, Hex(0x8A5F34).Fade(.7));
    }

    /// <summary>A title's cloth with folded ends; the middle stretches with the text.</summary>
    static void Ribbon(Pen pen, SKColor colour)
    {
        // The folds reach in to 54 + 34 = 88, within the 96 that Board keeps at each side, so only
        // plain cloth stretches. The cloth is 76 high, and the tails hang below it to 89 of the
        // picture's 90.
        const double Width = 300, Height = 76, Tail = 54;
        double left = Tail, right = Width - Tail;
        // The tails come first, since the cloth has to cover their inner 34. side mirrors one
        // drawing to both ends: the notch at edge + side * 30 falls on x 24 at the left and 276 at
        // the right.
        foreach (int side in Sides)
        {
            double edge = side < 0 ? left : right;
            pen.Cel(Polygon(side + 4, .8, (edge - side * 34, 14, 0, 4), (edge + side * Tail, 17, 0, 5), (edge + side * 30, Height * .5 + 15, 0, 4),
                (edge + side * (Tail + 2), Height + 12, 0, 5), (edge - side * 34, Height + 13, 0, 4)), colour.Shade(.8), 5, 6);
            // A dark wedge from the cloth's lower edge down to the tail's, which makes the tail
            // look folded behind.
            pen.Fill(Polygon(1, 0, (edge - side * 4, Height, 0, 1), (edge - side * 34, Height, 0, 1), (edge - side * 32, Height + 13, 0, 1)), Ink);
        }
        var cloth = Polygon(3, .6, (left, 3, 0, 7), (right, 3, 0, 7), (right, Height, 0, 7), (left, Height, 0, 7));
        pen.Cel(cloth, colour, 5.5, 7);
        pen.Clip(cloth, () =>
        {
            foreach (double y in (ReadOnlySpan<double>)[10, Height - 9]) pen.Stroke(Curve(false, (left, y), (right, y)), 3, Gold.Fade(.9));
        });
    }

    /// <summary>The game's shield, where no character's face is to be seen.</summary>
    static void Crest(Pen pen) => pen.At(98, 107, 0, 1, 1, () =>
    {
        // Counted from the point 98, 107 given to At, so the shield spans x 6 to 190 of the
        // picture's 196.
        pen.Cel(Polygon(2, .8, (-92, -84, 0, 12), (0, -104, 0, 14), (92, -84, 0, 12), (84, 24, -8, 28), (0, 92, -8, 12), (-84, 24, 0, 28)), Brick, 6, 9);
        pen.Stroke(Polygon(2, .8, (-76, -68, 0, 12), (0, -86, 0, 14), (76, -68, 0, 12), (69, 18, -8, 26), (0, 73, -8, 12), (-69, 18, 0, 26)), 5, Gold);
        pen.At(0, 34, 0, 1, 1, () =>
        {
            using var letter = Lettering.Outline("V", 118);
            // Stroked before the fill, which hides the inner half and leaves 7 of ink around the
            // letter.
            pen.Stroke(letter, 14, Ink);
            pen.GradientDown(letter, Hex(0xFFF0B0), Gold, Hex(0xD98E22));
        });
    });

    /// <summary>A plank on two posts. Its emblem disc has its middle at 50, 36.</summary>
    static void NameBoard(Pen pen)
    {
        // The emblem disc reaches x 68 and the left post 65, both within the 74 that Board keeps
        // at each side, and the right post begins at 176, beyond 240 - 74 = 166. So none of them
        // is stretched.
        const double Left = 20, Right = 220;
        pen.GroundShadow(128, 80, 130, 13, .45);
        foreach (double post in (ReadOnlySpan<double>)[58, 182]) pen.Cel(Polygon(4, .8, (post - 6, 80), (post - 5, 12), (post + 5, 12), (post + 7, 80)), DarkWood, 4, 3);
        var plank = Polygon(9, .8, (Left + 4, 8, 1), (Right - 2, 6, 0), (Right + 8, 22, 0, 4), (Right - 3, 34, 0, 3), (Right + 6, 58, 0, 6), (Left - 2, 60, 0), (Left - 9, 46, 0, 4),
            (Left + 3, 32, 0, 3), (Left - 6, 20, 0, 4));
        pen.Cel(plank, Hex(0x8C5A30), 5, 6);
        pen.Clip(plank, () =>
        {
            // The numbers are asked for by the index of the line, not thrown in a row, so another
            // line would leave these as they are.
            for (int i = 0; i < 5; i++)
                pen.Fill(Brush(2.6, (Left + Dice.At(i, 3) * 40, 14 + i * 10), (120, 14 + i * 10 + Dice.SwingAt(i, 9)), (Right - Dice.At(i, 5) * 40, 15 + i * 10)), Ink.Fade(.30));
        });
        pen.Cel(Blob(Left + 21, 33, 27, 27, 2, .02), Brown, 4.4, 0);
        // Its radius is 4 less than that of the brown disc beneath, which remains as a rim.
        pen.Cel(Blob(Left + 21, 33, 23, 23, 2, .02), Hex(0xEBCF92), 0, 4);
    }

    static void PortraitRing(Pen pen, double radius)
    {
        var outer = Disc(1);
        var ring = outer - Disc(.84);
        pen.Canvas.Save();
        // Keeps the shadow out of the opening, where it would darken the portrait. The clip is
        // lifted before the ring is painted, because the inner ink line reaches 2 into the
        // opening.
        pen.Canvas.ClipPath(Disc(.84).Path, SKClipOperation.Difference, true);
        pen.GroundShadow(radius + 4, radius * 1.2, radius * 1.2, radius * 1.16, .55);
        pen.Canvas.Restore();
        pen.Ink(ring, 5);
        pen.Gradient(ring, SKPoint.Empty, new SKPoint((float)radius * 2, (float)radius * 2), Hex(0xFFEA9E), Gold, DarkGold);
        pen.Stroke(Disc(.93), 2.4, Hex(0xFFF3BE).Fade(.7));
        pen.Stroke(Disc(.84), 4, Ink);
        for (int i = 0; i < 8; i++)
        {
            // The half step of 22.5 degrees keeps the studs off the top and the sides. Their
            // distance, .92, is the middle of the ring between .84 and 1.
            double angle = i * Math.PI / 4 + Math.PI / 8;
            pen.Dot(radius + Math.Cos(angle) * radius * .92, radius + Math.Sin(angle) * radius * .92, radius * .036, radius * .036, Hex(0x8A5510));
        }

        // Within this method the name means this function and not the menu's Disc. part is a share
        // of the radius: .84 of 103 gives an opening of 86.5.
        Shape Disc(double part) => Blob(radius, radius, radius * part, radius * part, 1, .004, 14);
    }

    /// <summary>
    /// As wide as its picture, with the point at 46, 56, the middle of the lower edge.
    /// </summary>
    static void LevelShield(Pen pen) => pen.Cel(Polygon(3, .4, (0, 0, 0, 6), (92, 0, 0, 6), (88, 40, 0, 6), (46, 56, 0, 6), (4, 40, 0, 6)), Brick, 4.4, 4);
}
