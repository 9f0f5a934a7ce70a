/*
 * Raises one event when the pointer enters and another when it leaves; both can be replaced as a
 * whole through their setters.
 */
namespace KestroGames.Core.UI;

public class MouseOverComponent : Component, IHover
{
    public UIEvent OnMouseEnter { get; set; } = new();
    public UIEvent OnMouseExit { get; set; } = new();

    public void OnPointerEnter(PointerEvent e) => OnMouseEnter.Invoke();
    public void OnPointerExit(PointerEvent e) => OnMouseExit.Invoke();
}
