namespace KestroGames.Varnquist.Models;

/// <summary>One enchantment for each type of equipment, valued item type times 10 plus 1; shields have none.</summary>
public enum EnchantmentType : byte
{
    None = 0,
    WeaponIncreasedCritDamage = 11,
    ArmorMushrooms = 31,
    ShoesTravelingTime = 41,
    GlovesHigherInitiative = 51,
    HelmetBonusXp = 61,
    BeltBonusBeer = 71,
    NecklaceMoreItems = 81,
    RingBonusGold = 91,
    TalismanMoreArenaLoot = 101,
}
