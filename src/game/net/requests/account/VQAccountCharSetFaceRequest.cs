namespace KestroGames.Varnquist.Network.Requests;

public sealed class VQAccountCharSetFaceRequest(Race race, Gender gender, FaceData faceData, string uuid, string characterID)
    : AVQAccountRequest("VQAccountCharSetFace", race, gender, faceData, uuid, characterID);
