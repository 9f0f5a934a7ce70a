/*
 * Moves an element with the pointer and settles where it ends up. OnBeginDrag calls BeginDrag at
 * once or after a delay, and BeginDrag notes the old place and hangs the element under the canvas.
 * OnDrag follows the cursor and, after a rest, lets HoverDraggingPlane ask the zone below.
 * OnEndDrag and OnDisabled both finish in PutDown, which offers the element to the remembered zone
 * or sends it home. The flag isCarried separates a real drag from a mere press.
 */
namespace KestroGames.Core.UI;

/// <summary>Can be picked up, carried above everything else, and dropped on an <see cref="IDropZone"/>, which decides what becomes of it.</summary>
public class Draggable : Component, IDrag, IHover, IClick
{
    const double GlideSeconds = 0.05, RestSeconds = 0.3, ReturnSeconds = 0.1;
    /// <summary>World units that count as a movement.</summary>
    const float SmallestMovement = 0.025f;

    public static event Action<Draggable>? DragStarted;
    /// <summary>Also says whether a zone took the element.</summary>
    public static event Action<Draggable, bool>? Dropped;

    [Bound] CanvasGroup? canvasGroup;
    [Bound] HighlightedImage? highlightedImage;

    Canvas? canvas;
    RectTransform? originalParent, draggingPlane;
    IDropZone? currentDropZone;
    Vector3 originalPosition, offsetToCursor, lastCursorPosition;
    Vector2 originalPivot;
    Tween? currentHoverSequence;
    Routine? startDragRoutine;
    bool isCarried;

    /// <summary>Seconds of holding before the element comes along.</summary>
    public float DragStartDelay { get; set; }
    public bool IsHovered { get; set; }
    public int OriginalSiblingIndex { get; set; }

    // ---- dragging

    public void OnBeginDrag(PointerEvent e)
    {
        canvas ??= Canvas.Of(Rect);
        if (canvas == null) return;
        StopBeginDragRoutine();
        if (DragStartDelay > 0) startDragRoutine = Run(Wait());
        else BeginDrag(e);

        IEnumerable<Wait> Wait()
        {
            yield return Engine.Wait.Seconds(DragStartDelay);
            BeginDrag(e);
        }
    }

    /// <summary>
    /// Needs the canvas that OnBeginDrag looks up, since both the new parent and the cursor's world
    /// point depend on it.
    /// </summary>
    public void BeginDrag(PointerEvent e)
    {
        StopBeginDragRoutine();
        // Finishes a way back that is still running, so that the parent, index and position noted
        // below are those of the home place and not of a point in flight.
        Tween.CompleteAll(Rect);
        originalParent = Rect.Parent;
        originalPivot = Rect.Pivot;
        OriginalSiblingIndex = Rect.SiblingIndex;
        originalPosition = Rect.Position with { Z = 0 };
        Rect.SetParent(canvas!.Rect);
        // The pivot is centred before the offset is measured, so the element's middle is what ends
        // up under the cursor.
        Rect.MovePivot(new(0.5f));
        lastCursorPosition = PointOf(e);
        offsetToCursor = Rect.Position - lastCursorPosition;
        // The distance between element and cursor shrinks to zero in 0.05 seconds, which avoids a
        // jump at pick-up.
        Tween.Vector(() => offsetToCursor, v => offsetToCursor = v, Vector3.Zero, GlideSeconds).SetTarget(this);
        Rect.SetAsLast();
        // While carried, the element must not catch the pointer itself, or it would hide the zone
        // beneath it from OnDrag.
        if (canvasGroup != null) canvasGroup.BlocksPointer = false;
        isCarried = true;
        CursorManager.StartDragAndDrop();
        DragStarted?.Invoke(this);
    }

    public void StopBeginDragRoutine()
    {
        startDragRoutine?.Stop();
        startDragRoutine = null;
    }

    public void OnDrag(PointerEvent e)
    {
        if (!isCarried) return;
        CursorManager.StartDragAndDrop();
        draggingPlane = e.Over?.Rect;
        var point = PointOf(e);
        // A real movement restarts the 0.3 second wait. Smaller jitter lets it run on, so a
        // slightly trembling hand still counts as resting.
        if (Vector3.Distance(point, lastCursorPosition) >= SmallestMovement)
        {
            currentHoverSequence?.Kill();
            currentHoverSequence = Tween.Delayed(RestSeconds, HoverDraggingPlane).SetTarget(this);
        }
        lastCursorPosition = point;
        Rect.Position = point + offsetToCursor;
    }

    /// <summary>Tells the zone under the pointer that the element rests there. The last one that wanted it stays the target.</summary>
    public void HoverDraggingPlane()
    {
        if (draggingPlane.Alive()?.Object.GetAbove<IDropZone>() is { } zone && zone.OnHover(this, lastCursorPosition)) currentDropZone = zone;
    }

    public void OnEndDrag(PointerEvent e)
    {
        // A release during the start delay cancels the pick-up, and the check below then ends the
        // call.
        StopBeginDragRoutine();
        if (!isCarried) return;
        // Asks once more without waiting, so a quick drop also finds its zone.
        HoverDraggingPlane();
        PutDown();
        // Comes after PutDown because OnPointerExit leaves highlight and cursor alone while the
        // element is carried.
        OnPointerExit(e);
    }

    /// <summary>What is hidden, or may no longer be carried, hears of no release.</summary>
    protected override void OnDisabled()
    {
        if (isCarried) PutDown();
    }

    /// <summary>Into the zone that wants it, else back to its old place: slowly, unless nobody sees it.</summary>
    void PutDown()
    {
        isCarried = false;
        CursorManager.EndDragAndDrop();
        Rect.MovePivot(originalPivot);
        currentHoverSequence?.Kill();
        bool isSeen = Object.ActiveInHierarchy;
        // A hidden element is not offered to a zone, even if one had accepted the hover.
        bool placed = isSeen && currentDropZone?.TryToPlace(Rect) == true;
        if (!placed)
        {
            // The element stays under the canvas during the flight and rejoins its parent in
            // GoHome. If it is hidden, the flight is completed at once.
            var wayBack = Rect.MoveTo(originalPosition, ReturnSeconds).SetTarget(Rect).OnComplete(GoHome);
            if (!isSeen) wayBack.Complete();
        }
        if (canvasGroup != null) canvasGroup.BlocksPointer = true;
        currentDropZone = null;
        draggingPlane = null;
        // With false, the element may still be on its way back when listeners hear of it.
        Dropped?.Invoke(this, placed);
    }

    void GoHome()
    {
        // If the old parent was destroyed meanwhile, the element stays where it is.
        if (originalParent.Alive() is not { } home) return;
        Rect.SetParent(home);
        Rect.SiblingIndex = OriginalSiblingIndex;
    }

    Vector3 PointOf(PointerEvent e) => new(Canvas.ScreenToWorld(e.Position, canvas!.Kind), 0);

    // ---- hovering

    public void OnPointerEnter(PointerEvent e)
    {
        IsHovered = true;
        if (isCarried) return;
        highlightedImage?.OnPointerEnter(e);
        CursorManager.SetGrab();
    }

    public void OnPointerExit(PointerEvent e)
    {
        // Kept up to date even during a drag, unlike the highlight and the cursor.
        IsHovered = false;
        if (isCarried) return;
        highlightedImage?.OnPointerExit(e);
        CursorManager.SetDefault();
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (!isCarried) highlightedImage?.OnPointerClick(e);
    }

    static void Forget()
    {
        DragStarted = null;
        Dropped = null;
    }
}
