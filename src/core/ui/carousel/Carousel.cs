/*
 * Moves a strip of elements so that the chosen page sits at the origin. AddElement is called for
 * each page and InitChildren afterwards, which collects and numbers them. Each frame OnUpdate
 * first eases the strip towards the chosen page, then lets a swipe override that position, and
 * last places, scales and fades each element. Clicks, swipes and the selection properties all end
 * in GoTo.
 */
namespace KestroGames.Core.UI;

/// <summary>Pages side by side. Swipes lead to the neighbour; the chosen page is large and on top, the others small and pale.</summary>
public class Carousel : Component
{
    const float EaseSeconds = 1 / 3f, ScaleSpeed = 5, PaleAlpha = 0.5f, SmallScale = 0.5f;
    const int ChosenOrder = 6, OtherOrder = 5;

    [Bound] SceneObject template = null!;

    readonly List<CarouselElement> children = [];
    /// <summary>
    /// mousePositionStartX is NaN while no press is held. lastScreenPosition is where the strip
    /// rests or eases from, and screenPosition adds the current drag to it.
    /// </summary>
    float mousePositionStartX, dragAmount, screenPosition, lastScreenPosition, lerpTimer, lerpPage;
    int pageCount;
    bool canSwipe;

    /// <summary>Pixels.</summary>
    public int SwipeThreshold { get; set; } = 30;
    public int SpaceBetweenProfileImages { get; set; } = 30;

    public int ChildCount => children.Count;

    public int SelectedElementIndex
    {
        get => pageCount;
        // An index outside the list is ignored.
        set
        {
            if (GetChild(value) is { } element) ElementClicked(element);
        }
    }

    public CarouselElement? Selected
    {
        get => GetChild(pageCount);
        set
        {
            if (value != null) ElementClicked(value);
        }
    }

    float Pitch => template.Rect.Size.X + SpaceBetweenProfileImages;

    public CarouselElement? GetChild(int index) => index >= 0 && index < children.Count ? children[index] : null;

    public void InitChildren()
    {
        children.Clear();
        // Inactive children are left out, and so is the template, which OnStart switches off
        // before the first call.
        foreach (var element in Rect.Children.Where(c => c.Object.Active).Select(c => c.Object.Get<CarouselElement>()).OfType<CarouselElement>())
        {
            element.Index = children.Count;
            element.Carousel = this;
            element.Rect.AnchoredPosition = new(Pitch * element.Index, 0);
            element.Rect.LocalAngles = default;
            element.Rect.LocalScale = new(SmallScale);
            children.Add(element);
        }
    }

    /// <summary>Followed by <see cref="InitChildren"/> once all are there.</summary>
    public SceneObject AddElement(int index)
    {
        var element = Templates.Instantiate(template, Rect);
        element.Active = true;
        element.Rect.SiblingIndex = index;
        return element;
    }

    public void ClearElements()
    {
        foreach (var element in children.Where(e => !e.IsStatic)) element.Object.Destroy();
        children.Clear();
    }

    public void ElementClicked(CarouselElement element)
    {
        // Ends the running swipe, so the press that chose this element cannot drag the strip as
        // well.
        canSwipe = false;
        GoTo(element.Index);
    }

    protected override void OnStart()
    {
        template.Active = false;
        if (Get<NestedCanvas>() == null) Object.Add<NestedCanvas>();
        InitChildren();
    }

    protected override void OnUpdate()
    {
        lerpTimer += Time.Delta;
        // The start point moves along with the strip, so each frame covers a share of the way
        // still left: half of it at a sixth of a second. It starts fast and slows down.
        if (lerpTimer < EaseSeconds) screenPosition = lastScreenPosition = float.Lerp(lastScreenPosition, -lerpPage, Math.Clamp(lerpTimer / EaseSeconds, 0, 1));
        Swipe();
        for (int i = 0; i < children.Count; i++) ShowElement(children[i], i == pageCount);
    }

    void Swipe()
    {
        float x = Pointer.Position.X;
        if (!Pointer.Held())
        {
            // A press let go before the threshold restarts the ease, which takes the strip back to
            // the chosen page.
            if (canSwipe) lerpTimer = 0;
            canSwipe = false;
            dragAmount = 0;
            mousePositionStartX = float.NaN;
            return;
        }
        if (float.IsNaN(mousePositionStartX))
        {
            mousePositionStartX = x;
            // Decided only in the first frame of a press: one that begins outside the carousel
            // never swipes, even if it moves in later.
            canSwipe = Rect.ContainsScreenPoint(Pointer.Position);
        }
        if (!canSwipe) return;
        dragAmount = x - mousePositionStartX;
        screenPosition = lastScreenPosition + dragAmount;
        if (MathF.Abs(dragAmount) <= SwipeThreshold) return;
        canSwipe = false;
        // The ease starts from the dragged position, so the strip does not jump. As canSwipe is
        // now false, one press turns one page at most.
        lastScreenPosition = screenPosition;
        // Dragging right by 40 pixels on page 2 leads to page 1, dragging left to page 3. The
        // inner Max keeps the upper bound at 0 for an empty list, where Clamp would throw on -1.
        GoTo(Math.Clamp(pageCount - MathF.Sign(dragAmount), 0, Math.Max(0, children.Count - 1)));
    }

    void GoTo(int page)
    {
        pageCount = page;
        lerpPage = Pitch * page;
        lerpTimer = 0;
    }

    void ShowElement(CarouselElement element, bool selected)
    {
        // The share of the remaining scale covered this frame: 0.02 seconds give 0.1. The clamp
        // keeps a long frame from overshooting.
        float part = Math.Clamp(Time.Delta * ScaleSpeed, 0, 1);
        element.Rect.AnchoredPosition = new(Pitch * element.Index + screenPosition, 0);
        element.Rect.LocalScale = Vector3.Lerp(element.Rect.LocalScale, new(selected ? 1 : SmallScale), part);
        if (!selected) element.Rect.LocalAngles = default;
        element.Image?.SetAlpha(selected ? 1 : PaleAlpha);
        element.Canvas.OverrideSorting = true;
        // Neighbours can overlap, so the chosen one needs the higher order to be drawn on top.
        element.Canvas.SortingOrder = selected ? ChosenOrder : OtherOrder;
        element.Selected = selected;
    }
}
