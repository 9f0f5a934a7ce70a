namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerSetFaceRequest(Race race, Gender gender, FaceData face)
    : ARequest("PlayerSetFace", race, gender, face);
