namespace KestroGames.Varnquist.View.Panels;

/// <summary>Shows a section of the menu, and follows the state it shares with all others that show it.</summary>
public abstract class ANavigationElement : Component
{
    NavigationSection section;

    protected ANavigationElement() => NavigationButtonData = Panels.NavigationButtonData.Empty;

    public NavigationSection NavigationSection
    {
        get => section;
        set
        {
            section = value;
            if (Object != null) OnNavigationSectionChanged();
        }
    }

    public ANavigationButtonData NavigationButtonData { get; private set; }
    public NavigationButtonState ButtonState => NavigationButtonData.ButtonState;
    public bool IsLocked => ButtonState.HasFlag(NavigationButtonState.Locked);

    /// <summary>While an event runs in its place, that is what the element shows and opens.</summary>
    public NavigationSection ViewSection => NavigationButtonData.EventOverrideSection is not NavigationSection.None and var running ? running : section;

    public abstract LocaText? Title { get; }

    protected static GameModel GameModel => GameModelManager.CurrentGameModel;

    /// <summary>Nobody is in the game: no state is shown.</summary>
    protected bool ForceBlockState { get; set; }

    /// <summary>Does not draw: that follows with <see cref="OnStateChanged"/>.</summary>
    public void AssignNewButtonData(ANavigationButtonData data)
    {
        UnsubscribeFromButtonData();
        NavigationButtonData = data;
        SubscribeToButtonData();
    }

    public void SubscribeToButtonData()
    {
        UnsubscribeFromButtonData();
        NavigationButtonData.StateChanged += OnStateChanged;
        NavigationButtonData.TimerTicked += OnTimerTicked;
    }

    public void UnsubscribeFromButtonData()
    {
        NavigationButtonData.StateChanged -= OnStateChanged;
        NavigationButtonData.TimerTicked -= OnTimerTicked;
    }

    public void OnStateChanged() => UpdateDisplayState();

    public virtual void SetTitleText()
    {
        if (Title is not { } title) return;
        title.TextID = NavigationViewHelper.GetNavigationSectionTitleID(ViewSection) ?? "";
        if (ViewSection == NavigationSection.VQHome) title.Text = NavigationViewHelper.CommunityPage;
    }

    public abstract void SetSelected(bool selected);
    public abstract void SetButtonForceBlocked(bool forceBlocked);
    protected abstract void OnTimerTicked();
    protected abstract void OnNavigationSectionChanged();

    /// <summary>The first that applies decides the look; news and timers are marks within it.</summary>
    protected virtual void UpdateDisplayState()
    {
        if (ForceBlockState) return;
        var state = ButtonState;
        if (state.HasFlag(NavigationButtonState.Locked)) ShowLockedState();
        else if (state.HasFlag(NavigationButtonState.EventOpen)) ShowEventOpen();
        else if (state.HasFlag(NavigationButtonState.EventEnding)) ShowEventEnding();
        else if (state.HasFlag(NavigationButtonState.EventOpensSoon)) ShowEventOpensSoon();
        else ShowNormalState();
    }

    protected abstract void ShowLockedState();
    protected abstract void ShowEventOpen();
    protected abstract void ShowEventEnding();
    protected abstract void ShowEventOpensSoon();
    protected abstract void ShowNormalState();
    protected abstract void SetTooltip();

    protected override void OnDestroyed() => UnsubscribeFromButtonData();
}
