/*
 * Keeps the underworld scene in step with the model. Changes of the underworld run through
 * OnUnderworldChanged, which refreshes buildings, guards and the lure button and ends in
 * SetResources; changes of the resources go straight to SetResources. OnUpdate refreshes the
 * building info while the screen is visible and asks for a finished building to be completed.
 * After opening, the properties can lead on to the time machine or to luring a hero.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The caves under the fortress: ten buildings, the souls, the guards, and the bait for heroes.</summary>
public sealed class UnderworldScreen : ABuildingScreen
{
    readonly UnderworldBattleCounter lureCounter = new();

    [Bound] Image backgroundImage = null!;
    [Bound] RectTransform decorationPlace = null!;
    [Bound] KestroText soulsLabel = null!;
    [Bound] Image soulsFillImage = null!;
    [Bound] ToolTip soulsToolTip = null!;
    [Bound] List<GuardBar> guardBars = [];
    [Bound] KestroButton lureButton = null!;
    [Bound] KestroText lureButtonText = null!;
    [Bound] SceneObject? noGuardsText;

    /// <summary>
    /// Stays null until an underworld event is met for the first time, then is kept and only
    /// switched on or off.
    /// </summary>
    SceneObject? eventOverlay;

    public Sprite? BarGreenSprite { get; set; }
    public Sprite? BarRedSprite { get; set; }

    public override ScreenType Type => ScreenType.Underworld;
    public override NavigationSection NavigationSection => NavigationSection.Underworld;
    public override string AmbientSound => "underworld";
    /// <summary>
    /// The decoration is needed only during the event, so it is not loaded at other times.
    /// </summary>
    public override ContentIdentifier[] PreloadList => GameModel.Tavern.IsUnderworldEvent ? [.. base.PreloadList, Decoration] : base.PreloadList;

    protected override ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.UnderworldBuildings, 0);
    protected override ScreenType OtherEnd => ScreenType.Fortress;

    protected override ScreenType[] OwnDialogs =>
    [
        ScreenType.UnderworldBuildingInfoDialog, ScreenType.UnderworldUnitDialog, ScreenType.UnderworldAdventuromaticFillDialog,
        ScreenType.PvPPrefightDialog, ScreenType.Dialog,
    ];

    static ContentIdentifier Decoration => ContentIdentifierHelper.GetEventOverlay(typeof(UnderworldScreen));

    Underworld Underworld => GameModel.Underworld;
    long Souls => GameModel.Ressources.Souls;

    public override void RegisterEvents()
    {
        Follow(Underworld, OnUnderworldChanged);
        Follow(GameModel.Ressources, SetResources);
    }

    public override void OnOpenScreen()
    {
        SetBackground();
        base.OnOpenScreen();
        // Fills the screen once on opening, because the followers registered above react only to
        // changes.
        OnUnderworldChanged();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // The first match wins: the time machine, then an attack on a hero already chosen, then a
        // search for one.
        if (Properties.OpenTimeMachine)
            new OpenUnderworldBuildingInfoDialogCommand(UnderworldBuildingType.TimeMachine,
                Underworld.GetBuildingLevel(UnderworldBuildingType.TimeMachine)).Execute();
        else if (Properties.OpenAttack && Underworld is { CanLure: true, NextHeroToLure: not null }) new OpenUnderworldPrefightDialogCommand().Execute();
        else if (Properties.OpenAttack) OnFindHeroClicked();
    }

    public void OnFindHeroClicked()
    {
        // The request check keeps a second click from starting another search while the first is
        // still running.
        if (!Underworld.CanLure || ARequest.IsRequestInProgress("PlayerGetHallOfFame")) return;
        // Forgets the hero of an earlier search before the new one begins.
        Underworld.NextHeroToLure = null;
        UnderworldViewHelper.OpenSaveFindHero();
    }

    protected override void OnReturn() => OnFindHeroClicked();

    protected override void OnWake()
    {
        base.OnWake();
        soulsToolTip.GetText = GetSoulsText;
        // A function rather than a fixed text, so the figures are current whenever the tooltip
        // asks. Before luring is unlocked it explains what is missing instead.
        lureButton.Get<ToolTip>()!.GetText = () => Underworld.HasUnlockedLuring
            ? LocaProvider.Localize("underworld_resources_label", $"{Underworld.EnemyLevel}", $"{Underworld.BattlesToday}", $"{Underworld.HeroesLuredMax}")
            : LocaProvider.Localize("underworld_no_guards_yet");
    }

    protected override void OnUpdate()
    {
        if (!Visible) return;
        // RequestFinish gets a function, so BuildIndex is read when the command is created and not
        // on each update.
        if (Underworld.BuildIndex != UnderworldBuildingType.None && Underworld.BuildFinished)
            RequestFinish("UnderworldBuildFinished", () => new UnderworldFinishBuildCommand(Underworld.BuildIndex));
        // Repeated on each update because build time and stores move on without a change event
        // from the model.
        SetBuildingInfo();
        HandleInput();
    }

    void SetBackground()
    {
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        bool isFeast = GameModel.Tavern.IsUnderworldEvent;
        // If the template cannot be had, the overlay stays null and the next opening tries again.
        if (isFeast && eventOverlay == null && ContentManager.GetContent<SceneObject>(Decoration) is { } template)
            eventOverlay = Templates.Instantiate(template, decorationPlace);
        eventOverlay?.Active = isFeast;
    }

    void OnUnderworldChanged()
    {
        SetBuildings();
        foreach (var bar in guardBars) bar.SetUnits();
        // Has to follow the loop above, since it looks at the bars after they have been given
        // their units.
        noGuardsText?.Active = !guardBars.Exists(bar => bar.Object.Active);
        lureCounter.Setup(Underworld, lureButtonText, lureButton);
        SetResources();
    }

    void SetResources()
    {
        soulsLabel.Text = Souls.ToNumberString();
        soulsFillImage.Sprite = Souls < Underworld.SoulsMax ? BarGreenSprite : BarRedSprite;
        // The cast comes before the division: 50 of 200 gives 0.25, where whole numbers would give
        // 0. At or above the maximum the bar is simply full, which also avoids dividing by a
        // maximum of 0.
        soulsFillImage.FillAmount = Souls < Underworld.SoulsMax ? (float)Souls / Underworld.SoulsMax : 1;
        SetBuildingInfo();
    }

    /// <summary>
    /// Shows the fraction in red once the store is full, at the same limit at which the bar changes
    /// its sprite.
    /// </summary>
    string GetSoulsText()
    {
        string fraction = $"{Souls.ToNumberString()} / {Underworld.SoulsMax.ToNumberString()}";
        string name = LocaProvider.Localize(ItemLocaConstants.SOULS).MakeWhite();
        return $"{TextIcons.IconSouls} {name}\n{(Souls < Underworld.SoulsMax ? fraction : fraction.MakeRed())}";
    }
}
