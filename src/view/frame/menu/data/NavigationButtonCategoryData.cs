/*
 * Condenses the states of several menu entries into one for their group. Each child's StateChanged
 * leads to UpdateStates, which rebuilds the group's state from all children and announces it in
 * turn. In the classic layout, groups other than Root also take on lock, upgrade and timer marks
 * through ClassicState; otherwise only news is passed up. The tooltip is cached until TooltipDirty
 * is set.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>Sums up what is in a group of the menu.</summary>
public sealed class NavigationButtonCategoryData : ANavigationButtonData
{
    readonly IReadOnlyList<ANavigationButtonData> children;
    NavigationTimerConfiguration? shortestTimer;
    string? tooltip;

    public NavigationButtonCategoryData(NavigationSection section, IReadOnlyList<ANavigationButtonData> childData) : base(section)
    {
        children = childData;
        // Follow subscribes at once and keeps the second action for Discard. Each pass captures
        // its own child, so every handler is removed from the child it was added to.
        foreach (var child in children) Follow(() => child.StateChanged += UpdateStates, () => child.StateChanged -= UpdateStates);
    }

    public override bool ReceivesUpdates => children.Any(child => child.ReceivesUpdates);
    /// <summary>Says only that there is something.</summary>
    public override ConditionData CurrentNewsCondition => new(() => false, ConditionType.NewsGeneral);
    public override ConditionData? CurrentUpgradeCondition => null;
    public override NavigationTimerConfiguration? CurrentEventTimer => null;
    public override NavigationTimerConfiguration? ShortestTimer => shortestTimer;
    public override IReadOnlyList<NavigationTimerConfiguration> AllRunningTimers => [];

    static bool IsClassicMenu => GameModelManager.CurrentGameModel.Settings.SelectedMenuLayout == MenuLayout.Classic;

    public override void UpdateStates()
    {
        var before = ButtonState;
        var state = AnyOpen(NavigationButtonState.News) ? NavigationButtonState.News : NavigationButtonState.None;
        if (IsClassicMenu && NavigationSection != NavigationSection.Root) state = ClassicState(state);
        ButtonState = state;
        // The old flag is kept in the test, so a pending refresh, such as after a language change,
        // survives an update that leaves the state as it was.
        TooltipDirty = TooltipDirty || before != state;
        TriggerStateChangedEvent();
    }

    public override void CheckTimers()
    {
        // Only passes the tick on; the children's own CheckTimers notice when a timer has run out.
        if (IsClassicMenu && ButtonState.HasFlag(NavigationButtonState.HasTimer)) TriggerTimerTicked();
    }

    public override bool TryGetTooltip(out string result, bool forceDescription)
    {
        result = "";
        // A locked group has no tooltip: the caller gets false and an empty text, and the dirty
        // flag stays for later.
        if (ButtonState.HasFlag(NavigationButtonState.Locked)) return false;
        if (TooltipDirty || tooltip == null) tooltip = NavigationViewHelper.GenerateTooltip(this, forceDescription) ?? "";
        TooltipDirty = false;
        result = tooltip;
        return true;
    }

    /// <summary>Each entry of the classic menu stands for all its features, and shows the timer of the first one that waits.</summary>
    NavigationButtonState ClassicState(NavigationButtonState state)
    {
        // All is true for an empty list, so without the count a group with no children would show
        // as locked.
        if (children.Count > 0 && children.All(child => child.ButtonState.HasFlag(NavigationButtonState.Locked))) state = NavigationButtonState.Locked;
        // News outranks an upgrade, and the two are never shown together here. When every child is
        // locked AnyOpen is false, so Locked stays.
        if (state != NavigationButtonState.News && AnyOpen(NavigationButtonState.Upgrade)) state = NavigationButtonState.Upgrade;
        // List order decides, not the time left: a first child with 600 seconds goes ahead of a
        // second with 30.
        shortestTimer =
            children.FirstOrDefault(child => child.ButtonState.HasFlag(NavigationButtonState.HasTimer) && child.ShortestTimer is { Runs: true })?.ShortestTimer;
        return shortestTimer == null ? state : state | NavigationButtonState.HasTimer;
    }

    bool AnyOpen(NavigationButtonState mark) =>
        children.Any(child => child.ButtonState.HasFlag(mark) && !child.ButtonState.HasFlag(NavigationButtonState.Locked));
}
