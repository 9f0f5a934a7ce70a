namespace KestroGames.Varnquist.Services;

/// <summary>The service that pays for trying out other programs. This build has none.</summary>
public static class OfferWallManager
{
    public static void TrySetUserID(GameModel gameModel, bool assumeLoggedIn) { }

    public static void OnPlayerLogout() { }
}
