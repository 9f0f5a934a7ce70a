namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets the pointer through where the image beside it shows nothing.</summary>
public sealed class PictureHitFilter : Component, IHitFilter
{
    const int FaintestAlpha = 100;

    Image? image;

    public bool Lets(Vector2 screenPoint)
    {
        image ??= Get<Image>();
        if (image?.Sprite is not { } sprite || Pixels.Of(sprite, 0) is not { } picture || !Rect.ToLocal(screenPoint, out var point)) return true;
        using var pixels = picture.PeekPixels();
        if (pixels == null) return true;
        var area = Rect.Rect;
        var over = sprite.Overflow;
        // The painting may reach beyond its size, and its rows run downwards.
        var painted = sprite.Size + new Vector2(over.Left + over.Right, over.Top + over.Bottom);
        var place = new Vector2(point.X - area.X, area.Top - point.Y) / Rect.Size * sprite.Size + new Vector2(over.Left, over.Top);
        int x = (int)(place.X / painted.X * picture.Width);
        int y = (int)(place.Y / painted.Y * picture.Height);
        return x >= 0 && y >= 0 && x < picture.Width && y < picture.Height && pixels.GetPixelColor(x, y).Alpha >= FaintestAlpha;
    }
}
