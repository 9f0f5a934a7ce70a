namespace KestroGames.Varnquist.Network.Requests;

public sealed class VQAccountCreateCharacterRequest(string uuid, string name, Gender gender, Race race, Class characterClass,
    FaceData faceData, string cid, string language)
    : AVQAccountNewCharacterRequest("VQAccountCharCreate", uuid, name, gender, race, characterClass, faceData, cid, language)
{
    public override bool NeedsSessionID => false;
}
