/*
 * Invites a friend by mail, passing address and text on unescaped.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerInviteFriendRequest(string mail, string text) : ARequest("PlayerInviteFriend", mail, text);
