namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupSetEmblemRequest(COA emblem) : ARequest("GroupSetEmblem", emblem.ToString());
