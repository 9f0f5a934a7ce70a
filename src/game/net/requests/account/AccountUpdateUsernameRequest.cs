namespace KestroGames.Varnquist.Network.Requests;

public sealed class AccountUpdateUsernameRequest(string name) : ARequest("AccountUpdateUsername", name);
