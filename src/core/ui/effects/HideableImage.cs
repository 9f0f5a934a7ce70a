namespace KestroGames.Core.UI;

/// <summary>An image that can draw nothing and still take the pointer.</summary>
public class HideableImage : Image
{
    bool hideImage;

    public bool HideImage
    {
        get => hideImage;
        set
        {
            hideImage = value;
            MarkDirty();
        }
    }

    protected override void Draw(in Drawing drawing)
    {
        if (!hideImage) base.Draw(drawing);
    }
}
