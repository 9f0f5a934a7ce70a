/*
 * Passes the pointer's coming and going on to two bound events, without the pointer data, so
 * listeners learn only that it happened.
 */
namespace KestroGames.Core.UI;

/// <summary>Tells when the pointer comes and goes.</summary>
public class HoverArea : Component, IHover
{
    [Bound] public UIEvent onPointerEnter = new();
    [Bound] public UIEvent onPointerExit = new();

    public void OnPointerEnter(PointerEvent e) => onPointerEnter.Invoke();
    public void OnPointerExit(PointerEvent e) => onPointerExit.Invoke();
}
