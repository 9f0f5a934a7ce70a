namespace KestroGames.Varnquist.Network.Requests;

public sealed class AccountLoginRequest(string name, string hashedPassword, long loginCount, string deviceName, string deviceToken,
    long clientVersion, int oldGameWorldID = 0)
    : AAccountRequest("AccountLogin", Parameter.Required(name), Parameter.Required(hashedPassword), loginCount, deviceName,
        deviceToken, clientVersion, "", "", oldGameWorldID)
{
    protected override void OnAfterResponseHandled(Response response) => LoginAnswer.Check(GameModel, response);
}
