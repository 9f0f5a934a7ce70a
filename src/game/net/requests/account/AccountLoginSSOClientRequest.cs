namespace KestroGames.Varnquist.Network.Requests;

public sealed class AccountLoginSSOClientRequest(string sessionID, int playerID, string deviceName, string deviceToken, long clientVersion, string cid)
    : AAccountRequest("AccountLoginSSOClient", sessionID, playerID, deviceName, deviceToken, clientVersion, cid)
{
    protected override void OnAfterResponseHandled(Response response) => LoginAnswer.Check(GameModel, response);
}
