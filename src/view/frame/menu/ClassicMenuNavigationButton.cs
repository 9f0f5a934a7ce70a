namespace KestroGames.Varnquist.View.Panels;

/// <summary>An entry of the classic menu: one button for several features. While one of them waits, its timer stands in place of the name.</summary>
public sealed class ClassicMenuNavigationButton : CategoryNavigationButton
{
    [Bound] KestroText timerLabel = null!;

    /// <summary>Once, after the section was set.</summary>
    public void Setup()
    {
        AssignNewButtonData(NavigationDataConfigurator.GetNavigationButtonData(NavigationSection));
        ShowSubState();
    }

    public override void SetButtonForceBlocked(bool forceBlocked)
    {
        base.SetButtonForceBlocked(forceBlocked);
        if (forceBlocked) ShowTimer(false);
    }

    protected override void OnTimerTicked() => UpdateTimer();

    protected override void UpdateDisplayState()
    {
        if (ForceBlockState) return;
        if (IsLocked) ShowLockedState();
        else ShowNormalState();
    }

    protected override void ShowNormalState()
    {
        Interactable = true;
        SetLockActive(false);
        ShowSubState();
    }

    protected override void ShowSubState()
    {
        bool waits = ButtonState.HasFlag(NavigationButtonState.HasTimer);
        if (waits) UpdateTimer();
        ShowTimer(waits);
        ShowMarker();
        SetTooltip();
    }

    void UpdateTimer()
    {
        if (NavigationButtonData.ShortestTimer is { } timer) timerLabel.Text = TimeLocaHelper.LocalizeDuration(timer.SecondsLeft, showMinuteZeros: true);
    }

    void ShowTimer(bool show)
    {
        timerLabel.Object.Active = show;
        if (Title is { } title) title.Object.Active = !show;
    }
}
