/*
 * Paints a filled circle when it wakes, keeps it as a sprite and gives it to the target image if
 * one is bound. Size and colours are read only while painting, so they have to be set before.
 */
namespace KestroGames.Core.UI;

/// <summary>Makes a round sprite.</summary>
public class CircleSpriteGenerator : Component
{
    [Bound] Image? targetImage;

    public int TextureSize { get; set; } = 64;
    public Color ClearColor { get; set; } = new(0, 0, 0, 0);
    public Color CircleColor { get; set; } = Color.White;

    public Sprite? Sprite { get; private set; }

    protected override void OnWake()
    {
        Sprite ??= Sprite.FromImage("circle", Paint());
        if (targetImage != null) targetImage.Sprite = Sprite;
    }

    SkiaSharp.SKImage Paint()
    {
        using var bitmap =
            new SkiaSharp.SKBitmap(new SkiaSharp.SKImageInfo(TextureSize, TextureSize, SkiaSharp.SKColorType.Bgra8888, SkiaSharp.SKAlphaType.Unpremul));
        bitmap.Erase(ClearColor.ToSkia());
        // With a size of 64 the centre is 32, and the middle row is filled from x = 1 to 63: at x
        // = 0 the distance is 32, which is not less than the radius.
        int center = TextureSize / 2;
        for (int y = 0; y < TextureSize; y++)
            for (int x = 0; x < TextureSize; x++)
                if ((x - center) * (x - center) + (y - center) * (y - center) < center * center) bitmap.SetPixel(x, y, CircleColor.ToSkia());
        return SkiaSharp.SKImage.FromBitmap(bitmap);
    }
}
