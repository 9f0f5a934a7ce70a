namespace KestroGames.Varnquist.Models;

/// <summary>The companion Bert: a warrior of a little more life, without a shield.</summary>
public static class BertHelper
{
    public static readonly ClassValues ClassValues = new()
    {
        CharacterClass = WarriorHelper.ClassValues.CharacterClass,
        MainAttribute = WarriorHelper.ClassValues.MainAttribute,
        WeaponClass = WarriorHelper.ClassValues.WeaponClass,
        ArmorClass = WarriorHelper.ClassValues.ArmorClass,
        LifeMultiplier = 6.1f,
        DamageReductionMaxPercentage = WarriorHelper.ClassValues.DamageReductionMaxPercentage,
    };
}
