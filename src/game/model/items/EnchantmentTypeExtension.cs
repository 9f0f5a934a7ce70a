/*
 * Converts both ways by arithmetic; integer division drops the added 1, so 31 leads back to 3.
 */
namespace KestroGames.Varnquist.Models;

public static class EnchantmentTypeExtension
{
    public static EnchantmentType ToEnchantmentType(this ItemType itemType) =>
        itemType.IsEquippable() ? (EnchantmentType)((int)itemType * 10 + 1) : EnchantmentType.None;
    public static ItemType ToItemType(this EnchantmentType enchantmentType) => (ItemType)((int)enchantmentType / 10);
}
