namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerFriendSetRequest(long playerID, FriendStatus status) : ARequest("PlayerFriendSet", playerID, status);
