/*
 * Fills the shape of a picture with a moving pattern in three colours. Each instance compiles its
 * pattern into one shader at the first Draw. Draw runs it on a small surface, enlarges the result
 * into a layer and lets SpritePainter cut that to the picture's shape. The paints are static and
 * shared by all instances, so draws must not overlap.
 */
namespace KestroGames.Engine;

/// <summary>Moving light in the shape of the picture, computed at a quarter of its size: portals, plasma, rays.</summary>
sealed class Flow(string pattern, Color dark, Color middle, Color light, SKBlendMode blend = SKBlendMode.SrcOver) : Effect
{
    /// <summary>
    /// Applies to both directions, so 400 by 200 screen pixels need only 100 by 50 computed ones.
    /// </summary>
    const int Coarse = 4;

    /// <summary>Round the middle: angle in turns, distance 0 to 1. The result goes from dark over middle to light; its second part is the alpha.</summary>
    public const string
        Portal = "float a = atan(p.y, p.x) / 6.2832; float r = length(p);"
            + "float s = 0.5 + 0.5 * sin(6.2832 * (3 * a + 2.2 * r - 0.35 * t) + 2 * sin(9 * r - 2 * t));"
            + "float f = 0.5 + 0.5 * sin(6.2832 * (5 * a - 3 * r + 0.2 * t)); return half2((0.7 * s + 0.3 * f) * (1.15 - 0.75 * r), smoothstep(1, 0.85, r));",
        Plasma = "float s = sin(5 * p.x + t) + sin(4 * p.y - 1.3 * t) + sin(4 * (p.x + p.y) + 0.7 * t) + sin(7 * length(p) - 2 * t);"
            + "float v = 1 - abs(s) * 0.55; return half2(v, 0.35 + 0.65 * clamp(v, 0, 1));",
        Shine = "float r = length(p); return half2(1 - r, smoothstep(1, 0, r) * (0.62 + 0.08 * sin(2.2 * t)));",
        Rays = "float a = atan(p.y, p.x); float r = length(p); float s = sin(9 * a + 0.6 * t) + 0.6 * sin(5 * a - 0.4 * t);"
            + "return half2(1 - 0.6 * r, smoothstep(-0.3, 1.1, s) * smoothstep(1, 0.15, r));";

    static readonly SKPaint shading = new(), enlarging = new(), layer = new();

    /// <summary>
    /// The pattern becomes the body of flow, so it must return a half2 and may use t and p, which
    /// runs from -1 to 1 both ways. The first part is clamped: 0.25 lies halfway from dark to
    /// middle, 0.75 halfway from middle to light. The colour leaves multiplied by its alpha, as
    /// shaders must return it. A pattern that does not compile throws at the first Draw, and Lazy
    /// throws the same again afterwards.
    /// </summary>
    readonly Lazy<SKRuntimeEffect> program = new(() => SKRuntimeEffect.CreateShader(
        "uniform float t; uniform float2 size; uniform float4 dark; uniform float4 middle; uniform float4 light;"
        + "half2 flow(float2 p) {" + pattern + "}"
        + "half4 main(float2 at) { half2 v = flow(at / size * 2 - 1); float k = clamp(v.x, 0, 1);"
        + "half4 c = half4(k < 0.5 ? mix(dark, middle, k * 2) : mix(middle, light, k * 2 - 1)); return half4(c.rgb, 1) * c.a * v.y; }",
        out string? errors) ?? throw new InvalidOperationException(errors));

    public override void Draw(in Drawing drawing, in Picture picture, Material material)
    {
        var canvas = drawing.Canvas;
        int width = Math.Max(1, (int)(drawing.Size.X * drawing.Scale / Coarse));
        int height = Math.Max(1, (int)(drawing.Size.Y * drawing.Scale / Coarse));
        using var small = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        // The names must match the uniforms declared in the program. The time wraps every hour,
        // which keeps its fractions exact enough as a float: 3725 becomes 125.
        using var values = new SKRuntimeEffectUniforms(program.Value)
        {
            ["t"] = (float)(Time.Real % 3600),
            ["size"] = new[] { (float)width, height },
            ["dark"] = Channels(dark), ["middle"] = Channels(middle), ["light"] = Channels(light),
        };
        using var shader = program.Value.ToShader(values);
        shading.Shader = shader;
        small.Canvas.DrawPaint(shading);
        shading.Shader = null;
        using var flow = small.Snapshot();

        var place = new SKRect(0, 0, drawing.Size.X, drawing.Size.Y);
        // The layer carries alpha and blend mode for the whole result; the picture below is
        // therefore drawn with alpha 1, or its alpha would count twice.
        layer.Color = SKColors.White.WithAlpha((byte)(picture.Alpha * 255));
        layer.BlendMode = blend;
        canvas.SaveLayer(place, layer);
        canvas.DrawImage(flow, place, new SKSamplingOptions(SKCubicResampler.Mitchell), enlarging);
        // DstIn keeps the light only as far as the picture is opaque; the picture's own colours do
        // not show.
        SpritePainter.Draw(drawing, picture with { Alpha = 1, Blend = SKBlendMode.DstIn });
        canvas.Restore();
        Renderer.GoOn();
    }

    static float[] Channels(in Color color) => [color.R, color.G, color.B, color.A];
}
