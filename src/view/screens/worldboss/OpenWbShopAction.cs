/*
 * Opens the upgrade shop, placed by the base class.
 */
namespace KestroGames.Varnquist.View.UIActions;

public sealed class OpenWbShopAction() : AOpenWbRightScreenAction(ScreenType.WorldBossUpgradeShop);
