namespace KestroGames.Varnquist.Services;

/// <summary>The service that pays for watching videos. This build has none.</summary>
public static class RewardedVideoManager
{
    public static bool IsInitialized => false;

    public static void TrySetUserID(GameModel gameModel, bool assumeLoggedIn) { }

    public static bool IsVideoAvailableForWatching() => false;

    public static void ShowVideo(PlacementType placement) { }

    public static void OnPlayerLogout() { }
}
