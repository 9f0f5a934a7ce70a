/*
 * Opens the shop screen with the shop type it was given, and offers one attributed factory method
 * for each of the two navigation sections that lead there.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Enters the weapon shop or the magic shop.</summary>
public sealed class OpenShopCommand(ShopType shopType) : AUIAction
{
    protected override void DoExecute() => new OpenScreenAction<ShopScreenProperties>(ScreenType.Shop, new(shopType)).Execute();

    [Opens(NavigationSection.WeaponShop)]
    static ACommand WeaponShop() => new OpenShopCommand(ShopType.Weapon);

    [Opens(NavigationSection.MagicShop)]
    static ACommand MagicShop() => new OpenShopCommand(ShopType.Magic);
}
