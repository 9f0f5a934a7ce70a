namespace KestroGames.Varnquist.Network.Requests;

public sealed class VQAccountConnectCharacterRequest(string uuid, int gameWorldID) : AVQAccountNewCharacterRequest("VQAccountCharAdd", uuid)
{
    protected override int GameWorldID => gameWorldID;
}
