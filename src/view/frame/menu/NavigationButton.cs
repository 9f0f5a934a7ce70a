/*
 * Draws one menu entry from its ButtonState flags and its NavigationButtonData, and redraws it as
 * state, timers and blocking change. The methods that show a state go through Interactable, which
 * recolours icon and title, and then set lock, marker and timer. Ticks refresh just the tooltip
 * and the countdowns. ForceBlockState stands above the state: SetButtonForceBlocked strips the
 * button, and ticks are ignored until it is called with false. Derived buttons change the look by
 * overriding steps such as ShowSubState, SetupEvent or SetTextColor.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>A feature's button: its icon and name, its lock, its mark of news or of something to improve, and what it waits for.</summary>
public class NavigationButton : ANavigationElement, IHover
{
    const float BlockedIconAlpha = 0.3f;

    public static readonly Color EnabledColor = Color.White, DisabledColor = new(0.5f, 0.5f, 0.5f);

    [Bound] protected Image icon = null!;
    [Bound] protected ToolTip toolTip = null!;
    [Bound] protected StateIconAnimations newsMarker = null!;
    [Bound] protected KestroButton kestroButton = null!;
    [Bound] protected Image? lockIcon;
    [Bound] protected PointerDownButton? pointerDownButton;
    [Bound] protected SimpleProgressBar? progressBar;
    [Bound] protected NavigationTimerText? timerTextDisplay;
    [Bound] protected NavigationEventBar? eventBar;

    Image? newsImage;
    Color? titleColor;

    /// <summary>The button hid or showed itself because its feature came or went.</summary>
    public event Action? OnStateRelatedVisibilityChange;

    public KestroButton KestroButton => kestroButton;
    public Image? LockIcon => lockIcon;
    public override LocaText? Title => kestroButton.Text;
    /// <summary>Where clicks are heard.</summary>
    public UIEvent OnClick => pointerDownButton?.OnPress ?? kestroButton.Click;

    /// <summary>
    /// The text wins only if it exists and the setting asks for it; else the progress bar is taken,
    /// which may be null too. The setting is read at each access, so a change takes effect at the
    /// next update.
    /// </summary>
    ITimerDisplay? ActiveTimerDisplay => timerTextDisplay != null && GameModel.Settings.ShowTimerAsText ? timerTextDisplay : progressBar;
    ITimerDisplay? InActiveTimerDisplay => ActiveTimerDisplay == timerTextDisplay ? progressBar : timerTextDisplay;

    public virtual bool Interactable
    {
        get => kestroButton.Interactable;
        set
        {
            // Must come first: SetTextColor below reads Interactable back from the button.
            kestroButton.Interactable = value;
            // Who clicks on something locked wants to read why.
            toolTip.CloseOnClick = value;
            // The event is raised even if the visibility stays the same; NavigationCategoryBar
            // listens to it to close gaps.
            if (NavigationButtonData.HideWhenNotInteractable)
            {
                Object.Active = value;
                OnStateRelatedVisibilityChange?.Invoke();
            }
            SetIconColor(icon, ButtonState, ForceBlockState);
            SetTextColor();
        }
    }

    /// <summary>
    /// Blocking outranks the lock: a locked and blocked icon is white at alpha 0.3, not grey.
    /// Without blocking, either Locked or EventOpensSoon is enough for grey, whatever other flags
    /// are set. NavigationIcon shares this rule.
    /// </summary>
    public static void SetIconColor(Image icon, NavigationButtonState buttonState, bool forceBlock) => icon.Color =
        forceBlock ? EnabledColor.WithAlpha(BlockedIconAlpha)
        : (buttonState & (NavigationButtonState.Locked | NavigationButtonState.EventOpensSoon)) != 0 ? DisabledColor
        : EnabledColor;

    public override void SetSelected(bool selected)
    {
        if (kestroButton.Image is not { } face) return;
        kestroButton.Transition = selected ? Transition.None : Transition.SpriteSwap;
        // A selected button without a sprite of its own for that borrows the highlighted one. Null
        // removes the override, so an unselected, usable button shows its normal face again.
        face.OverrideSprite = selected ? kestroButton.Sprites.Selected ?? kestroButton.Sprites.Highlighted
            : kestroButton.Interactable ? null
            : kestroButton.Sprites.Disabled;
    }

    public override void SetButtonForceBlocked(bool forceBlocked)
    {
        // Set before anything is redrawn, since the icon colour depends on it. Unblocking restores
        // nothing by hand: UpdateDisplayState draws the button anew from its current state.
        ForceBlockState = forceBlocked;
        toolTip.Enabled = !forceBlocked;
        if (!forceBlocked)
        {
            UpdateDisplayState();
            return;
        }
        SetLockActive(false);
        if (ActiveTimerDisplay is { } display) display.Object.Active = false;
        ShowNoSubState();
        Interactable = false;
        if (NavigationSection == NavigationSection.Events) Object.Active = false;
    }

    public void OnPointerEnter(PointerEvent e) => ExecuteHighlightTownBuildingCommand(true);
    public void OnPointerExit(PointerEvent e) => ExecuteHighlightTownBuildingCommand(false);

    /// <summary>The building lights up with its entry.</summary>
    protected virtual void ExecuteHighlightTownBuildingCommand(bool highlight) => new HighlightTownBuildingCommand(NavigationSection, highlight).Execute();

    protected override void OnStart()
    {
        SetFeatureIcon();
        if (lockIcon != null) lockIcon.Sprite = IconProvider.LockClosedIcon;
        toolTip.Type = ToolTipType.Header;
    }

    protected override void OnNavigationSectionChanged() => SetFeatureIcon();

    protected void SetFeatureIcon()
    {
        // A template's settings come before its references.
        if (icon is { } image) NavigationViewHelper.SetFeatureIcon(image, ViewSection);
    }

    protected override void OnTimerTicked()
    {
        // A tick would otherwise bring back the timer that blocking has hidden.
        if (ForceBlockState) return;
        SetTooltip();
        if (ButtonState.HasFlag(NavigationButtonState.HasTimer)) UpdateTimerDisplay();
        else ShowTimerDisplay(false);
        // While an event ends, the countdown keeps the 0 that SetupEvent wrote. The cast drops
        // fractions: 59.9 seconds are shown as 59.
        if (NavigationButtonData.CurrentEventTimer is { } phase && !ButtonState.HasFlag(NavigationButtonState.EventEnding))
            UpdateEventTimer((long)phase.SecondsLeft);
    }

    protected override void SetTooltip()
    {
        // The range follows the order of the enum, both ends included, so a section inserted
        // between them loses its tooltip as well.
        if (ViewSection is >= NavigationSection.LegacyTavern and <= NavigationSection.LegacyMushroomDealer) toolTip.Enabled = false;
        else NavigationViewHelper.SetNavigationSectionTooltip(ViewSection, NavigationButtonData, toolTip, GameModel);
    }

    // ---- looks

    protected override void ShowLockedState()
    {
        Interactable = false;
        SetLockActive(true);
        ShowNoSubState();
        ShowTimerDisplay(false);
        // Setting Interactable to false may have hidden the button, but a locked entry that an
        // event has taken over has to stay visible.
        if (NavigationButtonData.EventOverrideSection != NavigationSection.None)
        {
            SetupEvent();
            Object.Active = true;
        }
        SetTooltip();
    }

    protected override void ShowNormalState()
    {
        // In its normal state, the events entry has nothing to show and hides.
        if (NavigationSection == NavigationSection.Events)
        {
            Object.Active = false;
            return;
        }
        Interactable = true;
        SetLockActive(false);
        SetTooltip();
        ShowSubState();
    }

    protected override void ShowEventOpen()
    {
        Object.Active = true;
        Interactable = true;
        SetLockActive(false);
        SetupEvent();
        SetTooltip();
        ShowSubState();
    }

    protected override void ShowEventEnding() => ShowEventOpen();

    protected override void ShowEventOpensSoon()
    {
        // Reuses the open look with its countdown, then takes back the clicks. The order matters,
        // because ShowEventOpen sets Interactable to true.
        ShowEventOpen();
        Interactable = false;
        // It may have hidden itself.
        Object.Active = true;
        // Written last and directly, so it replaces whatever colour the Interactable setter chose,
        // even the pale one of a blocked button.
        icon.Color = DisabledColor;
    }

    protected virtual void ShowSubState()
    {
        if (ButtonState.HasFlag(NavigationButtonState.HasTimer)) UpdateTimerDisplay();
        else ShowTimerDisplay(false);
        ShowMarker();
    }

    /// <summary>
    /// One mark at most: news goes before an upgrade, so with both flags set only the news shows.
    /// An upgrade alone shows nothing if the player's setting is off.
    /// </summary>
    protected void ShowMarker()
    {
        // Without a hero nobody can look what there is.
        if (NavigationSection == NavigationSection.Root && !GameModel.Server.IsConnected) ShowNoSubState();
        else if (ButtonState.HasFlag(NavigationButtonState.News)) ShowHasNewsState();
        else if (ButtonState.HasFlag(NavigationButtonState.Upgrade) && GameModel.Settings.ShowUpgradeNotifications) ShowHasUpgradeState();
        else ShowNoSubState();
    }

    void ShowHasNewsState()
    {
        Mark(NavigationSection == NavigationSection.Dealer ? IconProvider.SaleStateIcon : IconProvider.NewsStateIcon);
        newsMarker.SetNewsState();
    }

    void ShowHasUpgradeState()
    {
        Mark(IconProvider.UpgradeStateIcon);
        newsMarker.SetUpgradeState();
    }

    void Mark(Sprite sprite)
    {
        newsImage ??= newsMarker.Get<Image>()!;
        newsImage.Sprite = sprite;
        newsMarker.Object.Active = true;
    }

    protected void ShowNoSubState() => newsMarker.Object.Active = false;

    protected void SetLockActive(bool active)
    {
        if (lockIcon != null) lockIcon.Object.Active = active;
    }

    protected virtual void SetTextColor()
    {
        if (Title is not { } title) return;
        // Remembered before the first recolouring, so that a button which becomes usable again
        // gets its own colour back.
        titleColor ??= title.Color;
        title.Color = Interactable ? titleColor.Value : ColorProvider.FontColors.Disabled;
    }

    // ---- timers

    protected void ShowTimerDisplay(bool show)
    {
        // The other display is hidden even when showing, or both would be seen after the setting
        // changed.
        if (InActiveTimerDisplay is { } other) other.Object.Active = false;
        if (ActiveTimerDisplay is { } display) display.Object.Active = show;
    }

    void UpdateTimerDisplay()
    {
        // Without a timer or a display everything stays as it was; nothing is hidden here.
        if (NavigationButtonData.ShortestTimer is not { } timer || ActiveTimerDisplay is not { } display) return;
        display.SetSecondsLeft(timer.SecondsLeft, timer.TotalDuration);
        ShowTimerDisplay(true);
    }

    protected virtual void SetupEvent()
    {
        SetFeatureIcon();
        SetEventTimerPosition();
        // Runs after the icon and the position are set. A missing timer counts as 0 seconds, like
        // an ending event.
        UpdateEventTimer(ButtonState.HasFlag(NavigationButtonState.EventEnding) ? 0 : (long)(NavigationButtonData.CurrentEventTimer?.SecondsLeft ?? 0));
        if (eventBar != null)
            eventBar.Icon.Sprite = ButtonState.HasFlag(NavigationButtonState.EventOpensSoon) ? IconProvider.LockClosedIcon : IconProvider.TimerIcon;
    }

    protected virtual void SetEventTimerPosition() { }

    protected virtual void UpdateEventTimer(long seconds)
    {
        if (eventBar != null) eventBar.TimerText.Text = NavigationViewHelper.LocalizeEvenTimerDuration(seconds);
    }
}
