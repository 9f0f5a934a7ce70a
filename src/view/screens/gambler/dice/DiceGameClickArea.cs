/*
 * Hands clicks to the dice and checks in each update which die lies under the pointer, so the mark
 * and the cursor also follow when AreInteractable changes under a resting pointer.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Tells the dice beside it where the pointer is.</summary>
public sealed class DiceGameClickArea : Component, IHitArea, IHover, IPress
{
    bool isAreaHovered;

    /// <summary>Called after the dice have taken a click.</summary>
    public Action? ClickAction { get; set; }

    DiceGameComponent DiceGame => Get<DiceGameComponent>()!;

    public bool Hits(Vector2 screenPoint) => Rect.ContainsScreenPoint(screenPoint);
    public void OnPointerEnter(PointerEvent e) => isAreaHovered = true;
    public void OnPointerExit(PointerEvent e) => isAreaHovered = false;
    public void OnPointerDown(PointerEvent e) { }

    public void OnPointerUp(PointerEvent e)
    {
        // The dice go first, so that ClickAction already sees which ones are kept.
        DiceGame.OnClick(e.Position);
        ClickAction?.Invoke();
    }

    protected override void OnUpdate()
    {
        int hovered = isAreaHovered && DiceGame.AreInteractable ? DiceGame.GetHoveredDice(Pointer.Position) : -1;
        // The cursor is set just when the die under the pointer changes.
        if (hovered == DiceGame.HoveredDice) return;
        DiceGame.HoveredDice = hovered;
        if (hovered < 0) CursorManager.SetDefault();
        else CursorManager.SetHand();
    }
}
