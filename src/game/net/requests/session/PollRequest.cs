/*
 * Polls the server without parameters and counts as only asking.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PollRequest() : ARequest("Poll")
{
    protected override bool OnlyAsks => true;
}
