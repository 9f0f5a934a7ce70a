/*
 * Works out bonuses, damage, life and percentages from attributes, equipment, potions, pets and
 * runes. The Calculate methods build upwards: the class bonus rests on equipment, the potion bonus
 * on base, equipment and class, and the pet bonus on those plus the potion. GetEquipmentBonus goes
 * the other way and takes the equipment's part out of a finished total; the class, potion and pet
 * methods beside it build on that result. Class figures come from ClassValues, with a fallback for
 * a class that has none, and the class keeps no state.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The figures that the client derives for display, in single precision as the server has them. The server decides the fights.</summary>
public static class CalculatedStats
{
    public const float CriticalDamageBonusBase = 100;
    public const int GladiatorFactor = 11;

    const int DefaultDamageReductionMax = 25;
    const float DefaultLifeFactor = 4;

    public static int CalculateEquipmentBonus(IAttributeHolder holder, Inventory inventory, AttributeType type, bool isCompanion, bool addGemBonus) =>
        CalculateEquipmentBonus(inventory.ItemsEquipped, holder.Class, type, isCompanion, addGemBonus);

    /// <summary>What worn items add to an attribute.</summary>
    public static int CalculateEquipmentBonus(IEnumerable<Item> worn, Class ownerClass, AttributeType type, bool isCompanion, bool addGemBonus)
    {
        var mainAttribute = Character.GetMainAttribute(ownerClass);
        // An item whose Index is 0 or less adds nothing.
        return worn.Where(i => i.Index > 0).SumInRange(i => ItemHelper.GetAttributeBonus(i, type, ownerClass, isCompanion, addGemBonus, mainAttribute));
    }

    /// <summary>What the class makes of its equipment.</summary>
    public static int CalculateClassBonus(IAttributeHolder holder, AttributeType type) => ClassValues.Get(holder.Class) is { ClassBonusModifier: not 0 } values
        ? CalculateClassBonus(values, holder.EquipmentBonus(type, values.ClassBonusConsidersGems))
        : 0;

    /// <summary>
    /// MathF.Round takes a half to the even neighbour: 2.5 becomes 2 and 3.5 becomes 4.
    /// </summary>
    public static int CalculateClassBonus(ClassValues values, int equipmentBonus) => (int)MathF.Round(values.ClassBonusModifier * equipmentBonus);

    /// <summary>
    /// Multiplies before the whole-number division, which cuts the fraction: a Power of 25 on 230
    /// gives 5750 / 100 = 57.
    /// </summary>
    public static int CalculatePotionBonus(IAttributeHolder holder, AttributeType type) =>
        holder.GetPotion(type) is { } potion ? potion.Power * WithEquipment(holder, type) / 100 : 0;

    /// <summary>
    /// The potion bonus is part of the basis: 10 percent of 230 + 57 gives 2870 / 100 = 28.
    /// </summary>
    public static int GetPetBonus(IAttributeHolder holder, PetsData? pets, AttributeType type) =>
        GetPetPercent(pets, type) * (WithEquipment(holder, type) + holder.PotionBonus(type)) / 100;

    static int WithEquipment(IAttributeHolder holder, AttributeType type) =>
        holder.Basis(type) + holder.EquipmentBonus(type, addGemBonus: true) + holder.ClassBonus(type);

    /// <summary>
    /// Null pets, or no entry for the attribute's element, give 0.
    /// </summary>
    static int GetPetPercent(PetsData? pets, AttributeType type) => pets?.Bonus.ElementAtOrDefault((int)type.ToPetType()) ?? 0;

    public static int GetDisplayAttribute(Player player, AttributeType type) => player.Stats.GetTotalAttribute(type);
    public static int GetDisplayAttributeDoll(Doll doll, Player player, AttributeType type) => doll.TotalAttributeValue(player, type);

    /// <summary>The equipment's part of a bonus, computed back from the whole. It only tells whether an attribute is shown as raised.</summary>
    public static int GetEquipmentBonus(IStats stats, Class characterClass, int petModifier, int potionModifier, AttributeType type)
    {
        float basis = stats.GetBaseAttribute(type);
        float potion = potionModifier / 100f;
        float pets = petModifier / 100f;
        // With base b, equipment e, potion p and pets q, the bonus is e + p(b + e) + q(1 + p)(b +
        // e), solved here for e. A bonus of 275 with b = 100, p = 0.25 and q = 0.5 gives (275 - 25
        // - 50 - 12.5) / 1.875 = 100.
        float equipment = (stats.GetBonus(type) - potion * basis - pets * basis - pets * potion * basis) / (pets + 1 + potion + pets * potion);
        // Divides by 1 for a class without values; the cast then cuts what fraction is left.
        return (int)(MathF.Ceiling(equipment) / (ClassValues.Get(characterClass)?.ClassAttributeModifier ?? 1));
    }

    public static int GetClassBonus(IStats stats, Class characterClass, int petModifier, int potionModifier, AttributeType type) => (int)MathF.Ceiling(
        (ClassValues.Get(characterClass)?.ClassBonusModifier ?? 0) / 100 * GetEquipmentBonus(stats, characterClass, petModifier, potionModifier, type));

    public static float GetPotionBonus(IStats stats, Class characterClass, Potion? potion, int petModifier,
        AttributeType type, int classBonus) => potion == null
        ? 0
        : potion.Power / 100f * (classBonus + stats.GetBaseAttribute(type) + GetEquipmentBonus(stats, characterClass, petModifier, potion.Power, type));

    public static float GetPetsBonus(IStats stats, Class characterClass, Potion? potion, PetsData? pets, int potionModifier, AttributeType type)
    {
        // potionModifier enters the equipment computed here and potion.Power the one inside
        // GetPotionBonus, so both agree only when they describe the same potion.
        int percent = GetPetPercent(pets, type);
        if (percent == 0) return 0;
        int classBonus = GetClassBonus(stats, characterClass, percent, potionModifier, type);
        return percent / 100f * (GetPotionBonus(stats, characterClass, potion, percent, type, classBonus)
            + (stats.GetBaseAttribute(type) + GetEquipmentBonus(stats, characterClass, percent, potionModifier, type)));
    }

    public static float GetLifeAttributeFactor(Class characterClass) => ClassValues.Get(characterClass)?.LifeMultiplier ?? DefaultLifeFactor;

    /// <summary>
    /// Without a life potion or worn items those parts count as 0; the rune part is capped by
    /// GetRuneMaxValues.
    /// </summary>
    public static long GetLifeBarValue(IAttributeHolder holder) => Stats.HitPoints(holder.Level, holder.Class, holder.Stats.TotalConstitution,
        holder.Stats.PlayerPortalBonus, holder.GetPotion(AttributeType.Life)?.Power ?? 0,
        GetRuneBonus(holder.Inventory, RuneAttributeType.AdventureHealthBonus), holder is Companion);

    public static int GetRuneBonus(Inventory? inventory, RuneAttributeType type) => inventory is { ItemsEquipped.Length: > 0 }
        ? GetRuneBonus(inventory.ItemsEquipped, type)
        : 0;

    /// <summary>What the runes of worn items give together, up to the most that counts.</summary>
    public static int GetRuneBonus(IEnumerable<Item> worn, RuneAttributeType type) => Math.Min(SumRunes(worn, type), CharacterHelper.GetRuneMaxValues(type));

    /// <summary>
    /// Types and values belong together by position, and Zip stops at the shorter list. A rune type
    /// that occurs twice on an item counts twice.
    /// </summary>
    static int SumRunes(IEnumerable<Item> worn, RuneAttributeType type) =>
        worn.SumInRange(i => i.AttributeTypes.Zip(i.AttributeValues).SumInRange(rune => rune.First == (int)type ? rune.Second : 0));

    /// <summary>What the main attribute makes of the weapon's damage.</summary>
    public static float GetDamageFactor(IStats stats, Class characterClass)
    {
        // A class without values gives the factor 0, and so no damage.
        if (!ClassValues.TryGet(characterClass, out var values)) return 0;
        float factor = GetAttributeFactor(stats, values);
        return characterClass == Class.Assassin ? factor : factor * values.WeaponDamageFactor;
    }

    /// <param name="diveAttackDamageBonus">Added to a druid's weapon factor when it dives.</param>
    public static float GetDamageFactor(IStats stats, Class characterClass, bool isDiveAttack, float diveAttackDamageBonus)
    {
        if (!ClassValues.TryGet(characterClass, out var values)) return 0;
        float factor = GetAttributeFactor(stats, values);
        // In this overload only a druid is scaled by its weapon factor; other classes get the
        // attribute part alone.
        if (characterClass != Class.Druid) return factor;
        return factor * (isDiveAttack ? values.WeaponDamageFactor + diveAttackDamageBonus : values.WeaponDamageFactor);
    }

    /// <summary>
    /// Ten points add 1 to the factor: base 200 and bonus 50 give 250 / 10 + 1 = 26, and no points
    /// give 1.
    /// </summary>
    static float GetAttributeFactor(IStats stats, ClassValues values) =>
        (stats.GetBaseAttribute(values.MainAttribute) + stats.GetBonus(values.MainAttribute)) / 10f + 1;

    /// <summary>
    /// The bonus is in percent and the result is rounded down: damage 3, factor 1.5 and bonus 50
    /// give 6.75, so 6.
    /// </summary>
    public static int CalculateDamageValue(int damage, float factor, int bonus) => (int)MathF.Floor(damage * factor * ((bonus + 100) / 100f));

    public static void GetUnarmedDamage(Class characterClass, bool secondaryDamage, int level, out int min, out int max)
    {
        const int firstTrainedLevel = 11;
        min = 1;
        max = 2;
        if (level < firstTrainedLevel) return;

        // Another main attribute, or a class without values, falls to 2, which ends as the range 1
        // to 2 again.
        int strength = ClassValues.Get(characterClass)?.MainAttribute switch
        {
            AttributeType.Intelligence => 9 * level - 81,
            AttributeType.Dexterity => 5 * level - 45,
            AttributeType.Strength => 4 * level - 36,
            _ => 2,
        };
        int average = strength / 2;
        float share = secondaryDamage ? 0.1f : 0.7f;
        // The range is a third around the average, times the hand's share. At level 11 with
        // Intelligence, 18 / 2 = 9 gives 6 and 12, so 4 to 8 for the first hand; the second gets
        // 0.6 and 1.2, which end as 1 to 2.
        min = Math.Max((int)MathF.Round((average - average / 3) * share), 1);
        max = (int)MathF.Round((average + average / 3) * share);
        if (max < 3) max = 2;
    }

    /// <summary>In percent.</summary>
    public static float GetCriticalHitChance(long luck, long level, int maxValue, int bonus) =>
        level == 0 ? 0 : Math.Clamp(bonus + luck * 5 / (level * 2), 0, maxValue);

    public static long GetGladiatorBonus(long level) => level * GladiatorFactor;

    /// <summary>
    /// Without the HeartOfDarkness building the trainer's level is not asked for and the bonus is
    /// 0.
    /// </summary>
    public static long GetOwnGladiatorBonus(GameModel? model) => model != null && model.Underworld.HasBuilding(UnderworldBuildingType.HeartOfDarkness)
        ? GetGladiatorBonus(model.Underworld.GetBuildingLevel(UnderworldBuildingType.GladiatorTrainer))
        : 0;

    public static long GetCriticalHitGladiatorBonus(GameModel? model, IAttributeHolder? holder, bool isPet)
    {
        if (isPet) return GetOwnGladiatorBonus(model);
        // Another player brings the level stored with him, and no holder gives 0. Whoever else
        // fights, the own player included, uses the own trainer.
        return holder switch
        {
            null => 0,
            Player and not OwnPlayer => GetGladiatorBonus(((Player)holder).GladiatorBuildingLevel),
            _ => GetOwnGladiatorBonus(model),
        };
    }

    public static int GetCriticalHitEnchantmentBonus(IAttributeHolder? holder) => holder?.GetEnchantmentPower(ItemType.Weapon) ?? 0;

    /// <summary>In percent; -1 for anybody else.</summary>
    public static float GetOwnTotalCriticalDamageBonus(GameModel model, IAttributeHolder? holder) => holder is OwnPlayer
        ? GetOwnGladiatorBonus(model) + CriticalDamageBonusBase + GetCriticalHitEnchantmentBonus(holder)
        : -1;

    /// <summary>In percent.</summary>
    public static int GetDamageReduction(long armor, long level, Class characterClass)
    {
        // Avoids the division by zero below.
        if (level == 0) return 0;
        int effective = (int)MathF.Round(Stats.GetDamageReductionFactor(characterClass) * armor);
        // Whole-number division: an effective armor of 510 at level 20 gives 25, which the class
        // maximum may lower further.
        return (int)Math.Clamp(effective / level, 0, GetDamageReductionMax(characterClass));
    }

    public static int GetDamageReductionMax(Class characterClass) => ClassValues.Get(characterClass)?.DamageReductionMaxPercentage ?? DefaultDamageReductionMax;

    /// <summary>The resistance to each element, in percent; true when there is any.</summary>
    public static bool TryGetElementalResistanceRuneValues(Inventory? inventory, out Dictionary<RuneAttributeType, int>? values)
    {
        values = null;
        if (inventory is not { ItemsEquipped.Length: > 0 }) return false;
        // The resistance to all is capped on its own, then added to each element and capped again:
        // 50 for all and 30 for fire give 75, not 80.
        int all = Math.Min(SumRunes(inventory.ItemsEquipped, RuneAttributeType.ResistanceAll), CharacterHelper.ElementalResistanceMax);
        RuneAttributeType[] elements = [RuneAttributeType.ResistanceFire, RuneAttributeType.ResistanceIce, RuneAttributeType.ResistanceThunder];
        values = elements.ToDictionary(element => element,
            element => Math.Min(SumRunes(inventory.ItemsEquipped, element) + all, CharacterHelper.ElementalResistanceMax));
        // With items worn but no resistance, the result is false while values holds three zeros;
        // it is null only when nothing is worn.
        return values.Values.Any(value => value > 0);
    }

    public static Dictionary<RuneAttributeType, int>? GetElementalResistanceRuneValues(Inventory? inventory)
    {
        TryGetElementalResistanceRuneValues(inventory, out var values);
        return values;
    }

    /// <summary>Seconds of a journey that enchanted shoes save.</summary>
    public static int GetTravelDurationBonus(OwnPlayer? player) =>
        player?.Inventory.ItemsEquipped.Where(i => i.EnchantmentType == EnchantmentType.ShoesTravelingTime).SumInRange(i => i.EnchantmentPower) ?? 0;
}
