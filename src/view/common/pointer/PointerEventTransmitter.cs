/*
 * Passes pointer events on to a target: the fixed one if set, otherwise the first object hit that
 * is neither this element nor inside it. Presses, clicks and drags look up the target anew for
 * each event. Hover is polled in each update instead, and lastHoverTarget remembers who was told
 * of the enter, so that the same object gets the exit.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Lies over things and passes on what the pointer does, either to what lies beneath or always to the same.</summary>
public sealed class PointerEventTransmitter : Component, IHover, IPress, IClick, IDrag
{
    SceneObject? lastHoverTarget, fixedTarget;
    bool hovered;

    public SceneObject? FixedTarget
    {
        get => fixedTarget;
        set
        {
            // A thing already hovered keeps its hover when it becomes the fixed target. Any other
            // is left now, and the next update enters the new target if the pointer is still here.
            if (lastHoverTarget != value) Leave(new());
            fixedTarget = value;
        }
    }

    public void OnPointerEnter(PointerEvent e) => hovered = true;

    public void OnPointerExit(PointerEvent e)
    {
        hovered = false;
        Leave(e);
    }

    public void OnPointerDown(PointerEvent e) => Pass<IPress>(e, target => target.OnPointerDown(e));
    public void OnPointerUp(PointerEvent e) { }
    public void OnPointerClick(PointerEvent e) => Pass<IClick>(e, target => target.OnPointerClick(e));
    public void OnBeginDrag(PointerEvent e) => Pass<IDrag>(e, target => target.OnBeginDrag(e));
    public void OnDrag(PointerEvent e) => Pass<IDrag>(e, target => target.OnDrag(e));
    public void OnEndDrag(PointerEvent e) => Pass<IDrag>(e, target => target.OnEndDrag(e));

    /// <summary>The pointer may leave one thing for the next without leaving this.</summary>
    protected override void OnUpdate()
    {
        if (!hovered) return;
        var e = new PointerEvent { Position = Pointer.Position };
        var target = TargetAt(e.Position);
        if (target == lastHoverTarget) return;
        Leave(e);
        lastHoverTarget = target;
        Pointer.Send<IHover>(target, hover => hover.OnPointerEnter(e));
    }

    protected override void OnDisabled()
    {
        hovered = false;
        Leave(new());
    }

    void Pass<T>(PointerEvent e, Action<T> call) where T : class => Pointer.Send(TargetAt(e.Position), call);

    SceneObject? TargetAt(Vector2 screenPoint) => fixedTarget ?? Pointer.HitsAt(screenPoint).FirstOrDefault(hit => !IsOwn(hit));

    /// <summary>
    /// Climbs from the hit to the root, so children of this element count as its own too.
    /// </summary>
    bool IsOwn(SceneObject hit)
    {
        for (var rect = hit.Rect; rect != null; rect = rect.Parent)
            if (rect == Rect) return true;
        return false;
    }

    void Leave(PointerEvent e)
    {
        var left = lastHoverTarget.Alive();
        // Cleared before the exit is sent, so a handler that leads back here finds nothing left to
        // leave.
        lastHoverTarget = null;
        Pointer.Send<IHover>(left, hover => hover.OnPointerExit(e));
    }
}
