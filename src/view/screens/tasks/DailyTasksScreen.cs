/*
 * Switches between three tabs, of which the daily and the event tab share one TaskListPanel and
 * the login tab has its own panel. OnOpenScreen refreshes the tab marks, sets up both panels and
 * picks the first tab; ShowTab then swaps the contents. Model changes reach OnModelChanged, which
 * updates marks, chests and calendar but does not rebuild the task rows. The countdown texts are
 * renewed on each update according to activeTab.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The notice board: the tasks of the day, those of an event, and the login calendar.</summary>
public sealed class DailyTasksScreen : AVQScreen<NullScreenProperties>
{
    const int NoTab = -1, DailyTab = 0, EventTab = 1, LoginTab = 2;

    [Bound] TabController tabController = null!;
    [Bound] ToolTip eventTabToolTip = null!;
    [Bound] Image eventTabLock = null!;
    [Bound] List<SceneObject> tabStateIcons = [];
    [Bound] TaskListPanel taskPanel = null!;
    [Bound] DailyLoginPanel loginPanel = null!;
    [Bound] LocaText dailyTimer = null!;
    [Bound] KestroText eventHeader = null!;

    /// <summary>
    /// Guards ShowTab against showing the same tab twice, which would restart the panel.
    /// </summary>
    int activeTab = NoTab;

    public override ScreenType Type => ScreenType.DailyTasks;
    public override NavigationSection NavigationSection => NavigationSection.DailyTasks;

    public override ContentIdentifier[] PreloadList =>
    [
        ContentIdentifierHelper.GetActiveEventSprite(DailyTaskTierType.Daily),
        ContentIdentifierHelper.GetDailyTaskChestSprites(),
        ContentIdentifierHelper.GetDailyLoginSprites(),
        .. Tasks.HasEventRunning ? [ContentIdentifierHelper.GetActiveEventSprite(Tasks.EventType)] : Array.Empty<ContentIdentifier>(),
    ];

    DailyTasks Tasks => GameModel.DailyTasks;
    bool IsBeginner => GameModel.Players.Own.IsInGameEntryTutorial;

    public override void RegisterEvents()
    {
        Follow(Tasks, OnModelChanged);
        Follow(GameModel.DailyLogin, OnModelChanged);
    }

    public override void OnOpenScreen()
    {
        // Must come before the first tab is picked below, as that choice reads the marks set here.
        ShowTabStates();
        taskPanel.Setup(GameModel);
        loginPanel.Setup(GameModel, ContentManager.GetContent<DailyLoginSprites>(ContentIdentifierHelper.GetDailyLoginSprites())!);
        tabController.TabTexts[DailyTab].TextID = IsBeginner ? "tutorial_task_list_title" : "daily_tasks_tab_title_01";
        // Without this, reopening on the tab that was active last time would return early from
        // ShowTab and leave the panel as it was.
        activeTab = NoTab;
        tabController.OnTabChanged = ShowTab;
        // A waiting login bonus wins over a claimable event task, and the daily list is shown when
        // neither waits.
        tabController.Tab = tabStateIcons[LoginTab].Active ? LoginTab : tabStateIcons[EventTab].Active ? EventTab : DailyTab;
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        tabController.TabButtons[EventTab].ForceStateUpdate();
    }

    /// <summary>
    /// Closing also counts the points of both lists as seen, so they do not fly at the next
    /// opening.
    /// </summary>
    public override void OnCloseScreen() => taskPanel.Close();

    public override void OnPlayerLogout() => taskPanel.ForgetPlayer();

    protected override void OnUpdate()
    {
        UpdateTimer();
        GlintHelper.UpdateGlint(MaterialProvider.Glint);
    }

    /// <summary>Chests and doors follow too: a claim whose answer was lost shows with the next one.</summary>
    void OnModelChanged()
    {
        ShowTabStates();
        taskPanel.FollowCollectedChests();
        loginPanel.FollowCalendar();
    }

    void ShowTabStates()
    {
        // An event that the tutorial blocks is treated like none: the tab is locked and has no
        // mark. Only the tooltip tells the two cases apart.
        bool hasEvent = Tasks.HasEventRunning && !Tasks.EventIsBlockedByTutorial;
        tabController.SetTabInteractable(EventTab, hasEvent);
        eventTabToolTip.Enabled = eventTabLock.Object.Active = !hasEvent;
        eventTabToolTip.ToolTipTextID = Tasks.HasEventRunning ? "event_tasks_tutorial_hint" : "no_event_tooltip";
        tabStateIcons[DailyTab].Active = Tasks.IsDailyTaskRewardClaimable();
        tabStateIcons[EventTab].Active = hasEvent && Tasks.IsEventTaskClaimable();
        tabStateIcons[LoginTab].Active = GameModel.DailyLogin.CanClaimBonus;
    }

    void ShowTab(int tab)
    {
        if (tab == activeTab) return;
        activeTab = tab;
        // Ends running flights and resets the scroll position before the same panel is filled with
        // the other list.
        taskPanel.Hide();
        loginPanel.Object.Active = tab == LoginTab;
        if (tab != LoginTab) taskPanel.Show(isDaily: tab == DailyTab);
        dailyTimer.Object.Active = tab == DailyTab;
        eventHeader.Object.Active = tab == EventTab;
        dailyTimer.TextID = IsBeginner ? "tutorial_task_reset_title" : "daily_tasks_reset_title";
        // Fills in the time at once instead of leaving it to the next update.
        UpdateTimer();
    }

    void UpdateTimer()
    {
        if (activeTab == EventTab)
        {
            eventHeader.Text = DailyTasksHelper.SetActiveEventText(Tasks.EventType, TimeLocaHelper.LocalizeDuration(Math.Floor(Tasks.EventSecondsLeft)));
        }
        else if (activeTab == DailyTab && !IsBeginner)
        {
            var now = GameModel.Server.EstimatedServerDateTime;
            // Counts down to the end of the server's day, not the player's. At 21:15:30 it shows
            // 02:44:29, and at 23:59:59 it shows 00:00:00.
            dailyTimer.SetValues($"{23 - now.Hour:D2}:{59 - now.Minute:D2}:{59 - now.Second:D2}".MakeYellow());
        }
    }
}
