namespace KestroGames.Varnquist.Network.Requests;

public sealed class AccountMailChangeRequest(string oldMail, string newMail, string playerName, string hashedPassword, int loginCount)
    : AAccountRequest("AccountMailChange", oldMail.EscapeString(), newMail.EscapeString(), playerName, hashedPassword, loginCount);
