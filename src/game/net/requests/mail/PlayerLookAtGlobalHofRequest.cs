/*
 * Looks up a player by name for the global ranking, without a session ID.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerLookAtGlobalHofRequest(string playerName) : ARequest("PlayerLookAtGlobalHof", playerName)
{
    public override bool NeedsSessionID => false;
}
