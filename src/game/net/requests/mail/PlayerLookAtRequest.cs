/*
 * Looks up a player by the given text and counts as only asking.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerLookAtRequest(string player) : ARequest("PlayerLookAt", player)
{
    protected override bool OnlyAsks => true;
}
