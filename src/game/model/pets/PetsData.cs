namespace KestroGames.Varnquist.Models;

/// <summary>One player's pets.</summary>
public class PetsData(GameModel root) : AModel<GameModel>(root)
{
    public Dictionary<int, Pet> Pets { get; } = [];
    public long PlayerID { get; set; }
    public long Rank { get; set; }
    public long Honor { get; set; }
    public long PetSelected { get; set; }
    public long PetCount { get; set; }
    public long[] AttributeBoosts { get; set; } = [];

    /// <summary>Percent for each element's attribute.</summary>
    public int[] Bonus { get; set; } = [];

    public bool HasLevel100Pet => default; // shell
    public int ShadowPetsTotalLevel => default; // shell
    public int LightPetsTotalLevel => default; // shell
    public int EarthPetsTotalLevel => default; // shell
    public int FirePetsTotalLevel => default; // shell
    public int WaterPetsTotalLevel => default; // shell

    public Pet GetPet(int petIndex) => new(petIndex, Root); // shell
    public void AddPet(int petIndex, Pet pet) => Pets[petIndex] = pet;
    public bool HasPet(int petIndex) => Pets.ContainsKey(petIndex);
    public Pet GetFirstPet(int value) => default!; // shell
    public Pet GetNextPet(Pet pet) => pet; // shell
    public Pet GetPrevIndex(Pet pet) => pet; // shell
    public int GetHighestPetId(PetType type) => -1; // shell
    public List<Pet> GetGuildPetCandidates(PetType type) => []; // shell
    public int CaughtPets(PetType type) => default; // shell

    public override void ResetModel() => Pets.Clear(); // shell
}
