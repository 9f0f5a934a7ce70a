namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupUpdateName(string name) : ARequest("AccountUpdateGroupname", name.EscapeString());
