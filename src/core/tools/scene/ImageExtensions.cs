namespace KestroGames.Core.Tools;

public static class ImageExtensions
{
    public static void SetAlpha(this Image image, float alpha) => image.Color = image.Color.WithAlpha(alpha);

    /// <summary>Takes a picture that is still on its way. It is shown unless the image has been promised or given another one since.</summary>
    public static Action<Sprite?> ShowLater(this Image image)
    {
        int turn = image.TakeTurn();
        return sprite =>
        {
            if (image.IsAlive() && image.Turn == turn) image.Sprite = sprite;
        };
    }

    public static void AdjustSizeAndPivotToMatchSprite(this Image image, float scaleFactor)
    {
        if (image.Sprite is not { } sprite) return;
        image.Rect.SetSize(sprite.Size * scaleFactor);
        image.Rect.Pivot = sprite.Pivot;
    }

    /// <summary>Shows a sprite that was drawn for an area, as large as it is in that area stretched over the parent.</summary>
    /// <param name="autoScale">Reads from the texture's name that it is a smaller variant.</param>
    public static void AdjustToFitRect(this Image? image, Sprite? sprite, float width, float height, bool autoScale, float customScale)
    {
        if (image == null || sprite == null) return;
        float scale = !autoScale ? customScale : sprite.TextureName.Contains("_sd75") ? 1.333334f : sprite.TextureName.Contains("_sd") ? 2 : 1;
        var rect = image.Rect;
        image.Sprite = sprite;
        rect.Pivot = sprite.Pivot;
        // As anchors, so that it grows with its surroundings from now on.
        var part = sprite.Size * scale / new Vector2(width, height);
        rect.AnchorMin = new Vector2(0.5f) - part * sprite.Pivot;
        rect.AnchorMax = new Vector2(0.5f) + part * (Vector2.One - sprite.Pivot);
        rect.OffsetMin = rect.OffsetMax = Vector2.Zero;
    }

    /// <summary>A twinkling star.</summary>
    public static void AnimateStar(this Image image, float time, int offset)
    {
        float level = Math.Clamp(0.55f + 0.45f * MathF.Sin(5 * time + 48 * offset), 0.1f, 1);
        image.Rect.LocalAngles = new(0, 0, 30 * time + 34 * offset);
        image.Rect.LocalScale = new(level, level, 1);
        image.SetAlpha(level);
    }

    public static void AnimateStars(this IReadOnlyList<Image> images, float time)
    {
        for (int i = 0; i < images.Count; i++) images[i].AnimateStar(time, i);
    }

    /// <summary>Takes over place, size, turn and scale.</summary>
    public static void SetRectTransform(this Image image, RectTransform target)
    {
        var rect = image.Rect;
        rect.AnchorMin = target.AnchorMin;
        rect.AnchorMax = target.AnchorMax;
        rect.AnchoredPosition = target.AnchoredPosition;
        rect.SizeDelta = target.SizeDelta;
        rect.LocalAngles = target.LocalAngles;
        rect.LocalScale = target.LocalScale;
    }
}
