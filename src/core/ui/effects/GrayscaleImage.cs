/*
 * Draws with a grey material while IsGrayscale is set and with its usual one otherwise. The grey
 * material is built on first need from the brightness and colour of that moment, then kept.
 */
namespace KestroGames.Core.UI;

/// <summary>An image that can turn grey.</summary>
public class GrayscaleImage : Image
{
    bool isGrayscale;
    float brightness = 1.75f;

    /// <summary>
    /// One assigned here is used as it is, without brightness or colour being written. Null lets
    /// the next grey drawing build a new one.
    /// </summary>
    public Material? GrayscaleMaterial { get; set; }
    public Color GrayScaleColor { get; set; } = Color.White;

    public bool IsGrayscale
    {
        get => isGrayscale;
        set
        {
            isGrayscale = value;
            MarkDirty();
        }
    }

    /// <summary>Counts until the image first turned grey.</summary>
    public float Brightness
    {
        get => brightness;
        set
        {
            brightness = value;
            MarkDirty();
        }
    }

    public override Material? DrawnMaterial() => isGrayscale ? GrayscaleMaterial ??= MakeGrey() : Material;

    Material MakeGrey()
    {
        var material = Material.Named("Gray");
        material.Set("_BrightnessAmount", brightness);
        material.Set("_Color", GrayScaleColor);
        return material;
    }
}
