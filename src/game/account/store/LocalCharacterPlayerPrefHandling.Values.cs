/*
 * Reads and writes single values of a local character, which live both in its PlayerData and under
 * the keys of its slot. Getters ask the PlayerData first and turn to the keys when the character
 * is not listed. Setters change both, as a getter would otherwise go on returning the old value
 * from the list. The methods for the current character find it through GetCurrent or by the name
 * and world in the model.
 */
namespace KestroGames.Varnquist.Sso;

partial class LocalCharacterPlayerPrefHandling
{
    /// <summary>
    /// A false in the PlayerData counts as an answer; only a missing character leads to the stored
    /// key.
    /// </summary>
    public bool GetCurrentPlayerUnsaved(GameModel model) =>
        GetCurrent(model)?.Unsaved ?? PlayerPrefHandling.GetCurrentPlayerBool(PlayerPrefConstants.UNSAVED, model);

    public void SetCurrentPlayerUnsaved(GameModel model, bool value, bool savePrefs)
    {
        if (GetCurrent(model) is { } player) player.Unsaved = value;
        PlayerPrefHandling.SetCurrentPlayerBool(PlayerPrefConstants.UNSAVED, model, value, savePrefs);
    }

    public bool GetCurrentPlayerSSOTryConnect(GameModel model) =>
        GetCurrent(model)?.SSOTryConnect ?? PlayerPrefHandling.GetCurrentPlayerBool(PlayerPrefConstants.SSO_TRY_CONNECT, model);

    public void SetCurrentPlayerSSOTryConnect(GameModel model, bool value, bool savePrefs)
    {
        if (GetCurrent(model) is { } player) player.SSOTryConnect = value;
        PlayerPrefHandling.SetCurrentPlayerBool(PlayerPrefConstants.SSO_TRY_CONNECT, model, value, savePrefs);
    }

    public string GetCurrentPlayerSSO(GameModel model) => GetCurrent(model)?.SSO ?? PlayerPrefHandling.GetCurrentPlayerString(PlayerPrefConstants.SSO, model);

    public void SetCurrentPlayerSSO(GameModel model, string value, bool savePrefs)
    {
        if (GetCurrent(model) is { } player) player.SSO = value;
        PlayerPrefHandling.SetCurrentPlayerString(PlayerPrefConstants.SSO, model, value, savePrefs);
    }

    public string GetCurrentPlayerPassword(GameModel model) =>
        GetCurrent(model)?.Password ?? GetPlayerPassword(model.Players.Own.Name, model.Server.CurrentServerDomain, "");

    public void SetCurrentPlayerPassword(GameModel model, string value, bool savePrefs) =>
        SetPlayerPassword(model.Players.Own.Name, model.Server.CurrentServerDomain, value, savePrefs);

    /// <summary>
    /// Reads the key directly. A character without a slot (-1) gives false, as does any stored
    /// number but 1.
    /// </summary>
    public bool GetPlayerBool(string playerName, string server, string key) =>
        GetPlayerSaveSlot(playerName, server) is >= 0 and var slot && GetInt(key, slot) == 1;

    public bool GetPlayerUnsaved(string playerName, string server) =>
        TryGetData(playerName, server, out var player) ? player.Unsaved : GetPlayerBool(playerName, server, PlayerPrefConstants.UNSAVED);

    public void SetPlayerUnsaved(string playerName, string server, bool value, bool savePrefs)
    {
        if (TryGetData(playerName, server, out var player)) player.Unsaved = value;
        PlayerPrefHandling.SetPlayerBool(playerName, server, PlayerPrefConstants.UNSAVED, value, savePrefs);
    }

    /// <summary>
    /// The default is for a character that is not listed; a listed one returns its TempMail even
    /// when that is empty.
    /// </summary>
    public string GetPlayerTempMail(string playerName, string server, string defaultValue) =>
        TryGetData(playerName, server, out var player)
            ? player.TempMail
            : PlayerPrefHandling.GetPlayerString(playerName, server, PlayerPrefConstants.TEMPMAIL, defaultValue);

    public string GetPlayerPassword(string playerName, string server, string defaultValue)
    {
        if (TryGetData(playerName, server, out var player)) return player.Password;
        // The slot search also finds stored characters that the list leaves out because their
        // world is not on offer.
        if (!TryGetSlotID(playerName, server, out string? slotID)) return defaultValue;
        string key = PlayerPrefConstants.PASSWORD + slotID;
        return ProtectedValue.Has(key) ? ProtectedValue.GetPassword(key) : defaultValue;
    }

    /// <param name="value">Plain, or in the form of <see cref="PasswordEncryption"/>.</param>
    public void SetPlayerPassword(string playerName, string server, string value, bool savePrefs)
    {
        // Decoded first, so that the PlayerData and the protected store both get the plain form,
        // whichever was passed in.
        string password = PasswordEncryption.DecodePW(value);
        if (TryGetData(playerName, server, out var player)) player.Password = password;
        if (TryGetSlotID(playerName, server, out string? slotID)) ProtectedValue.Set(PlayerPrefConstants.PASSWORD + slotID, password);
        if (savePrefs) Preferences.Save();
    }

    public void SetPlayerName(string oldName, string server, string value, bool savePrefs)
    {
        // The slot has to be found before the renaming, because the search goes by the old name. A
        // character without a slot is left alone.
        if (GetPlayerSaveSlot(oldName, server) is not (>= 0 and var slot)) return;
        if (TryGetData(oldName, server, out var player)) player.Name = value;
        SetText(PlayerPrefConstants.PLAYER_NAME, slot, value);
        if (savePrefs) Preferences.Save();
    }

    /// <summary>The character has moved, as after a merge of worlds.</summary>
    public void SetPlayerGameWorld(string oldServer, string name, string value, bool savePrefs)
    {
        // Unlike a renaming, this reaches listed characters only. The slot stays the same, so the
        // other values remain under their keys.
        if (!TryGetData(name, oldServer, out var player)) return;
        player.Server = value;
        SetText(PlayerPrefConstants.SERVER, player.SaveSlot, value);
        if (savePrefs) Preferences.Save();
    }

    /// <summary>
    /// The logged-in character wins unless it is connected to an account; then, or when there is
    /// none, the local list is searched by the model's name and world. Null sends the getters to
    /// the stored keys.
    /// </summary>
    PlayerData? GetCurrent(GameModel model) =>
        CurrentCharacterData is { ConnectedToVQAccount: false } current ? current
        : TryGetData(model.Players.Own.Name, model.Server.CurrentServerDomain, out var player) ? player : null;
}
