/*
 * Makes up fighters from a class, a level and a factor rather than from worn items. Typical works
 * out the figures and AsMonster lays a monster's identity over them; Monster chains the two.
 * MonsterFor starts from such a monster at strength 1 and scales it down by how far the hero lags
 * behind Typical for his own class and level.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Opponents made of numbers: a typical hero of a level, stronger or weaker by a factor.</summary>
static class Foes
{
    /// <summary>Those of somebody who keeps up with his level, times a factor.</summary>
    public static long[] TypicalAttributes(Class own, int level, double strength = 1)
    {
        var main = ClassValues.Get(own)!.MainAttribute;
        // At level 100 this is 100 * (5 + 5) + 10 = 1010, so at strength 1 the main attribute and
        // constitution are 1010, luck 606 and the others 404.
        double highest = level * (5 + level / 20.0) + 10;
        return [.. Enumerable.Range(0, Character.Attributes).Select(index => (long)(highest * strength * Share((AttributeType)index)))];

        double Share(AttributeType type) => type == main || type == AttributeType.Constitution ? 1 : type == AttributeType.Luck ? 0.6 : 0.4;
    }

    public static Fighter Typical(Class own, int level, double strength = 1)
    {
        var values = ClassValues.Get(own)!;
        own.TryGetWeaponPowerFactor(out float power);
        long[] attribute = TypicalAttributes(own, level, strength);
        // Strength reaches neither weapon nor armour, only the attributes and, through
        // constitution, the life.
        var damage = WeaponDamage(level * power);
        return new Fighter
        {
            Level = level,
            Class = own,
            Attribute = attribute,
            Life = Stats.HitPoints(level, own, attribute[(int)AttributeType.Constitution], 0, 0, 0, isCompanion: false),
            Armor = level * ClassValues.Get(values.ArmorClass)!.DamageReductionMaxPercentage,
            Damage = damage,
            SecondDamage = values.SecondaryWeaponSlotType == ItemType.Weapon ? damage : default,
            Second = values.SecondaryWeaponSlotType == ItemType.Shield ? Forge.Shield(level) : null,
        };
    }

    /// <summary>A weapon's range around its average.</summary>
    public static (int Min, int Max) WeaponDamage(double average) =>
        ((int)Math.Max(1, Math.Round(average * 0.7)), (int)Math.Max(2, Math.Round(average * 1.3)));

    public static Fighter Monster(int monster, int level, double strength) =>
        AsMonster(Typical(Bestiary.ClassOf(monster), level, strength), monster);

    /// <summary>A monster that somebody can beat who has not kept up with his level: no stronger than he is, and then weaker by a factor.</summary>
    public static Fighter MonsterFor(Fighter hero, int monster, double strength)
    {
        var foe = Monster(monster, hero.Level, 1);
        var typical = Typical(hero.Class, hero.Level);
        // The weaker ratio counts: half the typical main attribute and 80 percent of the typical
        // life give 0.5. The cap at 1 keeps a hero who is ahead from meeting a stronger foe.
        double share = Math.Min(1, Math.Min((double)hero.Main / typical.Main, (double)hero.Life / typical.Life));
        double arms = Math.Min(1, (double)(hero.Damage.Min + hero.Damage.Max) / (typical.Damage.Min + typical.Damage.Max));
        double armor = Math.Min(1, (double)hero.Armor / typical.Armor);
        // The array was made for this foe alone, so it can be changed in place. Life still follows
        // from the old constitution and has to be worked out again below.
        for (int i = 0; i < foe.Attribute.Length; i++) foe.Attribute[i] = Math.Max(1, (long)(foe.Attribute[i] * share * strength));
        return foe with
        {
            Life = Stats.HitPoints(foe.Level, foe.Class, foe.Attribute[(int)AttributeType.Constitution], 0, 0, 0, isCompanion: false),
            Armor = (long)(foe.Armor * armor),
            Damage = WeaponDamage((foe.Damage.Min + foe.Damage.Max) / 2.0 * arms),
        };
    }

    /// <summary>
    /// The negative first part of the face makes IsMonster true, which takes class bonuses from its
    /// blows. Without a second item it cannot block with a shield.
    /// </summary>
    public static Fighter AsMonster(Fighter fighter, int monster)
    {
        var weapon = Bestiary.WeaponOf(monster);
        return fighter with
        {
            ID = -monster,
            Face = [-monster, .. new long[9]],
            Race = Race.None,
            Gender = Gender.None,
            Weapon = weapon == ItemType.None ? null : new Item(weapon, 0, 0, Class.Warrior),
            Second = null,
        };
    }
}
