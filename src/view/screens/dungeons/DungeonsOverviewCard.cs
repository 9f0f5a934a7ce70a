/*
 * Draws one dungeon card from its Type and state, and handles its clicks, highlight and motion.
 * The owner sets Type, AreaNameBackgroundSprite and IsNew, then calls SetAssets, then UpdateCard,
 * because the later steps read what the earlier ones stored. Assigning State runs ShowState, which
 * works out sprites, colors, texts and visibility afresh. OnUpdate then handles what changes by
 * the frame: fading, pulsing, wiggling and the countdown. The opening routine shares the state,
 * the layers and the card's scale with this part.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The poster of one kind of dungeon. Open, it tells what waits there; closed, what it takes.</summary>
public sealed partial class DungeonsOverviewCard : ASelectableOverviewCard, IClick
{
    /// <summary>
    /// The fade speed is in alpha per second, so a full fade takes a third of a second.
    /// </summary>
    const float CoverImageNormalBrightness = 0.85f, CoverImageHighlightedBrightness = 1.1f, FadeSpeed = 3;

    static readonly Color disabledCoverColor = Shade(72, 77, 88), disabledBackgroundColor = Shade(151, 160, 185), disabledHeaderColor = Shade(156, 132, 67);
    static readonly Vector2 plateSize = new(435, 155), companionPlateSize = new(435, 261);

    [Bound] LocaText areaDescription = null!;
    [Bound] LocaText bonusText = null!;
    [Bound] ToolTip companionTooltip = null!;
    [Bound] Image dungeonsClosedOverlay = null!;
    [Bound] Image checkMark = null!;
    [Bound] NumberedNotificationHint keyNotificationHint = null!;
    [Bound] KestroText timer = null!;
    [Bound] SceneObject conditionList = null!;
    [Bound] List<ConditionView> conditions = null!;
    [Bound] KestroText levelRange = null!;
    [Bound] SceneObject glow = null!;
    [Bound] Image glowBorder = null!;
    [Bound] HighlightedImage areaNameBackground = null!;
    [Bound] HighlightedImage levelBackground = null!;
    [Bound] HighlightedImage frame = null!;
    [Bound] HighlightedImage cardBackImage = null!;
    [Bound] HighlightedImage coverImage = null!;
    [Bound] HighlightedImage cardTopBorder = null!;
    [Bound] HighlightedImage cardBottomBorder = null!;
    [Bound] SceneObject lifeBar = null!;
    [Bound] Image lifeFill = null!;
    [Bound] KestroText lifeValueText = null!;

    DungeonsOverviewSprites sprites = new();
    DungeonState state;
    /// <summary>
    /// The alpha being faded towards; OnUpdate moves the canvas group there, so reading Alpha gives
    /// the goal and not what is seen at the moment.
    /// </summary>
    float currentGoalAlpha = 1;

    public Sprite? AreaNameBackgroundSprite { get; set; }
    public Action<DungeonCardType>? CardClickedAction { get; set; }
    public DungeonCardType Type { get; set; }
    public bool IsNew { get; set; }
    public int AvailableKeys { get; private set; }

    /// <summary>
    /// Redraws even if the value stays the same, so assigning it also picks up changes in the
    /// model, the sprites or the Type.
    /// </summary>
    public DungeonState State
    {
        get => state;
        private set
        {
            state = value;
            ShowState();
        }
    }

    /// <summary>
    /// Done and ClosedForToday fall between the two tests: such a card is not enterable, yet
    /// IsClosed is false, so it keeps its cover and description.
    /// </summary>
    public override bool Enterable => state == DungeonState.Open;

    /// <summary>What is seen follows within a moment.</summary>
    public override float Alpha { get => currentGoalAlpha; set => currentGoalAlpha = Math.Clamp(value, 0, 1); }

    public override bool Highlighted
    {
        // The glow object itself holds the flag; there is no separate field to keep in step.
        get => glow.Active;
        set
        {
            glow.Active = value;
            foreach (var image in Layers) image.Highlighted = value;
            // The pulse in OnUpdate stops wherever it happens to be, so the scale has to be put
            // back here.
            if (!value) Card.LocalScale = Vector3.One;
        }
    }

    static GameModel Model => GameModelManager.CurrentGameModel;

    bool IsClosed => state is DungeonState.None or DungeonState.Closed or DungeonState.Unavailable;

    /// <summary>Those that grow pale on a card that cannot be entered.</summary>
    HighlightedImage[] Fittings => [frame, cardTopBorder, cardBottomBorder, levelBackground, areaNameBackground];

    /// <summary>
    /// The cover and the back are kept out of Fittings because SetColor treats the cover by a rule
    /// of its own and leaves the back untinted.
    /// </summary>
    HighlightedImage[] Layers => [.. Fittings, cardBackImage, coverImage];

    /// <summary>
    /// Turns channels of 0 to 255 into the 0 to 1 that Color takes: 151 becomes about 0.59.
    /// </summary>
    static Color Shade(int red, int green, int blue) => new(red / 255f, green / 255f, blue / 255f);

    /// <summary>
    /// Needs Type to be set, since the closed overlay is picked by it. Covers and name plates are
    /// not assigned here but in ShowState, so a State assignment must follow for them to appear.
    /// </summary>
    public void SetAssets(DungeonsOverviewSprites dungeonsOverviewSprites)
    {
        sprites = dungeonsOverviewSprites;
        coverImage.UpdateNormalMaterial(MaterialProvider.HsvMaterial, useImageColor: false, CoverImageNormalBrightness);
        foreach (var image in Layers) image.UpdateHighlightMaterial(MaterialProvider.HsvMaterial, useImageColor: false, CoverImageHighlightedBrightness);
        dungeonsClosedOverlay.Sprite = sprites.GetCardClosedOverlay(Type);
        cardTopBorder.Sprite = cardBottomBorder.Sprite = sprites.CardBorder;
        glowBorder.Sprite = sprites.GlowBorder;
    }

    public void UpdateCard(DungeonState newState, string levelText, int availableKeys)
    {
        State = newState;
        AvailableKeys = availableKeys;
        keyNotificationHint.WiggleOrder = Rect.SiblingIndex;
        keyNotificationHint.UpdateAmount(availableKeys);
        levelRange.Text = levelText;
        // OnUpdate tilts the card just while IsNew holds and leaves the last angle standing, so a
        // card that is no longer new is straightened here.
        if (!IsNew) Card.LocalAngles = default;
    }

    // ---- what it shows

    void ShowState()
    {
        // The companion plate also stays on cards that are done or closed for today, while the
        // tooltip needs an enterable card.
        bool hasCompanions = !IsClosed && Type.IsCompanionSupported();
        companionTooltip.Object.Active = hasCompanions && Enterable;
        areaNameBackground.Sprite = hasCompanions ? sprites.FightWithCompanions : AreaNameBackgroundSprite;
        areaNameBackground.Rect.SetSize(hasCompanions ? companionPlateSize : plateSize);
        areaName.Color = Enterable ? ColorProvider.FontColors.Default : disabledHeaderColor;
        coverImage.Sprite = sprites.GetCardCover(Type, state);
        coverImage.Object.Active = !IsClosed;
        dungeonsClosedOverlay.Object.Active = IsClosed;
        // Types that stand for no single dungeon have no level to show.
        levelBackground.Object.Active = !IsClosed && Type.ToSingleDungeon() != null;
        checkMark.Object.Active = state == DungeonState.Done;
        timer.Rect.Parent!.Object.Active = state == DungeonState.ClosedForToday;
        // A card closed for today gets pale fittings but a white cover, because its cover sprite
        // is already a special one.
        SetColor(Enterable ? Color.White : disabledBackgroundColor, forceCoverEnabledColor: state == DungeonState.ClosedForToday);
        UpdateTimer();
        UpdateDescription();
        UpdateLifeBar();
    }

    /// <summary>
    /// The cover is darkened for exactly one color, disabledBackgroundColor, and is white for any
    /// other. While the opening blends the fittings towards white, the cover is therefore white
    /// from the first blended color on instead of passing through the shades.
    /// </summary>
    void SetColor(Color color, bool forceCoverEnabledColor)
    {
        foreach (var image in Fittings) image.Color = color;
        coverImage.Color = color == disabledBackgroundColor && !forceCoverEnabledColor ? disabledCoverColor : Color.White;
    }

    /// <summary>
    /// Conditions and description exclude each other: a closed card lists its unlock conditions,
    /// any other shows its text and bonus. A closed card without a ruleset shows neither.
    /// </summary>
    void UpdateDescription()
    {
        bool hasRules = DungeonHelper.TryGetUnlockRuleset(Type, out var rules);
        if (hasRules) ConditionsViewHelper.ShowConditions(conditions, rules!, header: null);
        conditionList.Active = IsClosed && hasRules;
        areaDescription.Object.Active = !IsClosed;
        areaDescription.TextID = DescriptionID;
        bonusText.Object.Active = !IsClosed && Bonus != "";
        bonusText.ShowAsItIs(Bonus);
    }

    /// <summary>
    /// The arms are tried from the top, so the state outranks the type: a finished tower gets the
    /// completed hint, not the tower's text. Types without an arm of their own fall to the training
    /// camp.
    /// </summary>
    string DescriptionID => (state, Type) switch
    {
        (DungeonState.Done, _) => "dungeon_completed_hint",
        (DungeonState.ClosedForToday, _) => "portal_cooldown_notice_overview",
        (_, DungeonCardType.Light) => "light_world_overview_description",
        (_, DungeonCardType.Shadow) => "shadow_world_overview_description",
        (_, DungeonCardType.SinglePortal) => "single_portal_overview_description",
        (_, DungeonCardType.Tower) => "tower_overview_description",
        (_, DungeonCardType.Twister) => "twister_overview_description",
        (_, DungeonCardType.YTDungeon) => "yt_dungeon_overview_description",
        (_, DungeonCardType.Sandstorm) => "sandstorm_overview_description",
        _ => "training_camp_overview_description",
    };

    /// <summary>
    /// An empty string means there is no bonus, and UpdateDescription hides the text for it. The
    /// numbers are read from the model at each call.
    /// </summary>
    string Bonus => Type switch
    {
        DungeonCardType.SinglePortal =>
            TextIcons.SinglePortalBonus + LocaProvider.Localize("health_portal_bonus", ((long)Model.Players.Own.Stats.PlayerPortalBonus).ToNumberString()),
        DungeonCardType.Tower => TextIcons.IconGold + LocaProvider.Localize("tower_bonus_info", Model.Towers.Own.CompletedLevels.ToNumberString()),
        _ => "",
    };

    void UpdateLifeBar()
    {
        int percent = Model.Dungeons.PlayerPortalEnemyLife;
        lifeBar.Active = Type == DungeonCardType.SinglePortal && !IsClosed && state != DungeonState.Done;
        lifeValueText.Text = percent.ToPercentString(signed: false);
        // The model holds whole percents and the fill wants a share: 45 gives 0.45. Dividing by an
        // integer would cut this down to 0 or 1.
        lifeFill.FillAmount = percent / 100f;
    }

    /// <summary>Counts down to the last second of the server's day.</summary>
    void UpdateTimer()
    {
        // Called every frame by OnUpdate, so it leaves at once when no countdown is shown. At
        // 21:15:30 server time the text is 02:44:29, and at 23:59:59 it is 00:00:00.
        if (state != DungeonState.ClosedForToday) return;
        var now = Model.Server.EstimatedServerDateTime;
        timer.Text = FormattableString.Invariant($"{23 - now.Hour:D2}:{59 - now.Minute:D2}:{59 - now.Second:D2}");
    }

    // ---- pointer and motion

    public void OnPointerClick(PointerEvent e) => OnCardClicked();

    /// <summary>
    /// Both the pointer and outside callers come through here, so the Clickable test covers either
    /// way. With no action set, a click just straightens the card.
    /// </summary>
    public override void OnCardClicked()
    {
        if (!Clickable) return;
        Card.LocalAngles = default;
        CardClickedAction?.Invoke(Type);
    }

    public override void OnPointerEnter(PointerEvent e)
    {
        base.OnPointerEnter(e);
        if (Clickable) CursorManager.SetHand();
    }

    public override void OnPointerExit(PointerEvent e)
    {
        base.OnPointerExit(e);
        // Reset without asking Clickable, which may have changed since the pointer came in; the
        // hand would otherwise stay.
        CursorManager.SetDefault();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        float time = Time.Wave, step = FadeSpeed * Time.Delta;
        // The step is clamped in both directions, so the alpha never overshoots: at 0.02 seconds a
        // frame it moves by up to 0.06, and a remaining gap of 0.01 is closed exactly.
        CanvasGroup.Alpha += Math.Clamp(currentGoalAlpha - CanvasGroup.Alpha, -step, step);
        // Breathes between 1.04 and 1.06.
        if (Highlighted) Card.LocalScale = new(1.05f + 0.01f * MathF.Sin(3 * time));
        // A quick swing multiplied by a slow one: the shaking swells, dies away and starts again,
        // and the angle stays within -1 and 1.
        if (IsNew) Card.LocalAngles = new(0, 0, MathF.Sin(10 * time + MathF.PI / 2) * MathF.Cos(time + MathF.PI / 2));
        UpdateTimer();
    }

    /// <summary>
    /// The card can be disabled in mid-opening or while highlighted, so scale, materials, glow and
    /// tilt are put to rest for its next showing. The state is left as it was.
    /// </summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        CleanUpOpeningRoutine();
        Highlighted = false;
        Card.LocalAngles = default;
    }
}
