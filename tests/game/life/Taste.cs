using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>What a sensible player thinks of an item.</summary>
static class Taste
{
    const double PointsPerDamage = 2.5, PointsPerArmor = 0.2;

    /// <summary>In points of a useful attribute: how much better it is than what somebody wears in its place. 0 where he cannot wear it.</summary>
    public static double Gain(Item item, Item?[] worn, Class wearer)
    {
        int slot = Enumerable.Range(0, Bags.WornSlots).FirstOrDefault(index => Bags.WornType(index, wearer) == item.Type, -1);
        return slot >= 0 && item.IsEquippableByClass(wearer) ? Worth(item, wearer) - (worn[slot] is { } old ? Worth(old, wearer) : -1) : 0;
    }

    /// <summary>A potion of the main attribute, of constitution or of life, which the hero can drink now.</summary>
    public static bool IsWelcomePotion(Item item, Hero me)
    {
        if (!item.IsPotion) return false;
        var raised = PotionKinds.Raises((int)item.Index);
        return (raised is AttributeType.Constitution or AttributeType.Life || raised == ClassValues.Get(me.Character.Class)!.MainAttribute)
            && !me.Character.Potions.Exists(potion => PotionKinds.Raises(potion.Kind) == raised && potion.Kind > item.Index);
    }

    public static double Worth(Item item, Class wearer)
    {
        double make = (item.MinDamage + item.MaxDamage) * (item.Type == ItemType.Weapon ? PointsPerDamage : PointsPerArmor);
        return make + Points(ClassValues.Get(wearer)!.MainAttribute) + Points(AttributeType.Constitution) + Points(AttributeType.Luck) / 2;

        double Points(AttributeType type) => CalculatedStats.CalculateEquipmentBonus([item], wearer, type, false, true);
    }
}
