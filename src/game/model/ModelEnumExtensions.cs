/*
 * Converts numbers to enumerations in two ways. Most methods test a handwritten range on the
 * number and then cast it; the others go through Defined, which asks the enumeration whether the
 * number has a name. The int, short and byte overloads widen their value and call the long one, so
 * each rule stands in one place. The remaining methods sort members into groups or map them to
 * others, and several compare by number, so the order of the members matters there.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Turns the server's numbers into the model's enumerations. Never fails: what it does not know becomes the fallback.
/// A range reaches up to the number of names that the enumeration has, so that some numbers without a name pass.</summary>
public static class ModelEnumExtensions
{
    /// <summary>
    /// A pattern accepts only constants, so the member is turned into a number here for the test in
    /// ToClass.
    /// </summary>
    const int CompanionBert = (int)Class.Bert;
    /// <summary>
    /// The border between ordinary attributes and runes, which share one row of numbers.
    /// ToRuneAttributeType and IsRuneAttribute both use it, so they agree on what a rune is.
    /// </summary>
    const int FirstRune = (int)RuneAttributeType.AdventureGoldBonus;

    /// <summary>
    /// Passes -1, 0 and 1. Anything else, such as 2, becomes Neutral, not a None as in the other
    /// conversions.
    /// </summary>
    public static FriendStatus ToFriendStatus(this long v) => v is >= -1 and < 2 ? (FriendStatus)v : FriendStatus.Neutral;
    public static GuildRankType ToGuildRankType(this long v) => v is >= -1 and < 5 ? (GuildRankType)v : GuildRankType.None;
    public static IADungeonType ToIADungeonType(this long v) => v is >= -1 and < 9 ? (IADungeonType)v : IADungeonType.None;

    /// <summary>The server counts the elements from 1.</summary>
    public static PetType ToPetType(this long v) => v is >= -1 and < 11 ? (PetType)(v - 1) : PetType.None;

    public static AttributeType ToAttributeType(this long v) => v is >= -1 and < 11 ? (AttributeType)v : AttributeType.None;
    public static BuildingType ToBuildingType(this long v) => v is >= 0 and < 14 ? (BuildingType)v : BuildingType.None;
    public static UnderworldBuildingType ToUnderworldBuildingType(this long v) => v is >= 0 and < 11 ? (UnderworldBuildingType)v : UnderworldBuildingType.None;
    public static DungeonType ToDungeonType(this long v) => v is >= 0 and < 40 ? (DungeonType)v : DungeonType.None;
    public static DungeonType ToDungeonType(this int v) => ToDungeonType((long)v);
    public static FightSubtype ToFightSubtype(this long v) => FightSubtype.None;
    /// <summary>
    /// FortDefendNoRevenge is accepted by name beside the range from -1 to 29, so it passes
    /// whatever its number is.
    /// </summary>
    public static FightType ToFightType(this long v) => v is (>= -1 and < 30) or (long)FightType.FortDefendNoRevenge ? (FightType)v : FightType.None;
    public static QuestType ToQuestType(this long v) => v is >= 0 and < 7 ? (QuestType)v : QuestType.None;
    public static MerchantItemType ToMerchantItemType(this long v) => v is >= 0 and < 24 ? (MerchantItemType)v : MerchantItemType.None;
    /// <summary>
    /// The limit matches the five statuses, 0 to 4: 2 gives Questing, 5 gives None. A new status
    /// needs a higher limit here, or it is read as None.
    /// </summary>
    public static ActionStatus ToActionStatus(this short v) => v is >= 0 and < 5 ? (ActionStatus)v : ActionStatus.None;
    public static Race ToRace(this long v) => v is >= 0 and < 9 ? (Race)v : Race.None;
    public static Race ToRace(this int v) => ToRace((long)v);
    public static Race ToRace(this short v) => ToRace((long)v);
    public static Gender ToGender(this long v) => v is >= 0 and < 3 ? (Gender)v : Gender.None;
    public static Gender ToGender(this int v) => ToGender((long)v);
    public static Gender ToGender(this byte v) => ToGender((long)v);
    /// <summary>
    /// Bert is let in beside the range from 0 to 12, so that a companion's class survives the
    /// conversion.
    /// </summary>
    public static Class ToClass(this long v) => v is (>= 0 and < 13) or CompanionBert ? (Class)v : Class.None;
    public static Class ToClass(this int v) => ToClass((long)v);
    public static Class ToClass(this short v) => ToClass((long)v);

    /// <summary>
    /// Unlike a range, the lookup in Defined also turns a number in a gap between two members into
    /// None.
    /// </summary>
    public static AttackType ToAttackType(this long v) => Defined((int)v, AttackType.None);
    public static ItemType ToItemType(this short v) => Defined(v, ItemType.None);
    public static ItemType ToItemType(this long v) => Defined((int)v, ItemType.None);
    public static CombatLogStatus ToCombatLogStatus(this long v) => Defined((int)v, CombatLogStatus.None);

    /// <summary>
    /// The result tells a known number from an unknown one, which the type alone cannot do. A
    /// number without a name gives None and false, while a 0 counts as known and returns true.
    /// </summary>
    public static bool ToUnlockType(this long v, out UnlockType type)
    {
        type = Defined((int)v, UnlockType.None);
        return type != UnlockType.None || (int)v == 0;
    }

    /// <summary>
    /// There is no upper limit: a number from FirstRune on is cast as it is, with or without a
    /// name.
    /// </summary>
    public static RuneAttributeType ToRuneAttributeType(this int v) => v >= FirstRune ? (RuneAttributeType)v : RuneAttributeType.None;

    /// <summary>What the potion with this item index boosts: five attributes in three sizes, then life.</summary>
    public static AttributeType ToPotionAttributeType(this long v) => v > 15 ? AttributeType.Life : ToAttributeType((v - 1) % 5);

    /// <summary>
    /// Five item indices share a size, one for each attribute: 1 to 5 give 1, 6 to 10 give 2 and 11
    /// to 15 give 3. Index 16 gives 4, which is out of range and becomes None; from there on
    /// ToPotionAttributeType answers Life.
    /// </summary>
    public static PotionSize ToPotionSize(this long v) => (v - 1) / 5 + 1 is >= 0 and < 4 and var size ? (PotionSize)size : PotionSize.None;

    /// <summary>The element whose pets boost an attribute.</summary>
    public static PetType ToPetType(this AttributeType attribute) => attribute switch
    {
        AttributeType.Strength => PetType.Water,
        AttributeType.Dexterity => PetType.Light,
        AttributeType.Intelligence => PetType.Earth,
        AttributeType.Constitution => PetType.Shadow,
        AttributeType.Luck => PetType.Fire,
        _ => PetType.None,
    };

    public static Class ForceRealClass(this Class characterClass) => characterClass == Class.Bert ? Class.Warrior : characterClass;
    /// <summary>
    /// Bert gets the Warrior's number, so his own never comes out as an index.
    /// </summary>
    public static int ToIndex(this Class characterClass) => (int)characterClass.ForceRealClass();

    public static bool IsBardInstrument(this ItemType type) => type is ItemType.BardHarp or ItemType.BardLute or ItemType.BardFlute;
    /// <summary>
    /// Goes by number, ends included. A member inserted between Weapon and Talisman becomes
    /// equippable, and one between Weapon and Belt class-specific as well.
    /// </summary>
    public static bool IsEquippable(this ItemType type) => type is >= ItemType.Weapon and <= ItemType.Talisman;
    public static bool IsClassSpecific(this ItemType type) => type is >= ItemType.Weapon and <= ItemType.Belt;
    public static bool CanBeEnchantedForCompanions(this ItemType type) => type is ItemType.Weapon or ItemType.Gloves;
    /// <summary>
    /// Covers zero and the negative numbers. The bard's instruments are taken out by name, so they
    /// do not count even if their numbers lie there.
    /// </summary>
    public static bool IsSpecialWeapon(this ItemType type) => type <= 0 && !type.IsBardInstrument();
    public static bool IsRuneAttribute(this int attribute) => attribute >= FirstRune;
    public static bool IsDamageRuneAttribute(this int attribute) =>
        (RuneAttributeType)attribute is >= RuneAttributeType.DamageFire and <= RuneAttributeType.DamageThunder;
    public static bool IsTowerCompanion(this CompanionType type) => type is CompanionType.Bert or CompanionType.Mark or CompanionType.Kunigunde;

    public static bool HasVisibleWeaponImage(this FightSpecialWeapon weapon) =>
        weapon is FightSpecialWeapon.Fist or FightSpecialWeapon.Club or FightSpecialWeapon.Bone or FightSpecialWeapon.StoneFist;

    public static int GetCustomHitAnimationIndex(this FightSpecialWeapon weapon, AttackType attackType) => weapon switch
    {
        FightSpecialWeapon.Claw or FightSpecialWeapon.DruidBear or FightSpecialWeapon.DruidCat => 1,
        FightSpecialWeapon.Swoosh => 2,
        FightSpecialWeapon.Splat => 3,
        FightSpecialWeapon.Fire => 4,
        FightSpecialWeapon.DruidEagle => 5,
        FightSpecialWeapon.MinionFist => 6,
        _ => 0,
    };

    /// <summary>
    /// A plain cast from int to a generic T does not compile, hence Enum.ToObject. It accepts
    /// numbers without a name, so IsDefined has to check afterwards.
    /// </summary>
    static T Defined<T>(int value, T fallback) where T : struct, Enum => (T)Enum.ToObject(typeof(T), value) is var v && Enum.IsDefined(v) ? v : fallback;
}
