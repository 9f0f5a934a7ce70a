/*
 * Offers both shops' stocks and the item level as sheets, so a purchase or restocking reaches the
 * client through the changed text.
 */
namespace KestroGames.PracticeWorld;

sealed class ShopSheets : Sheets
{
    protected override IEnumerable<Sheet> List =>
    [
        new("storeitemsbrannock", me => Wire.Items(me.Shops.Weapons)),
        new("storeitemsquibbet", me => Wire.Items(me.Shops.Magic)),
        new("itemlevelshop", me => Wire.Number(me.Loot.Level)),
    ];
}
