/*
 * Takes pointer hits on the whole rectangle, unless a subclass overrides Hits with another shape,
 * and shows the hand cursor between enter and exit.
 */
namespace KestroGames.Core.UI;

/// <summary>Makes a rectangle clickable without a picture.</summary>
public class ClickArea : Component, IHitArea, IHover
{
    public virtual bool Hits(Vector2 screenPoint) => Rect.ContainsScreenPoint(screenPoint);
    public void OnPointerEnter(PointerEvent e) => CursorManager.SetHand();
    public void OnPointerExit(PointerEvent e) => CursorManager.SetDefault();
}
