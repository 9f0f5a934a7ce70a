namespace KestroGames.Varnquist.Sso;

/// <summary>All characters that this device knows, those of the account and the others, and what it keeps for each.</summary>
public static partial class PlayerPrefHandling
{
    static string? keySuffix;

    public static LocalCharacterPlayerPrefHandling Local { get; private set; } = new();
    public static VQAccountCharacterPlayerPrefHandling VQAccount { get; private set; } = new();

    /// <summary>For developers: tells in the log which values are written.</summary>
    public static bool LogPlayerPrefAccess { get; set; }

    /// <summary>What every key ends in.</summary>
    public static string KeySuffix
    {
        get
        {
            if (keySuffix == null) Log.Error("Trying to access PlayerPrefHandling before init!");
            return keySuffix ?? "";
        }
    }

    public static void Init() => keySuffix = "";

    /// <param name="ignoreNotInitialized">Leaves out the account's characters while they are unknown.</param>
    public static List<PlayerData> GetPlayers(bool ignoreNotInitialized) =>
        ignoreNotInitialized && !VQAccount.Initialized ? [.. Local.GetCharacters()] : [.. Local.GetCharacters(), .. VQAccount.GetCharacters()];

    public static bool TryGetCurrentPlayerData([NotNullWhen(true)] out PlayerData? data) => (data = ACharacterPlayerPrefHandling.CurrentCharacterData) != null;

    public static bool HasStoredPlayers() => VQAccount.GetCharacters().Count > 0 || Local.GetCharacters().Count > 0;

    public static bool TryGetPlayer(string playerName, string serverName, [NotNullWhen(true)] out PlayerData? data) =>
        VQAccount.TryGetData(playerName, serverName, out data) || Local.TryGetData(playerName, serverName, out data);

    public static bool ExistsInPrefs(string playerName, string serverName) => TryGetPlayer(playerName, serverName, out _);

    /// <summary>Keeps the look, level and frame of the character that is playing, if it is stored at all.</summary>
    public static void SaveCurrentPlayer(GameModel model, string? otherServerDomain)
    {
        string server = string.IsNullOrEmpty(otherServerDomain) ? model.Server.CurrentServerDomain : otherServerDomain;
        if (!TryGetCurrentPlayerData(out var player)) VQAccount.TryGetData(model.Players.Own.Name, server, out player);
        if (player is { ConnectedToVQAccount: true }) VQAccount.UpdatePlayerData(model, player);
        else Local.SaveCurrentPlayer("", "", null, false, model, server, save: true);
    }

    public static bool DeleteProfile(string playerName, string server)
    {
        if (!TryGetPlayer(playerName, server, out var player)) return false;
        DeleteProfile(player);
        return true;
    }

    public static void DeleteProfile(PlayerData data)
    {
        if (data.ConnectedToVQAccount) VQAccount.DeleteProfile(data.VQAccountCharacterID, save: true);
        else Local.DeleteProfile(data.SaveSlot, save: true);
    }

    public static bool TryGetCurrentPlayerSlot(GameModel model, out string slotID)
    {
        if (!TryGetCurrentPlayerData(out var player)) return TryGetPlayerSlot(model.Players.Own.Name, model.Server.CurrentServerDomain, out slotID);
        slotID = player.ConnectedToVQAccount ? VQAccount.GetSlotID(player) : Local.GetSlotID(player);
        return slotID != "";
    }

    public static bool TryGetPlayerSlot(string playerName, string server, out string slotID) =>
        VQAccount.TryGetSlotID(playerName, server, out slotID) || Local.TryGetSlotID(playerName, server, out slotID);

    public static void LogPrefs(string msg)
    {
        if (LogPlayerPrefAccess) Log.Info("PREFS: " + msg);
    }

    public static void Forget()
    {
        keySuffix = null;
        LogPlayerPrefAccess = false;
        Local = new();
        VQAccount = new();
    }
}
