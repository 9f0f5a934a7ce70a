/*
 * Draws a picture of which the material's _Value, from 0 to 1, has been eaten away. Between the
 * ends Draw paints the picture into a layer, lays a glow over it and cuts holes, both by comparing
 * one noise image with a moving limit. The noise is made on first use and kept.
 */
namespace KestroGames.Engine;

/// <summary>Eats the picture away in irregular patches with glowing edges.</summary>
sealed class Dissolve : Effect
{
    const int NoiseSize = 256;
    /// <summary>Width of the burning edge, as part of the noise's range.</summary>
    const float Edge = 0.07f;

    /// <summary>
    /// Gives each byte back as it is, for channels a filter must not change.
    /// </summary>
    static readonly byte[] unchanged = Table(v => (int)MathF.Round(v * 255));
    static readonly Lazy<SKImage> noise = new(MakeNoise);
    static readonly SKPaint layer = new(), eaten = new() { BlendMode = SKBlendMode.DstIn }, burning = new() { BlendMode = SKBlendMode.SrcATop };

    public override void Draw(in Drawing drawing, in Picture picture, Material material)
    {
        float share = Math.Clamp(material.GetFloat("_Value"), 0, 1);
        if (share >= 1) return;
        if (share <= 0)
        {
            SpritePainter.Draw(drawing, picture);
            return;
        }
        var canvas = drawing.Canvas;
        var place = new SKRect(0, 0, drawing.Size.X, drawing.Size.Y);
        // Runs from -Edge to 1, so the glowing band starts below the noise's range and ends above
        // it; a share of 0.5 gives 0.465.
        float limit = share * (1 + Edge) - Edge;
        // In a layer of its own, or the blend modes below would also act on what is already on the
        // canvas.
        canvas.SaveLayer(place, layer);
        SpritePainter.Draw(drawing, picture);
        // One noise pixel per screen pixel, whatever the scale.
        float unit = 1 / drawing.Scale;
        using var shader = noise.Value.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat,
            new SKSamplingOptions(SKFilterMode.Linear), SKMatrix.CreateScale(unit, unit));
        using var patches = SKColorFilter.CreateTable(Table(v => v > limit ? 255 : 0), unchanged, unchanged, unchanged);
        // Opaque only within the band, 0.465 to 0.535 at half; the other tables set a fixed
        // orange.
        using var glow = SKColorFilter.CreateTable(Table(v => v > limit && v < limit + Edge ? 255 : 0), Table(_ => 255), Table(_ => 176), Table(_ => 60));
        burning.Shader = eaten.Shader = shader;
        burning.ColorFilter = glow;
        eaten.ColorFilter = patches;
        canvas.DrawRect(place, burning);
        canvas.DrawRect(place, eaten);
        burning.Shader = eaten.Shader = null;
        canvas.Restore();
    }

    static byte[] Table(Func<float, int> value) => Enumerable.Range(0, 256).Select(i => (byte)value(i / 255f)).ToArray();

    static SKImage MakeNoise()
    {
        const float Hills = 10;
        byte[] alphas = new byte[NoiseSize * NoiseSize];
        for (int y = 0; y < NoiseSize; y++)
            for (int x = 0; x < NoiseSize; x++)
            {
                float u = x * Hills / NoiseSize, v = y * Hills / NoiseSize;
                float rough = Smooth.Noise(u, v) * 0.65f + Smooth.Noise(u * 3 + 40, v * 3) * 0.35f;
                // Stretches 0.15 to 0.85 over the full range; clamping keeps values outside it
                // from wrapping round as bytes.
                alphas[y * NoiseSize + x] = (byte)(Math.Clamp((rough - 0.15f) / 0.7f, 0, 1) * 255);
            }
        return SKImage.FromPixelCopy(new SKImageInfo(NoiseSize, NoiseSize, SKColorType.Alpha8), alphas);
    }
}
