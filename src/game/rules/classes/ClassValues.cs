namespace KestroGames.Varnquist.Models;

/// <summary>The fixed numbers of a character class. One shared instance a class, which nobody changes.</summary>
public sealed record ClassValues
{
    public Class CharacterClass { get; init; }

    /// <summary>The attribute that drives damage.</summary>
    public AttributeType MainAttribute { get; init; }

    /// <summary>Whose weapons the class wields.</summary>
    public Class WeaponClass { get; init; }

    public float WeaponDamageFactor { get; init; } = 1;

    /// <summary>Whose armour the class wears.</summary>
    public Class ArmorClass { get; init; }

    public float DamageReductionFactor { get; init; } = 1;

    /// <summary>Hit points for each point of constitution and level.</summary>
    public float LifeMultiplier { get; init; }

    public int DamageReductionMaxPercentage { get; init; }

    /// <summary>The class to animate as whenever a weapon is held.</summary>
    public Class OverrideAnimationClassWithWeapon { get; init; }

    /// <summary>The class's bonus on its attributes; 1 for none.</summary>
    public float ClassAttributeModifier { get; init; } = 1;

    public bool ClassBonusConsidersGems { get; init; }

    /// <summary>The class's icon as a tag in texts.</summary>
    public string ClassTextIcon { get; init; } = "";

    /// <summary>What the second hand takes.</summary>
    public ItemType SecondaryWeaponSlotType { get; init; }

    public float ClassBonusModifier => ClassAttributeModifier - 1;
    public bool IsStrengthClass => MainAttribute == AttributeType.Strength;
    public bool IsDexterityClass => MainAttribute == AttributeType.Dexterity;
    public bool IsIntelligenceClass => MainAttribute == AttributeType.Intelligence;

    public static ClassValues? Get(Class characterClass) => characterClass switch
    {
        Class.Warrior => WarriorHelper.ClassValues,
        Class.Mage => MageHelper.ClassValues,
        Class.Scout => ScoutHelper.ClassValues,
        Class.Assassin => AssassinHelper.ClassValues,
        Class.Warlock => BattlemageHelper.ClassValues,
        Class.Berserker => BerserkerHelper.ClassValues,
        Class.DemonHunter => DemonhunterHelper.ClassValues,
        Class.Druid => DruidHelper.ClassValues,
        Class.Bard => BardHelper.ClassValues,
        Class.Necromancer => NecromancerHelper.ClassValues,
        Class.Paladin => PaladinHelper.ClassValues,
        Class.Bert => BertHelper.ClassValues,
        _ => null,
    };

    public static bool TryGet(Class characterClass, [NotNullWhen(true)] out ClassValues? values) => (values = Get(characterClass)) != null;

    /// <summary>The class whose moves a fighter makes with a weapon in hand; without one everybody fights like a warrior.</summary>
    public Class GetAnimationClass(Item? weapon) => GetAnimationClass(weapon != null, weapon?.Class ?? Class.None);

    public Class GetAnimationClass(ItemIdentifier? weapon) => GetAnimationClass(weapon?.Index >= 1, weapon?.Class ?? Class.None);

    public Class GetAnimationClass(bool holdsWeapon, Class itemClass)
    {
        if (!holdsWeapon) return Class.Warrior;
        if (OverrideAnimationClassWithWeapon != Class.None) return OverrideAnimationClassWithWeapon;
        return itemClass != Class.None ? itemClass : WeaponClass;
    }

    internal static string Icon(string sprite) => $"<sprite=\"{sprite}\" index=0>";
}
