/*
 * Draws dice on a SkiaSharp canvas and finds which die lies under a point. Draw lays down the
 * shadows first and then the dice from far to near, so nearer dice cover farther ones; Pick tests
 * the same outlines from near to far. DrawDie layers glow, ink, bone, faces and bevels, and clips
 * the last three to the rounded outline. Light, set by Flicker, and Brightness carry over between
 * calls and steer shading, and Light also throws the shadows. Geometry is worked out in world
 * space and projected through DiceCamera into its picture's units.
 */
using SkiaSharp;

namespace KestroGames.Varnquist.View.Components;

/// <summary>Draws bone dice with rounded edges, inked like everything else, as the <see cref="DiceCamera"/> sees them.</summary>
public sealed class DicePainter
{
    /// <summary>The radius of the edges as a share of their length.</summary>
    const float Rounding = 0.15f;

    /// <summary>
    /// Both widths count outwards from the die's outline in units of the camera's picture. They are
    /// doubled for stroking, because a stroke is centred on its path and the bone covers the inner
    /// half.
    /// </summary>
    const float InkWidth = 4.5f, GlowWidth = 9, PictureScale = 0.6f;

    static readonly SKColor ink = new(0x2A, 0x1A, 0x12), bone = new(0xFF, 0xF3, 0xD4), shade = new(0x4A, 0x28, 0x48), shadow = new(0x1E, 0x06, 0x1C);
    static readonly SKColor glow = new(0xFF, 0xE2, 0x7A), gleam = new(0xFF, 0xFD, 0xF0);
    static readonly SKSamplingOptions sampling = new(SKFilterMode.Linear);

    /// <summary>Towards the candle.</summary>
    Vector3 Light { get; set; } = Vector3.UnitY;

    /// <summary>Below 1 the faces lie in shade.</summary>
    public float Brightness { get; set; } = 1;

    /// <summary>Lets the flame waver, and the shadows with it. Waves that never fall into step stand in for chance.</summary>
    public void Flicker(float time) =>
        Light = Vector3.Normalize(new(-0.42f + 0.04f * MathF.Sin(time * 4.9f) + 0.025f * MathF.Sin(time * 11.3f), 1, 0.3f + 0.02f * MathF.Sin(time * 1.6f)));

    /// <summary>Fits <see cref="Painted.Paint"/>. Dice in flight reach beyond the size, to the right.</summary>
    public void Draw(SKCanvas canvas, Vector2 size, IReadOnlyList<ShownDie> dice)
    {
        // From here on everything is measured in the camera's picture, whatever size the canvas
        // area has; Restore gives the caller its own scale back.
        canvas.Save();
        canvas.Scale(size.X / DiceCamera.Width, size.Y / DiceCamera.Height);
        // Shadows come before all dice, so that no shadow is painted over a neighbouring die.
        foreach (var die in dice.Where(die => !die.IsKept)) DrawShadow(canvas, die);
        foreach (var die in dice.OrderByDescending(die => Vector3.DistanceSquared(die.Position, DiceCamera.Position))) DrawDie(canvas, die);
        canvas.Restore();
    }

    /// <summary>The nearest die under a point of the camera's picture; -1 for none.</summary>
    public static int Pick(IReadOnlyList<ShownDie> dice, SKPoint point)
    {
        // Nearest first, so the first outline that holds the point belongs to the die in front.
        // The point must be in the camera's units, not in those of the size passed to Draw.
        foreach (int index in Enumerable.Range(0, dice.Count).OrderBy(index => DiceCamera.Depth(dice[index].Position)))
        {
            using var outline = Outline(dice[index]);
            if (outline.Contains(point.X, point.Y)) return index;
        }
        return -1;
    }

    /// <summary>The higher the die, the paler and softer its shadow.</summary>
    void DrawShadow(SKCanvas canvas, ShownDie die)
    {
        // 0 when the die rests flat on the felt, 1 once it floats 0.35 above it. Halfway, at
        // 0.175, the blur is 13 and the alpha 82; at 1 the shadow has vanished.
        float height = Math.Clamp((die.Position.Y - die.Edge / 2) / 0.35f, 0, 1);
        // Slides each corner along the light until its height is 0. With light in the proportions
        // (-0.42, 1, 0.3), a corner at height 0.5 lands 0.21 further right and 0.15 nearer the
        // player. This needs Light.Y above 0, which Flicker keeps by holding y at 1 before
        // normalizing.
        using var outline = Hull(Corners(die, die.Edge / 2).Select(corner => DiceCamera.Project(corner - Light * (corner.Y / Light.Y))));
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6 + 14 * height);
        using var paint = new SKPaint { Color = shadow.WithAlpha((byte)(165 * (1 - height))), MaskFilter = blur };
        canvas.DrawPath(outline, paint);
    }

    void DrawDie(SKCanvas canvas, ShownDie die)
    {
        using var outline = Outline(die);
        if (die.IsGlowing) DrawGlow(canvas, outline);
        using var paint = new SKPaint { IsAntialias = true, Color = ink, Style = SKPaintStyle.Stroke, StrokeWidth = InkWidth * 2 };
        canvas.DrawPath(outline, paint);
        canvas.Save();
        // The clip cuts the square faces and the bevels' round caps down to the rounded outline.
        // The bone beneath shows wherever neither reaches.
        canvas.ClipPath(outline, antialias: true);
        canvas.DrawColor(bone);
        var seen = Enumerable.Range(0, DiceFaces.Directions.Length).Where(face => IsSeen(die, face)).ToList();
        foreach (int face in seen) DrawFace(canvas, die, face);
        // Bevels follow once all faces are down, since they must cover the seams. Taking only the
        // higher index as partner draws each shared edge once.
        foreach (int face in seen)
            foreach (int other in seen.Where(other => other > face)) DrawBevel(canvas, die, Normal(die, face), Normal(die, other));
        canvas.Restore();
    }

    static void DrawGlow(SKCanvas canvas, SKPath outline)
    {
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Solid, GlowWidth);
        using var paint = new SKPaint { IsAntialias = true, Color = glow, Style = SKPaintStyle.Stroke, MaskFilter = blur };
        // 4.5 of ink plus 6.3 of glow on each side of the outline, so 21.6 in all; the ink drawn
        // afterwards hides the inner part.
        paint.StrokeWidth = (InkWidth + GlowWidth * 0.7f) * 2;
        canvas.DrawPath(outline, paint);
    }

    /// <summary>The sides stay much darker than the top, so that nobody counts them.</summary>
    void DrawFace(SKCanvas canvas, ShownDie die, int face)
    {
        var normal = Normal(die, face);
        var head = Vector3.Transform(DiceFaces.Head(face), die.Rotation);
        var right = Vector3.Cross(normal, head);
        var square = SKRect.Create(1, 1);
        canvas.Save();
        // Maps the unit square onto the face: the origin is the corner up and to the left as seen
        // from the face's head, x runs along right and y against head. Pictures and shade can then
        // be drawn in a 1 by 1 square, with perspective left to the matrix.
        canvas.Concat(DiceCamera.Onto(die.Position + (normal + head - right) * (die.Edge / 2), right * die.Edge, -head * die.Edge));
        DrawPicture(canvas, DicePrize.PictureOf(face), square);
        if (DicePrize.MultiplierOf(face) is > 0 and var times) DrawPicture(canvas, Sprite.Named($"gambler/times/{times}"), square);
        // Shade goes on last, so that it darkens the multiplier's picture together with the face.
        using var paint = new SKPaint { Color = shade.WithAlpha((byte)(255 * Darkness(normal))) };
        canvas.DrawRect(square, paint);
        canvas.Restore();
    }

    static void DrawPicture(SKCanvas canvas, Sprite sprite, SKRect place)
    {
        if (Pixels.Of(sprite, PictureScale) is { } picture) canvas.DrawImage(picture, place, sampling);
    }

    /// <summary>A broad band in the tone between two faces hides their sharp edge; a gleam runs along it.</summary>
    void DrawBevel(SKCanvas canvas, ShownDie die, Vector3 one, Vector3 other)
    {
        var between = Vector3.Normalize(one + other);
        var along = Vector3.Cross(one, other) * (die.Edge * (0.5f - Rounding));
        // The middle of the sharp core's edge, pushed out diagonally by the radius onto the
        // rounded surface. For an edge of 1 that is 0.35 + 0.106 = 0.456 along each normal, where
        // the sharp cube would have 0.5.
        var middle = die.Position + (one + other) * (die.Edge * (0.5f - Rounding)) + between * (die.Edge * Rounding);
        float width = die.Edge * Rounding * DiceCamera.Scale(middle);
        float lit = 1 - Darkness(between);
        using var paint = new SKPaint { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeWidth = width * 0.95f };
        paint.Color = new(Between(shade.Red, bone.Red), Between(shade.Green, bone.Green), Between(shade.Blue, bone.Blue));
        canvas.DrawLine(DiceCamera.Project(middle - along), DiceCamera.Project(middle + along), paint);
        paint.StrokeWidth = width * 0.26f;
        // Squaring makes the gleam fade faster than the band: at lit 0.5 its alpha is 57, not 115.
        paint.Color = gleam.WithAlpha((byte)(230 * lit * lit));
        canvas.DrawLine(DiceCamera.Project(middle - along * 0.8f), DiceCamera.Project(middle + along * 0.5f), paint);

        byte Between(byte dark, byte bright) => (byte)float.Lerp(dark, bright, lit);
    }

    /// <summary>
    /// From 0 for fully lit to 1 for black. At Brightness 1 a face within a dot product of 0.78 of
    /// the light gets 0, one at right angles to it about 0.48, and one turned away at most 0.62.
    /// Brightness must stay within 0 to 1, as callers cast the result to byte.
    /// </summary>
    float Darkness(Vector3 normal) => 1 - Brightness * (1 - Math.Clamp((0.78f - Vector3.Dot(normal, Light)) * 0.62f, 0, 0.62f));

    static Vector3 Normal(ShownDie die, int face) => Vector3.Transform(DiceFaces.Directions[face], die.Rotation);

    /// <summary>
    /// The face's plane lies half an edge from the centre, so the camera sees it only from beyond
    /// that distance along the normal. Opposite faces can't both pass, which keeps the sum of two
    /// normals in DrawBevel from being zero.
    /// </summary>
    static bool IsSeen(ShownDie die, int face) => Vector3.Dot(Normal(die, face), DiceCamera.Position - die.Position) > die.Edge / 2;

    /// <summary>A rounded cube is a smaller sharp one, grown by the radius.</summary>
    static SKPath Outline(ShownDie die)
    {
        using var core = Hull(Corners(die, die.Edge * (0.5f - Rounding)).Select(DiceCamera.Project));
        using var growth = new SKPaint { Style = SKPaintStyle.StrokeAndFill, StrokeJoin = SKStrokeJoin.Round };
        // Half the stroke falls outside the core, so twice the radius grows it by one radius,
        // scaled at the depth of the die's centre. The caller owns the returned path and must
        // dispose of it.
        growth.StrokeWidth = 2 * die.Edge * Rounding * DiceCamera.Scale(die.Position);
        return growth.GetFillPath(core);
    }

    /// <summary>
    /// The three lowest bits of the number pick the signs of x, y and z: corner 5, binary 101, is
    /// (+, -, +) before rotation.
    /// </summary>
    static IEnumerable<Vector3> Corners(ShownDie die, float half) =>
        from corner in Enumerable.Range(0, 8)
        let own = new Vector3((corner & 1) == 0 ? -half : half, (corner & 2) == 0 ? -half : half, (corner & 4) == 0 ? -half : half)
        select die.Position + Vector3.Transform(own, die.Rotation);

    /// <summary>The tightest outline around some points: its upper half from left to right, then the lower one back.</summary>
    static SKPath Hull(IEnumerable<SKPoint> points)
    {
        var sorted = points.OrderBy(point => point.X).ThenBy(point => point.Y).ToList();
        var path = new SKPathBuilder();
        path.AddPoly([.. HalfHull(sorted), .. HalfHull(Enumerable.Reverse(sorted))], true);
        return path.Detach();
    }

    /// <summary>
    /// Keeps only points where the path turns the same way. For (0,0), (0,1), (1,0), (1,1) the bend
    /// at (0,1) is -1, so it is dropped, and (0,0), (1,0) remain. A bend of 0 drops points on a
    /// straight line and duplicates too. The points must be sorted, and there must be at least one.
    /// </summary>
    static List<SKPoint> HalfHull(IEnumerable<SKPoint> points)
    {
        List<SKPoint> half = [];
        foreach (var point in points)
        {
            while (half.Count > 1 && Bend(half[^1] - half[^2], point - half[^1]) <= 0) half.RemoveAt(half.Count - 1);
            half.Add(point);
        }
        // The last point is where the other half begins; keeping it would put it into the polygon
        // twice.
        half.RemoveAt(half.Count - 1);
        return half;

        static float Bend(SKPoint from, SKPoint to) => from.X * to.Y - from.Y * to.X;
    }
}
