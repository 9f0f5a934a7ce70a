namespace KestroGames.Varnquist.View.Screens;

/// <summary>The tavern: quests, beer, the city guard, the gambler, and a door of which one thinks with respect.</summary>
public sealed partial class TavernScreen : AVQScreen<TavernScreenProperties>
{
    public const int NoQuestgiverIndex = -1;

    const float PortraitHintScale = 1.35f, NoThirst = 0.001f;
    /// <summary>The least of the room's height that makes sense: down to the quests' sign.</summary>
    const float SeenHeight = 1328;
    const string Caption = "thirst_for_adventure_caption", SeenAdventureChoice = "seenAdventureChoice";

    /// <summary>What event overlays were drawn for.</summary>
    static readonly Vector2 overlayCanvas = new(2000, 1400);

    [Bound] VQScreenScroller scroller = null!;
    /// <summary>Room and people, painted for one size.</summary>
    [Bound] RectTransform room = null!;
    [Bound] RectTransform lightContainer = null!;
    [Bound] RectTransform candleHolderContainer = null!;
    [Bound] KestroButton shellgamerButton = null!;
    [Bound] KestroButton barkeeperButton = null!;
    [Bound] KestroButton guardButton = null!;
    [Bound] KestroButton toiletButton = null!;
    [Bound] SceneObject toiletBoard = null!;
    [Bound] Image backgroundImage = null!;
    [Bound] Image? pillarImage;
    [Bound] SceneObject canOpenToiletIndicator = null!;
    [Bound] SceneObject toiletFullLight = null!;
    [Bound] Image toiletHighlightLight = null!;
    [Bound] Image eventOverlayBackImage = null!;
    [Bound] Image eventOverlayFrontImage = null!;
    [Bound] Image eventOverlayCandleholderImage = null!;
    [Bound] Image eventOverlayBarkeeperImage = null!;
    [Bound] List<Image> questgiverImages = null!;
    [Bound] SceneObject questgivers = null!;
    [Bound] KestroButton questBoard = null!;
    [Bound] RectTransform workingHintRect = null!;
    [Bound] AdventureTime progressLandscape = null!;
    [Bound] AdventureTime progressPortrait = null!;

    int questGiverIndex = NoQuestgiverIndex;
    SceneObject? barkeeperLamp;
    bool keepsLook;

    public static ItemIdentifier ToiletKeyIdentifier { get; } = new(ItemType.Key, 20);

    static bool HasShownTutorialThisSession { get; set; }
    static bool WasTavernOpen { get; set; }

    public override ScreenType Type => ScreenType.Tavern;
    public override NavigationSection NavigationSection => NavigationSection.Adventure;
    public override string AmbientSound => "tavern";

    /// <summary>The thirst bar of this orientation.</summary>
    public AdventureTime AdventureTimeBar => ScreenManager.IsPortrait ? progressPortrait : progressLandscape;

    /// <summary>Who sits at the table, or <see cref="NoQuestgiverIndex"/>.</summary>
    public int QuestGiverIndex
    {
        get => questGiverIndex;
        set
        {
            questGiverIndex = value;
            for (int i = 0; i < questgiverImages.Count; i++) questgiverImages[i].Object.Active = i == value;
        }
    }

    public QuestGiverType QuestGiverType => (QuestGiverType)questGiverIndex;

    /// <summary>Whatever the model says: somebody is just leaving the room.</summary>
    public bool KeepsLook
    {
        get => keepsLook;
        set
        {
            keepsLook = value;
            if (!value && Visible) OnTavernModelChanged();
        }
    }

    Tavern Tavern => GameModel.Tavern;
    ActionStatus ActionStatus => GameModel.GameStateMachine.ActionStatus;
    bool CanUnlockToilet => Tavern.Aura == 0 && GameModel.Players.Own.OwnInventory.HasItemOfType(ToiletKeyIdentifier);
    bool IsUnderWay => ActionStatus is ActionStatus.Questing or ActionStatus.Expeditions;

    protected override void OnWake() => workingHintRect.LocalScale = new(ScreenManager.IsPortrait ? PortraitHintScale : 1);

    /// <summary>Shows the room's whole width, and of its lower end as much as there is space for.</summary>
    protected override void OnLateUpdate()
    {
        var place = scroller.Content.Size;
        float across = place.X / room.Size.X;
        // Only upright can the player drag into view what does not fit.
        float scale = MathF.Min(place.Y / SeenHeight, ScreenManager.IsPortrait ? MathF.Max(across, place.Y / room.Size.Y) : across);
        var middle = new Vector2(0, -MathF.Max(0, place.Y - room.Size.Y * scale) / 2);
        if (room.LocalScale.X != scale) room.LocalScale = new(scale, scale, 1);
        if (room.AnchoredPosition != middle) room.AnchoredPosition = middle;
    }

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

    void Visit(NavigationSection section, float place)
    {
        scroller.AutoScrollPercent(place);
        Features.Open(section);
    }

    public bool TryGetHighlightComponent(NavigationSection route, [NotNullWhen(true)] out Component? component) =>
        (component = route == NavigationSection.Toilet ? toiletHighlightLight : null) != null;

    // ---- opening and closing

    public override void RegisterEvents() => Follow(GameModel.Tavern, OnTavernModelChanged);

    public override void OnOpenScreen()
    {
        AdventureTimeBar.Init(LoadedBars, LoadedBarOverlays);
        AdventureTimeBar.ResetCaption();
        canOpenToiletIndicator.Active = CanUnlockToilet;
        OpenWantedDialog();
        PanelManager.Instance?.TVPanel?.OpenOnFloor();
        PlaceCandles();
    }

    void OpenWantedDialog()
    {
        if (Properties.OpenQuestGiverScreen) OnQuestGiverClicked();
        else if (Properties.OpenCityGuardScreen) Features.Open(NavigationSection.CityGuards);
        else if (Properties.OpenBarkeeperScreen) OpenBarkeeper().Execute();
        else if (Properties.OpenGamblerScreen) Features.Open(NavigationSection.Gambler);
    }

    void PlaceCandles()
    {
        candleHolderContainer.DestroyChildren();
        bool isAdvent = TavernAdventCandleHolder.Advent > 0 && ContentManager.HasContent<TavernAdventCandleHolder>();
        var template = isAdvent ? ContentManager.GetContent<SceneObject>(ContentIdentifierHelper.GetIdentifier(typeof(TavernAdventCandleHolder)))
            : ContentManager.GetContent<TavernAssets>()?.CandleHolderTemplate;
        if (template == null) return;
        var holder = Templates.Instantiate(template, candleHolderContainer);
        holder.Active = true;
        holder.Get<TavernAdventCandleHolder>()?.SetAdvent(TavernAdventCandleHolder.Advent);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (TryShowTutorial() || TryShowToilet()) return;
        TryOfferQuestSystems();
        WasTavernOpen = true;
        AutoScroll();
        if (!OpenTavernCommand.HasBeenExecutedThisSession) EventJingleHelper.PlayJingle(GameModel);
        OpenTavernCommand.HasBeenExecutedThisSession = true;
    }

    bool TryShowTutorial()
    {
        if (HasShownTutorialThisSession || !Restrictions.ShowGameEntryTutorial(GameModel)) return false;
        if (new OpenComicCommand(ComicType.Tavern, debugOpen: false).TryExecute()) return true;
        HasShownTutorialThisSession = true;
        new OpenDialogAction(new()
        {
            TitelTextID = "tutorial_quest_giver_title",
            ContentTextID = "tutorial_quest_giver_text",
            Speaker = questGiverIndex == NoQuestgiverIndex ? null : ContentManager.GetContent<TavernAssets>()?.GetQuestGiverPortrait(questGiverIndex),
        }, PopupType.Automatic).Execute();
        return true;
    }

    bool TryShowToilet() =>
        OpenFeatureUnlockedCommand.TryCreate(GameModel.Players.Own.FeatureUnlocks, GameModel, out var command, [UnlockType.Toilet]) && command.TryExecute();

    /// <summary>Tells once that the tavern can offer quests in place of expeditions.</summary>
    void TryOfferQuestSystems()
    {
        if (Preferences.Has(SeenAdventureChoice) || WasTavernOpen || GameModel.UserSettings.UseOldQuests || !Restrictions.CanSwitchToOldQuests(GameModel))
            return;
        new OpenDialogAction(new()
        {
            TitelTextID = "adventure_change_title",
            ContentTextID = "adventure_change_text",
            OkTextID = "options_title",
            ToggleTextID = "tip_never_show_again",
            OKWithToggleAction = never =>
            {
                Remember(never);
                new OpenOptionsCommand(OptionScreenTab.Settings, SettingsTab.Character).Execute();
            },
            CloseWithToogleAction = Remember,
        }, PopupType.Automatic, hideChat: false).Execute();

        static void Remember(bool never)
        {
            if (never) Preferences.SetInt(SeenAdventureChoice, 1);
        }
    }

    public override void OnRefocusScreen()
    {
        AdventureTimeBar.ResetCaption();
        OnTavernModelChanged();
        if (!TryShowTutorial()) AutoScroll();
    }

    public override void OnCloseScreen()
    {
        AdventureTimeBar.CleanUp();
        PanelManager.Instance?.TVPanel?.ClosePanel();
    }

    public override void OnPlayerLogout()
    {
        OpenTavernCommand.HasBeenExecutedThisSession = HasShownTutorialThisSession = WasTavernOpen = false;
        updateBackground = true;
    }

    /// <summary>Moves the thirst bar into a dialog that talks about it, out of the shade over the room.</summary>
    /// <param name="withQuestgiver">He is the one who talks, and leaves his place.</param>
    public AdventureTime BeginTalk(RectTransform dialog, bool withQuestgiver)
    {
        AdventureTimeBar.Rect.SetParent(dialog, keepWorldPosition: false);
        questgivers.Active = !withQuestgiver;
        return AdventureTimeBar;
    }

    public void EndTalk()
    {
        AdventureTimeBar.Rect.SetParent(Rect, keepWorldPosition: false);
        questgivers.Active = true;
    }

    /// <summary>To whom the player most likely wants to talk.</summary>
    void AutoScroll()
    {
        if (!ScreenManager.IsPortrait) return;
        if (AdventureTimeBar.Time < NoThirst) scroller.AutoScrollPercent(1);
        else if (questGiverIndex != NoQuestgiverIndex)
        {
            float width = VQScreenScroller.UnzoomedWidth, x = questgiverImages[questGiverIndex].Rect.LocalPosition.X * room.LocalScale.X;
            scroller.AutoScroll(Math.Clamp(-width / 4 - x, -width / 2, 0));
        }
    }

    // ---- the state of things

    public void OnTavernModelChanged()
    {
        if (keepsLook) return;
        ShowEvent();
        LoadQuestgiverImages();
        var thirst = AdventureTimeBar;
        thirst.Time = Tavern.AdventureTimePercent;
        thirst.SetBarUnderlay(false, 0);
        foreach (var bar in new[] { progressLandscape, progressPortrait }) bar.Object.Active = bar == thirst && ActionStatus == ActionStatus.None;
        workingHintRect.Object.Active = ActionStatus == ActionStatus.Working;
        questBoard.Object.Active = IsUnderWay || questGiverIndex != NoQuestgiverIndex;
        if (questBoard.Text is { } label) label.TextID = IsUnderWay ? "ui_tavern_journey" : "ui_tavern_quests";
        toiletFullLight.Active = Tavern.SacrificesRemaining < 1;
        toiletBoard.Active = toiletButton.Interactable = CanUnlockToilet
            || Restrictions.HasToilet(GameModel) && Restrictions.HasLevel(GameModel, Restrictions.ToiletTutorialLevel);
        barkeeperLamp ??= lightContainer.Children.FirstOrDefault()?.Children.FirstOrDefault(light => light.Object.Name == "BarLamp")?.Object;
        if (barkeeperLamp != null) barkeeperLamp.Active = Tavern.BeerBought < Tavern.MaxBeerAvailable;
    }

    void ShowEvent()
    {
        var identifier = TavernEventSprites.Of(SpecialEventProvider.GetCurrentEvent());
        var sprites = identifier is { } wanted ? ContentManager.GetContent<TavernEventSprites>(wanted) : null;
        if (identifier is { } missing && sprites == null) ContentManager.LoadContent(missing, OnEventArrived);
        Show(eventOverlayBackImage, sprites?.BackSprite);
        Show(eventOverlayFrontImage, sprites?.FrontSprite);
        Show(eventOverlayCandleholderImage, TavernAdventCandleHolder.Advent > 0 ? null : sprites?.CandeholderSprite);
        Show(eventOverlayBarkeeperImage, null);

        static void Show(Image image, Sprite? sprite)
        {
            image.AdjustToFitRect(sprite, overlayCanvas.X, overlayCanvas.Y, autoScale: true, 1);
            image.Object.Active = sprite != null;
        }
    }

    void OnEventArrived()
    {
        if (Visible) ShowEvent();
    }

    static void Forget() => HasShownTutorialThisSession = WasTavernOpen = false;
}
