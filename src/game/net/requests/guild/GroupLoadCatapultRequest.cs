namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupLoadCatapultRequest(int mushrooms) : ARequest("GroupLoadCatapult", mushrooms);
