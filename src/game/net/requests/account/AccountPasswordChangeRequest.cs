namespace KestroGames.Varnquist.Network.Requests;

public sealed class AccountPasswordChangeRequest(string playerName, string hashedPassword, int loginCount, string newPassword)
    : AAccountRequest("AccountPasswordChange", playerName, hashedPassword, loginCount, newPassword, "");
