/*
 * Swaps the material of the bound image when the pointer enters and leaves. OnStart already
 * applies the exit material, so whatever the image carried before is replaced, even by null if
 * none was set.
 */
namespace KestroGames.Core.UI;

public class ChangeImageMaterialOnHover : Component, IHover
{
    [Bound] Image imageComponent = null!;

    public Material? OnHoverEnterMaterial { get; set; }
    public Material? OnHoverExitMaterial { get; set; }

    public void OnPointerEnter(PointerEvent e) => imageComponent.Material = OnHoverEnterMaterial;
    public void OnPointerExit(PointerEvent e) => imageComponent.Material = OnHoverExitMaterial;

    protected override void OnStart() => imageComponent.Material = OnHoverExitMaterial;
}
