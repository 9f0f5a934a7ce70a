namespace KestroGames.Varnquist.Models;

/// <summary>How far the own pets have come among the twenty wild ones of an element.</summary>
public readonly record struct Habitat(OwnPetsData Pets, PetType Element)
{
    /// <summary>Wild pets beaten.</summary>
    public int Level => Pets.Dungeon.ElementAtOrDefault((int)Element);

    public bool IsFinished => Level >= Pet.PetsPerElement;

    /// <summary>Of the next enemy, from 1; the last one once all are beaten.</summary>
    public int Floor => Math.Min(Level + 1, Pet.PetsPerElement);

    public Pet Enemy => Pets.GetPet((int)Element * Pet.PetsPerElement + Floor);
    public int EnemyLevel => Math.Max(1, Pets.DungeonEnemyLevels.ElementAtOrDefault((int)Element));
}
