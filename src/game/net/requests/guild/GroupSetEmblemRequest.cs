namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupSetEmblemRequest(COA coa) : ARequest("GroupSetEmblem", coa.ToString());
