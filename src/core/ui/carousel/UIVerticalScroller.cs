/*
 * Keeps one entry of a panel current by comparing, on each update, how far the entries lie from
 * the center marker and easing the panel towards the nearest one. To fill it, call ClearItems,
 * AddItem for the entries, then InitElements, which reads the panel's children into the list that
 * clicks, snapping and updates work on. Buttons and the update loop move the panel, and
 * SnapToElement settles it and reports the new index.
 */
namespace KestroGames.Core.UI;

/// <summary>A column of entries that pulls the one nearest to a marker into the middle and shows the others smaller.</summary>
public class UIVerticalScroller : Component
{
    const float SmallestScale = 0.7f, ScaleDistance = 200, Arrival = 0.1f, StepShare = 1.2f;

    [Bound] VerticalScrollerItem itemTemplate = null!;
    [Bound] RectTransform? scrollingPanel;
    [Bound] RectTransform? center;
    [Bound] RectTransform trash = null!;
    [Bound] Button? scrollUpButton;
    [Bound] Button? scrollDownButton;

    readonly List<RectTransform> elements = [];
    int currentElement;

    public Action<int>? ItemClicked { get; set; }
    public Action<int>? IndexChanged { get; set; }

    /// <summary>
    /// A value past the end picks the last entry, so 9 among 5 entries gives 4. With no entries the
    /// value is dropped.
    /// </summary>
    public int CurrentIndex
    {
        get => currentElement;
        set
        {
            if (elements.Count > 0) SnapToElement(Math.Min(value, elements.Count - 1));
        }
    }

    RectTransform Panel => scrollingPanel ??= Get<ScrollRect>()!.Content;
    float ItemHeight => elements.Count > 0 ? elements[0].Size.Y : 0;

    public void ClearItems()
    {
        elements.Clear();
        // Old entries leave the panel at once, so GetElements cannot pick them up again, and
        // InitElements destroys them later. The array is a copy because SetParent changes the
        // children being walked.
        foreach (var child in Panel.Children.Reverse().ToArray()) child.SetParent(trash, keepWorldPosition: false);
    }

    public void AddItem(string textID, params string[] values)
    {
        var item = Templates.Instantiate(itemTemplate, Panel);
        item.SetTextID(textID, values);
        item.Object.Active = true;
    }

    public void InitElements()
    {
        GetElements();
        if (elements.Count == 0)
        {
            Log.Info("No child content found, exiting..");
            return;
        }
        InitScroller();
        foreach (var child in trash.Children.ToArray()) child.Object.Destroy();
    }

    public void GetElements()
    {
        elements.Clear();
        elements.AddRange(Panel.Children);
    }

    public void InitScroller()
    {
        MovePanel(-ItemHeight * elements.Count / 3 * 2);
        for (int i = 0; i < elements.Count; i++)
            if (elements[i].Object.Get<Button>() is { } button) AddListener(button, i);
    }

    /// <summary>
    /// The index parameter gives each handler its own number, whereas a handler made inside the
    /// loop would share the loop's counter.
    /// </summary>
    public void AddListener(Button button, int index) => button.Click.AddListener(() => OnElementClicked(index));

    /// <summary>
    /// Panel position that centres an entry: of 5 entries 100 high, entry 0 needs -200, entry 2
    /// needs 0 and entry 4 needs 200.
    /// </summary>
    public float CalculateElementYPosition(int element) => ItemHeight * (0.5f + element - elements.Count * 0.5f);

    public void SnapToElement(int element)
    {
        MovePanel(CalculateElementYPosition(element));
        // Set before the event, so that a handler reading CurrentIndex gets the new entry.
        currentElement = element;
        IndexChanged?.Invoke(element);
    }

    public void OnElementClicked(int index)
    {
        SnapToElement(index);
        ItemClicked?.Invoke(index);
    }

    public void ScrollUp() => MovePanel(Panel.AnchoredPosition.Y - ItemHeight / StepShare);
    public void ScrollDown() => MovePanel(Panel.AnchoredPosition.Y + ItemHeight / StepShare);

    /// <summary>One step of the way.</summary>
    public void ScrollToElement(int i)
    {
        float target = CalculateElementYPosition(i);
        float y = Panel.AnchoredPosition.Y;
        // The step is a share of the remaining way, so the panel slows as it arrives. The clamp
        // keeps a long frame from overshooting.
        y += (target - y) * Math.Clamp(Time.Delta, 0, 1);
        if (MathF.Abs(target - y) < Arrival) SnapToElement(i);
        else MovePanel(y);
    }

    protected override void OnStart()
    {
        scrollUpButton?.Click.AddListener(ScrollUp);
        scrollDownButton?.Click.AddListener(ScrollDown);
        if (center == null) Log.Error("Please define the RectTransform for the Center viewport of the scrollable area");
    }

    protected override void OnUpdate()
    {
        if (elements.Count == 0 || center == null) return;
        float middle = center.ToScreen(Vector2.Zero).Y;
        float smallest = float.MaxValue;
        int nearest = 0;
        for (int i = 0; i < elements.Count; i++)
        {
            float distance = MathF.Abs(middle - (elements[i].ToScreen(Vector2.Zero).Y - ItemHeight * 0.5f));
            // At distance 0 the scale is 1, at 50 it is 0.8, and from about 86 on it stays at 0.7.
            float scale = MathF.Max(SmallestScale, 1 / (distance / ScaleDistance + 1));
            elements[i].LocalScale = new(scale, scale, 1);
            if (distance >= smallest) continue;
            smallest = distance;
            nearest = i;
        }
        if (nearest != currentElement) ScrollToElement(nearest);
    }

    void MovePanel(float y) => Panel.AnchoredPosition = new(Panel.AnchoredPosition.X, y);
}
