/*
 * Keeps three tints in the material it draws with, so the getters read them back from there and no
 * second copy can drift apart.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>An image whose picture says where each of three colours goes.</summary>
public sealed class ColoredImage : Image
{
    readonly Material material = Material.Named("Tint3");

    public Color Tint1 { get => material.GetColor("_TintColor1"); set => SetTint("_TintColor1", value); }
    public Color Tint2 { get => material.GetColor("_TintColor2"); set => SetTint("_TintColor2", value); }
    public Color Tint3 { get => material.GetColor("_TintColor3"); set => SetTint("_TintColor3", value); }

    public override Material? DrawnMaterial() => material;

    /// <summary>
    /// Setters go through here because a change inside the material has to be followed by MarkDirty
    /// for the image to be redrawn.
    /// </summary>
    void SetTint(string key, Color value)
    {
        material.Set(key, value);
        MarkDirty();
    }
}
