namespace KestroGames.Varnquist.Network.Requests;

public sealed class AccountDeleteRequest(string name, string hashedPassword, int loginCount, string mail)
    : AAccountRequest("AccountDelete", name, hashedPassword, loginCount, mail.EscapeString());
