/*
 * Raises one event for right presses and another for the rest, and stays silent if a KestroButton
 * on the same object is not interactable.
 */
namespace KestroGames.Core.UI;

/// <summary>Acts on the press instead of the click.</summary>
public class PointerDownButton : Component, IPress
{
    public UIEvent OnPress { get; set; } = new();
    public UIEvent OnRightPress { get; set; } = new();

    public void OnPointerDown(PointerEvent e)
    {
        if (Get<KestroButton>() is { IsInteractable: false }) return;
        if (e.PointerId == PointerEvent.Right) OnRightPress.Invoke();
        else OnPress.Invoke();
    }

    public void OnPointerUp(PointerEvent e) { }
}
