namespace KestroGames.Core.UI;

/// <summary>Repeats its click while held, faster and faster. Takes small drags for itself, so that a shaky tap still counts.</summary>
public class KestroHoldButton : KestroButton, IDrag
{
    const float FirstWait = 1, WaitLostPerClick = 0.15f, ShortestWait = 0.05f;

    bool isDown;
    double nextClick;
    int holdClicks;

    /// <summary>Never repeats.</summary>
    public bool NoHoldOnMobile { get; set; }

    /// <summary>Sounds and raises the click event, unless the button is not interactable.</summary>
    public void RaiseClick()
    {
        if (!IsInteractable) return;
        if (PlayClickSound) SoundPlayer.Play(ClickSound, SoundType.Effect);
        Click.Invoke();
    }

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (e.PointerId == PointerEvent.Right) return;
        isDown = true;
        nextClick = Time.Real + FirstWait;
        holdClicks = 0;
    }

    public override void OnPointerUp(PointerEvent e)
    {
        base.OnPointerUp(e);
        isDown = false;
    }

    public override void OnPointerExit(PointerEvent e)
    {
        base.OnPointerExit(e);
        isDown = false;
    }

    public override void OnPointerClick(PointerEvent e)
    {
        DoKestroTransition(SelectionState.Highlighted);
        if (holdClicks == 0 && e.PointerId != PointerEvent.Right) RaiseClick();
    }

    public void OnBeginDrag(PointerEvent e) { }
    public void OnDrag(PointerEvent e) { }
    public void OnEndDrag(PointerEvent e) { }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        isDown = false;
    }

    protected override void OnUpdate()
    {
        if (!isDown || NoHoldOnMobile || Time.Real < nextClick) return;
        // Counted from now: a long frame is not made up for.
        nextClick = Time.Real + Math.Clamp(FirstWait - WaitLostPerClick * holdClicks, ShortestWait, FirstWait);
        holdClicks++;
        RaiseClick();
    }
}
