namespace KestroGames.Varnquist.Models;

/// <summary>The figures that the client derives for display. The server decides the fights.</summary>
public static class CalculatedStats
{
    public const float CriticalDamageBonusBase = 100;
    public const int GladiatorFactor = 11;

    public static int CalculateEquipmentBonus(IAttributeHolder holder, Inventory inventory, AttributeType type, bool isCompanion, bool addGemBonus) => default; // shell
    public static int CalculateClassBonus(IAttributeHolder holder, AttributeType type) => default; // shell
    public static int CalculatePotionBonus(IAttributeHolder holder, AttributeType type) => default; // shell
    public static int GetPetBonus(IAttributeHolder holder, PetsData? pets, AttributeType type) => default; // shell
    public static int GetDisplayAttribute(Player player, AttributeType type) => default; // shell
    public static int GetDisplayAttributeDoll(Doll doll, Player player, AttributeType type) => default; // shell
    public static int GetEquipmentBonus(IStats stats, Class characterClass, int petModifier, int potionModifier, AttributeType type) => default; // shell
    public static int GetClassBonus(IStats stats, Class characterClass, int petModifier, int potionModifier, AttributeType type) => default; // shell
    public static float GetPotionBonus(IStats stats, Class characterClass, Potion? potion, int petModifier, AttributeType type, int classBonus) => default; // shell
    public static float GetPetsBonus(IStats stats, Class characterClass, Potion? potion, PetsData? pets, int potionModifier, AttributeType type) => default; // shell
    public static float GetLifeAttributeFactor(Class characterClass) => default; // shell
    public static long GetLifeBarValue(IAttributeHolder holder) => default; // shell
    public static int GetRuneBonus(Inventory? inventory, RuneAttributeType type) => default; // shell
    public static float GetDamageFactor(IStats stats, Class characterClass) => default; // shell
    public static float GetDamageFactor(IStats stats, Class characterClass, bool isDiveAttack, float diveAttackDamageBonus) => default; // shell
    public static int CalculateDamageValue(int damage, float factor, int bonus) => default; // shell
    public static void GetUnarmedDamage(Class characterClass, bool secondaryDamage, int level, out int min, out int max) => (min, max) = (1, 2); // shell
    public static float GetCriticalHitChance(long luck, long level, int maxValue, int bonus) => default; // shell
    public static long GetGladiatorBonus(long level) => level * GladiatorFactor;
    public static long GetOwnGladiatorBonus(GameModel? model) => default; // shell
    public static long GetCriticalHitGladiatorBonus(GameModel? model, IAttributeHolder? holder, bool isPet) => default; // shell
    public static int GetCriticalHitEnchantmentBonus(IAttributeHolder? holder) => default; // shell
    public static float GetOwnTotalCriticalDamageBonus(GameModel model, IAttributeHolder? holder) => -1; // shell
    public static int GetDamageReduction(long armor, long level, Class characterClass) => default; // shell
    public static int GetDamageReductionMax(Class characterClass) => default; // shell

    public static bool TryGetElementalResistanceRuneValues(Inventory? inventory, out Dictionary<RuneAttributeType, int>? values)
    {
        values = null;
        return false; // shell
    }

    public static Dictionary<RuneAttributeType, int>? GetElementalResistanceRuneValues(Inventory? inventory)
    {
        TryGetElementalResistanceRuneValues(inventory, out var values);
        return values;
    }

    /// <summary>Seconds of a journey that enchanted shoes save.</summary>
    public static int GetTravelDurationBonus(OwnPlayer? player) => default; // shell
}
