namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupDestroyRequest(long groupID) : ARequest("GroupDestroy", groupID);
