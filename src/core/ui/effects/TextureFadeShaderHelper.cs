/*
 * Gives a material what it needs to blend the image's own sprite into a target sprite. Value goes
 * to the material at once, whereas a new target only marks the image dirty and is written by
 * Refresh.
 */
namespace KestroGames.Core.UI;

/// <summary>Blends an image into another sprite.</summary>
public class TextureFadeShaderHelper : AShaderHelper
{
    Sprite? targetSprite;
    protected float value;

    public Sprite? TargetTexture
    {
        get => targetSprite;
        set
        {
            targetSprite = value;
            Image?.MarkDirty();
        }
    }

    /// <summary>0 shows the own sprite, 1 the other.</summary>
    public float Value
    {
        get => value;
        set
        {
            this.value = value;
            Image?.Material?.Set("_Value", value);
        }
    }

    protected override void Refresh(Image image, Material material)
    {
        // Nothing is written until both sprites are there and the material has the target
        // property, so other materials stay as they are.
        if (image.Sprite is not { } sprite || targetSprite == null || !material.Has("_TargetTex")) return;
        material.Set("_SourceTexUV", PlaceOf(sprite));
        material.Set("_TargetTexUV", PlaceOf(targetSprite));
        material.Set("_TargetTex", targetSprite);
    }
}
