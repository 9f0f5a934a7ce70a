/*
 * Sets the status between the player and another, whose ID goes first.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerFriendSetRequest(long friendID, FriendStatus flag) : ARequest("PlayerFriendSet", friendID, flag);
