/*
 * Spreads tick images along a slider and swaps their sprites as the value passes them. CreateTicks
 * brings the list to the wanted length, RepositionTicks spaces it over the container's width, and
 * OnUpdate repaints it once the number of lit ticks differs from the one last drawn. The list is
 * null until FindTicks gathers what the container already holds; until then positioning and
 * lighting do nothing.
 */
namespace KestroGames.Core.UI;

/// <summary>A slider with tick marks that light up to its value.</summary>
public class KestroSlider : Slider
{
    [Bound] RectTransform? tickContainer;
    [Bound] SceneObject? tickTemplate;
    [Bound] Image? gradientImage;
    [Bound] Slider? secondarySlider;

    List<Image>? tickObjects;
    /// <summary>
    /// Number of ticks lit at the last repaint. It is put back to -1 so that a count of 0 or more
    /// is painted again at the next update.
    /// </summary>
    int displayedValue = -1;

    public KestroSliderType Type { get; set; } = KestroSliderType.ExactValue;
    public Sprite? ActiveTick { get; set; }
    public Sprite? InActiveTick { get; set; }
    public bool CreateTicksOnAwake { get; set; }

    public int Ticks { get => tickObjects?.Count ?? 0; set => CreateTicks(value); }
    public Material? GradientMaterial => gradientImage?.Material;
    public RectTransform RectTransform => Rect;

    /// <summary>As many as the type and the limits ask for.</summary>
    public void UpdateTicks() => CreateTicks(Type switch
    {
        KestroSliderType.ExactValue => Math.Max(0, (int)Max - (int)Min - 1),
        KestroSliderType.TenRange => 9,
        _ => 0,
    });

    public void CreateTicks(int amount)
    {
        if (tickContainer == null) return;
        var ticks = FindTicks();
        while (ticks.Count > amount)
        {
            ticks[^1].Object.Destroy();
            ticks.RemoveAt(ticks.Count - 1);
        }
        // Without a template nothing can be added, so Ticks may stay below the amount asked for.
        while (ticks.Count < amount && tickTemplate != null)
        {
            var tick = Templates.Instantiate(tickTemplate, tickContainer);
            tick.Active = true;
            ticks.Add(tick.Get<Image>()!);
        }
        // New ticks still carry the template's sprite, and the lit count may not have changed, so
        // a repaint is forced.
        displayedValue = -1;
        RepositionTicks();
    }

    public void ClearTicks()
    {
        // The list is emptied but not set to null, so FindTicks will not gather the container's
        // children a second time.
        foreach (var tick in tickObjects ?? []) tick.Object.Destroy();
        tickObjects?.Clear();
    }

    public void RepositionTicks()
    {
        if (tickContainer == null || tickObjects == null) return;
        float width = tickContainer.Size.X;
        // Ticks stand between the ends, not on them: with ExactValue, limits 0 to 5 and a width of
        // 100, the step is 20 and four ticks land at 20, 40, 60 and 80. Equal limits give 0
        // instead of a division by zero.
        float step = Type switch
        {
            KestroSliderType.ExactValue => Max > Min ? width / (float)(Max - Min) : 0,
            KestroSliderType.TenRange => width / 10,
            _ => 1,
        };
        for (int i = 0; i < tickObjects.Count; i++) tickObjects[i].Rect.AnchoredPosition = new(step * (i + 1), 0);
    }

    /// <summary>Moves the companion that only displays something.</summary>
    public void SetSecondarySlider(double value, (double Min, double Max)? bounds = null)
    {
        if (secondarySlider == null) return;
        // The limits go in first, so that the value is set with the new range in place.
        if (bounds is var (min, max))
        {
            secondarySlider.Min = min;
            secondarySlider.Max = max;
        }
        secondarySlider.Value = value;
    }

    public void ResetValue()
    {
        Value = Min;
        displayedValue = -1;
    }

    public override void OnPointerEnter(PointerEvent e)
    {
        base.OnPointerEnter(e);
        if (IsInteractable) CursorManager.SetHand();
        else CursorManager.SetNotAllowed();
    }

    public override void OnPointerExit(PointerEvent e)
    {
        base.OnPointerExit(e);
        CursorManager.SetDefault();
    }

    protected override void OnWake()
    {
        base.OnWake();
        if (tickContainer == null) return;
        FindTicks();
        if (CreateTicksOnAwake) UpdateTicks();
    }

    protected override void OnRectChanged() => RepositionTicks();

    protected override void OnUpdate()
    {
        if (tickObjects == null) return;
        // Max is cut into one part more than there are ticks. With Max 1 and nine ticks a part is
        // 0.1, and 0.3 / 0.1 comes out just under 3; the 1e-9 lifts it so that the third tick
        // lights. At Max the result is 10, which simply lights all nine.
        int lit = Max > 0 ? (int)Math.Floor(Value / (Max / (tickObjects.Count + 1)) + 1e-9) : 0;
        if (lit == displayedValue) return;
        displayedValue = lit;
        for (int i = 0; i < tickObjects.Count; i++) tickObjects[i].Sprite = i < lit ? ActiveTick : InActiveTick;
    }

    /// <summary>The ones that the template brought, at first.</summary>
    List<Image> FindTicks()
    {
        // Callers check tickContainer beforehand, which the ! below relies on.
        if (tickObjects != null) return tickObjects;
        // The template is left out so that it is neither counted nor lit, and children without an
        // image are dropped. The field must be set before RepositionTicks, which returns early on
        // null.
        tickObjects = [.. tickContainer!.Children.Where(c => c.Object != tickTemplate).Select(c => c.Object.Get<Image>()).OfType<Image>()];
        RepositionTicks();
        return tickObjects;
    }
}
