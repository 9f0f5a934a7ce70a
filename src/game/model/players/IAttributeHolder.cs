/*
 * Gives players, companions and the doll one common set of attribute questions, split by source:
 * base, equipment, class, potion and pet. The implementers work out most parts through
 * CalculatedStats, handing themselves over, and Doll.TotalAttributeValue shows how the parts add
 * up.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Whoever has attributes: a player, a companion or the doll.</summary>
public interface IAttributeHolder
{
    Inventory Inventory { get; }
    Class Class { get; }
    Stats Stats { get; }
    int Level { get; }
    long LifeBarValue { get; }
    int Basis(AttributeType type);
    int EquipmentBonus(AttributeType type, bool addGemBonus);
    int ClassBonus(AttributeType type);
    int PotionBonus(AttributeType type);
    int PetBonus(AttributeType type);
    Potion? GetPotion(AttributeType type);
    long GetDamageRuneBonus(RuneAttributeType type, bool secondaryWeapon);
    int GetEnchantmentPower(ItemType itemType);
    long GetArmorValue();
    int GetDamageReduction();
    bool TryGetElementalResistanceRuneValues(out Dictionary<RuneAttributeType, int>? values);
}
