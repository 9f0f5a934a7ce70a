/*
 * Paints the registry wall as a grid of shelf compartments, each filled according to its own seed,
 * then a floor and a dimming layer. Draw works from back to front: the cells of a row, the board
 * under them, the uprights, the floorboards, a shaft of light and last the vignette. DrawCell
 * picks the contents of a compartment and hands books and scrolls to their own methods. The
 * constants of the class tie the grid together, and values come from Dice.At by seed and index, so
 * a cell looks the same however the others are drawn.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The adventurers' registry: a wall of files and lost property, calm and dim, so that panels lie on top of it.</summary>
sealed class Registry : Place
{
    const double Width = 2560, Height = 1440, Floor = 1250, CellWidth = 236, CellHeight = 198, Frame = 20;

    static readonly LightTable Dim = new("dim", .72, .78, .68, .70, .08, Hex(0x4A2A3A));

    public override IEnumerable<string> Names => ["registration"];

    public override SKSizeI Size => new((int)Width, (int)Height);

    public override void Draw(Pen pen, string name)
    {
        pen.Light = Dim;
        pen.Box(0, 0, Width, Height, Hex(0x7A4E2E));
        int number = 0;
        // Rows are laid from the floor upwards, at y = 1026, 804, 582, 360, 138 and -84, so the
        // picture's upper edge cuts the sixth row instead of leaving a bare strip. The 24 between
        // rows leaves room for the board of 22.
        for (double y = Floor - CellHeight - 26; y > -CellHeight; y -= CellHeight + 24)
        {
            // Starting at -.3 of a cell lets the wall run on past the left edge. Seeds are 7 apart
            // because DrawScrolls also uses the next few numbers, up to seed + 5, which would
            // otherwise belong to neighbouring cells.
            for (double x = -CellWidth * .3; x < Width; x += CellWidth + Frame) DrawCell(pen, x, y, ++number * 7);
            pen.Cel(Polygon(number, 1, (-20, y + CellHeight), (Width + 20, y + CellHeight), (Width + 20, y + CellHeight + 22), (-20, y + CellHeight + 22)), Hex(0xA8703E), 4.6, 6);
        }
        // The uprights start one frame width before the first cell, so they fill the gaps between
        // columns. They come after the boards and cover them where they cross.
        for (double x = -CellWidth * .3 - Frame; x < Width; x += CellWidth + Frame)
            pen.Cel(Polygon((int)x, 1, (x, -10), (x + Frame, -10), (x + Frame, Floor), (x, Floor)), Hex(0x96603A), 4, 5);
        var floor = RoundBox(-10, Floor, Width + 20, Height - Floor + 10, 0);
        pen.GradientDown(floor, Hex(0xA86E3C), Hex(0x6E4528));
        pen.Box(0, Floor, Width, 6, Ink);
        // The lines are 150 apart at the wall and 230 apart at the lower edge, which makes the
        // flat floor recede.
        for (int i = -18; i <= 18; i++) pen.Stroke(Curve(false, (Width / 2 + i * 150, Floor), (Width / 2 + i * 230, Height + 20)), 3.6, Ink.Fade(.5));
        pen.Shaft(120, -260, .72, 1.16, 2300, Hex(0xFFE2A0), .20, 320);
        // The vignette goes straight onto the canvas as the last layer. Its opacity rises from .20
        // near the middle to .76 outside, so the corners darken most.
        using var shader = SKShader.CreateRadialGradient(new SKPoint((float)Width * .46f, (float)Height * .42f), (float)Width * .66f,
            [Hex(0x2A1420).Fade(.20), Hex(0x2A1420).Fade(.38), Hex(0x180A18).Fade(.76)], [0, .5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawRect(0, 0, (float)Width, (float)Height, paint);
    }

    static void DrawCell(Pen pen, double x, double y, int seed)
    {
        var hollow = RoundBox(x, y, CellWidth, CellHeight, 3);
        double floor = y + CellHeight - 2, middle = x + CellWidth / 2;
        pen.GradientDown(hollow, Hex(0x3E2419), Hex(0x2A1712));
        pen.Band(hollow, 10, 14, Hex(0x120807).Fade(.65));
        // The clip keeps tilted or oversized contents from spilling over the frame.
        pen.Clip(hollow, () =>
        {
            // Turns a value from 0 up to 1 into ten equal cases: three for scrolls, three for
            // books and one each for a large find, bottles, a find with a candle, and a find
            // beside a short pile of scrolls.
            switch ((int)(Dice.At(seed, 1) * 10))
            {
                case < 3: DrawScrolls(pen, x + 8, floor, CellWidth - 16, seed); break;
                case < 6: DrawBooks(pen, x + 12, floor, CellWidth - 24, CellHeight * .86, seed); break;
                case 6: Found([Things.Helmet, Things.Bag, Things.Boots, Things.Chest], middle, .66); break;
                case 7:
                    for (int i = 0; i < 4; i++) pen.Bottle(x + CellWidth * (.16 + i * .22), floor, 1.8, seed * 5 + i * 3);
                    break;
                case 8:
                    Found([Things.Skull, Things.Trophy, Things.Crown, Things.Lock], middle - 38, .54);
                    pen.Candle(x + CellWidth * .78, floor - 4, 1.3, 60);
                    break;
                default:
                    Found([Things.Gloves, Things.Doll, Things.Mask, Things.Toilet], middle - 46, .5);
                    DrawScrolls(pen, middle + 4, floor, CellWidth * .42, seed + 3);
                    break;
            }
        });

        // The seed picks the object, and part is its size as a share of the cell height. Placing
        // the centre half a size above the floor makes it stand there: .66 gives a size of about
        // 131 and a centre about 65 up.
        void Found(Action<Pen>[] things, double thingX, double part) => pen.Thing(things[seed % things.Length], thingX, floor - CellHeight * part / 2, CellHeight * part, Dice.SwingAt(seed, 5) * 6);
    }

    static void DrawBooks(Pen pen, double x, double floor, double width, double height, int seed)
    {
        ReadOnlySpan<SKColor> colours = [Hex(0x9A3B30), Hex(0x3E6FA0), Hex(0x4F7F3C), Hex(0x7A5AA0), Hex(0xB07A2E), Hex(0xC8B48A)];
        double left = x;
        // The last book may start just before width - 20 and be up to 34 thick, so it can end 11
        // past the given width. DrawCell's margin of 12 takes this up.
        for (int i = 0; left < x + width - 20; i++)
        {
            // Thickness, gap, height and colour read the indexes i, i + 30, i + 50 and i + 90. A
            // shelf holds at most 11 books, so these ranges don't meet and the traits stay
            // independent.
            double thick = double.Lerp(18, 34, Dice.At(seed, i));
            double tall = height * double.Lerp(.62, .92, Dice.At(seed, i + 50));
            double right = left + thick - 3;
            // Multiplying by 5.99 instead of 6 keeps the index within the six colours even for a
            // value of exactly 1.
            pen.Cel(Polygon(seed + i, .6, (left, floor, 0, 3), (right, floor, 0, 3), (right, floor - tall, 0, 3), (left, floor - tall, 0, 3)), colours[(int)(Dice.At(seed, i + 90) * 5.99)], 3.6, 4);
            pen.Box(left + 3, floor - tall * .82, thick - 9, 5, Gold);
            pen.Box(left + 3, floor - tall * .24, thick - 9, 5, Gold);
            left += thick + (Dice.At(seed, i + 30) > .82 ? 26 : 0);
        }
    }

    static void DrawScrolls(Pen pen, double x, double floor, double width, int seed)
    {
        // A full cell gives 220 / 46, so 4 scrolls at the bottom, then 3 and 2. The short pile
        // beside a find gives 2, then 1, then none.
        int count = (int)(width / 46);
        for (int row = 0; row < 3; row++)
        {
            for (int i = 0; i < count - row; i++)
            {
                if (Dice.At(seed + row, i) < .12) continue;
                // Each row shifts by half of the spacing and rises by 38, less than the 46 between
                // neighbours, so the rolls rest in the hollows of the row below.
                double middleX = x + 24 + i * 46 + row * 23, middleY = floor - 23 - row * 38;
                pen.Cel(Blob(middleX, middleY, 21, 21, seed + i, .02), Hex(0xEAD6A4), 3.6, 4);
                pen.Stroke(Curve(false, (middleX + 11, middleY - 2), (middleX + 2, middleY - 11), (middleX - 9, middleY - 2), (middleX - 2, middleY + 8), (middleX + 5, middleY + 2)),
                    3, Hex(0x8A6A3A));
                if (Dice.At(seed + row, i + 9) > .7) pen.Dot(middleX, middleY, 6, 6, Brick);
            }
        }
    }
}
