namespace KestroGames.Varnquist.Services;

/// <summary>The service in which players write to the support. This build has none.</summary>
public static class SupportDeskManager
{
    public static void SetUserInfo(string characterName, long playerId, int worldId, string worldName, string supportToken) { }

    public static void LoginUser() { }

    public static void LogoutUser() { }
}
