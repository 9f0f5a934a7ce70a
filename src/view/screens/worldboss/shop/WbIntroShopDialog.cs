/*
 * Shows the terms of renting, with a catapult's longest duration filled into the text, and on
 * leaving hands over to the shop's warning.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The engineer explains his terms.</summary>
public sealed class WbIntroShopDialog : AVQScreen<NullScreenProperties>
{
    [Bound] Image shopKeeperImage = null!;
    [Bound] LocaText descriptionText = null!;

    public override ScreenType Type => ScreenType.WorldBossIntroShop;

    public override void OnOpenScreen()
    {
        shopKeeperImage.Sprite = WbShopStuffSprites.Loaded.ShopkeeperPortrait;
        descriptionText.TextID = "wb_shop_first_entry_popup_text";
        descriptionText.SetValues(WorldBoss.MaxCatapultDurationHours.ToNumberString());
    }

    protected override void OnReturn() => OnOkClicked();

    public void OnOkClicked()
    {
        // The warning is asked for after the close, and opens only where the siege ends before a
        // new catapult would.
        OnCloseClicked();
        WbShopScreen.ShowWarningCatapultDialog(GameModel.WorldBoss);
    }
}
