/*
 * Holds one player's pets by ID and answers questions about them by element. Entries appear
 * lazily: GetPet creates a missing pet at level 0, so being in the dictionary does not mean being
 * owned. Methods that go through GetPet, such as GetFirstPet and the stepping ones, may therefore
 * add entries and must not run while Pets is being enumerated.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>One player's pets.</summary>
public class PetsData(GameModel root) : AModel<GameModel>(root)
{
    const int PetAmount = 100;
    const int GuildPetLevel = 100;

    public Dictionary<int, Pet> Pets { get; } = [];
    public long PlayerID { get; set; }
    public long Rank { get; set; }
    public long Honor { get; set; }
    public long PetSelected { get; set; }
    public long PetCount { get; set; }
    public long[] AttributeBoosts { get; set; } = [];

    /// <summary>Percent for each element's attribute.</summary>
    public int[] Bonus { get; set; } = [];

    public bool HasLevel100Pet => Pets.Values.Any(p => p.Level >= GuildPetLevel);
    public int ShadowPetsTotalLevel => GetTotalLevel(PetType.Shadow);
    public int LightPetsTotalLevel => GetTotalLevel(PetType.Light);
    public int EarthPetsTotalLevel => GetTotalLevel(PetType.Earth);
    public int FirePetsTotalLevel => GetTotalLevel(PetType.Fire);
    public int WaterPetsTotalLevel => GetTotalLevel(PetType.Water);

    /// <summary>A pet that nobody told of yet is entered with level 0.</summary>
    public Pet GetPet(int petIndex)
    {
        if (!Pets.TryGetValue(petIndex, out var pet)) Pets.Add(petIndex, pet = new(petIndex, Root));
        return pet;
    }

    public void AddPet(int petIndex, Pet pet) => Pets[petIndex] = pet;
    public bool HasPet(int petIndex) => Pets.ContainsKey(petIndex);

    /// <summary>The first owned pet of an element, or its last pet when none is owned.</summary>
    public Pet GetFirstPet(int value)
    {
        var pets = GetPets((PetType)value);
        // The array holds all twenty pets of the element, so the last one exists even when none is
        // owned.
        return pets.FirstOrDefault(p => p.IsOwned) ?? pets[^1];
    }

    /// <summary>The next owned pet; after the last comes the first.</summary>
    public Pet GetNextPet(Pet pet) => Step(pet, 1);

    public Pet GetPrevIndex(Pet pet) => Step(pet, -1);

    /// <summary>
    /// Gives -1 when no pet of the element is owned.
    /// </summary>
    public int GetHighestPetId(PetType type) => OwnedPets(type).Select(p => p.ID).DefaultIfEmpty(-1).Max();

    /// <summary>The pets that can stand for the guild.</summary>
    public List<Pet> GetGuildPetCandidates(PetType type) => [.. GetPets(type).Where(p => p.Level >= GuildPetLevel)];

    public int CaughtPets(PetType type) => OwnedPets(type).Count();

    IEnumerable<Pet> OwnedPets(PetType type) => Pets.Values.Where(p => p.IsOwned && p.Type == type);
    int GetTotalLevel(PetType type) => OwnedPets(type).SumInRange(p => p.Level);
    /// <summary>
    /// Shadow, 0, covers IDs 1 to 20 and Light, 1, covers 21 to 40. The type must be a real
    /// element: None, -1, would enter IDs -19 to 0.
    /// </summary>
    Pet[] GetPets(PetType type) => [.. Enumerable.Range((int)type * Pet.PetsPerElement + 1, Pet.PetsPerElement).Select(GetPet)];

    Pet Step(Pet pet, int step)
    {
        if (Pets.Count < 2) return pet;
        var next = pet;
        // Ends after one full round at the latest, back at the starting ID when no pet is owned.
        for (int i = 0; i < PetAmount; i++)
        {
            // Adding PetAmount keeps the remainder from going negative. From 1 backwards: (0 - 1 +
            // 100) % 100 + 1 = 100; from 100 forwards: (99 + 1 + 100) % 100 + 1 = 1.
            next = GetPet((next.ID - 1 + step + PetAmount) % PetAmount + 1);
            if (next.IsOwned) break;
        }
        return next;
    }

    public override void ResetModel()
    {
        Pets.Clear();
        PlayerID = Rank = Honor = PetSelected = PetCount = 0;
        AttributeBoosts = [];
        Bonus = [];
    }
}
