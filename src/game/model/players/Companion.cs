/*
 * Holds the data of one tower companion and answers attribute questions about it. Setting Class
 * drives the rest: it also sets Name, and CompanionType and MainAttribute are worked out from it
 * at each read. Inventory and Stats are built on first use and then kept. Potions and pets are
 * those of the own player, while equipment and armour are the companion's own.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>One of the three who climb the tower with the character.</summary>
public sealed class Companion(GameModel root) : AModel<GameModel>(root), ICharacter, IAttributeHolder
{
    Inventory? inventory;
    Stats? stats;

    public Inventory Inventory => inventory ??= new(Root);
    public Stats Stats => stats ??= new(Root, StatsType.Companion);
    public FaceData Portrait { get; set; } = new();
    public string Name { get; set; } = "";
    public int Level { get; set; }
    public Gender Gender { get; set; }

    /// <summary>Also names the companion.</summary>
    public Class Class
    {
        get;
        set
        {
            // Bert gets the name "Warrior", and a class outside the four listed, such as Druid,
            // gets an empty one. A Name set earlier is overwritten, so set Class first.
            field = value;
            Name = value switch
            {
                Class.Warrior or Class.Bert => nameof(Class.Warrior),
                Class.Mage or Class.Scout => value.ToString(),
                _ => "",
            };
        }
    }

    public Race Race { get; set; }
    public long XP { get; set; }
    public long XPNext { get; set; }
    public long[] Attributes { get; set; } = [];
    public long[] AttributeBonus { get; set; } = [];
    public long[] AttributeBought { get; set; } = [];
    public long Armor { get; set; }
    public int Price { get; set; }

    /// <summary>
    /// Once ForceRealClass has run, the numbers 1 to 3 agree in both enums, so Mage (2) becomes
    /// Mark (2). Renumbering either enum breaks the cast; a class outside the range gives None.
    /// </summary>
    public CompanionType CompanionType => Class.ForceRealClass() is >= Class.Warrior and <= Class.Scout and var type ? (CompanionType)type : CompanionType.None;

    public AttributeType MainAttribute => Character.GetMainAttribute(Class);
    public int DamageReduction => CalculatedStats.GetDamageReduction(Stats.Armor, Level, Class);
    public long LifeBarValue => CalculatedStats.GetLifeBarValue(this);
    public int Basis(AttributeType type) => Stats.GetBaseAttribute(type);
    public int EquipmentBonus(AttributeType type, bool addGemBonus) =>
        CalculatedStats.CalculateEquipmentBonus(this, Inventory, type, isCompanion: true, addGemBonus);
    public int ClassBonus(AttributeType type) => CalculatedStats.CalculateClassBonus(this, type);
    public int PotionBonus(AttributeType type) => CalculatedStats.CalculatePotionBonus(this, type);
    public int PetBonus(AttributeType type) => CalculatedStats.GetPetBonus(this, Root.Pets.Own, type);
    public Potion? GetPotion(AttributeType type) => Root.Players.Own.GetPotion(type);
    /// <summary>
    /// Runes are read from the first weapon only; a question about a second weapon is answered with
    /// 0.
    /// </summary>
    public long GetDamageRuneBonus(RuneAttributeType type, bool secondaryWeapon) =>
        secondaryWeapon ? 0 : ItemHelper.GetRuneValue(Inventory.GetWeapon(secondaryWeapon: false), type);

    public int GetEnchantmentPower(ItemType itemType) => Inventory.GetEquippedItem(itemType)?.EnchantmentPower ?? 0;
    public long GetArmorValue() => Stats.Armor;
    public int GetDamageReduction() => DamageReduction;
    public bool TryGetElementalResistanceRuneValues(out Dictionary<RuneAttributeType, int>? values) =>
        CalculatedStats.TryGetElementalResistanceRuneValues(Inventory, out values);

    /// <summary>Nothing to do: the tower replaces its companions.</summary>
    public override void ResetModel() { }
}
