/*
 * Works out what one menu entry shows from its rulesets and timers. A change in an observed model,
 * or a timer found to have run out in CheckTimers, leads to UpdateStates, which stores the current
 * conditions and timers, sets ButtonState and raises StateChanged. CheckTimers needs to be called
 * regularly, since nothing here runs on a clock of its own. TryGetTooltip builds the text on
 * demand and reuses it until it is marked dirty or, with a timer running, a second old.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>The state of a single feature: open or not, its news, what could be improved, and what it waits for.</summary>
public sealed class NavigationButtonData : ANavigationButtonData
{
    const double TooltipSeconds = 1;

    readonly IReadOnlyList<IModel> models;
    double lastTooltipUpdate;
    /// <summary>
    /// No handled response matches -1, since OnModelChanged only compares IDs from 0 up.
    /// </summary>
    int lastResponseID = -1;
    string tooltip = "";
    ConditionData? news, upgrade;
    NavigationTimerConfiguration? eventTimer, shortestTimer, shortestHiddenTimer;
    List<NavigationTimerConfiguration> runningTimers = [];

    /// <param name="modelsToObserve">A change of one of them works the state out anew.</param>
    public NavigationButtonData(NavigationSection section, params IReadOnlyList<IModel> modelsToObserve) : base(section)
    {
        models = modelsToObserve;
        foreach (var model in models) FollowModel(model, OnModelChanged);
        // Data without models, such as Empty, does not listen to the settings either.
        if (models.Count > 0) FollowModel(GameModelManager.CurrentGameModel.Settings, OnSettingsChanged);
    }

    /// <summary>Stands for nothing; a new one each time.</summary>
    public static NavigationButtonData Empty => new(NavigationSection.None);

    public override bool ReceivesUpdates => models.Count > 0;
    public override ConditionData? CurrentNewsCondition => news;
    public override ConditionData? CurrentUpgradeCondition => upgrade;
    public override NavigationTimerConfiguration? CurrentEventTimer => eventTimer;
    public override NavigationTimerConfiguration? ShortestTimer => shortestTimer;
    public override IReadOnlyList<NavigationTimerConfiguration> AllRunningTimers => runningTimers;

    /// <summary>
    /// Limits rebuilding to once a second for tooltips that count down; without a timer only the
    /// dirty flag causes a rebuild.
    /// </summary>
    bool NeedsToRefreshTimerTooltip =>
        (ButtonState.HasFlag(NavigationButtonState.HasTimer) || eventTimer != null) && Time.Now - lastTooltipUpdate >= TooltipSeconds;

    public override void UpdateStates()
    {
        // Starts locked, and the lock is lifted below. With an event opening soon, unmet unlock
        // conditions and news, the value goes 1, 17, 16 and ends at 18.
        var state = NavigationButtonState.Locked;
        eventTimer = Shortest(SpecialTimers, out _);
        // Set only while an event timer runs. NavigationButtonEventData reads this to find the
        // event to show, so it must be settled before StateChanged is raised.
        EventOverrideSection = eventTimer == null ? NavigationSection.None : NavigationSection;
        if (eventTimer != null) state |= EventState(eventTimer.ConditionType);
        // An event that opens soon may be looked at before its own conditions hold.
        if (state.HasFlag(NavigationButtonState.EventOpensSoon) || UnlockConditions.AreAllTrue()) state &= ~NavigationButtonState.Locked;
        if (NewsConditions.OneIsTrue(out news)) state |= NavigationButtonState.News;
        if (UpgradeConditions.OneIsTrue(out upgrade)) state |= NavigationButtonState.Upgrade;
        // The running list is replaced with a new one on each update, so a caller that kept the
        // earlier list does not see it change.
        shortestTimer = Shortest(Timers, out runningTimers);
        if (shortestTimer != null) state |= NavigationButtonState.HasTimer;
        shortestHiddenTimer = Shortest(HiddenTimers, out _);
        ButtonState = state;
        TooltipDirty = true;
        TriggerStateChangedEvent();
    }

    public override void CheckTimers()
    {
        // Both flags are taken before any update, so the tick below is still raised when the last
        // timer has just run out.
        bool hadTimer = ButtonState.HasFlag(NavigationButtonState.HasTimer);
        bool hadEvent = eventTimer != null;
        // Checked ahead of the early return, because an entry may have a hidden timer and nothing
        // visible to count down.
        if (shortestHiddenTimer is { Runs: false }) UpdateStates();
        if (!hadTimer && !hadEvent) return;
        if (hadTimer && ShortestTimer is not { Runs: true }) UpdateStates();
        // Reads the timer afresh: if the update above has already picked another event timer or
        // none, this decides on that result and not on the old one.
        if (hadEvent && CurrentEventTimer is not { Runs: true }) UpdateStates();
        TooltipDirty = true;
        TriggerTimerTicked();
    }

    public override bool TryGetTooltip(out string result, bool forceDescription)
    {
        if (TooltipDirty || NeedsToRefreshTimerTooltip)
        {
            // forceDescription only counts when the text is rebuilt; a cached text is returned
            // whatever the flag says.
            tooltip = NavigationViewHelper.GenerateTooltip(this, forceDescription) ?? "";
            TooltipDirty = false;
            lastTooltipUpdate = Time.Now;
        }
        result = tooltip;
        return true;
    }

    /// <summary>
    /// The same delegate instance is added and later removed, so Discard detaches exactly this
    /// handler.
    /// </summary>
    void FollowModel(IModel model, Action handler) => Follow(() => model.ModelChangedEvent += handler, () => model.ModelChangedEvent -= handler);

    /// <summary>An answer that changes several parts counts once. What was held back may be announced after newer ones.</summary>
    void OnModelChanged()
    {
        int response = Response.CurrentHandledInstanceID;
        // A negative ID is never skipped, so each such change updates the state. With ID 7 the
        // first change updates and further ones in a row return here.
        if (response >= 0 && response == lastResponseID) return;
        lastResponseID = response;
        UpdateStates();
    }

    void OnSettingsChanged()
    {
        // Settings do not enter into the state, so it is only announced for redrawing, and only
        // with a character logged in.
        if (GameModelManager.CurrentGameModel.IsLoggedIntoCharacter()) TriggerStateChangedEvent();
    }

    static NavigationTimerConfiguration? Shortest(IReadOnlyList<NavigationTimerConfiguration> timers, out List<NavigationTimerConfiguration> running)
    {
        running = [];
        NavigationTimerConfiguration? shortest = null;
        double fewest = double.MaxValue;
        foreach (var timer in timers)
        {
            double left = timer.SecondsLeft;
            // Run-out timers count neither as running nor as shortest. Timers with 30, 0, 12 and
            // 12 seconds give three running ones and the first of the two twelves.
            if (left <= 0) continue;
            running.Add(timer);
            if (left < fewest)
            {
                shortest = timer;
                fewest = left;
            }
        }
        return shortest;
    }

    static NavigationButtonState EventState(ConditionType phase)
    {
        switch (phase)
        {
            case ConditionType.GtOpenSoon or ConditionType.DotOpenSoon or ConditionType.TravelingDungeonOpenSoon or ConditionType.CircusOpenSoon
                or ConditionType.WorldBossOpenSoon:
                return NavigationButtonState.EventOpensSoon;
            case ConditionType.GtAvailable or ConditionType.DotAvailable or ConditionType.TravelingDungeonAvailable or ConditionType.TravelingDungeonDone
                or ConditionType.CircusAvailable or ConditionType.WorldBossAvailable:
                return NavigationButtonState.EventOpen;
            case ConditionType.GtClaimPhase or ConditionType.DotGracePeriod or ConditionType.CircusClaimPhase or ConditionType.WorldBossClaimPhase:
                return NavigationButtonState.EventEnding;
            default:
                // The event timer stays set in this case, but no event flag is added, so the
                // unlock conditions alone decide about the lock.
                Log.Warning($"Cannot determine event state even though event timer is running. Unknown condition type '{phase}'");
                return NavigationButtonState.None;
        }
    }
}
