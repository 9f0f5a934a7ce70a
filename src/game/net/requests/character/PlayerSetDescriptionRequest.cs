namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerSetDescriptionRequest(string description) : ARequest("PlayerSetDescription", description.EscapeString())
{
    protected override bool CanUseParameterless => true;
}
