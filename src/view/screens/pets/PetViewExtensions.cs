namespace KestroGames.Varnquist.View.Components;

/// <summary>The pictures and words that belong to a pet or an element.</summary>
public static class PetViewExtensions
{
    public static IReadOnlyList<PetType> Elements { get; } = [PetType.Shadow, PetType.Light, PetType.Earth, PetType.Fire, PetType.Water];

    public static int MonsterID(this Pet pet) => MonsterSprites.PetStartIndex - 1 + pet.ID;

    public static string Name(this Pet pet) => LocaProvider.Localize($"monster_name_{pet.MonsterID()}");

    /// <summary>Where its egg can be found.</summary>
    public static string Hint(this Pet pet) => LocaProvider.Localize(PetsLocaHelper.GetRequirementsTextID(pet.Type, pet.ID));

    /// <summary>Name, rarity and hint.</summary>
    public static string Description(this Pet pet) =>
        LocaProvider.Localize("pet_info_popup", pet.Name(), LocaProvider.Localize(PetsLocaHelper.GetRarityTextID(pet.ID)), pet.Hint());

    public static ItemIdentifier Fruit(this PetType element) => new(ItemType.Egg, Item.FirstFruit + (int)element);

    /// <summary>A piece of the boarding house in the colours of an element.</summary>
    public static string Furniture(this PetType element, string piece) => $"boarding/{piece}/{ContentIdentifierHelper.ToPetHabitat((int)element)}";

    public static OpenFightScreenCommand Replay(FightType type) =>
        new(type, isReplay: false, level: 0, (DungeonType)(-1), isShadow: false) { UserTriggered = true };
}
