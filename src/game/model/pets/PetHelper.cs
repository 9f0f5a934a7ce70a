namespace KestroGames.Varnquist.Models;

public static class PetHelper
{
    public static PetType GetPetTypeFromFruit(Item item) => PetType.None; // shell
}
