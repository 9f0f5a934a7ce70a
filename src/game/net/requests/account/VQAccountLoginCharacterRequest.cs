namespace KestroGames.Varnquist.Network.Requests;

public sealed class VQAccountLoginCharacterRequest(string uuid, string vqAccountCharacterID, string deviceName, string deviceToken, long clientVersion)
    : AVQAccountRequest("VQAccountCharLogin", uuid, vqAccountCharacterID, deviceName, deviceToken, clientVersion)
{
    public override bool NeedsSessionID => false;

    protected override void OnResponse(string text)
    {
        if (!IsRefused(text)) base.OnResponse(text);
    }

    protected override void OnAfterResponseHandled(Response response) => LoginAnswer.Check(GameModel, response);
}
