namespace KestroGames.Varnquist.Network.Requests;

public sealed class AccountCreateRequest(
    string name, string password, string mail, Gender gender, Race race, Class characterClass, FaceData faceData,
    int recruitmentID, string cid, string language)
    : AAccountRequest("AccountCreate", name, password, mail.EscapeString(), gender, race, characterClass, faceData, recruitmentID, cid, language);
