/*
 * Answers questions about items without keeping any state. GetAttributeBonus adds up an item's
 * plain, combined and gem values for one attribute, using GetGemBoostFactor for the gem. The rune
 * methods read the same pair of arrays, in which a code and its value share a position. The
 * ownership methods search the inventories of the model and give false or None without one.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>What an item gives, and who has it. Owners are told by reference.</summary>
public static class ItemHelper
{
    const int AllAttributes = 6;
    const int GemForAll = 5;
    /// <summary>
    /// A gem code, the last digit of a socket number. AllAttributes has the same value but is a
    /// code in AttributeTypes, so the two must not be mixed.
    /// </summary>
    const int GemForMainAttribute = 6;

    /// <summary>How much an item adds to one attribute.</summary>
    public static int GetAttributeBonus(Item item, AttributeType type, Class ownerClass, bool ownedByCompanion, bool addGemBonus, AttributeType mainAttribute)
    {
        // Codes of single attributes are one above their AttributeType, while the combined codes
        // further down equal theirs.
        int bonus = ValueOf((int)type + 1) + ValueOf(AllAttributes);
        // Combined codes and gems only concern the attributes from strength to luck.
        if (type is < AttributeType.Strength or > AttributeType.Luck) return bonus;

        // A strength, constitution and luck code worth 100 gives 100 to each of these three and
        // nothing to dexterity. Constitution and luck have no combined code of their own, so they
        // look for any of the three.
        bonus += type switch
        {
            AttributeType.Strength => ValueOf((int)AttributeType.StrengthConstitutionLuck),
            AttributeType.Dexterity => ValueOf((int)AttributeType.DexterityConstitutionLuck),
            AttributeType.Intelligence => ValueOf((int)AttributeType.IntelligenceConstitutionLuck),
            _ => LastCombinedValue(),
        };
        if (addGemBonus && GemApplies()) bonus += item.SocketPower * GetGemBoostFactor(item, ownerClass, ownedByCompanion);
        return bonus;

        int ValueOf(int code)
        {
            // Only the first position with the code counts; an absent code gives 0.
            int position = Array.IndexOf(item.AttributeTypes, code);
            return position < 0 ? 0 : item.AttributeValues[position];
        }

        // Each of the combined codes raises constitution and luck.
        int LastCombinedValue()
        {
            int position = Array.FindLastIndex(item.AttributeTypes, code =>
                code is >= (int)AttributeType.StrengthConstitutionLuck and <= (int)AttributeType.IntelligenceConstitutionLuck);
            return position < 0 ? 0 : item.AttributeValues[position];
        }

        // Socket 26 ends in 6 and boosts constitution and the main attribute; socket 25 ends in 5
        // and boosts every attribute that gets this far.
        bool GemApplies() => item.Socket % 10 == GemForMainAttribute
            ? type == AttributeType.Constitution || type == mainAttribute
            : type == item.GemType || (int)item.GemType == GemForAll;
    }

    /// <summary>A gem counts twice in the weapon of somebody who has only one.</summary>
    public static int GetGemBoostFactor(Item item, Class equippedClass, bool viewAsCompanion) =>
        item.Type == ItemType.Weapon && equippedClass != Class.None && !equippedClass.HasTwoWeapons() && !viewAsCompanion ? 2 : 1;

    public static int GetGemBoostFactor(Item item, Class equippedClass, GameModel model, bool viewAsCompanion) =>
        GetGemBoostFactor(item, equippedClass, viewAsCompanion);

    /// <summary>
    /// Takes the first rune among the attributes. No item and no rune both give None with 0, so
    /// callers need no null check.
    /// </summary>
    public static (RuneAttributeType Type, int Value) GetRuneAndValue(Item? item)
    {
        int position = item == null ? -1 : Array.FindIndex(item.AttributeTypes, code => code.IsRuneAttribute());
        return position < 0 ? (RuneAttributeType.None, 0) : ((RuneAttributeType)item!.AttributeTypes[position], item.AttributeValues[position]);
    }

    public static int GetRuneValue(Item? item, RuneAttributeType runeType) =>
        GetRuneAndValue(item) is var rune && rune.Type == runeType ? rune.Value : 0;

    /// <summary>The element whose pets eat a fruit.</summary>
    public static PetType GetPetType(Item item) => (PetType)(item.Index - Item.FirstFruit);

    /// <summary>The item that shows an unlock.</summary>
    public static Item? ToItem(Unlock? unlock)
    {
        // Pets 1 to 20 show egg 1, pets 21 to 40 egg 2, and so on.
        const int petsPerElement = 20;
        return unlock?.Type switch
        {
            UnlockType.WheelOfFortune => Look(ItemType.NewWheel, 1),
            UnlockType.Toilet => Look(ItemType.Key, 20),
            UnlockType.Underworld => Look(ItemType.Heart, 1),
            UnlockType.HolyGrail => Look(ItemType.Hourglass, 4),
            UnlockType.Doll => Look(ItemType.Doll, 1),
            UnlockType.PetNest => Look(ItemType.Egg, 22),
            UnlockType.Pet => Look(ItemType.Egg, (unlock.ID - 1) / petsPerElement + 1),
            UnlockType.Dungeon => DungeonKey(isShadow: false),
            UnlockType.ShadowDungeon => DungeonKey(isShadow: true),
            _ => null,
        };

        // Sets only the identifier, so such an item has no damage, price or attributes.
        static Item Look(ItemType type, int index) => new(new ItemIdentifier(type, index));

        // The two excluded IDs, and dungeons without a key index, give null. The ID counts from 1,
        // but the key lookup takes it from 0.
        Item? DungeonKey(bool isShadow) => unlock.ID is not (UnlockHelper.TowerOrTwister or UnlockHelper.YTDungeon)
            && DungeonHelper.DungeonTypeToKeyIndex(unlock.ID - 1, isShadow) is { } index
                ? Look(ItemType.Key, index)
                : null;
    }

    public static bool IsOwnedByPlayer(Item item, GameModel? model, bool checkCompanions) =>
        model != null && model.Players.Own.OwnsItem(item, checkCompanions, checkDoll: true);

    public static bool IsOwnedByCompanion(Item item, GameModel? model) => model != null && model.Players.Own.DoCompanionsOwnItem(item);

    /// <summary>
    /// Contains compares references here, because Item neither overrides object.Equals nor
    /// implements IEquatable. An equal copy of a worn item is therefore not found, and adding
    /// either would change the ownership checks.
    /// </summary>
    public static CompanionType IsOwnedByWhichCompanion(Item item, GameModel? model) =>
        model?.Towers.Own.Companions.FirstOrDefault(c => c.Inventory.ItemsEquipped.Contains(item))?.CompanionType ?? CompanionType.None;

    public static bool IsEquippedByPlayer(Item item, GameModel? model, bool checkDoll) => model != null
        && (model.Players.Own.Inventory.ItemsEquipped.Contains(item) || (checkDoll && model.Players.Own.DoesDollOwnItem(item)));

    /// <summary>
    /// Covers the player, the doll and the companions; an item that merely lies in a storage is not
    /// equipped.
    /// </summary>
    public static bool IsEquipped(Item item, GameModel? model) => IsEquippedByPlayer(item, model, checkDoll: true) || IsOwnedByCompanion(item, model);

    /// <summary>The attribute that an item's class-bound bonuses follow.</summary>
    public static AttributeType GetMainAttribute(Item item, GameModel? model, Class ownedByClass)
    {
        // A class with known values settles it; the model and the item matter only without one.
        if (ClassValues.TryGet(ownedByClass, out var values)) return values.MainAttribute;
        if (model != null && item.IsEquippableByClass(model.Players.Own.Class))
        {
            return IsOwnedByPlayer(item, model, checkCompanions: false) ? model.Players.Own.Character.MainAttribute : AttributeType.Strength;
        }
        // Reached without a model or when the player's class cannot wear the item, so the class of
        // its pictures decides.
        return item.Class switch
        {
            Class.Mage => AttributeType.Intelligence,
            Class.Scout => AttributeType.Dexterity,
            _ => AttributeType.Strength,
        };
    }
}
