/*
 * Shows a group's heading as text with a tooltip. Selecting it changes nothing, and the display
 * states overridden here, like the timer tick, just rebuild the tooltip through
 * NavigationViewHelper.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>The heading of a group whose entries are always in view.</summary>
public sealed class NavigationTitle : ANavigationElement
{
    [Bound] LocaText titleText = null!;
    [Bound] ToolTip tooltip = null!;

    public override LocaText Title => titleText;

    public override void SetTitleText()
    {
        if (NavigationSection == NavigationSection.Events) titleText.TextID = "daily_tasks_tab_title_02";
        else base.SetTitleText();
    }

    public override void SetSelected(bool selected) { }

    public override void SetButtonForceBlocked(bool forceBlocked)
    {
        ForceBlockState = forceBlocked;
        tooltip.Enabled = !forceBlocked;
        // Blocking only greys the text and silences the tooltip; unblocking also runs
        // UpdateDisplayState, so the tooltip matches the present state again.
        titleText.Color = forceBlocked ? ColorProvider.FontColors.Disabled : ColorProvider.FontColors.Default;
        if (!forceBlocked) UpdateDisplayState();
    }

    protected override void OnTimerTicked() => SetTooltip();

    protected override void OnNavigationSectionChanged()
    {
        // Building the tooltip localizes the section's title, so it is skipped while the tooltip
        // is unbound or no texts are available.
        if (tooltip is { } && LocaProvider.IsLocaAvailable) SetTooltip();
    }

    protected override void ShowLockedState() => SetTooltip();
    protected override void ShowEventOpen() => SetTooltip();
    protected override void ShowEventEnding() => SetTooltip();
    protected override void ShowEventOpensSoon() => SetTooltip();
    protected override void ShowNormalState() => SetTooltip();
    protected override void SetTooltip() => NavigationViewHelper.SetNavigationSectionTooltip(ViewSection, NavigationButtonData, tooltip, GameModel);
}
