/*
 * The slider's value is what places the panel: rope, drag and ShowSlider only set SliderValue, and
 * the slider's Changed event then leads to OnSliderChanged, which moves the rectangle. Without a
 * slider these do nothing.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A panel that slides down along its height: by a slider, by a rope, and by whatever is dragged over it.</summary>
public sealed class SlidablePanel : Component, IHover
{
    const float SlideShare = 0.74f, NearlyDown = 0.9f;
    const double Cooldown = 0.3;

    [Bound] Slider? slider;

    double lastRopeClickedTime;
    Routine? block;
    bool showSlider = true;

    public int SlotRows { get; set; } = 1;
    public Slider? Slider => slider;
    /// <summary>
    /// One row gives 0 and four give 1. Fewer than one would make it negative, and the clamp in
    /// OnSliderChanged would throw.
    /// </summary>
    public double MaxValue => (SlotRows - 1) / 3.0;
    public double SliderValue
    {
        get => slider?.Value ?? 0;
        set
        {
            if (slider != null) slider.Value = value;
        }
    }

    public bool ShowSlider
    {
        get => showSlider;
        set
        {
            showSlider = value;
            if (slider != null) slider.Object.Active = value && SlotRows > 1;
            if (!value) SliderValue = MaxValue;
        }
    }

    public void OnSliderChanged(double value)
    {
        double inside = Math.Clamp(value, 0, MaxValue);
        // The value written back is already within the range, so a further change event ends here.
        if (inside != value) SliderValue = inside;
        Rect.SetY((float)(-SlideShare * Rect.Size.Y * inside));
    }

    public void OnRopeClicked()
    {
        // Set before the routine starts, which measures its pause from this time.
        lastRopeClickedTime = Time.Real;
        if (block is not { Ended: false }) block = Run(BlockSlider());
        SliderValue = SliderValue < NearlyDown * MaxValue ? MaxValue : 0;
    }

    public void OnPointerEnter(PointerEvent e)
    {
        // Dragging over the panel only brings it down, never up.
        if (Pointer.AnyHeld && e.Pressed != null && DraggedItem.Current == null && SliderValue < NearlyDown * MaxValue) SliderValue = MaxValue;
    }

    public void OnPointerExit(PointerEvent e) { }

    protected override void OnEnabled()
    {
        // A pause cut short by disabling could leave the slider locked, so enabling forgets it and
        // unlocks.
        block = null;
        if (slider != null) slider.Interactable = true;
    }

    protected override void OnStart()
    {
        slider?.Changed.AddListener(OnSliderChanged);
        if (!ShowSlider) SliderValue = MaxValue;
    }

    /// <summary>Each pull of the rope begins the pause anew.</summary>
    IEnumerable<Wait> BlockSlider()
    {
        if (slider == null) yield break;
        slider.Interactable = false;
        while (Time.Real - lastRopeClickedTime <= Cooldown) yield return Wait.Frame;
        slider.Interactable = true;
    }
}
