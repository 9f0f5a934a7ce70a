namespace KestroGames.Varnquist.Services;

/// <summary>The service that pays for watching videos. This build has none.</summary>
public static class RewardedVideoManager
{
    public static void TrySetUserID(GameModel gameModel, bool assumeLoggedIn) { }

    public static void OnPlayerLogout() { }
}
