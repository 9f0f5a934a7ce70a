/*
 * Shows the tavern's room and turns clicks, keys and opening properties into the features behind
 * them. DoPreloadAssets starts the loading, and CheckPreloadAssets lets the screen through once
 * content and quest givers are there, having furnished the room and drawn its state. After that
 * OnTavernModelChanged redraws the room on changes of the tavern model, unless KeepsLook holds the
 * picture still. OnOpenScreen prepares the visit and opens the dialog asked for, then
 * OnAfterOpenedScreen greets the player and scrolls. The thirst bar exists once per orientation,
 * and BeginTalk lends the current one to a dialog until EndTalk takes it back.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The tavern: quests, beer, the city guard, the gambler, and a door of which one thinks with respect.</summary>
public sealed class TavernScreen : AVQScreen<TavernScreenProperties>
{
    /// <summary>
    /// Thirst below NoThirst counts as used up, as a computed share need not land on exactly zero.
    /// </summary>
    const float PortraitHintScale = 1.35f, NoThirst = 0.001f;

    [Bound] VQScreenScroller scroller = null!;
    [Bound] TavernRoom room = null!;
    [Bound] TavernQuestgivers questgivers = null!;
    [Bound] KestroButton questBoard = null!;
    [Bound] RectTransform workingHintRect = null!;
    [Bound] AdventureTime progressLandscape = null!;
    [Bound] AdventureTime progressPortrait = null!;

    /// <summary>
    /// Logout sets updateBackground so that the next preload shows the faces again. While
    /// isPreloading is false, CheckPreloadAssets ignores calls.
    /// </summary>
    bool updateBackground, isPreloading, keepsLook;

    public override ScreenType Type => ScreenType.Tavern;
    public override NavigationSection NavigationSection => NavigationSection.Adventure;
    public override string AmbientSound => "tavern";

    /// <summary>The thirst bar of this orientation.</summary>
    public AdventureTime AdventureTimeBar => ScreenManager.IsPortrait ? progressPortrait : progressLandscape;

    /// <summary>Whatever the model says: somebody is just leaving the room.</summary>
    public bool KeepsLook
    {
        get => keepsLook;
        set
        {
            keepsLook = value;
            // Changes that came while the look was held were dropped, so the release draws the
            // current state at once. A hidden screen is left alone.
            if (!value && Visible) OnTavernModelChanged();
        }
    }

    ToiletDoor ToiletDoor => field ??= room.Get<ToiletDoor>()!;
    Tavern Tavern => GameModel.Tavern;
    ActionStatus ActionStatus => GameModel.GameStateMachine.ActionStatus;
    bool IsUnderWay => ActionStatus is ActionStatus.Questing or ActionStatus.Expeditions;

    protected override void OnWake() => workingHintRect.LocalScale = new(ScreenManager.IsPortrait ? PortraitHintScale : 1);

    protected override void OnUpdate()
    {
        HandleInput();
        // Asked anew on each update, so the street follows the daytime while the screen stays
        // open.
        room.ShowStreet(GameModel.Server.GetDaytime(eventOverride: true));
    }

    protected override void OnLateUpdate() => room.FitInto(scroller.Content.Size);

    // ---- keys

    public override void SetKeyMappings()
    {
        base.SetKeyMappings();
        KeyInputHandler.BindScreenKey(Key.Left, new OpenFeatureAction(NavigationSection.Gambler));
        KeyInputHandler.BindScreenKey(Key.Up, new OpenFeatureAction(NavigationSection.CityGuards));
        KeyInputHandler.BindScreenKey(Key.Right, OpenBarkeeper());
    }

    protected override void OnReturn() => OnQuestGiverClicked();

    // ---- whom to talk to

    static OpenBarkeeperCommand OpenBarkeeper() => new(new(forceStandardView: false), forceOpenTavern: true);

    /// <summary>Who is under way finds his journey here.</summary>
    public void OnQuestGiverClicked()
    {
        // A journey wins over the choice of quest system: while questing or on an expedition the
        // click leads there, and only otherwise does the setting pick old quests or expeditions.
        if (IsUnderWay) new OpenTavernCommand(forceOpenTavern: false).Execute();
        else if (GameModel.UserSettings.UseOldQuests) new OpenQuestGiverCommand().Execute();
        else new OpenExpeditionsQuestGiverAction().Execute();
    }

    public void OnBarkeeperClicked()
    {
        scroller.AutoScrollPercent(1);
        OpenBarkeeper().Execute();
    }

    public void OnGuardClicked() => Visit(NavigationSection.CityGuards, 0.4f);
    public void OnShellGamerClicked() => Visit(NavigationSection.Gambler, 0);
    public void OnToiletClicked() => Visit(NavigationSection.Toilet, 0.9f);

    /// <summary>
    /// Scrolls to the place first, then opens the feature. Places run from 0 at one end to 1 at the
    /// other, so the guard's 0.4 lies just short of the middle.
    /// </summary>
    void Visit(NavigationSection section, float place)
    {
        scroller.AutoScrollPercent(place);
        Features.Open(section);
    }

    /// <summary>
    /// Only the toilet has something to highlight here; any other route yields null and false.
    /// </summary>
    public bool TryGetHighlightComponent(NavigationSection route, [NotNullWhen(true)] out Component? component) =>
        (component = route == NavigationSection.Toilet ? ToiletDoor.Highlight : null) != null;

    // ---- what must be there before it shows

    public override ContentIdentifier[] PreloadList =>
    [
        ContentIdentifierHelper.GetIdentifier(typeof(TavernAssets)), ContentIdentifierHelper.GetIdentifier(typeof(BaseTavernSprites)),
        ProgressbarAssets.Identifier, ProgressbarOverlayAssets.Identifier,
        .. GameModel.Expeditions.TavernOptions.Length > 0 ? new[] { ContentIdentifierHelper.GetIdentifier(typeof(EncounterConfig)) } : [],
        .. TavernAdventCandleHolder.Advent > 0 ? new[] { ContentIdentifierHelper.GetIdentifier(typeof(TavernAdventCandleHolder)) } : [],
        .. TavernEventSprites.Of(SpecialEventProvider.GetCurrentEvent()) is { } sprites ? new[] { sprites } : [],
    ];

    public override void DoPreloadAssets()
    {
        // Sets the field and not the property, whose setter could redraw the room before its
        // assets are loaded.
        keepsLook = false;
        // Must come before the quest givers are loaded, since their callback is
        // CheckPreloadAssets, which does nothing while this is false.
        isPreloading = true;
        questgivers.LoadQuestgiverImages(GameModel, CheckPreloadAssets);
        base.DoPreloadAssets();
    }

    public override void CheckPreloadAssets()
    {
        // May be called many times during one preload: it returns until the whole PreloadList is
        // there, and again further down until the quest givers are loaded.
        if (!isPreloading || !ContentManager.HasContent(PreloadList)) return;
        // Furnishing needs the loaded content and happens once; a later preload finds the room
        // furnished and skips it.
        if (!room.IsFurnished) room.Furnish();
        if (updateBackground) room.ShowFaces();
        if (!questgivers.IsLoaded) return;
        // Cleared before the redraw, because OnTavernModelChanged loads the quest givers again
        // with this method as callback. Left true, the preload could be finished a second time.
        isPreloading = false;
        OnTavernModelChanged();
        OnPreloadedAssets();
    }

    // ---- opening and closing

    public override void RegisterEvents() => Follow(GameModel.Tavern, OnTavernModelChanged);

    public override void OnOpenScreen()
    {
        // Both progress bar assets are in PreloadList, so they are loaded before the screen opens.
        AdventureTimeBar.Init(ProgressbarAssets.Loaded, ProgressbarOverlayAssets.Loaded);
        AdventureTimeBar.ResetCaption();
        ToiletDoor.ShowKey(GameModel);
        OpenWantedDialog();
        PanelManager.Instance?.TVPanel?.OpenOnFloor();
        room.PlaceCandles();
    }

    void OpenWantedDialog()
    {
        // The first flag that is set wins. With NoPopups none is set and the player simply arrives
        // in the room.
        if (Properties.OpenQuestGiverScreen) OnQuestGiverClicked();
        else if (Properties.OpenCityGuardScreen) Features.Open(NavigationSection.CityGuards);
        else if (Properties.OpenBarkeeperScreen) OpenBarkeeper().Execute();
        else if (Properties.OpenGamblerScreen) Features.Open(NavigationSection.Gambler);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // False means that a comic, a tutorial or the toilet's unlocking took the player
        // elsewhere. Scrolling and jingle are then skipped and the session flag is not set here,
        // so the jingle can still come with a later opening.
        if (!TavernWelcome.Greet(GameModel, questgivers)) return;
        AutoScroll();
        if (!OpenTavernCommand.HasBeenExecutedThisSession) EventJingleHelper.PlayJingle(GameModel);
        OpenTavernCommand.HasBeenExecutedThisSession = true;
    }

    public override void OnRefocusScreen()
    {
        AdventureTimeBar.ResetCaption();
        OnTavernModelChanged();
        // A tutorial that has just opened keeps the view where it is.
        if (!TavernWelcome.TryShowTutorial(GameModel, questgivers)) AutoScroll();
    }

    public override void OnCloseScreen()
    {
        AdventureTimeBar.CleanUp();
        PanelManager.Instance?.TVPanel?.ClosePanel();
    }

    public override void OnPlayerLogout()
    {
        // These marks belong to one player's session. Without the reset the next player would miss
        // the jingle and the greeting.
        OpenTavernCommand.HasBeenExecutedThisSession = false;
        TavernWelcome.Forget();
        updateBackground = true;
    }

    /// <summary>Moves the thirst bar into a dialog that talks about it, out of the shade over the room.</summary>
    /// <param name="withQuestgiver">He is the one who talks, and leaves his place.</param>
    public AdventureTime BeginTalk(RectTransform dialog, bool withQuestgiver)
    {
        // Keeps the local layout, not the world position, so the bar takes its place relative to
        // the dialog. Each call needs an EndTalk, which brings back both the bar and the quest
        // givers.
        AdventureTimeBar.Rect.SetParent(dialog, keepWorldPosition: false);
        questgivers.Object.Active = !withQuestgiver;
        return AdventureTimeBar;
    }

    public void EndTalk()
    {
        AdventureTimeBar.Rect.SetParent(Rect, keepWorldPosition: false);
        questgivers.Object.Active = true;
    }

    /// <summary>To whom the player most likely wants to talk.</summary>
    void AutoScroll()
    {
        // Only portrait scrolls by itself.
        if (!ScreenManager.IsPortrait) return;
        if (AdventureTimeBar.Time < NoThirst) scroller.AutoScrollPercent(1);
        else if (questgivers.IsAnybodyThere)
        {
            float width = VQScreenScroller.UnzoomedWidth;
            float x = questgivers.Place * room.Rect.LocalScale.X;
            // Aims at the quest giver and stays within half a width. With a width of 1000, x = 100
            // gives -250 - 100 = -350; x = 300 would give -550 and is held at -500; x = -400 would
            // give 150 and is held at 0.
            scroller.AutoScroll(Math.Clamp(-width / 4 - x, -width / 2, 0));
        }
    }

    // ---- the state of things

    public void OnTavernModelChanged()
    {
        if (keepsLook) return;
        room.ShowEvent();
        // After the preload the callback finds isPreloading false and returns, so this only
        // refreshes the images.
        questgivers.LoadQuestgiverImages(GameModel, CheckPreloadAssets);
        ShowThirst();
        workingHintRect.Object.Active = ActionStatus == ActionStatus.Working;
        // Somebody under way keeps the board even when no quest giver is there, because it then
        // leads to the journey.
        questBoard.Object.Active = IsUnderWay || questgivers.IsAnybodyThere;
        if (questBoard.Text is { } label) label.TextID = IsUnderWay ? "ui_tavern_journey" : "ui_tavern_quests";
        ToiletDoor.Show(GameModel);
        room.ShowBar(hasBeer: Tavern.BeerBought < Tavern.MaxBeerAvailable);
    }

    void ShowThirst()
    {
        var thirst = AdventureTimeBar;
        thirst.Time = Tavern.AdventureTimePercent;
        thirst.SetBarUnderlay(false, 0);
        // Touches both bars so that the one of the other orientation is switched off. In portrait
        // with nothing going on, only progressPortrait shows; while working or questing, neither
        // does.
        foreach (var bar in new[] { progressLandscape, progressPortrait }) bar.Object.Active = bar == thirst && ActionStatus == ActionStatus.None;
    }
}
