namespace KestroGames.Varnquist.View.Components;

/// <summary>Stacks texts and pictures from top to bottom. Positions are y from the top, and so negative; each step tells the height it has used.</summary>
public static class SurveyLayoutHelper
{
    /// <summary>Left free below whatever is shown.</summary>
    public const float Padding = 10;

    public static float SetupText(KestroText text, string localizedText, float position)
    {
        text.Object.Active = localizedText != "";
        if (localizedText == "") return 0;
        text.Text = localizedText;
        float height = text.PreferredSize(new(text.Rect.Size.X, float.MaxValue)).Y;
        text.Rect.SetSize(1, height);
        text.Rect.SetY(position);
        return height;
    }

    public static float SetupImage(Image image, Sprite? sprite, float position, float maxWidth, float imageSizeMultiplier)
    {
        image.Object.Active = sprite != null;
        if (sprite == null) return 0;
        var size = sprite.Size * imageSizeMultiplier;
        if (size.X >= maxWidth) size *= maxWidth / size.X;
        image.Sprite = sprite;
        image.Rect.SetSize(size);
        image.Rect.SetY(position);
        return size.Y;
    }

    /// <summary>With the room below it.</summary>
    public static float Padded(float height) => height > 0 ? height + Padding : 0;
}
