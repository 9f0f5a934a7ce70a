namespace KestroGames.Varnquist.Models;

/// <summary>What an item gives, and who has it.</summary>
public static class ItemHelper
{
    public static int GetAttributeBonus(Item item, AttributeType type, Class ownerClass, bool ownedByCompanion, bool addGemBonus, AttributeType mainAttribute) => default; // shell
    public static int GetGemBoostFactor(Item item, Class equippedClass, bool viewAsCompanion) => 1; // shell
    public static int GetGemBoostFactor(Item item, Class equippedClass, GameModel model, bool viewAsCompanion) => GetGemBoostFactor(item, equippedClass, viewAsCompanion);
    public static (RuneAttributeType Type, int Value) GetRuneAndValue(Item? item) => default; // shell
    public static int GetRuneValue(Item? item, RuneAttributeType runeType) => default; // shell
    public static PetType GetPetType(Item item) => (PetType)(item.Index - 31);

    /// <summary>The item that shows an unlock.</summary>
    public static Item? ToItem(Unlock? unlock) => default; // shell

    public static bool IsOwnedByPlayer(Item item, GameModel? model, bool checkCompanions) => default; // shell
    public static bool IsOwnedByCompanion(Item item, GameModel? model) => default; // shell
    public static CompanionType IsOwnedByWhichCompanion(Item item, GameModel? model) => default; // shell
    public static bool IsEquippedByPlayer(Item item, GameModel? model, bool checkDoll) => default; // shell
    public static bool IsEquipped(Item item, GameModel? model) => default; // shell
    public static AttributeType GetMainAttribute(Item item, GameModel? model, Class ownedByClass) => default; // shell
}
