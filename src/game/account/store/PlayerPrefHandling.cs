namespace KestroGames.Varnquist.Sso;

/// <summary>All characters that this device knows, and what it keeps for each.</summary>
public static class PlayerPrefHandling
{
    public static VQAccountCharacterPlayerPrefHandling VQAccount { get; private set; } = new();

    public static void Init() { } // shell

    public static bool HasStoredPlayers() => false; // shell

    public static void Forget() => VQAccount = new();
}
