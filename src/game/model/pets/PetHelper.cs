namespace KestroGames.Varnquist.Models;

public static class PetHelper
{
    /// <summary>The element whose pets eat a fruit; none for every other item.</summary>
    public static PetType GetPetTypeFromFruit(Item item) => item.Type == ItemType.Egg && item.Index % 10 is >= 1 and <= 5 and var number
        ? (PetType)(number - 1)
        : PetType.None;
}
