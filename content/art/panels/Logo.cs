/*
 * Draws the game's name, and an icon from its first letter, out of letter outlines. Draw asks
 * Place for the size, position and lean of each letter, then goes over the whole word four times,
 * from the widest rim to the golden face, and sets sparks on top. Place works around x 0 with the
 * top of the arch at y 0, and Pass moves each letter to where the caller wants it.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The game's name on an arch, each letter with its own size and lean.</summary>
static class Logo
{
    const string Name = "Varnquist";
    const double FirstLetter = 1.36, LastLetter = 1.10;

    /// <param name="x">Its middle.</param>
    /// <param name="y">The baseline at the top of the arch.</param>
    public static void Draw(Pen pen, double x, double y, double size, bool snow = false)
    {
        var letters = Place(size);
        double half = letters.Sum(letter => letter.Width) / 2;
        pen.Blur(Oval(x, y - size * .20, half * 1.08, size * .52), Hex(0x1A0A28).Fade(.34), 22);
        // Each layer goes over the whole word before the next begins; drawn letter by letter, the
        // wide rim of one would cover the face of its neighbour. The rims reach .115, .105, .066
        // and .022 of the letter's size beyond its outline, so each leaves a border of the one
        // before.
        Pass(letter => Outlined(letter, letter.Size * .10, .115, Hex(0x2A1238), Hex(0x2A1238)));
        Pass(letter => Outlined(letter, 0, .105, Hex(0x3A1620), Hex(0x8E2A2A)));
        Pass(letter => Outlined(letter, 0, .066, Hex(0xB5382C), Hex(0xC8402E)));
        Pass(letter =>
        {
            using var path = Lettering.Outline(letter.Text, letter.Size);
            Shape shape = path;
            pen.Stroke(path, letter.Size * .044, Ink);
            pen.GradientDown(shape, Hex(0xFFF6C8), Hex(0xF6C84A), Hex(0xE08A1E));
            pen.Clip(shape, () => pen.Box(-letter.Size, -letter.Size * .78, letter.Size * 2, letter.Size * .42, Hex(0xFFFBE4).Fade(.36)));
            if (snow) pen.Clip(shape, () => pen.Fill(Puff(0, shape.Bounds.Top - letter.Size * .02, letter.Size * .6, letter.Size * .15, letter.Text[0], 9, .9), Hex(0xF7FAFF)));
        });
        foreach (var (along, up, radius) in new[] { (-.92, -.74, .18), (.60, -.52, .12), (.96, -.34, .15) })
        {
            double sparkX = x + along * half, sparkY = y + up * size;
            pen.Glow(sparkX, sparkY, radius * size * 2.2, Hex(0xFFF6C8).Fade(.9));
            pen.Spark(sparkX, sparkY, radius * size, SKColors.White);
        }

        void Pass(Action<Letter> draw)
        {
            foreach (var letter in letters) pen.At(x + letter.X, y + letter.Y, letter.Turn, 1, 1, () => draw(letter));
        }

        void Outlined(Letter letter, double down, double width, SKColor line, SKColor fill)
        {
            using var path = Lettering.Outline(letter.Text, letter.Size);
            pen.At(0, down, () =>
            {
                // Doubled because half of a stroke lies inside the outline, where the fill covers
                // it: .105 at size 196 leaves 20.6 to be seen.
                pen.Stroke(path, letter.Size * width * 2, line);
                pen.Fill(path, fill);
            });
        }
    }

    /// <summary>The first letter on a red tile, 128 units wide: the program's icon.</summary>
    public static void DrawIcon(Pen pen)
    {
        const double Size = 116;
        pen.Fill(RoundBox(2, 2, 124, 124, 28), Hex(0x2A1238));
        pen.GradientDown(RoundBox(7, 7, 114, 114, 23), Hex(0xD8503A), Hex(0x8E2A2A));
        using var path = Lettering.Outline(Name[..1], Size);
        // Centred by the bounds of the outline, not by its baseline, and 2 below the middle of the
        // tile.
        pen.At(64 - path.Bounds.MidX, 66 - path.Bounds.MidY, () =>
        {
            pen.Stroke(path, Size * .11, Ink);
            pen.GradientDown(path, Hex(0xFFF6C8), Hex(0xF6C84A), Hex(0xE08A1E));
        });
    }

    sealed record Letter(string Text, double Size, double Width, double X, double Y, double Turn);

    static Letter[] Place(double size)
    {
        double[] sizes = Name.Select((_, i) => size * (i == 0 ? FirstLetter : i == Name.Length - 1 ? LastLetter : 1)).ToArray();
        double[] widths = Name.Select((letter, i) => Lettering.Measure(letter.ToString(), sizes[i]) + size * .035).ToArray();
        double half = widths.Sum() / 2;
        double left = -half;
        var letters = new Letter[Name.Length];
        for (int i = 0; i < letters.Length; i++)
        {
            double x = left + widths[i] / 2;
            // Runs from near -1 at the left to near 1 at the right. Squared, it lowers both ends
            // alike: at .9 and size 196 a letter sits .81 * 31.4 = 25 lower, and leans outward by
            // 5 degrees.
            double arch = x / half;
            letters[i] = new(Name[i].ToString(), sizes[i], widths[i], x, arch * arch * size * .16, arch * 5.5);
            left += widths[i];
        }
        return letters;
    }
}
