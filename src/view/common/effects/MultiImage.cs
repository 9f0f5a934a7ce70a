/*
 * Draws two sprites with one material that takes both pictures and their tints. The setters only
 * store a value and mark the image dirty; the material gets the values when DrawnMaterial is asked
 * for.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Two pictures on top of each other, each in its own colour.</summary>
public sealed class MultiImage : Image
{
    readonly Material material = Material.Named("TwoSprites");

    public Sprite? Sprite2
    {
        get;
        set
        {
            field = value;
            MarkDirty();
        }
    }
    public Color Tint1
    {
        get;
        set
        {
            field = value;
            MarkDirty();
        }
    } = Color.White;
    public Color Tint2
    {
        get;
        set
        {
            field = value;
            MarkDirty();
        }
    } = Color.White;

    /// <summary>
    /// Writes all five values on each call, because Color and Sprite come from the base class and
    /// have no setter here that could pass them on.
    /// </summary>
    public override Material? DrawnMaterial()
    {
        material.Set("_Color", Color);
        material.Set("_MainTex", Sprite);
        material.Set("_FirstTintColor", Tint1);
        material.Set("_SecondTex", Sprite2);
        material.Set("_SecondTintColor", Tint2);
        return material;
    }
}
