/*
 * Derives text IDs from an enchantment's number and builds the effect line for an item type.
 * GetEffectText finds the enchantment belonging to the item type and inserts the number from
 * GetEnchantmentEffectValue into its text.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Names enchantments and says what they do.</summary>
public static class WitchLocaHelper
{
    /// <summary>
    /// A type with the value 3 gives "enchantment_name_3"; None has no name.
    /// </summary>
    public static string GetEnchantmentNameID(EnchantmentType type) => type == EnchantmentType.None ? "" : "enchantment_name_" + (int)type;
    public static string GetEnchantmentEffectID(EnchantmentType type) => type == EnchantmentType.None ? "" : "enchantment_effect_" + (int)type;

    /// <summary>
    /// A type without an arm gives 0, so a new enchantment with a number in its text needs one
    /// here.
    /// </summary>
    public static int GetEnchantmentEffectValue(EnchantmentType type) => type switch
    {
        EnchantmentType.WeaponIncreasedCritDamage => 5,
        EnchantmentType.ArmorMushrooms => 50,
        EnchantmentType.ShoesTravelingTime => 30,
        EnchantmentType.GlovesHigherInitiative => 1,
        EnchantmentType.HelmetBonusXp => 10,
        EnchantmentType.BeltBonusBeer => 1,
        EnchantmentType.NecklaceMoreItems => 10,
        EnchantmentType.RingBonusGold => 10,
        EnchantmentType.TalismanMoreArenaLoot => 20,
        _ => 0,
    };

    public static string GetEffectText(ItemType itemType, bool showEffect)
    {
        var type = itemType.ToEnchantmentType();
        string text = LocaProvider.Localize(GetEnchantmentEffectID(type), GetEnchantmentEffectValue(type).ToNumberString());
        // The label is put in front just on request; the effect text is the same either way.
        return showEffect ? $"{LocaProvider.Localize("effect").WithColon()} {text}" : text;
    }
}
