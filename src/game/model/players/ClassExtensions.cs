/*
 * Answers questions about a class's weapon slots from its ClassValues entry; a class without an
 * entry has neither a second slot nor an effects slot.
 */
namespace KestroGames.Varnquist.Models;

public static class ClassExtensions
{
    public static ItemType GetSecondarySlotType(this Class characterClass) =>
        ClassValues.Get(characterClass)?.SecondaryWeaponSlotType ?? ItemType.None;

    /// <summary>
    /// Narrower than HasSecondarySlot: a second slot for anything other than a weapon gives false
    /// here.
    /// </summary>
    public static bool HasTwoWeapons(this Class characterClass) => characterClass.GetSecondarySlotType() == ItemType.Weapon;
    public static bool HasSecondarySlot(this Class characterClass) => characterClass.GetSecondarySlotType() != ItemType.None;

    /// <summary>Whether the weapon has effects of its own in fights.</summary>
    public static bool HasFXSlot(this Class characterClass) =>
        ClassValues.Get(characterClass) is { WeaponClass: not Class.Warrior, OverrideAnimationClassWithWeapon: not Class.Warrior };
}
