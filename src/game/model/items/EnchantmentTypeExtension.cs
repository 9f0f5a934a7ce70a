namespace KestroGames.Varnquist.Models;

public static class EnchantmentTypeExtension
{
    public static EnchantmentType ToEnchantmentType(this ItemType itemType) => default; // shell
    public static ItemType ToItemType(this EnchantmentType enchantmentType) => default; // shell
}
