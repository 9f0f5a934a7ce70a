namespace KestroGames.Varnquist.Network.Requests;

public sealed class AccountCheckRequest(string name, string vqAccountID = "", int oldGameWorldID = 0)
    : AAccountRequest("AccountCheck", Parameter.Required(name), oldGameWorldID > 0 ? oldGameWorldID : "", vqAccountID);
