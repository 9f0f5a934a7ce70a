/*
 * Switches between a normal and a brightened material as the pointer enters, leaves or clicks. The
 * handlers set Highlighted, which marks the image dirty, and DrawnMaterial picks the material from
 * the current flags. Code can set Highlighted itself, even with AllowPointerEvents off, which
 * stops just the pointer from changing it.
 */
namespace KestroGames.Core.UI;

/// <summary>An image that brightens under the pointer, or when code says so, and shows the hand cursor.</summary>
public class HighlightedImage : HideableImage, IHover, IClick
{
    const float HighlightBrightness = 1.4f;

    bool highlighted, disableHighlighting;
    Material? highlightMaterial, normalMaterial;

    public bool Highlighted
    {
        get => highlighted;
        set
        {
            highlighted = value;
            MarkDirty();
        }
    }

    /// <summary>Never brightens and never shows the hand cursor.</summary>
    public bool DisableHighlighting
    {
        get => disableHighlighting;
        set
        {
            disableHighlighting = value;
            MarkDirty();
        }
    }

    /// <summary>A click ends the highlight.</summary>
    public bool DisableOnClick { get; set; } = true;

    public bool AllowPointerEvents { get; set; } = true;

    public Material? NormalMaterial
    {
        get => normalMaterial;
        set
        {
            normalMaterial = value;
            // With pointer events allowed, a new normal material also ends the highlight and
            // resets the cursor.
            if (AllowPointerEvents) Leave();
            else MarkDirty();
        }
    }

    /// <summary>
    /// The bright material is made once from the Material of that moment and kept, so a later
    /// Material needs UpdateHighlightMaterial to be brightened too.
    /// </summary>
    public override Material? DrawnMaterial() => highlighted && !disableHighlighting
        ? highlightMaterial ??= Brightened(Material ?? Material.Named("Default"), false, HighlightBrightness)
        : normalMaterial ?? Material;

    public void UpdateHighlightMaterial(Material baseMaterial, bool useImageColor, float brightness)
    {
        highlightMaterial = Brightened(baseMaterial, useImageColor, brightness);
        MarkDirty();
    }

    public void UpdateNormalMaterial(Material baseMaterial, bool useImageColor, float brightness)
    {
        normalMaterial = Brightened(baseMaterial, useImageColor, brightness);
        MarkDirty();
    }

    public static void UpdateHSVMat(Material material, float brightness) => material.Set("_Val", brightness);

    public virtual void OnPointerEnter(PointerEvent e)
    {
        if (HideImage || !AllowPointerEvents) return;
        if (!disableHighlighting) CursorManager.SetHand();
        // Set even when highlighting is disabled, so the image brightens if that is lifted while
        // the pointer is still over it.
        Highlighted = true;
    }

    public virtual void OnPointerExit(PointerEvent e)
    {
        if (AllowPointerEvents) Leave();
    }

    public virtual void OnPointerClick(PointerEvent e)
    {
        // The event's ClickAllowed is left alone unless this click is to end the highlight.
        if (!DisableOnClick || !AllowPointerEvents) return;
        e.ClickAllowed = false;
        Highlighted = false;
    }

    /// <summary>
    /// Keeps the image from coming back bright when it is enabled again. The cursor is not touched.
    /// </summary>
    protected override void OnDisabled() => Highlighted = false;

    void Leave()
    {
        CursorManager.SetDefault();
        Highlighted = false;
    }

    Material Brightened(Material source, bool useImageColor, float brightness)
    {
        // Works on a copy, so other images drawn with the source keep their look. The image colour
        // is read once here and does not follow later changes.
        var material = source.Copy();
        UpdateHSVMat(material, brightness);
        if (useImageColor) material.Set("_Color", Color);
        return material;
    }
}
