namespace KestroGames.Core.UI;

/// <summary>Acts when something is held over it for a while: a dragged item opens a tab.</summary>
public class ButtonHoverComponent : Component, IHover
{
    public UIEvent EnterEvent { get; set; } = new();
    /// <summary>Seconds of real time.</summary>
    public float TriggerDelay { get; set; }

    public void OnPointerEnter(PointerEvent e)
    {
        if (!e.Dragging) return;
        StopRoutines();
        if (TriggerDelay > 0) Run(WaitAndRaise());
        else EnterEvent.Invoke();
    }

    public void OnPointerExit(PointerEvent e) => StopRoutines();

    IEnumerable<Wait> WaitAndRaise()
    {
        yield return Wait.RealSeconds(TriggerDelay);
        EnterEvent.Invoke();
    }
}
