namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupFightableTargetsRequest() : ARequest("GroupFightableTargets");
