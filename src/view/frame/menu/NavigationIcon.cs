/*
 * Draws the sign of a group from its state, its selection and its blocking. The state methods all
 * lead to OnStateUpdate, which redraws background, icon colour and tooltip together, because the
 * sign has no lock, marker or timer to tell states apart. Selection is kept in isSelected, so a
 * later change of state does not lose it.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>The sign of a group whose entries are always in view, upright.</summary>
public sealed class NavigationIcon : ANavigationElement
{
    [Bound] Image background = null!;
    [Bound] RectTransform subButtonBackground = null!;
    [Bound] ToolTip tooltip = null!;
    [Bound] SceneObject arrow = null!;
    [Bound] Image? icon;

    bool isSelected;

    public Sprite? SelectedSprite { get; set; }
    public Sprite? LockedSprite { get; set; }
    public RectTransform SubButtonBackground => subButtonBackground;
    public override LocaText? Title => null;

    public override void SetSelected(bool selected)
    {
        isSelected = selected;
        arrow.Active = selected;
        SetBackground();
    }

    public override void SetButtonForceBlocked(bool forceBlocked)
    {
        ForceBlockState = forceBlocked;
        tooltip.Enabled = !forceBlocked;
        // Blocking changes only the tooltip and the icon colour; the background keeps its last
        // look. Unblocking redraws by state.
        if (!forceBlocked) UpdateDisplayState();
        else SetIconColor();
    }

    protected override void OnTimerTicked() => SetTooltip();

    protected override void OnNavigationSectionChanged()
    {
        if (icon != null) NavigationViewHelper.SetFeatureIcon(icon, ViewSection);
        // The section can be set before the references are bound or the texts are loaded, so both
        // are checked first.
        if (tooltip is { } && LocaProvider.IsLocaAvailable) SetTooltip();
    }

    protected override void ShowLockedState() => OnStateUpdate();
    protected override void ShowEventOpen() => OnStateUpdate();
    protected override void ShowEventEnding() => OnStateUpdate();
    protected override void ShowEventOpensSoon() => OnStateUpdate();
    protected override void ShowNormalState() => OnStateUpdate();
    protected override void SetTooltip() => NavigationViewHelper.SetNavigationSectionTooltip(ViewSection, NavigationButtonData, tooltip, GameModel);

    void OnStateUpdate()
    {
        SetBackground();
        SetIconColor();
        SetTooltip();
    }

    void SetBackground()
    {
        bool closed = (ButtonState & (NavigationButtonState.Locked | NavigationButtonState.EventOpensSoon)) != 0;
        // Closed goes before selected, but only if there is a LockedSprite. Without one, a closed
        // and selected sign shows SelectedSprite; null brings back the background's own sprite.
        background.OverrideSprite = closed && LockedSprite != null ? LockedSprite : isSelected ? SelectedSprite : null;
    }

    void SetIconColor()
    {
        if (icon != null) NavigationButton.SetIconColor(icon, ButtonState, ForceBlockState);
    }
}
