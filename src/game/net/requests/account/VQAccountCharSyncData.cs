namespace KestroGames.Varnquist.Network.Requests;

public sealed class VQAccountCharSyncData(string uuid, string characterID) : AVQAccountRequest("VQAccountCharSyncData", uuid, characterID);
