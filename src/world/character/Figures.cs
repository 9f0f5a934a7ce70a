namespace KestroGames.PracticeWorld;

/// <summary>What attributes, class, equipment and potions of a character come to: for its sheet and for its fights.</summary>
sealed class Figures
{
    public Figures(Hero me)
    {
        var character = me.Character;
        var values = ClassValues.Get(character.Class)!;
        var worn = me.Bags.Worn.OfType<Item>().ToArray();
        for (var i = 0; i < Character.Attributes; i++)
        {
            var type = (AttributeType)i;
            var equipment = CalculatedStats.CalculateEquipmentBonus(worn, character.Class, type, isCompanion: false, addGemBonus: true);
            var ofClass = CalculatedStats.CalculateClassBonus(values, values.ClassBonusConsidersGems
                ? equipment
                : CalculatedStats.CalculateEquipmentBonus(worn, character.Class, type, isCompanion: false, addGemBonus: false));
            var sum = character.Attribute[i] + equipment + ofClass;
            Bonus[i] = equipment + ofClass + character.PotionPower(type) * sum / 100;
            Total[i] = character.Attribute[i] + Bonus[i];
        }
        Armor = worn.Where(item => item.Type is >= ItemType.Armor and <= ItemType.Belt).Sum(item => (long)item.MinDamage);
        Damage = Range(me.Bags.Worn[Inventory.WeaponIndex], isSecond: false);
        if (values.SecondaryWeaponSlotType == ItemType.Weapon) SecondDamage = Range(me.Bags.Worn[Inventory.SecondWeaponIndex], isSecond: true);
        Life = Stats.HitPoints(character.Level, character.Class, Total[(int)AttributeType.Constitution], 0,
            character.PotionPower(AttributeType.Life), 0, isCompanion: false);

        (int, int) Range(Item? weapon, bool isSecond)
        {
            if (weapon is { MaxDamage: > 0 }) return (weapon.MinDamage, weapon.MaxDamage);
            CalculatedStats.GetUnarmedDamage(character.Class, isSecond, character.Level, out var min, out var max);
            return (min, max);
        }
    }

    /// <summary>Beyond the bought points.</summary>
    public long[] Bonus { get; } = new long[Character.Attributes];

    public long[] Total { get; } = new long[Character.Attributes];
    public long Armor { get; }
    public (int Min, int Max) Damage { get; }
    public (int Min, int Max) SecondDamage { get; }
    public long Life { get; }
}

partial class Hero
{
    public Fighter Fighter
    {
        get
        {
            var figures = new Figures(this);
            var weapon = Bags.Worn[Inventory.WeaponIndex];
            return new Fighter
            {
                ID = ID,
                Name = Character.Name,
                Level = Character.Level,
                Class = Character.Class,
                Race = Character.Race,
                Gender = Character.Gender,
                Face = Character.Face,
                Attribute = figures.Total,
                Life = figures.Life,
                Armor = figures.Armor,
                Damage = figures.Damage,
                SecondDamage = figures.SecondDamage,
                Weapon = weapon,
                Second = Bags.Worn[Inventory.SecondWeaponIndex],
                CriticalBonus = weapon?.EnchantmentPower ?? 0,
            };
        }
    }
}
