namespace KestroGames.Varnquist.Models;

public static class ClassExtension
{
    /// <summary>How much a class makes of its weapon. A class without a factor of its own takes that of the class whose weapons it wields.</summary>
    public static bool TryGetWeaponPowerFactor(this Class characterClass, out float factor, bool isSecondTry = false)
    {
        factor = characterClass switch { Class.Warrior => 2, Class.Mage => 4.5f, Class.Scout => 2.5f, _ => -1 };
        if (factor > 0) return true;
        return !isSecondTry && ClassValues.TryGet(characterClass, out var values)
            && values.WeaponClass.TryGetWeaponPowerFactor(out factor, isSecondTry: true);
    }
}
