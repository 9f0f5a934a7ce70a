namespace KestroGames.Varnquist.Models;

public static class PetsHelper
{
    /// <summary>True with a pet whose stats are known. Else asks for them and calls back.</summary>
    public static bool TryGetPet(PetsData petsData, int petIndex, Action<Pet>? onReceivedData, out Pet? pet)
    {
        pet = null;
        return false; // shell
    }
}
