namespace KestroGames.PracticeWorld;

/// <summary>One of the hundred kinds of pets.</summary>
/// <param name="ID">From 1, element after element.</param>
readonly record struct Breed(int ID)
{
    public const int Elements = 5, PerElement = Pet.PetsPerElement, Count = Elements * PerElement;

    const int MonsterBeforeFirst = 799;
    const double RareStrength = 1.1, EpicStrength = 1.25;

    public static IEnumerable<PetType> AllElements => Enumerable.Range(0, Elements).Select(element => (PetType)element);

    public PetType Element => (PetType)((ID - 1) / PerElement);

    /// <summary>Within its element, from 0.</summary>
    public int Place => (ID - 1) % PerElement;

    public int Monster => MonsterBeforeFirst + ID;

    public static bool IsPet(int monster) => monster - MonsterBeforeFirst is >= 1 and <= Count;

    public static Breed OfMonster(int monster) => new(monster - MonsterBeforeFirst);

    public static Breed At(PetType element, int place) => new((int)element * PerElement + place + 1);

    public static IEnumerable<Breed> Of(PetType element) => Enumerable.Range(0, PerElement).Select(place => At(element, place));

    /// <summary>A tame one: a typical hero of its level, or somewhat more if it is rare.</summary>
    public Fighter Fighter(int level) =>
        Foes.Monster(Monster, level, Place switch { >= PetHaunt.FirstEpic => EpicStrength, >= PetHaunt.FirstRare => RareStrength, _ => 1 });
}
