namespace KestroGames.Varnquist.View.Screens;

/// <summary>Asks twice before the catapult is broken up, and tells how long it would have lasted.</summary>
public sealed class WbDestroyCatapultDialog : AVQScreen<NullScreenProperties>
{
    [Bound] Image shopKeeperImage = null!;
    [Bound] LocaText descriptionText = null!;
    [Bound] KestroButton destroyButton = null!;

    public override ScreenType Type => ScreenType.WorldBossDestroyCatapult;

    public override void OnOpenScreen()
    {
        shopKeeperImage.Sprite = WbShopStuffSprites.Loaded.ShopkeeperLookingAway;
        descriptionText.TextID = "wb_destroy_catapult_text";
        ShowDurability();
        AskAnew();
    }

    protected override void OnUpdate()
    {
        // It has worn out meanwhile, or is destroyed although the answer was lost.
        if (GameModel.WorldBoss.CatapultSecondsLeft < 1) CloseDialog();
        ShowDurability();
        HandleInput();
    }

    protected override void OnReturn() => OnCloseClicked();

    public void OnDestroyClicked() => Send(destroyButton, new WorldBossUpgradeDestroyRequest(), response =>
    {
        if (response is { Success: true }) CloseDialog();
        else AskAnew();
    });

    void AskAnew() => destroyButton.ResetConfirmation("wb_destroy_catapult");

    void ShowDurability() => descriptionText.SetValues(WbTexts.Duration(GameModel.WorldBoss.CatapultSecondsLeft).MakeYellow());
}
