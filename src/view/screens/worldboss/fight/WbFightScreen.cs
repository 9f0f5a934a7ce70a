/*
 * Runs the siege screen: it passes the WorldBoss model to the tower, giant, catapult, particles
 * and chest, and asks the server for news. OnOpenScreen sets up the views that need loaded sprites
 * and then draws everything without animation. After that, changes of the model lead to UpdateData
 * with animation. UpdatePerSecond refreshes the timers between those changes and sends the polls,
 * sooner when something shown has run out.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The tower on the left, the giant on the right; below them the own catapult, the chest and the way onto the tower.</summary>
public sealed class WbFightScreen : AWbRightScreen
{
    public const string Ambient = "wb_ambient_fight";

    [Bound] Image screenChangeSign = null!;
    [Bound] ToolTip shopButtonTooltip = null!;
    [Bound] SceneObject shopUpgradeMarker = null!;
    [Bound] WbResources wbResources = null!;
    /// <summary>The veil over the siege, and the button that lifts it.</summary>
    [Bound] List<SceneObject> notJoinedOverlay = [];
    [Bound] WbTowerPresenter tower = null!;
    [Bound] WbEnemyPresenter enemy = null!;
    [Bound] WbParticleManager particleManager = null!;
    [Bound] WbFightRewardChestView fightRewardChestView = null!;
    [Bound] WbCatapult catapult = null!;
    [Bound] WbJoinedHud joinedHud = null!;

    readonly WbFightRequestService fightRequestService = new();
    readonly ConditionData catapultUpgradeCondition = ConditionHelper.GetWorldBossCatapultCondition();

    public override ScreenType Type => ScreenType.WorldBossFight;
    public override NavigationSection NavigationSection => NavigationSection.WorldBossFight;
    public override string AmbientSound => Ambient;

    /// <summary>
    /// OnOpenScreen reads effect infos and fight sprites without a null check, so they have to be
    /// loaded before it runs. The giant's pictures depend on the present boss level and on which
    /// parts have fallen.
    /// </summary>
    public override ContentIdentifier[] PreloadList =>
    [
        .. base.PreloadList, WbGeneralSprites.Identifier, ContentIdentifierHelper.GetIdentifier(typeof(WbFightSprites)),
        ContentIdentifierHelper.GetWorldBossItemsMappingIdentifier(), ContentIdentifierHelper.GetIdentifier(typeof(WbEffectInfos)),
        ContentIdentifierHelper.GetWorldBossChestSprites(), WbChestConfig.ContentIdentifier, ChestEffects.LootRumbleId,
        .. WbBossLooks.Identifiers(WorldBoss, forceIncludeDead: false),
    ];

    protected override ContentIdentifier BackgroundIdentifier => ContentIdentifierHelper.GetWorldBossFightBackgroundIdentifier(leftSide: false);
    protected override ContentIdentifier RankingBackgroundIdentifier => ContentIdentifierHelper.GetWorldBossFightBackgroundIdentifier(leftSide: true);

    /// <summary>
    /// What the screen shows, not what the model says; the two can differ until UpdateData has run.
    /// </summary>
    bool ScreenIsInJoinedState => joinedHud.Object.Active;

    public override void RegisterEvents() => Follow(WorldBoss, () => UpdateData(withAnimations: true));

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        // Setup creates new effects at each call, so a second run would leave doubled shots and
        // hits.
        if (!particleManager.IsSetup) particleManager.Setup(ContentManager.GetContent<WbEffectInfos>()!);
        screenChangeSign.Sprite = ContentManager.GetContent<WbGeneralSprites>()?.ScreenChangeSign;
        tower.Setup(ContentManager.GetContent<WbFightSprites>()!);
        fightRewardChestView.Setup();
        // No animation here, as the player has not seen the earlier state.
        UpdateData(withAnimations: false);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        particleManager.UpdateEmission(WorldBoss);
        // Unclaimed chests from bosses bring up the reward dialog as soon as the screen has
        // opened.
        if (WbChest.OfBosses.Any(chest => chest.Count(WorldBoss) > 0)) new OpenWbDailyRewardDialog().Execute();
    }

    public override void OnCloseScreen()
    {
        base.OnCloseScreen();
        particleManager.StopAllEffects();
    }

    public override void OnPlayerLogout()
    {
        enemy.OnPlayerLogout();
        tower.OnPlayerLogout();
    }

    public void SetSwitchLevelStatus(WbTowerLevel towerLevel) => tower.SetSwitchingLevelStatus(towerLevel);

    public void OnSwitchToShopClicked() => new OpenWbShopAction().Execute();

    public void OnJoinClicked() => new OpenWbJoinDialog().Execute();

    public void OnChestButtonClicked() => new OpenWbFightRewardDialog().Execute();

    void UpdateData(bool withAnimations)
    {
        // The emission is left alone while the screen is inactive; OnAfterOpenedScreen brings it
        // up to date.
        if (Object.Active) particleManager.UpdateEmission(WorldBoss);
        wbResources.UpdateResources();
        fightRewardChestView.SetAmount(WorldBoss.ChestsFight);
        catapult.SetupCatapult(GameModel);
        ShowJoined(WorldBoss.IsJoinedToBattle);
        tower.OnWorldBossChanged();
        enemy.UpdateWorldBoss(WorldBoss, withAnimations);
        ShowShopMarker();
    }

    /// <summary>
    /// The veil and the HUD are opposites. The HUD's active state also serves as
    /// ScreenIsInJoinedState, so it must be set here for the checks in UpdatePerSecond to hold.
    /// </summary>
    void ShowJoined(bool isJoined)
    {
        foreach (var part in notJoinedOverlay) part.Active = !isJoined;
        RankingBeside?.SetBackgroundOverlayActive(!isJoined);
        joinedHud.Object.Active = isJoined;
        if (isJoined) joinedHud.Show(WorldBoss);
    }

    void ShowShopMarker()
    {
        shopButtonTooltip.ToolTipTextID = ConditionLocaHelper.GetConditionTypeLocaID(catapultUpgradeCondition.Type);
        // Marker and tooltip appear together, and just while the catapult condition is fulfilled.
        shopUpgradeMarker.Active = shopButtonTooltip.Enabled = catapultUpgradeCondition.Fulfilled;
    }

    protected override void OnUpdate()
    {
        fightRewardChestView.UpdateShake(WorldBoss is { IsJoinedToBattle: true, ChestsFight: > 0 });
        base.OnUpdate();
    }

    protected override void UpdatePerSecond()
    {
        // In the claim phase the end action takes over, and neither polls nor timers follow.
        if (WorldBoss.IsInClaimPhase)
        {
            new OpenWbEndAction().Execute();
            return;
        }
        bool isJoined = WorldBoss.IsJoinedToBattle;
        // True when the catapult is still shown as active with no seconds left, or the HUD is
        // still up although the player is no longer joined. The display is then behind the clock,
        // so the poll is forced and does not wait for its timeout.
        bool hasRunOut = (catapult.ShowsActiveState && WorldBoss.CatapultSecondsLeft <= 0) || (ScreenIsInJoinedState && !isJoined);
        if (hasRunOut) fightRequestService.ForcePollRequest();
        else fightRequestService.SendPollRequestWithTimeout();
        // If the model has joined but the HUD is not up yet, the timers wait for UpdateData to
        // show it.
        if (!isJoined || !ScreenIsInJoinedState) return;
        joinedHud.Show(WorldBoss);
        tower.UpdateCatapult();
        ShowShopMarker();
    }
}
