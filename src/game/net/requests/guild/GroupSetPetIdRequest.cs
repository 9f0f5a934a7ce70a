namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupSetPetIdRequest(int petID) : ARequest("GroupSetPetId", petID);
