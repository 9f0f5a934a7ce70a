namespace KestroGames.Varnquist.Models;

/// <summary>A second set of equipment for the own character, whose other values it shares.</summary>
public sealed class Doll(GameModel root) : AModel<GameModel>(root), IAttributeHolder
{
    Inventory? inventory;

    public Inventory Inventory => inventory ??= new(Root);
    public Class Class => Root.Players.Own.Class;
    public Stats Stats => Root.Players.Own.Stats;
    public int Level => Root.Players.Own.Level;
    long IAttributeHolder.LifeBarValue => LifeBarValue(Root.Players.Own);
    public int Basis(AttributeType type) => Root.Players.Own.Basis(type);
    public int EquipmentBonus(AttributeType type, bool addGemBonus) => default; // shell
    public int ClassBonus(AttributeType type) => default; // shell
    public int PotionBonus(AttributeType type) => default; // shell
    public int PetBonus(AttributeType type) => default; // shell
    public Potion? GetPotion(AttributeType type) => Root.Players.Own.GetPotion(type);
    public long GetDamageRuneBonus(RuneAttributeType type, bool secondaryWeapon) => default; // shell
    public int GetEnchantmentPower(ItemType itemType) => Inventory.GetEquippedItem(itemType)?.EnchantmentPower ?? 0;
    public long GetArmorValue() => default; // shell
    public int GetDamageReduction() => CalculatedStats.GetDamageReduction(GetArmorValue(), Level, Class);
    public bool TryGetElementalResistanceRuneValues(out Dictionary<RuneAttributeType, int>? values) =>
        CalculatedStats.TryGetElementalResistanceRuneValues(Inventory, out values);

    public int TotalAttributeValue(Player player, AttributeType type) => default; // shell
    public long LifeBarValue(Player player) => default; // shell
    public int GetWeaponDamageMin() => default; // shell
    public int GetWeaponDamageMax() => default; // shell

    public override void ResetModel()
    {
        inventory?.ResetModel();
        inventory = null;
    }
}
