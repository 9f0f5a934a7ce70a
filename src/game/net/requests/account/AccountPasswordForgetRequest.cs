namespace KestroGames.Varnquist.Network.Requests;

public sealed class AccountPasswordForgetRequest(string name, string mail) : AAccountRequest("AccountPasswordForget", name, mail.EscapeString());
