namespace KestroGames.Varnquist.View.Panels;

/// <summary>The state of one entry of the menu, shared by all that show it.</summary>
public abstract class ANavigationButtonData
{
    readonly List<Action> unsubscriptions = [];

    protected ANavigationButtonData(NavigationSection section)
    {
        NavigationSection = section;
        if (section == NavigationSection.None) return;
        LocaProvider.LanguageChanged += OnLanguageChanged;
        unsubscriptions.Add(() => LocaProvider.LanguageChanged -= OnLanguageChanged);
    }

    /// <summary>The entry is to be drawn anew.</summary>
    public event Action? StateChanged;
    /// <summary>A second has passed for running timers.</summary>
    public event Action? TimerTicked;

    public NavigationSection NavigationSection { get; }
    public virtual NavigationButtonState ButtonState { get; protected set; }
    /// <summary>The entry vanishes instead of turning grey.</summary>
    public bool HideWhenNotInteractable { get; init; }

    /// <summary>All must hold for the feature to be open.</summary>
    public virtual Ruleset UnlockConditions { get; init; } = new();
    /// <summary>One is enough for the mark.</summary>
    public virtual Ruleset NewsConditions { get; init; } = new();
    public virtual Ruleset UpgradeConditions { get; init; } = new();

    public virtual IReadOnlyList<NavigationTimerConfiguration> Timers { get; init; } = [];
    /// <summary>The phases of an event.</summary>
    public virtual IReadOnlyList<NavigationTimerConfiguration> SpecialTimers { get; init; } = [];
    /// <summary>Never shown; the state is worked out anew when one runs out.</summary>
    public IReadOnlyList<NavigationTimerConfiguration> HiddenTimers { get; init; } = [];

    /// <summary>The section that is shown instead of the own one while an event runs.</summary>
    public virtual NavigationSection EventOverrideSection { get; protected set; }

    public abstract ConditionData? CurrentNewsCondition { get; }
    public abstract ConditionData? CurrentUpgradeCondition { get; }
    public abstract NavigationTimerConfiguration? CurrentEventTimer { get; }
    public abstract NavigationTimerConfiguration? ShortestTimer { get; }
    public abstract IReadOnlyList<NavigationTimerConfiguration> AllRunningTimers { get; }

    /// <summary>Whether anything ever changes the state.</summary>
    public abstract bool ReceivesUpdates { get; }

    protected bool TooltipDirty { get; set; } = true;

    public abstract bool TryGetTooltip(out string result, bool forceDescription);
    public abstract void UpdateStates();
    public abstract void CheckTimers();

    public void TriggerStateChangedEvent() => StateChanged?.Invoke();

    protected void TriggerTimerTicked() => TimerTicked?.Invoke();

    /// <summary>Works the state out anew whenever something happens that is no change of the model.</summary>
    public ANavigationButtonData AddEventSubscription(Action<Action> subscribe, Action<Action> unsubscribe)
    {
        Action update = UpdateStates;
        subscribe(update);
        unsubscriptions.Add(() => unsubscribe(update));
        return this;
    }

    /// <summary>Ends with this data.</summary>
    protected void Follow(Action subscribe, Action unsubscribe)
    {
        subscribe();
        unsubscriptions.Add(unsubscribe);
    }

    /// <summary>The menu is built anew: nothing may reach this any more.</summary>
    public void Discard()
    {
        foreach (var unsubscribe in unsubscriptions) unsubscribe();
        unsubscriptions.Clear();
        StateChanged = null;
        TimerTicked = null;
    }

    void OnLanguageChanged()
    {
        TooltipDirty = true;
        TriggerStateChangedEvent();
    }
}
