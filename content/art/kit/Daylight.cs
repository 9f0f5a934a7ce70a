/*
 * Tints a finished bitmap in place, as the last step of rendering a figure. Two tables are built
 * once and then only read: light factors along the diagonal from upper left to lower right, and a
 * repeating tile of paper grain. The pass multiplies each visible pixel by one entry of both, in
 * whole numbers to stay quick. It expects four bytes per pixel, blue, green, red and alpha, with
 * colours already multiplied by alpha.
 */
namespace KestroGames.Content;

/// <summary>The last pass over a figure: warm light at its upper left, cool shade at its lower right, and paper grain on large pictures.</summary>
static class Daylight
{
    /// <summary>
    /// GrainSize must stay a power of two, because "&amp; (GrainSize - 1)" does the wrapping.
    /// </summary>
    const int GrainSize = 256, Steps = 256;

    static readonly byte[] Grain = MakeGrain();
    static readonly int[] Warmth = MakeWarmth();

    public static unsafe void Shine(SKBitmap bitmap)
    {
        int width = bitmap.Width, height = bitmap.Height, rowBytes = bitmap.RowBytes;
        // No grain up to 140 pixels of height, half (128) at 390, full (256) from 640 on.
        int grainStrength = (int)(256 * Math.Clamp((height - 140) / 500.0, 0, 1));
        // The place in the light table is held in 16.16 fixed point. Right and lower edge each add
        // .52, so the far corner comes to 1.04 and the index has to be capped below.
        double stepX = .52 / width * 65536 * (Steps - 1);
        double stepY = .52 / height * 65536 * (Steps - 1);
        byte* pixels = (byte*)bitmap.GetPixels();
        fixed (byte* grain = Grain)
        fixed (int* warmth = Warmth)
        {
            for (int y = 0; y < height; y++)
            {
                // Rows are found through rowBytes, since a row may be longer than its pixels.
                byte* pixel = pixels + (long)y * rowBytes;
                byte* grainRow = grain + (y & (GrainSize - 1)) * GrainSize;
                int place = (int)(y * stepY);
                for (int x = 0; x < width; x++, pixel += 4, place += (int)stepX)
                {
                    int alpha = pixel[3];
                    if (alpha == 0) continue;
                    int* light = warmth + Math.Min(Steps - 1, place >> 16) * 3;
                    int paper = 128 + ((grainRow[x & (GrainSize - 1)] - 128) * grainStrength >> 8);
                    // Light counts 256 as one and paper 128, hence the shift by 15: 200 * 296 *
                    // 128 >> 15 = 231. The cap at alpha keeps the premultiplied colour valid when
                    // light brightens it.
                    for (int part = 0; part < 3; part++)
                        pixel[part] = (byte)Math.Min(alpha, pixel[part] * light[part] * paper >> 15);
                }
            }
        }
        // The pixels were written behind Skia's back, so it must be told to drop anything it
        // cached from them.
        bitmap.NotifyPixelsChanged();
    }

    /// <summary>For blue, green and red, as the pixels hold them.</summary>
    static int[] MakeWarmth()
    {
        const double Turn = .42;
        int[] table = new int[Steps * 3];
        for (int i = 0; i < Steps; i++)
        {
            double place = i / (Steps - 1.0);
            double warm = Math.Max(0, 1 - place / Turn);
            double cool = Math.Max(0, (place - Turn) / (1 - Turn));
            // Makes the shade set in gently while its end stays at 1: .5 becomes .4.
            if (cool > 0) cool *= cool * .4 + .6;
            table[i * 3 + 2] = (int)((1 + .16 * warm - .20 * cool) * 256);
            table[i * 3 + 1] = (int)((1 + .11 * warm - .20 * cool) * 256);
            table[i * 3] = (int)((1 - .04 * warm - .04 * cool) * 256);
        }
        return table;
    }

    static byte[] MakeGrain()
    {
        // The fixed seed gives the same grain on every run.
        var dice = new Dice(5);
        double[] raw = new double[GrainSize * GrainSize];
        for (int i = 0; i < raw.Length; i++) raw[i] = dice.Next() + dice.Next() - 1;
        byte[] grain = new byte[raw.Length];
        for (int y = 0; y < GrainSize; y++)
        {
            for (int x = 0; x < GrainSize; x++)
            {
                double sum = 0;
                for (int down = -1; down <= 1; down++)
                {
                    // Blurs each value with its eight neighbours, with weights that add up to 8.
                    // Neighbours wrap around the edges, so the tile repeats without a seam.
                    for (int right = -1; right <= 1; right++)
                        sum += raw[(y + down & GrainSize - 1) * GrainSize + (x + right & GrainSize - 1)] * (down == 0 && right == 0 ? 2 : down * right == 0 ? 1 : .5);
                }
                grain[y * GrainSize + x] = (byte)Math.Clamp(128 + sum * 2.3, 112, 144);
            }
        }
        return grain;
    }
}
