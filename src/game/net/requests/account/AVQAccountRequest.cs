namespace KestroGames.Varnquist.Network.Requests;

/// <summary>A command about a character of the signed-in account; it carries the account's token.</summary>
public abstract class AVQAccountRequest(string requestName, params Parameter[] parameters) : ARequest(requestName, parameters)
{
    protected override bool IsSecret => true;

    protected override bool HasJTWHeader => true;

    /// <summary>Hands a refusal of the account service to the sender; it has another form than those of the game server.</summary>
    protected bool IsRefused(string text)
    {
        if (!VQAccountRequestHelper.HandleRequestErrorResponse(RequestName, text, out var refusal)) return false;
        Answer(refusal);
        return true;
    }
}
