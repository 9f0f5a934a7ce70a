/*
 * Runs the town's map: on entering it plays a waiting unlock animation or else tries the dialogs.
 * OnOpenScreen sizes the map and initializes the view handler, and OnAfterOpenedScreen then sets
 * the daytime and updates the buildings. Dialogs, buildings and scrolling are left to bound
 * helpers, which this class keeps in step, above all by locking the map while a reminder points at
 * a building. The daytime, its event and the next unlock are static and outlive a single screen,
 * so OnPlayerLogout clears the unlock and Forget resets all three.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The town: where every login leads, and from where every feature is a building away.</summary>
public sealed class TownScreen : AVQScreen<TownScreenProperties>
{
    /// <summary>How much larger everything is in the upright layout.</summary>
    const float PortraitScale = 1.243f;
    const float ClaimSafetySeconds = 0;

    /// <summary>A building that opens stands a little beside the middle first, and glides there afterwards.</summary>
    static readonly Vector2 besideUnlocking = new(350, 0);

    static Daytime currentDaytime;

    [Bound] KestroScrollRect scrollRect = null!;
    [Bound] RectTransform map = null!;
    [Bound] AutoScroller autoScroller = null!;
    [Bound] TownViewHandler viewHandler = null!;
    [Bound] TownScreenDialogHandler dialogHandler = null!;

    /// <summary>
    /// Set by UnlockBuilding; as long as it is not null, OnRefocusScreen leaves the dialogs alone.
    /// </summary>
    TownNavigationButton? currentlyUnlockingBuilding;

    /// <summary>The building whose opening the town celebrates when it is next entered.</summary>
    public static NavigationSection NavigationSectionToUnlockNext { get; set; }

    /// <summary>The pictures of the new time of day are there.</summary>
    public static event Action<Daytime, GameModel>? DaytimeChanged;

    /// <summary>The time of day that the town shows.</summary>
    public static Daytime CurrentDaytime
    {
        get => currentDaytime;
        set
        {
            currentDaytime = value;
            // Listeners are told only from the load callback, and it reads the field at that
            // moment, so they get the latest daytime even if it changed during loading. Assigning
            // the same value loads and notifies again.
            ContentManager.LoadContent<TownSprites>(() => DaytimeChanged?.Invoke(currentDaytime, GameModelManager.CurrentGameModel));
        }
    }

    public override ScreenType Type => ScreenType.Town;
    public override NavigationSection NavigationSection => NavigationSection.Town;
    public override string AmbientSound => CurrentDaytime == Daytime.Night ? "town_night" : "town_day";

    /// <summary>The town opens them itself, when their turn comes.</summary>
    public override bool AllowsShowingQueuedPopups => false;

    public override ContentIdentifier[] PreloadList
    {
        get
        {
            var model = GameModelManager.CurrentGameModel;
            // These are needed on every visit; the rest joins only while the model says that its
            // feature is available.
            var list = new List<ContentIdentifier>
            {
                Of<TownSprites>(), Of<YellowPortalSprites>(), Of<TownAnimationSprites>(), DefaultTownPortalSprites.GetDefaultPortalIdentifier(),
            };
            if (Restrictions.HasPets(model)) list.Add(Of<PetSmallSprites>());
            // The portal is also needed when no dungeon is open but legendaries can still be
            // claimed.
            if (model.Dungeons.OpenDungeonType != 0 || model.Dungeons.LegendariesLeftAndAllowToClaim(ClaimSafetySeconds))
                list.Add(EventTownPortalSprites.GetDotIdentifier(model.Dungeons.DungeonType));
            if (model.GuildTournament.IsActive || model.GuildTournament.IsInClaimPhase) list.Add(EventTownPortalSprites.GetGTIdentifier());
            if (model.TravelingDungeon.IsActive) list.Add(EventTownPortalSprites.GetTravelingDungeonIdentifier());
            if (model.Circus.IsActive) list.Add(EventTownPortalSprites.GetCircusIdentifier());
            if (model.WorldBoss.IsActive) list.Add(EventTownPortalSprites.GetWorldBossIdentifier());
            return [.. list];

            static ContentIdentifier Of<T>() => ContentManager.IdentifierHelper(typeof(T));
        }
    }

    static ANavigationButtonData EventPortal => NavigationDataConfigurator.GetNavigationButtonData(NavigationSection.Events);

    static EventInfo? EventInfo => PanelManager.Instance?.Panel<EventInfo>();

    bool NothingLiesOver => screenManager.CurrentDialogType == ScreenType.None && dialogHandler.EventReminder == TownSpecialEventReminder.None;

    protected override void OnRectChanged()
    {
        FillScreen();
        // While something points at a building the map does not scroll, nor does it come back from beyond its edge by itself.
        scrollRect.HorizontalNormalizedPosition = Math.Clamp(scrollRect.HorizontalNormalizedPosition, 0, 1);
    }

    /// <summary>The map reaches to every edge, whatever the window's shape.</summary>
    void FillScreen()
    {
        var fill = Rect.Size / map.Size;
        // The largest of the three wins, so no edge stays bare. A window of 1920 by 1080 over a
        // map of 2400 by 1000 gives 0.8 and 1.08; in landscape the scale becomes 1.08.
        float scale = MathF.Max(ScreenManager.IsPortrait ? PortraitScale : 1, MathF.Max(fill.X, fill.Y));
        if (map.LocalScale.X == scale) return;
        // Remembered before the content changes its size and put back afterwards, so that the same
        // part of the map stays in view.
        float part = scrollRect.HorizontalNormalizedPosition;
        map.LocalScale = new(scale, scale, 1);
        scrollRect.Content.SizeDelta = map.Size * scale;
        scrollRect.HorizontalNormalizedPosition = part;
    }

    public override void RegisterEvents()
    {
        // The event is static, so a screen that did not unregister would be kept alive and still
        // be called.
        DaytimeChanged += OnDaytimeChanged;
        EventPortal.StateChanged += OnEventPortalChanged;
    }

    public override void UnregisterEvents()
    {
        DaytimeChanged -= OnDaytimeChanged;
        EventPortal.StateChanged -= OnEventPortalChanged;
    }

    public override void OnOpenScreen()
    {
        currentlyUnlockingBuilding = null;
        // Before anything points at a place on the map.
        FillScreen();
        scrollRect.Horizontal = true;
        PortraitComponent.PreloadAssetBundles();
        viewHandler.Initialize();
    }

    public override void OnAfterOpenedScreen()
    {
        // Assigned even when unchanged, so that each opening loads the sprites and raises
        // DaytimeChanged.
        CurrentDaytime = GameModel.Server.GetDaytime(eventOverride: true);
        viewHandler.UpdateObjects(GameModel);
        if (NavigationSectionToUnlockNext == NavigationSection.None)
        {
            TryShowDialog(Properties?.OpenDailyTask == true);
            return;
        }
        // An unlock takes the place of the dialogs on this visit. The section is cleared right
        // after, so that it plays only once.
        PlayBuildingUnlockAnimation(NavigationSectionToUnlockNext);
        NavigationSectionToUnlockNext = NavigationSection.None;
    }

    public override void OnRefocusScreen()
    {
        viewHandler.UpdateObjects(GameModel);
        if (currentlyUnlockingBuilding == null) dialogHandler.OnRefocus(GameModel, OnAfterShowDialogEvaluation);
        EventInfo?.Setup(NothingLiesOver);
    }

    public override void OnLocalize() => viewHandler.Localize();
    public override void OnUnfocusScreen() => EventInfo?.Hide();
    public override void OnCloseScreen() => EventInfo?.Hide();

    public override void OnPlayerLogout()
    {
        NavigationSectionToUnlockNext = NavigationSection.None;
        CheckGuildFightCommand.HasAlreadyGuildFight = true;
        dialogHandler.Reset();
    }

    protected override void OnUpdate()
    {
        var model = GameModel;
        var daytime = model.Server.GetDaytime(eventOverride: true);
        // The comparison keeps the setter from loading the sprites anew at each update.
        if (daytime != CurrentDaytime) CurrentDaytime = daytime;
        if (model.Server is { IsConnected: true, IsPreLaunch: true } && PanelManager.Instance is { NavigationPanel.GameNavigationActive: false } panels)
            panels.NavigationEnabled = model.Players.Own != null;
        // Scrolling is allowed exactly while the view is not resting. Equal values mean that it
        // stands the wrong way round, so it is written only when it has to change.
        if (autoScroller.AllowAutoScrolling == viewHandler.IsResting) autoScroller.AllowAutoScrolling = !viewHandler.IsResting;
        HandleInput();
        dialogHandler.TryUpdateEventReminder(model);
    }

    void OnDaytimeChanged(Daytime daytime, GameModel gameModel) => PlayAmbientSound();

    void OnEventPortalChanged()
    {
        // The event portal may change at any time; a tutorial reminder or an awaited battle must
        // not be disturbed by it.
        if (dialogHandler.EventReminder != TownSpecialEventReminder.Tutorial && !dialogHandler.AwaitsBattle) TryShowDialog(showDailyTask: false);
    }

    // ---- what lies over the map

    public void TryShowDialog(bool showDailyTask) => dialogHandler.TryShowDialog(GameModel, showDailyTask, OnAfterShowDialogEvaluation);

    /// <summary>The map stands still as long as something points at one of its buildings, and the bell is away.</summary>
    void OnAfterShowDialogEvaluation()
    {
        EventInfo?.Setup(NothingLiesOver);
        if (screenManager.CurrentDialogType != ScreenType.None)
        {
            autoScroller.Stop();
            return;
        }
        // An earlier reminder may have locked the map, so it is freed before deciding whether to
        // lock it again.
        ResetScroller();
        var reminder = dialogHandler.EventReminder;
        if (reminder == TownSpecialEventReminder.None) return;
        var target = reminder == TownSpecialEventReminder.Tutorial ? NavigationSection.Adventure : NavigationSection.Events;
        if (!viewHandler.TryGetBuildingRectTransform(target, out var building)) return;
        JumpTo(building, Vector2.Zero);
        // Locked only after the jump, and only if the building was found; otherwise the player
        // could not scroll to anything.
        scrollRect.Horizontal = false;
    }

    public void OnCloseDotReminderClicked()
    {
        dialogHandler.CloseEventReminder();
        ResetScroller();
        // The reminder has just been closed, so only an open dialog can still keep the bell away.
        EventInfo?.Setup(screenManager.CurrentDialogType == ScreenType.None);
    }

    /// <summary>Escape closes what points at a building before it asks about leaving.</summary>
    public override bool StopScreenClosing
    {
        get
        {
            // Reading this property acts: with a reminder open it closes it and returns true, so
            // the screen stays. Don't read it merely to look.
            if (dialogHandler.EventReminder == TownSpecialEventReminder.None) return false;
            OnCloseDotReminderClicked();
            return true;
        }
    }

    public void ResetScroller() => scrollRect.Horizontal = true;

    // ---- where the map stands

    public void SetHighlight(NavigationSection navigationSection, bool highlight) => viewHandler.TryHighlightBuilding(navigationSection, highlight);

    public void ScrollToCategory(NavigationSection navigationSection)
    {
        if (viewHandler.TryGetCategoryRectTransform(navigationSection, out var place)) GlideTo(place);
    }

    void PlayBuildingUnlockAnimation(NavigationSection navigationSection)
    {
        if (!viewHandler.TryGetBuildingRectTransform(navigationSection, out var place)) return;
        dialogHandler.CloseEventReminder();
        // In portrait the building is centred at once and no glide follows. In landscape the jump
        // stops 350 beside it, and the callback glides to the middle.
        JumpTo(place, ScreenManager.IsPortrait ? Vector2.Zero : besideUnlocking);
        viewHandler.UnlockBuilding(navigationSection, ScreenManager.IsPortrait ? null : () => GlideTo(place), out currentlyUnlockingBuilding);
    }

    void JumpTo(RectTransform place, Vector2 distance)
    {
        // Both the automatic scrolling and any leftover momentum must end first, or they would
        // carry the map away from the goal.
        autoScroller.Stop();
        scrollRect.StopMovement();
        // Only X is replaced; the height of the content stays as it was.
        scrollRect.Content.LocalPosition = scrollRect.Content.LocalPosition with { X = Goal(place, distance).X };
    }

    void GlideTo(RectTransform place)
    {
        autoScroller.Stop();
        // Unlike JumpTo this sets a goal for the scroll rect to move to, rather than placing the
        // content itself.
        scrollRect.SetAutoScrollGoal(Goal(place, Vector2.Zero));
    }

    Vector2 Goal(RectTransform place, Vector2 distance) => scrollRect.GetContentScrollGoal(place, distance, ScrollRectExtension.ScrollAlignment.Center);

    public static void Forget()
    {
        // Writes the field and not the property, so that no content is loaded and no listener is
        // called during the reset.
        currentDaytime = Daytime.Day;
        DaytimeChanged = null;
        NavigationSectionToUnlockNext = NavigationSection.None;
    }
}
