/*
 * Reports its image to a shared LightFxController as the hovered one when the pointer enters, and
 * takes it back on exit or click. The controller does the fading, so the image is registered there
 * on waking.
 */
namespace KestroGames.Core.UI;

/// <summary>Lights its own image while the pointer is over the element.</summary>
public class LightFxHover : Component, IHover, IClick
{
    [Bound] LightFxController? lightFxController;
    [Bound] Image? lightFxImage;

    public bool IsActive { get; set; } = true;
    public Image? LightFxImage => lightFxImage;

    public void Show()
    {
        if (IsActive && lightFxController != null) lightFxController.HoveredImage = lightFxImage;
    }

    public void Hide()
    {
        // Clears the light only while it is still this one, so a late exit does not put out an
        // element entered since.
        if (lightFxController?.HoveredImage == lightFxImage) lightFxController!.HoveredImage = null;
    }

    public void OnPointerEnter(PointerEvent e) => Show();
    public void OnPointerExit(PointerEvent e) => Hide();
    public void OnPointerClick(PointerEvent e) => Hide();

    protected override void OnWake()
    {
        if (lightFxImage != null) lightFxController?.AddImage(lightFxImage);
    }
}
