namespace KestroGames.Varnquist.Network.Requests;

public sealed class VQAccountCharSetFaceRequest(Race race, Gender gender, FaceData face, string uuid, string characterID)
    : AVQAccountRequest("VQAccountCharSetFace", race, gender, face, uuid, characterID);
