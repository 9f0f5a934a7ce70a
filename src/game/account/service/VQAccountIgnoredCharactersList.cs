namespace KestroGames.Varnquist.Sso;

/// <summary>Characters of the device that the player does not want to connect to the account.</summary>
public sealed class VQAccountIgnoredCharactersList() : IgnoreList("ignoredconnect");
