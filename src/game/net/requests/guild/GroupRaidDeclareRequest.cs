namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupRaidDeclareRequest() : ARequest("GroupRaidDeclare");
