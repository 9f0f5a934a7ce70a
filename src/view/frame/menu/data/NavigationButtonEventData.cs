/*
 * Presents whichever timed event is running as if it were the portal's own state. Each child works
 * out its own state and raises StateChanged; UpdateStates then picks the current event again and
 * announces the portal. Nearly all properties read through to that child, so the portal stores no
 * copy of its state. Timer ticks run the same way, from CheckTimers through the children and back
 * out as TimerTicked.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>The event portal: stands for whichever timed event runs. The first that runs counts.</summary>
public sealed class NavigationButtonEventData() : ANavigationButtonData(NavigationSection.Events)
{
    readonly List<NavigationButtonData> children = [];
    /// <summary>
    /// Never null, so the properties below need no check; with no event running they give the
    /// values of an empty entry.
    /// </summary>
    NavigationButtonData currentEvent = NavigationButtonData.Empty;
    string? portalTooltip;

    public override NavigationButtonState ButtonState => currentEvent.ButtonState;
    public override Ruleset UnlockConditions => currentEvent.UnlockConditions;
    public override Ruleset NewsConditions => currentEvent.NewsConditions;
    public override Ruleset UpgradeConditions => currentEvent.UpgradeConditions;
    public override ConditionData? CurrentNewsCondition => currentEvent.CurrentNewsCondition;
    public override ConditionData? CurrentUpgradeCondition => currentEvent.CurrentUpgradeCondition;
    public override IReadOnlyList<NavigationTimerConfiguration> Timers => currentEvent.Timers;
    public override IReadOnlyList<NavigationTimerConfiguration> SpecialTimers => currentEvent.SpecialTimers;
    public override NavigationTimerConfiguration? CurrentEventTimer => currentEvent.CurrentEventTimer;
    public override NavigationTimerConfiguration? ShortestTimer => currentEvent.ShortestTimer;
    public override IReadOnlyList<NavigationTimerConfiguration> AllRunningTimers => currentEvent.AllRunningTimers;
    public override NavigationSection EventOverrideSection => currentEvent.EventOverrideSection;
    public override bool ReceivesUpdates => children.Exists(child => child.ReceivesUpdates);

    public NavigationButtonEventData AddEventData(NavigationButtonData newEventData)
    {
        children.Add(newEventData);
        // The portal takes over the child's lifetime: discarding the portal discards the child,
        // which clears its events. That also ends the TimerTicked subscription below, so it needs
        // no removal of its own.
        Follow(() => newEventData.StateChanged += UpdateStates, newEventData.Discard);
        newEventData.TimerTicked += TriggerTimerTicked;
        return this;
    }

    public override void UpdateStates()
    {
        // The order of AddEventData calls sets the priority when two events run at once.
        // Children's states are read here and not recalculated, so a child has to be updated
        // before it can be chosen.
        currentEvent = children.Find(child => child.EventOverrideSection != NavigationSection.None && child.CurrentEventTimer is { Runs: true })
            ?? NavigationButtonData.Empty;
        TooltipDirty = true;
        TriggerStateChangedEvent();
    }

    public override void CheckTimers()
    {
        // Children that are not current are checked too, since a change in one of them can alter
        // which event is chosen.
        foreach (var child in children) child.CheckTimers();
    }

    public override bool TryGetTooltip(out string result, bool forceDescription)
    {
        // A running event supplies its own text, always asked for with the description; the
        // portal's cached text is left alone.
        if (EventOverrideSection != NavigationSection.None) return currentEvent.TryGetTooltip(out result, forceDescription: true);
        if (portalTooltip == null || TooltipDirty)
            portalTooltip = NavigationViewHelper.GenerateTooltip(this, forceDescription || !ButtonState.HasFlag(NavigationButtonState.EventEnding)) ?? "";
        TooltipDirty = false;
        result = portalTooltip;
        return true;
    }
}
