/*
 * Draws the player's fortress from the model and keeps it current in two ways. Changes of the
 * fortress, the tavern and the resources arrive through the handlers set in RegisterEvents, while
 * OnUpdate watches what merely passes with time: finished buildings and searches, the shield,
 * overdue recruits and nightfall. A finished search is collected by CollectGem, and the find comes
 * back as an event that ShowFoundGem or ShowUnlock displays. The flags triedHarvestingGems and
 * IsShowingUnlock keep these steps from repeating or covering each other, and are reset at each
 * opening.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The player's own fortress by day and night: twelve buildings, the stores, the troops and the way down.</summary>
public sealed class FortressScreen : ABuildingScreen
{
    const int GemSparkles = 10;
    const float HalfShieldAlpha = 0.8f, FireworkPause = 0.7f, ConfettiPause = 0.5f;

    /// <summary>Seconds from one question about a recruit who should be ready to the next.</summary>
    const double PollPause = 2;

    /// <summary>Seconds for which a find rises from the mine before a popup may cover it.</summary>
    const float FindPause = 2.5f;

    [Bound] Image backgroundImage = null!;
    [Bound] SceneObject nightGround = null!;
    [Bound] List<Image> dimmedImages = [];
    [Bound] FortressDepotResourceBar woodResourceBar = null!;
    [Bound] FortressDepotResourceBar stoneResourceBar = null!;
    [Bound] List<UnitBar> unitBars = [];
    [Bound] SceneObject attackButton = null!;
    [Bound] SceneObject noArmyText = null!;
    [Bound] SceneObject underworldButton = null!;
    [Bound] Image shieldImage = null!;
    [Bound] VQScreenScroller screenScroller = null!;
    [Bound] SceneObject fogOverlay = null!;
    [Bound] ParticleEffectManager particleEffects = null!;
    [Bound] List<RectTransform> skyPlaces = [];
    [Bound] List<SceneObject> fireworks = [];
    [Bound] List<SceneObject> confetti = [];

    /// <summary>
    /// Starts one pause in the past, so that the first question need not wait even if the clock
    /// stands at 0.
    /// </summary>
    double lastPoll = -PollPause;
    /// <summary>
    /// Whether a finished search was already waiting at the last check. CollectGem acts when this
    /// turns from false to true.
    /// </summary>
    bool triedHarvestingGems;

    public override ScreenType Type => ScreenType.Fortress;
    public override NavigationSection NavigationSection => NavigationSection.Fortress;
    public override string AmbientSound => CurrentDaytime == Daytime.Night ? "town_night" : "town_day";
    public override ContentIdentifier[] PreloadList => [.. base.PreloadList, ContentIdentifierHelper.GetIdentifier(typeof(FortressSprites))];

    /// <summary>Something new is rising from the mine. The screen celebrates it afterwards.</summary>
    public bool IsShowingUnlock { get; private set; }

    public Daytime CurrentDaytime { get; private set; }
    public FortressDepotResourceBar WoodResourceBar => woodResourceBar;
    public FortressDepotResourceBar StoneResourceBar => stoneResourceBar;

    /// <summary>
    /// The day picture is named whatever the hour; at night SetDaytime hides it and shows
    /// nightGround in its place.
    /// </summary>
    protected override ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.FortressDay, 0);
    protected override ScreenType OtherEnd => ScreenType.Underworld;

    protected override ScreenType[] OwnDialogs =>
    [
        ScreenType.FortressAttack, ScreenType.FortressBuildingInfoDialog, ScreenType.FortressTrainUnitsDialog, ScreenType.FortressUnitUpgradeDialog,
        ScreenType.SecretResourceDepotDialog, ScreenType.MineSearchDialog, ScreenType.HallOfKnightsDialog, ScreenType.Dialog,
    ];

    OwnFortress Fortress => GameModel.Fortresses.Own;

    /// <summary>
    /// Throws if no building of that type is on the screen, so callers must ask for one that the
    /// scene contains.
    /// </summary>
    public BuildingComponent FindBuilding(BuildingType type) => buildings.OfType<BuildingComponent>().First(building => building.BuildingType == type);

    public override void RegisterEvents()
    {
        Follow(Fortress, OnFortressChanged);
        Follow(GameModel.Tavern, OnFortressChanged);
        Follow(GameModel.Ressources, OnRessourcesChanged);
        EventBus.Instance.OnGemFoundEvent += OnGemFound;
        EventBus.Instance.OnUnlockFoundInGemMineEvent += OnUnlockItemFound;
    }

    /// <summary>
    /// Takes off the two handlers that RegisterEvents adds by hand. The two lists must stay in
    /// step: a handler left on the bus would still be called for a closed screen.
    /// </summary>
    public override void UnregisterEvents()
    {
        EventBus.Instance.OnGemFoundEvent -= OnGemFound;
        EventBus.Instance.OnUnlockFoundInGemMineEvent -= OnUnlockItemFound;
    }

    public override void OnOpenScreen()
    {
        triedHarvestingGems = IsShowingUnlock = false;
        base.OnOpenScreen();
        OnFortressChanged();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // Holds the heart back while a find is being shown, and while the player can find the
        // grail but does not have it yet.
        if (!IsShowingUnlock && (!Restrictions.CanFindHolyGrail(GameModel) || Restrictions.HasHolyGrail(GameModel))) OfferUnderworld();
        SpawnEffects();
    }

    public override void OnRefocusScreen()
    {
        OnFortressChanged();
        SpawnEffects();
    }

    public override void OnUnfocusScreen() => particleEffects.CleanUp();

    public override void OnCloseScreen()
    {
        base.OnCloseScreen();
        particleEffects.CleanUp();
    }

    public void OnAttackClicked()
    {
        // The return key leads here too, even when the attack button is hidden, so the barracks
        // are checked again.
        if (Fortress.HasBuilding(BuildingType.Barracks)) new OpenFortressAttackScreen(combatLogID: 0).Execute();
    }

    public void OnOpenUnderworldClicked()
    {
        SoundPlayer.LoadAndPlay("sounds/misc/flip_coin", restartExisting: true);
        // The button also shows when the underworld is merely unlocked; a click then brings up the
        // celebration instead of the underworld.
        if (Restrictions.HasUnderworld(GameModel)) new OpenUnderworldCommand(openLureDialog: false, openTimeMachine: false).Execute();
        else OfferUnderworld();
    }

    public void OnMineSearchClicked() => new OpenDialogAction<NullScreenProperties>(ScreenType.MineSearchDialog, NullScreenProperties.Properties).Execute();

    public void ScrollToGemMine()
    {
        if (ScreenManager.IsPortrait) screenScroller.FocusChild(FindBuilding(BuildingType.GemMine).Rect, 0, immediately: true);
    }

    protected override void OnReturn() => OnAttackClicked();

    protected override void OnUpdate()
    {
        if (!Visible) return;
        SetBuildingInfo();
        UpdateProtectionShieldInfo();
        PollForRecruits();
        // OnFortressChanged stores the new daytime, so this full refresh runs once at dusk and
        // once at dawn, not in every frame.
        if (CurrentDaytime != GameModel.Server.GetDaytime(true)) OnFortressChanged();
        HandleInput();
    }

    protected override void OnWake()
    {
        base.OnWake();
        // The tooltip gets a function instead of a text, so the durations are worked out from the
        // time left whenever it is asked.
        shieldImage.Get<ToolTip>()!.GetText = () => Fortress.ProtectionTimeFullLeft > 0
            ? LocaProvider.Localize("fort_shield_full", Duration(Fortress.ProtectionTimeFullLeft), Duration(Fortress.ProtectionTimeHalfLeft))
            : LocaProvider.Localize("fort_shield_half", Duration(Fortress.ProtectionTimeHalfLeft));

        static string Duration(int seconds) => TimeLocaHelper.LocalizeDuration(seconds);
    }

    protected override void SetBuildingInfo()
    {
        // Runs in every visible frame. The request is named, and its command is built from the
        // BuildIndex of the moment when the function is called.
        if (Fortress.BuildIndex != BuildingType.None && Fortress.BuildFinished)
            RequestFinish("FortressBuildFinished", () => new FortressFinishBuildCommand(Fortress.BuildIndex));
        CollectGem();
        base.SetBuildingInfo();
    }

    /// <summary>
    /// The full refresh, used for model changes, for opening and refocusing, and for a change of
    /// daytime. It may run at any time and often, since it sets states and adds nothing.
    /// </summary>
    void OnFortressChanged()
    {
        SetDaytime();
        SetBuildings();
        OnRessourcesChanged();
        UpdateProtectionShieldInfo();
        attackButton.Active = Fortress.HasBuilding(BuildingType.Barracks);
        // Counts the room for troops, not the troops: a fortress with space for 3 soldiers and
        // none trained does not show the text.
        noArmyText.Active = Fortress.MaxSoldiers + Fortress.MaxArchers + Fortress.MaxMages == 0;
        underworldButton.Active = Restrictions.HasUnderworldOrUnlock(GameModel);
        particleEffects.Visible = GameModel.Tavern.IsFortressEvent;
        fogOverlay.Active = GameModel.Tavern.SpecialEvent is SpecialEvent.Halloween or SpecialEvent.LaborDay;
    }

    void OnRessourcesChanged()
    {
        woodResourceBar.Max = Fortress.WoodMax;
        woodResourceBar.Amount = GameModel.Ressources.Wood;
        stoneResourceBar.Max = Fortress.StoneMax;
        stoneResourceBar.Amount = GameModel.Ressources.Stone;
        foreach (var bar in unitBars) bar.SetUnits();
        // Calls the base version on purpose. The override in this class would also finish
        // buildings and collect gems, which is left to OnUpdate.
        base.SetBuildingInfo();
    }

    void SetDaytime()
    {
        CurrentDaytime = GameModel.Server.GetDaytime(true);
        PlayAmbientSound();
        bool isNight = CurrentDaytime == Daytime.Night;
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        backgroundImage.Object.Active = !isNight;
        nightGround.Active = isNight;
        // Without a night the material goes back to null, or the images would stay dimmed in the
        // morning.
        foreach (var image in dimmedImages) image.Material = isNight ? Material.Named("Night") : null;
    }

    void UpdateProtectionShieldInfo()
    {
        shieldImage.Object.Active = Fortress.ProtectionTimeFullLeft > 0 || Fortress.ProtectionTimeHalfLeft > 0;
        // Full protection wins when both times are running: the shield is opaque first and turns
        // to 0.8 once the full time is over.
        shieldImage.SetAlpha(Fortress.ProtectionTimeFullLeft > 0 ? 1 : HalfShieldAlpha);
    }

    void PollForRecruits()
    {
        // Asks if a unit bar is overdue, and then not again for two seconds: after a question at
        // 10.0, the next can go out at 12.0. The time is stored before sending, so a slow answer
        // does not let questions pile up.
        if (Time.Real - lastPoll < PollPause || !unitBars.Exists(bar => bar.IsOverdue)) return;
        lastPoll = Time.Real;
        new PollRequest().Execute();
    }

    /// <summary>Brings up the find of a finished search, with one attempt for each opening.</summary>
    void CollectGem()
    {
        // Leaves the flag alone while the request is under way, so that its answer does not count
        // as a new find.
        if (ARequest.IsRequestInProgress("FortressGemstoneFinished")) return;
        bool isDue = Fortress.HarvestingDuration > 0 && Fortress.HarvestingTimeLeft <= 0 && Fortress.HasBuilding(BuildingType.GemMine);
        bool wasTried = triedHarvestingGems;
        // The first check that finds a search due acts, and those after it see the flag set and
        // return. A check with nothing due clears it, which readies the screen for the next
        // search.
        triedHarvestingGems = isDue;
        if (!isDue || wasTried) return;
        // With a full backpack no command is sent. The player sees the red hint once, and the find
        // stays due until the screen is opened again.
        if (!GameModel.Players.Own.OwnInventory.InventoryFull)
        {
            new FortressFinishMiningCommand().Execute();
            return;
        }
        ScrollToGemMine();
        FloatingTextManager.Create(FindBuilding(BuildingType.GemMine).Rect, LocaProvider.Localize("floating_error_no_backspace_free").MakeRed());
    }

    /// <summary>
    /// A slot outside the backpack gives null, which ShowFoundGem ignores.
    /// </summary>
    void OnGemFound(int slot) => ShowFoundGem(GameModel.Players.Own.OwnInventory.Backpack.ElementAtOrDefault(slot));

    void OnUnlockItemFound(Unlock unlock) => Run(ShowUnlock(unlock));

    IEnumerable<Wait> ShowUnlock(Unlock unlock)
    {
        // Set before the wait, because OnAfterOpenedScreen reads it and would otherwise open the
        // heart's popup over the rising find.
        IsShowingUnlock = true;
        ShowFoundGem(ItemHelper.ToItem(unlock));
        yield return Wait.Seconds(FindPause);
        IsShowingUnlock = false;
        if (OpenFeatureUnlockedCommand.TryCreate(GameModel.Players.Own.FeatureUnlocks, GameModel, out var celebration)) celebration.Execute();
    }

    void ShowFoundGem(Item? find)
    {
        if (find == null) return;
        ScrollToGemMine();
        SoundPlayer.LoadAndPlay("sounds/fortress/harvest_gem_found", restartExisting: true);
        var mine = FindBuilding(BuildingType.GemMine).Rect;
        ItemSprites.LoadItem(sprite =>
        {
            // The sprite may arrive after the player has left, and then nothing must be spawned.
            if (!Visible) return;
            FloatingTextManager.Create(mine, sprite);
            for (int i = 0; i < GemSparkles; i++)
                UIParticleManager.SpawnRisingSparkle(mine, mine.Position + new Vector3(Rand.Shared.Range(-0.4f, 0.4f), Rand.Shared.Range(-0.3f, 0.3f), 0));
        }, find.Identifier);
    }

    /// <summary>Celebrates the heart that the miners have found.</summary>
    void OfferUnderworld()
    {
        // Does nothing if no underworld unlock is waiting.
        if (GameModel.Players.Own.FeatureUnlocks.FirstOrDefault(unlock => unlock.Type == UnlockType.Underworld) is { } heart)
            new OpenFeatureUnlockedCommand(heart.Type, heart.ID, PopupType.Automatic).Execute();
    }

    void SpawnEffects()
    {
        // Clears the old effects first, since both opening and refocusing lead here and would
        // otherwise stack them.
        particleEffects.CleanUp();
        if (!GameModel.Tavern.IsFortressEvent) return;
        bool isNight = GameModel.Server.GetDaytime(true) == Daytime.Night;
        var (looks, pause) = isNight ? (fireworks, FireworkPause) : (confetti, ConfettiPause);
        particleEffects.Spawn(new() { SpawnPositions = skyPlaces, Templates = looks, Repeat = pause });
    }
}
