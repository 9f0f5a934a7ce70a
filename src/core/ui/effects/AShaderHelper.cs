namespace KestroGames.Core.UI;

/// <summary>Keeps the values of a material up to date with the image it draws. A value that the material lacks is left out.</summary>
public abstract class AShaderHelper : Component
{
    bool refreshing;
    Image? image;

    protected Image? Image => image ??= Get<Image>();

    public void Refresh()
    {
        if (refreshing || Image is not { } shown || shown.Material is not { } material) return;
        // Writing a value marks the image again.
        refreshing = true;
        Refresh(shown, material);
        refreshing = false;
    }

    protected abstract void Refresh(Image image, Material material);

    protected override void OnEnabled()
    {
        if (Image != null) Image.Changed += Refresh;
        Refresh();
    }

    protected override void OnDisabled()
    {
        if (Image != null) Image.Changed -= Refresh;
    }

    protected override void OnRectChanged() => Refresh();

    protected static void SetSize(Image image, Material material)
    {
        if (!material.Has("_Width")) return;
        material.Set("_Width", image.Rect.Size.X);
        material.Set("_Height", image.Rect.Size.Y);
    }

    /// <summary>Where a sprite lies in its texture: left, bottom, right and top as shares.</summary>
    protected static Vector4 PlaceOf(Sprite sprite)
    {
        var part = sprite.TextureRect;
        var whole = Vector2.Max(sprite.Size, new(part.Right, part.Top));
        return new(part.X / whole.X, part.Y / whole.Y, part.Right / whole.X, part.Top / whole.Y);
    }
}
