namespace KestroGames.Varnquist.Models;

public static class PetsHelper
{
    static bool sendingRequest;

    /// <summary>True with a pet whose stats are known. Else asks for them and calls back; one question at a time.</summary>
    public static bool TryGetPet(PetsData petsData, int petIndex, Action<Pet>? onReceivedData, [NotNullWhen(true)] out Pet? pet)
    {
        if (petsData.Pets.TryGetValue(petIndex, out pet) && pet.HasCurrentStats) return true;
        if (petIndex < 1 || sendingRequest) return false;
        sendingRequest = true;
        new PetsGetStatsRequest(petIndex)
        {
            Ended = response =>
            {
                sendingRequest = false;
                if (response is { Success: true }) onReceivedData?.Invoke(petsData.GetPet(petIndex));
            },
        }.Execute();
        return false;
    }

    public static void Forget() => sendingRequest = false;
}
