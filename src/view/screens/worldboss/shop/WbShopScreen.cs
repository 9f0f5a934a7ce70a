/*
 * Shows the catapult shop in one of three states and keeps it in step with the model. PresentState
 * works out the state from the model, shownState remembers what is on screen, and EnterState
 * brings the second up to the first by switching buttons, board and shutter. ShowValues then
 * refreshes what can change within a state, and relies on EnterState having run before it. Changes
 * come in through the followed model objects and through UpdatePerSecond, which also notices a
 * catapult that runs out by time alone.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The engineer's yard, where a catapult is rented and improved. It shows what the model says, whichever answer brought it.</summary>
public sealed class WbShopScreen : AWbRightScreen
{
    /// <summary>
    /// Despite its name this key holds the end time of the last siege whose introduction was shown,
    /// not the time of a visit.
    /// </summary>
    const string LastEntryDate = "worldBossLastEntryDate";

    enum State { NoCatapult, Active, SoldOut }

    [Bound] Image screenChangeSign = null!;
    [Bound] WbResources wbResources = null!;
    [Bound] WbShopMachinery machinery = null!;
    [Bound] LocaText headerTitleText = null!;
    [Bound] KestroText headerInfoText = null!;
    [Bound] ToolTip headerTooltip = null!;
    [Bound] SceneObject catapultDeleteButton = null!;
    [Bound] WbCatapult catapult = null!;
    [Bound] SceneObject catapultBoard = null!;
    [Bound] CatapultShop catapultShop = null!;
    [Bound] WbShopShutter shutter = null!;
    [Bound] KestroButton catapultBuyButton = null!;
    [Bound] LocaText catapultBuyText = null!;

    readonly WbFightRequestService requests = new();
    /// <summary>
    /// Lags behind PresentState until EnterState runs; the difference between the two is what tells
    /// that the screen must be rebuilt.
    /// </summary>
    State shownState;

    public override ScreenType Type => ScreenType.WorldBossUpgradeShop;
    public override NavigationSection NavigationSection => NavigationSection.WorldBossShop;
    public override string AmbientSound => "wb_ambient_shop";

    public override ContentIdentifier[] PreloadList =>
    [
        .. base.PreloadList, ContentIdentifierHelper.GetWorldBossShopStuffIdentifier(), ContentIdentifierHelper.GetWorldBossItemsMappingIdentifier(),
        WbUpgradeCostReductionConfig.ContentIdentifier, WbGeneralSprites.Identifier,
    ];

    protected override ContentIdentifier BackgroundIdentifier => ContentIdentifierHelper.GetWorldBossShopBackgroundIdentifier(leftSide: false);
    protected override ContentIdentifier RankingBackgroundIdentifier => ContentIdentifierHelper.GetWorldBossShopBackgroundIdentifier(leftSide: true);

    /// <summary>
    /// The order matters: a worn-out catapult counts as none, even if all its upgrades were at
    /// their maximum. Less than one second left is already worn out, the same limit at which the
    /// destroy dialog closes.
    /// </summary>
    State PresentState => WorldBoss.CatapultSecondsLeft < 1 ? State.NoCatapult
        : WorldBoss.CatapultUpgrades.TrueForAll(upgrade => upgrade.IsMaxEffectReached) ? State.SoldOut
        : State.Active;

    /// <summary>
    /// Worked out anew at each reading, so ShowValues gets a fresh answer on whether the player can
    /// pay.
    /// </summary>
    static (string Text, bool CanPay, bool CostsMushrooms) Rent => WbTexts.BannerPrice(WorldBoss.CatapultPrice.Amount);

    /// <summary>Where the siege will be over before a new catapult is worn out.</summary>
    public static void ShowWarningCatapultDialog(WorldBoss worldBoss)
    {
        // A siege that lasts exactly as long as a new catapult, or longer, needs no warning.
        if (worldBoss.SecondsLeft >= WorldBoss.MaxCatapultDurationInSeconds) return;
        string[] values = [WbTexts.Duration(worldBoss.SecondsLeft).MakeYellow(), WorldBoss.MaxCatapultDurationHours.ToNumberString()];
        new OpenDialogAction(new()
        {
            TitelTextID = "wb_shop_warning_popup_title",
            ContentTextID = "wb_shop_warning_popup_text",
            ContentTextValues = values,
        }).Execute();
    }

    public override void RegisterEvents()
    {
        Follow(WorldBoss, OnWorldBossChanged);
        // The purse is followed too, because it decides whether the buy button can be pressed.
        Follow(GameModel.Ressources, OnWorldBossChanged);
    }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        screenChangeSign.Sprite = ContentManager.GetContent<WbGeneralSprites>()?.ScreenChangeSign;
        machinery.SetSprites();
        // Comes before ShowValues, which reads shownState. Without animation the shutter stands in
        // its place at once and makes no sound.
        EnterState(animate: false);
        ShowValues();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        ShowIntroShopDialog();
        if (shownState == State.NoCatapult) ShowWarningCatapultDialog(WorldBoss);
    }

    public void OnBuyCatapultClicked() => Send(catapultBuyButton, new WorldBossUpgradeUnlockRequest());

    public void OnDestroyCatapultClicked() =>
        new OpenDialogAction<NullScreenProperties>(ScreenType.WorldBossDestroyCatapult, NullScreenProperties.Properties).Execute();

    public void OnSwitchToFightClicked() => new OpenWbFightAction().Execute();

    /// <summary>
    /// The catapult's time runs down without any change being reported, so the state is compared
    /// here as well. If it is unchanged, only the header with its countdown needs refreshing.
    /// </summary>
    protected override void UpdatePerSecond()
    {
        // Once the siege is over the player is led away, and nothing more is refreshed or polled
        // here.
        if (!WorldBoss.IsActive)
        {
            new EnterWorldBossAction().Execute();
            return;
        }
        // Only the server knows what the shift that has just ended has left of the catapult.
        if (!WorldBoss.IsJoinedToBattle && WorldBoss.IsCatapultTickingDown) requests.ForcePollRequest();
        else if (PresentState != shownState) OnWorldBossChanged();
        else ShowHeader();
        requests.SendPollRequestWithTimeout();
    }

    /// <summary>Once in each siege, on this device.</summary>
    void ShowIntroShopDialog()
    {
        // The stored value is the end of a siege already introduced. If that is 5000, a visit at
        // 4000 shows nothing, while one at 5001 belongs to a later siege and opens the dialog.
        if (GameModel.Server.EstimatedServerTime <= Preferences.GetInt(LastEntryDate)) return;
        Preferences.SetInt(LastEntryDate, (int)WorldBoss.EndTime);
        new OpenDialogAction<NullScreenProperties>(ScreenType.WorldBossIntroShop, NullScreenProperties.Properties).Execute();
    }

    void OnWorldBossChanged()
    {
        // EnterState runs only on a real change; otherwise every change of the purse would roll
        // the shutter and play its sound again.
        if (PresentState != shownState)
        {
            EnterState(animate: true);
            // Reads the state just entered. A catapult that vanished because the siege ended
            // brings no warning, as there is nothing left to rent it for.
            if (shownState == State.NoCatapult && WorldBoss.IsActive) ShowWarningCatapultDialog(WorldBoss);
        }
        ShowValues();
    }

    void EnterState(bool animate)
    {
        // Set first, since all the steps below read it.
        shownState = PresentState;
        catapultBuyButton.Object.Active = shownState == State.NoCatapult;
        catapultBoard.Active = catapultDeleteButton.Active = shownState != State.NoCatapult;
        // When all is sold, the counter's buttons stay until the shutter is down; a new catapult's button takes their place at once.
        if (shownState != State.SoldOut) catapultShop.SetupShop(isOpen: shownState == State.Active);
        // The callback empties the counter when the shutter is down, or immediately if nothing is
        // animated.
        if (shownState == State.Active) shutter.Open(animate);
        else shutter.Close(isSoldOut: shownState == State.SoldOut, animate, closed: () => catapultShop.SetupShop(isOpen: false));
    }

    void ShowValues()
    {
        wbResources.UpdateResources();
        catapult.SetupCatapult(GameModel);
        // Only an open counter has offers to refresh; in the other states the shutter is closed or
        // closing.
        if (shownState == State.Active) catapultShop.UpdateState();
        ShowHeader();
        var (price, canPay, costsMushrooms) = Rent;
        catapultBuyButton.ShowCost(costsMushrooms);
        catapultBuyButton.Interactable = canPay;
        catapultBuyText.ShowAsItIs($"{LocaProvider.Localize("buy")} {price}");
    }

    void ShowHeader()
    {
        // Taken from shownState and not from the model, so that the header agrees with the buttons
        // and board around it.
        bool isRented = shownState != State.NoCatapult;
        string title = LocaProvider.Localize("catapult") + (isRented ? $" ({WorldBoss.CatapultLevel})" : "");
        headerTitleText.ShowAsItIs(title);
        headerInfoText.Text = isRented ? Durability(WorldBoss.CatapultSecondsLeft) : LocaProvider.Localize("wb_no_catapult_hint").MakeLightRed();
        WbTexts.Fill(headerTooltip, title, () => $"{LocaProvider.Localize("catapult_attack")}\n\n{LocaProvider.Localize("catapult_damage")}\n\n{Terms()}");

        // Without a catapult it tells how long a new one would serve, which the end of the siege
        // may cut short: with 10 hours of siege left and a catapult good for 24, it says 10.
        // Brackets at the ends of the price are stripped, since here it stands in a line of its
        // own.
        string Terms() => isRented ? Durability(WorldBoss.CatapultSecondsLeft)
            : Durability(Math.Min(WorldBoss.SecondsLeft, WorldBoss.MaxCatapultDurationInSeconds))
                + $"\n\n{LocaProvider.Localize("costs")} {Rent.Text.Trim('(', ')')}";
    }

    static string Durability(double seconds) => LocaProvider.Localize("durability", WbTexts.Duration(seconds).MakeYellow());
}
