/*
 * Writes the image's place in its texture, its local position and its size to the material on each
 * refresh; without a sprite, the texture place stays as it was.
 */
namespace KestroGames.Core.UI;

/// <summary>Tells a glint where its image lies.</summary>
public class GlintShaderHelper : AShaderHelper
{
    protected override void Refresh(Image image, Material material)
    {
        if (image.Sprite is { } sprite) material.Set("_SourceTexUV", PlaceOf(sprite));
        material.Set("_OffsetX", image.Rect.LocalPosition.X);
        material.Set("_OffsetY", image.Rect.LocalPosition.Y);
        material.Set("_FactorX", image.Rect.Size.X);
        material.Set("_FactorY", image.Rect.Size.Y);
        SetSize(image, material);
    }
}
