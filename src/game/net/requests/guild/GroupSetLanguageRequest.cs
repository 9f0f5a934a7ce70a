namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupSetLanguageRequest(string isoCode) : ARequest("GroupSetLanguage", isoCode);
