using SkiaSharp;

namespace KestroGames.Core.UI;

/// <summary>
/// On a painted ground. Where the screen reaches beyond its upper or lower edge, as beside the chat, or the mask around it beyond its sides, as in
/// a wide window, the ground goes on: as it is painted there, and where nothing is, mirrored and into the dark.
/// </summary>
public sealed class Reflection : Component
{
    static readonly SKColor dusk = new(20, 8, 16);

    readonly Part above = new("above", new(0, 1)), below = new("below", new(0, -1)), left = new("left", new(-1, 0)), right = new("right", new(1, 0));

    /// <summary>Above and below stand other parts of the same ground.</summary>
    public bool OnlySides { get; set; }

    /// <summary>For mere light or shade, which would be seen twice where it overlaps.</summary>
    public bool IsSheer { get; set; }

    /// <summary>Set for what is itself painted on, which ends in one direction only.</summary>
    Vector2? Only { get; set; }

    protected override void OnLateUpdate()
    {
        var own = Rect.Rect;
        if (!OnlySides && Object.GetAbove<AScreen>()?.Rect is { } screen)
        {
            Show(above, EdgeOf(screen, above).Y > own.Top + Spill(above) + 1);
            Show(below, EdgeOf(screen, below).Y < own.Y - Spill(below) - 1);
        }
        // Without a mask it would cover what lies beside it.
        if (Object.GetAbove<Mask>()?.Rect is { } mask)
        {
            Show(left, EdgeOf(mask, left).X < own.X - 1);
            Show(right, EdgeOf(mask, right).X > own.Right + 1);
        }
    }

    /// <summary>The middle of the area's edge in a direction, as seen from the ground.</summary>
    Vector2 EdgeOf(RectTransform area, Part part)
    {
        Rect.ToLocal(area.ToScreen(area.Rect.Center + part.Direction * area.Size / 2), out var edge);
        return edge;
    }

    /// <summary>How far the ground itself is painted beyond its upper or lower edge.</summary>
    float Spill(Part part) => Get<Image>()!.Sprite is not { } ground ? 0
        : (part == above ? ground.Overflow.Top : part == below ? ground.Overflow.Bottom : 0) * Rect.Size.Y / ground.Size.Y;

    void Show(Part part, bool isSeen)
    {
        isSeen &= Only == null || Only == part.Direction;
        if (part.Image == null && !isSeen) return;
        part.Image ??= Make(part);
        part.Image.Object.Active = isSeen;
        if (!isSeen || Get<Image>()!.Sprite is not { } ground) return;
        if (part.Ground != ground) Choose(part, ground);
        var share = part.IsPainted ? part.Image.Sprite!.Size / ground.FullSize : Vector2.One;
        var size = Rect.Size * share * Vector2.Abs(part.Direction);
        float pixels = Vector2.Distance(Rect.ToScreen(Vector2.Zero), Rect.ToScreen(Vector2.UnitX));
        part.Image.Rect.SizeDelta = IsSheer ? Vector2.Round(size * pixels, MidpointRounding.ToPositiveInfinity) / pixels : size;
        // Between two edges that only touch, a line of what lies behind would shine through: they share a pixel, which in a small window is some units.
        // What is mirrored reaches as far back toward the ground, and so begins twice as far out.
        float spill = part.IsPainted ? 0 : 2 * Spill(part);
        part.Image.Rect.AnchoredPosition = IsSheer ? Gap(part.Direction, pixels) / pixels : part.Direction * (spill - MathF.Max(1, 1 / pixels));
    }

    /// <summary>From the ground's edge to where it is really drawn, in pixels: pictures begin at a whole one, and are so many wide and high.</summary>
    Vector2 Gap(Vector2 direction, float pixels)
    {
        var corner = Rect.ToScreen(new(Rect.Rect.X, Rect.Rect.Top));
        var own = Rect.Size * pixels;
        return direction switch
        {
            { X: > 0 } => new(Drift(corner.X) + Drift(own.X), 0),
            { X: < 0 } => new(Drift(corner.X), 0),
            { Y: > 0 } => new(0, Drift(corner.Y)),
            _ => new(0, Drift(corner.Y) - Drift(own.Y)),
        };

        static float Drift(float length) => MathF.Round(length) - length;
    }

    /// <summary>What is painted on lies beside the edge that both share, and what is mirrored is turned over around it.</summary>
    void Choose(Part part, Sprite ground)
    {
        var image = part.Image!;
        var further = ground.Picture is { } picture ? Sprite.Named($"beyond/{part.Name}/{picture}") : null;
        part.Ground = ground;
        part.IsPainted = further is { Size: { X: > 0, Y: > 0 } };
        image.Sprite = part.IsPainted ? further : ground;
        image.Rect.Pivot = (Vector2.One + (part.IsPainted ? -part.Direction : part.Direction)) / 2;
        image.Rect.LocalScale = part.IsPainted ? Vector3.One : new(1 - 2 * MathF.Abs(part.Direction.X), 1 - 2 * MathF.Abs(part.Direction.Y), 1);
        part.Dusk!.Object.Active = !part.IsPainted;
        if (!part.IsPainted || image.Object.Get<Reflection>() != null) return;
        var next = image.Object.Add<Reflection>();
        next.Only = part.Direction;
        next.IsSheer = IsSheer;
    }

    Image Make(Part part)
    {
        var image = new SceneObject("reflection", Rect).Add<Image>();
        var along = Vector2.One - Vector2.Abs(part.Direction);
        var edge = (Vector2.One + part.Direction) / 2;
        image.Rect.AnchorMin = edge - along / 2;
        image.Rect.AnchorMax = edge + along / 2;
        // Under whatever else stands on the ground.
        image.Rect.SetAsFirst();
        part.Dusk = new SceneObject("dusk", image.Rect).Add<Painted>();
        part.Dusk.Rect.AnchorMin = Vector2.Zero;
        part.Dusk.Rect.AnchorMax = Vector2.One;
        part.Dusk.Rect.SizeDelta = Vector2.Zero;
        part.Dusk.Paint = (canvas, size) => Darken(canvas, size, part.Direction);
        return image;
    }

    /// <summary>From nothing at the seam to the full shade a little farther away.</summary>
    static void Darken(SKCanvas canvas, Vector2 size, Vector2 direction)
    {
        const float Length = 320;
        var seam = new SKPoint(size.X * (1 + direction.X) / 2, size.Y * (1 - direction.Y) / 2);
        var end = new SKPoint(seam.X - direction.X * Length, seam.Y + direction.Y * Length);
        byte strength = direction.X == 0 ? (byte)150 : (byte)80;
        using var shader = SKShader.CreateLinearGradient(seam, end, [dusk.WithAlpha(0), dusk.WithAlpha(strength)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(0, 0, size.X, size.Y, paint);
    }

    /// <summary>What is seen beyond one edge.</summary>
    /// <param name="name">In the names of pictures.</param>
    /// <param name="direction">In which it lies.</param>
    sealed class Part(string name, Vector2 direction)
    {
        public string Name => name;
        public Vector2 Direction => direction;
        public Image? Image { get; set; }
        public Painted? Dusk { get; set; }

        /// <summary>For which it was chosen.</summary>
        public Sprite? Ground { get; set; }
        public bool IsPainted { get; set; }
    }
}
