namespace KestroGames.Varnquist.Network.Requests;

public sealed class PetsDungeonFightRequest(bool useCoin, int habitatNumber, int level, int petID)
    : ARequest("PetsDungeonFight", useCoin, habitatNumber, level, petID)
{
    protected override string Group => "pets petfight";
}
