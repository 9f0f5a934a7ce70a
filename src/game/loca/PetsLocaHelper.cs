/*
 * Turns a pet's element and running id into text ids, and builds tab names, bonus names and
 * attribute tooltips. ElementOf supplies the element part of the ids. PlaceInElement reduces an id
 * to its place within one element, from which the rarity and the requirement number follow.
 * Methods ending in TextID return keys for the caller to localize.
 */
using System.Text;

namespace KestroGames.Varnquist.Loca;

/// <summary>Texts of the five elements of pets, each with 20 pets: 14 common, 4 rare and 2 epic ones.</summary>
public static class PetsLocaHelper
{
    /// <summary>
    /// Places count from 0: 0 to 13 are common, 14 to 17 rare, 18 and up epic.
    /// </summary>
    const int FirstRare = 14, FirstEpic = 18;

    /// <summary>
    /// An unknown type gives "", which GetTabTextID passes on and GetPetTabName shows as "...".
    /// </summary>
    static string ElementOf(PetType type) => (int)type switch { 0 => "shadow", 1 => "light", 2 => "earth", 3 => "fire", 4 => "water", _ => "" };
    /// <summary>
    /// Ids count from 1, hence the subtraction: with 20 pets per element, ids 1 and 21 both give
    /// place 0.
    /// </summary>
    static int PlaceInElement(int id) => (id - 1) % Pet.PetsPerElement;

    public static string GetHabitatFightTitleTextID(PetType type) => "dungeon_enemy_title_pets_" + ElementOf(type);
    public static string GetTabTextID(PetType type) => ElementOf(type) is { Length: > 0 } element ? "pets_tab_" + element : "";
    public static string GetPetTabName(PetType type) => GetTabTextID(type) is { Length: > 0 } id ? LocaProvider.Localize(id) : "...";

    public static string GetPetBonusAttribute(PetType type)
    {
        int attribute = (int)type switch { 0 => 4, 1 => 2, 2 => 3, 3 => 5, 4 => 1, _ => 0 };
        return attribute == 0 ? "..." : LocaProvider.Localize("attribute_" + attribute);
    }

    public static string GetRarityTextID(int id) =>
        PlaceInElement(id) switch { < FirstRare => "pet_rarity_common", < FirstEpic => "pet_rarity_rare", _ => "pet_rarity_epic" };

    public static string GetRequirementsTextID(PetType type, int id)
    {
        int number = PlaceInElement(id) + 1;
        return $"pet_requirements_{ElementOf(type)}_{number:00}{(type == PetType.Water && number == 18 ? "_new" : "")}";
    }

    public static string PetText(Pet pet) => pet.Level.ToString(CultureInfo.InvariantCulture);

    public static void SetupAttributeTooltip(ToolTip tooltip, Pet pet, AttributeType type)
    {
        AttributeLocaHelper.SetAttributeTooltipTitle(tooltip, type);
        // The text is built when the tooltip calls the delegate, not during this setup.
        tooltip.GetText = () => GetAttributeTooltipText(pet, type);
    }

    public static string GetAttributeTooltipText(Pet pet, AttributeType type)
    {
        var text = new StringBuilder(AttributeLocaHelper.GetAttributeDescription(type, type == Character.GetMainAttribute(pet.Class)));
        AttributeLocaHelper.AppendAttributeBasisLine(text, pet.GetBaseAttribute(type));
        return text.Append('\n').Append(LocaProvider.Localize("attribute_bonus_pets"))
            .Append(VQRichTextHelper.GetPosTag(AttributeLocaHelper.PrimaryStatBonusPos))
            .Append(pet.GetBonus(type).ToNumberString().ApplyTooltipStylePlain4()).ToString();
    }
}
