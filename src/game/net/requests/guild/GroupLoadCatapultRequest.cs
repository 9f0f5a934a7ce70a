namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupLoadCatapultRequest(int mushroomCount) : ARequest("GroupLoadCatapult", mushroomCount);
