/*
 * Asks for the Twitch token and may go out without a session ID.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerTwitchAuthtokenRequest() : ARequest("PlayerTwitchAuthtoken")
{
    public override bool NeedsSessionID => false;
}
