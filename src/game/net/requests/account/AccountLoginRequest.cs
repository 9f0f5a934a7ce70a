namespace KestroGames.Varnquist.Network.Requests;

public sealed class AccountLoginRequest(string name, string hashedPassword, long loginCount, string deviceName, string deviceToken, long clientVersion, int oldGameWorldID = 0)
    : AAccountRequest("AccountLogin", name, hashedPassword, loginCount, deviceName, deviceToken, clientVersion, "", "", oldGameWorldID);
