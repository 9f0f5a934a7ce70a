namespace KestroGames.Varnquist.Sso;

/// <summary>Values that the device keeps for a character. One that has no place reads as nothing and is not written.</summary>
partial class PlayerPrefHandling
{
    public static bool GetCurrentPlayerBool(string key, GameModel model) => GetCurrentPlayerInt(key, model) == 1;
    public static int GetCurrentPlayerInt(string key, GameModel model) => TryGetCurrentPlayerSlot(model, out string? slot) ? Preferences.GetInt(key + slot) : 0;
    public static string GetCurrentPlayerString(string key, GameModel model) =>
        TryGetCurrentPlayerSlot(model, out string? slot) ? Preferences.GetText(key + slot) : "";

    public static void SetCurrentPlayerBool(string key, GameModel model, bool value, bool savePrefs) =>
        SetCurrentPlayerInt(key, model, value ? 1 : 0, savePrefs);

    public static void SetCurrentPlayerInt(string key, GameModel model, int value, bool savePrefs)
    {
        if (TryGetCurrentPlayerSlot(model, out string? slot)) Write(key + slot, value);
        if (savePrefs) Preferences.Save();
    }

    public static void SetCurrentPlayerString(string key, GameModel model, string value, bool savePrefs)
    {
        if (TryGetCurrentPlayerSlot(model, out string? slot)) Write(key + slot, value);
        if (savePrefs) Preferences.Save();
    }

    public static int GetPlayerInt(string playerName, string server, string key, int defaultValue) =>
        TryGetPlayerSlot(playerName, server, out string? slot) ? Preferences.GetInt(key + slot, defaultValue) : defaultValue;

    public static string GetPlayerString(string playerName, string server, string key, string defaultValue) =>
        TryGetPlayerSlot(playerName, server, out string? slot) ? Preferences.GetText(key + slot, defaultValue) : defaultValue;

    public static void SetPlayerBool(string playerName, string server, string key, bool value, bool savePrefs) =>
        SetPlayerInt(playerName, server, key, value ? 1 : 0, savePrefs);

    public static void SetPlayerInt(string playerName, string server, string key, int value, bool savePrefs)
    {
        if (TryGetPlayerSlot(playerName, server, out string? slot)) Write(key + slot, value);
        if (savePrefs) Preferences.Save();
    }

    public static void SetPlayerString(string playerName, string server, string key, string value, bool savePrefs)
    {
        if (TryGetPlayerSlot(playerName, server, out string? slot)) Write(key + slot, value);
        if (savePrefs) Preferences.Save();
    }

    /// <summary>The campaign through which the character's player came.</summary>
    public static string GetCurrentPlayerCID(GameModel model) => GetCurrentPlayerString(PlayerPrefConstants.CID, model);

    public static void SetCurrentPlayerCID(GameModel model, string value, bool savePrefs) =>
        SetCurrentPlayerString(PlayerPrefConstants.CID, model, value, savePrefs);
    public static string GetPlayerCID(string playerName, string server) => GetPlayerString(playerName, server, PlayerPrefConstants.CID, "");
    public static void SetPlayerCID(string playerName, string server, string value, bool savePrefs) =>
        SetPlayerString(playerName, server, PlayerPrefConstants.CID, value, savePrefs);

    public static int GetPlayerLoginCount(string playerName, string server, int defaultValue) =>
        TryGetPlayer(playerName, server, out var player) ? player.LoginCount : GetPlayerInt(playerName, server, PlayerPrefConstants.LOGINCOUNT, defaultValue);

    public static int GetCurrentPlayerLastLoginTimeStamp(GameModel model) => Get(StoredField.LastLogin, model);
    public static void SetCurrentPlayerLastLoginTimeStamp(GameModel model, int value, bool savePrefs) => Set(StoredField.LastLogin, model, value, savePrefs);
    public static int GetCurrentPlayerActionTimeStamp(GameModel model) => Get(StoredField.ActionEnd, model);
    public static void SetCurrentPlayerActionTimeStamp(GameModel model, int value, bool savePrefs) => Set(StoredField.ActionEnd, model, value, savePrefs);
    public static PlayerAction GetCurrentPlayerActionType(GameModel model) => (PlayerAction)Get(StoredField.ActionType, model);
    public static void SetCurrentPlayerActionType(GameModel model, PlayerAction value, bool savePrefs) =>
        Set(StoredField.ActionType, model, (int)value, savePrefs);
    public static int GetCurrentPlayerStarterPackSeen(GameModel model) => Get(StoredField.StarterPackSeen, model);
    public static void SetCurrentPlayerStarterPackSeen(GameModel model, int value, bool savePrefs) => Set(StoredField.StarterPackSeen, model, value, savePrefs);
    public static int GetCurrentPlayerMerchantSeen(GameModel model) => Get(StoredField.MerchantSeen, model);
    public static void SetCurrentPlayerMerchantSeen(GameModel model, int value, bool savePrefs) => Set(StoredField.MerchantSeen, model, value, savePrefs);
    public static int GetCurrentPlayerIdleMultiplier(GameModel model) => Get(StoredField.IdleMultiplier, model);
    public static void SetCurrentPlayerIdleMultiplier(GameModel model, int value, bool savePrefs) => Set(StoredField.IdleMultiplier, model, value, savePrefs);
    public static int GetCurrentPlayerLevel(GameModel model) => Get(StoredField.Level, model);
    public static void SetCurrentPlayerLevel(GameModel model, int value, bool savePrefs) => Set(StoredField.Level, model, value, savePrefs);

    static void Write(string key, int value)
    {
        LogPrefs(key);
        Preferences.SetInt(key, value);
    }

    static void Write(string key, string value)
    {
        LogPrefs(key);
        Preferences.SetText(key, value);
    }

    static int Get(StoredField field, GameModel model) => TryFindCurrent(model, out var player) ? field.Get(player) : GetCurrentPlayerInt(field.Key, model);

    static void Set(StoredField field, GameModel model, int value, bool savePrefs)
    {
        if (TryFindCurrent(model, out var player)) field.Set(player, value);
        SetCurrentPlayerInt(field.Key, model, value, savePrefs);
    }

    static bool TryFindCurrent(GameModel model, [NotNullWhen(true)] out PlayerData? player) =>
        TryGetCurrentPlayerData(out player) || TryGetPlayer(model.Players.Own.Name, model.Server.CurrentServerDomain, out player);
}
