/*
 * Answers the same attribute questions as a player, but for the equipment in the doll's own
 * Inventory. Class, Stats, Level, base attributes and potions are read from the own player at each
 * call, so a change to him shows here at once. Runes, enchantments and armour come from the doll's
 * items. TotalAttributeValue adds up the parts, and LifeBarValue turns the total constitution into
 * hit points.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>A second set of equipment for the own character, whose other values it shares.</summary>
public sealed class Doll(GameModel root) : AModel<GameModel>(root), IAttributeHolder
{
    Inventory? inventory;

    public Inventory Inventory => inventory ??= new(Root);
    public Class Class => Root.Players.Own.Class;
    public Stats Stats => Root.Players.Own.Stats;
    public int Level => Root.Players.Own.Level;
    /// <summary>
    /// Explicit, because the public LifeBarValue is a method that takes a player; callers that go
    /// through the interface get the value for the own player.
    /// </summary>
    long IAttributeHolder.LifeBarValue => LifeBarValue(Root.Players.Own);
    public int Basis(AttributeType type) => Root.Players.Own.Basis(type);
    public int EquipmentBonus(AttributeType type, bool addGemBonus) =>
        CalculatedStats.CalculateEquipmentBonus(this, Inventory, type, isCompanion: false, addGemBonus);
    public int ClassBonus(AttributeType type) => CalculatedStats.CalculateClassBonus(this, type);
    public int PotionBonus(AttributeType type) => CalculatedStats.CalculatePotionBonus(this, type);
    public int PetBonus(AttributeType type) => CalculatedStats.GetPetBonus(this, Root.Pets.Own, type);
    public Potion? GetPotion(AttributeType type) => Root.Players.Own.GetPotion(type);
    public long GetDamageRuneBonus(RuneAttributeType type, bool secondaryWeapon) => ItemHelper.GetRuneValue(Inventory.GetWeapon(secondaryWeapon), type);
    public int GetEnchantmentPower(ItemType itemType) => Inventory.GetEquippedItem(itemType)?.EnchantmentPower ?? 0;

    /// <summary>The armour of everything but weapons and shields.</summary>
    public long GetArmorValue() =>
        Inventory.ItemsEquipped.Where((_, index) => index is not (Inventory.WeaponIndex or Inventory.SecondWeaponIndex)).Sum(i => (long)i.MinDamage);

    /// <summary>
    /// Uses the armour summed from the doll's items, where Player and Companion use the Armor of
    /// their Stats.
    /// </summary>
    public int GetDamageReduction() => CalculatedStats.GetDamageReduction(GetArmorValue(), Level, Class);
    public bool TryGetElementalResistanceRuneValues(out Dictionary<RuneAttributeType, int>? values) =>
        CalculatedStats.TryGetElementalResistanceRuneValues(Inventory, out values);

    /// <summary>
    /// Base, equipment, class, potion and pet parts are simply added: 100 + 40 + 20 + 10 + 5 gives
    /// 175.
    /// </summary>
    public int TotalAttributeValue(Player player, AttributeType type) =>
        Basis(type) + EquipmentBonus(type, addGemBonus: true) + ClassBonus(type) + PotionBonus(type) + PetBonus(type);

    /// <summary>The player's hit points in the doll's equipment.</summary>
    public long LifeBarValue(Player player) => Stats.HitPoints(player.Level, Class, TotalAttributeValue(player, AttributeType.Constitution),
        player.Stats.PlayerPortalBonus, player.HealthPotionBoost,
        CalculatedStats.GetRuneBonus(Inventory, RuneAttributeType.AdventureHealthBonus), isCompanion: false);

    /// <summary>
    /// An empty weapon place and a weapon with 0 damage both fall back to the unarmed value.
    /// Minimum and maximum are checked separately.
    /// </summary>
    public int GetWeaponDamageMin() => Inventory.GetWeapon(secondaryWeapon: false) is { MinDamage: not 0 } weapon ? weapon.MinDamage : UnarmedDamage.Min;
    public int GetWeaponDamageMax() => Inventory.GetWeapon(secondaryWeapon: false) is { MaxDamage: not 0 } weapon ? weapon.MaxDamage : UnarmedDamage.Max;

    (int Min, int Max) UnarmedDamage
    {
        get
        {
            CalculatedStats.GetUnarmedDamage(Class, secondaryDamage: false, Level, out int min, out int max);
            return (min, max);
        }
    }

    public override void ResetModel()
    {
        // Goes through the field, not the property, so that a doll whose inventory was never used
        // does not build one just to reset it.
        inventory?.ResetModel();
        // The next read of Inventory builds a new one.
        inventory = null;
    }
}
