namespace KestroGames.Varnquist.Sso;

/// <summary>The characters that belong to no account. Each has a numbered slot, which is in use exactly while it holds a player's id.</summary>
public sealed partial class LocalCharacterPlayerPrefHandling : ACharacterPlayerPrefHandling
{
    /// <summary>The search for a free slot goes at least this far.</summary>
    const int SLOTS_SEARCH_MIN = 15;

    const int SlotsAwayFromTrouble = 1000;

    static int peakSlot = -1;

    /// <summary>The highest slot of a character that is kept but not listed, as its world is not on offer.</summary>
    int highestHiddenSlot;

    /// <summary>What a saving writes besides name and look.</summary>
    public readonly record struct AccountDataSaveSettings(
        bool SetPlayerID, bool SavePassword, bool SaveServer, bool SaveTempMail, bool SaveSSO, bool SaveSSOTryConnect, bool SaveSetUnsavedFlag);

    /// <summary>The highest slot in use.</summary>
    public static int PeakSlot
    {
        get => peakSlot >= 0 ? peakSlot : peakSlot = Preferences.GetInt(PlayerPrefConstants.PEAK_SLOT + KeySuffix);
        set => Preferences.SetInt(PlayerPrefConstants.PEAK_SLOT + KeySuffix, peakSlot = value);
    }

    public static string KeySuffix => PlayerPrefHandling.KeySuffix;

    int HighestSlot => Math.Max(highestHiddenSlot, Characters.Select(c => c.SaveSlot).DefaultIfEmpty().Max());

    /// <summary>Found by their keys: older versions let the highest slot fall below characters that they did not list.</summary>
    static int[] UsedSlots => [.. Preferences.Keys.Select(ToUsedSlot).Where(slot => slot >= 0).Order()];

    public override string[] SpecificStringFields { get; } =
    [
        PlayerPrefConstants.PLAYER_NAME, PlayerPrefConstants.PASSWORD, PlayerPrefConstants.SERVER, PlayerPrefConstants.SSO, PlayerPrefConstants.TEMPMAIL,
        PlayerPrefConstants.PLAYER_ID, PlayerPrefConstants.GENDER, PlayerPrefConstants.RACE, PlayerPrefConstants.CLASS, PlayerPrefConstants.BEARD,
        PlayerPrefConstants.BROWS, PlayerPrefConstants.EARS, PlayerPrefConstants.EYES, PlayerPrefConstants.HAIR, PlayerPrefConstants.HAIR_COLOR,
        PlayerPrefConstants.MOUTH, PlayerPrefConstants.NOSE, PlayerPrefConstants.SPECIAL, PlayerPrefConstants.SPECIAL2, PlayerPrefConstants.SPECIALPORTRAIT,
        PlayerPrefConstants.SHOW_GOLD_FRAME,
    ];

    public override string[] SpecificIntFields { get; } =
        [PlayerPrefConstants.SSO_TRY_CONNECT, PlayerPrefConstants.UNSAVED, PlayerPrefConstants.ORDER_NUMBER, PlayerPrefConstants.LOGINCOUNT];

    /// <summary>The slot for a new character: behind the first run of used ones.</summary>
    public int NextSaveSlot
    {
        get
        {
            int[] slots = GetCharacters().Select(c => c.SaveSlot).Order().ToArray();
            for (int i = 0; i < slots.Length && slots[i] >= 0; i++)
            {
                int candidate = slots[i] + 1;
                if (i + 1 < slots.Length && slots[i + 1] <= candidate) continue;
                if (!IsUsed(candidate)) return candidate;
                Log.Warning("Save slot was determined useable but is already used. Using fall back solution.");
                break;
            }
            for (int slot = 0; slot <= Math.Max(SLOTS_SEARCH_MIN, PeakSlot) + 1; slot++)
                if (!IsUsed(slot)) return slot;
            Log.Error("Couldn't determine a free save slot. This should never happen!!! Please fix.");
            return PeakSlot + SlotsAwayFromTrouble;
        }
    }

    public override IReadOnlyList<PlayerData> GetCharacters()
    {
        if (!playersLoaded) Load();
        return Characters;
    }

    /// <summary>Reads the store again when it is next asked.</summary>
    public void ResetPlayersLoaded() => playersLoaded = false;

    void Load()
    {
        playersLoaded = true;
        Characters = [];
        highestHiddenSlot = 0;
        foreach (int usedSlot in UsedSlots)
        {
            int slot = FollowOldLayout(usedSlot);
            if (LoadProfile(GetInt(PlayerPrefConstants.PLAYER_ID, slot), slot) is not { } player)
            {
                Log.Warning($"Could not load player with slotID {GetSlotID(slot)} even though save slot should exists.");
                continue;
            }
            if (!CanAddCharacter(player.Server))
            {
                highestHiddenSlot = Math.Max(highestHiddenSlot, slot);
                continue;
            }
            Characters.Add(player);
            if (player.PlayerOrderNumber == -1) SetOrderNumber(player, GetNextOrderNumber(dataAlreadyInList: true));
        }
        int highest = HighestSlot;
        Characters = [.. Characters.OrderBy(c => c.PlayerOrderNumber)];
        if (PeakSlot == highest) return;
        PeakSlot = highest;
        Preferences.Save();
    }

    /// <summary>There the slot only named the player's id, under which everything else lay. From now on that is the slot.</summary>
    static int FollowOldLayout(int slot)
    {
        int id = GetInt(PlayerPrefConstants.PLAYER_ID, slot);
        if (LoadProfile(id, slot) != null || id <= 0 || IsUsed(id) || LoadProfile(id, id) == null) return slot;
        SetInt(PlayerPrefConstants.PLAYER_ID, id, id);
        Preferences.Delete(PlayerPrefConstants.PLAYER_ID + GetSlotID(slot));
        return id;
    }

    /// <summary>Reads one slot; none when it lacks what makes a character.</summary>
    public static PlayerData? LoadProfile(int playerID, int saveSlot)
    {
        string server = GetText(PlayerPrefConstants.SERVER, saveSlot);
        string name = GetText(PlayerPrefConstants.PLAYER_NAME, saveSlot);
        if (playerID == 0 || server == "" || name == "") return null;
        var player = new PlayerData
        {
            PlayerID = playerID,
            Server = server,
            Name = name,
            SaveSlot = saveSlot,
            Password = ProtectedValue.GetPassword(PlayerPrefConstants.PASSWORD + GetSlotID(saveSlot)),
            SSO = GetText(PlayerPrefConstants.SSO, saveSlot),
            SSOTryConnect = GetInt(PlayerPrefConstants.SSO_TRY_CONNECT, saveSlot) == 1,
            Unsaved = GetInt(PlayerPrefConstants.UNSAVED, saveSlot) == 1,
            TempMail = GetText(PlayerPrefConstants.TEMPMAIL, saveSlot),
            PlayerOrderNumber = GetInt(PlayerPrefConstants.ORDER_NUMBER, saveSlot, -1),
        };
        ConvertFrame(saveSlot);
        foreach (var field in StoredField.Look.Concat(StoredField.DeviceOnly)) field.Load(player, GetSlotID(saveSlot));
        return player;
    }

    /// <summary>Older versions only knew whether the golden frame was shown.</summary>
    static void ConvertFrame(int saveSlot)
    {
        string oldKey = PlayerPrefConstants.SHOW_GOLD_FRAME + GetSlotID(saveSlot);
        if (!Preferences.Has(oldKey)) return;
        SetInt(PlayerPrefConstants.FRAME, saveSlot, Preferences.GetInt(oldKey) == 1 ? 1 : 0);
        Preferences.Delete(oldKey);
    }

    /// <summary>The order number of a character about to join the list, or of the last one in it.</summary>
    public int GetNextOrderNumber(bool dataAlreadyInList)
    {
        int before = Characters.Count - (dataAlreadyInList ? 2 : 1);
        return before < 0 ? 0 : Characters[before].PlayerOrderNumber + 1;
    }

    public bool HasStoredPlayers() => Characters.Count > 0 || UsedSlots.Length > 0;

    public bool HasPlayerOnGameWorld(string gameWorld) => Characters.Exists(c => c.Server == gameWorld);

    public PlayerData? GetPlayerOnGameWorld(string gameWorld) => Characters.Find(c => c.Server == gameWorld);

    public bool IsPlayerStored(string playerName, string server) => TryGetData(playerName, server, out _);

    public bool IsLocalPlayerStored(string name, string server) => TryGetData(name, server, out _);

    /// <summary>
    /// Keeps the character that is logged in. A new one needs a password or a sign-on method. An empty method clears the
    /// stored one, none leaves it; the mark of a guest is only ever set.
    /// </summary>
    public void SaveCurrentPlayer(string password, string email, string? sso, bool setUnsavedFlag, GameModel model, string? otherServerDomain, bool save)
    {
        var own = model.Players.Own;
        string server = string.IsNullOrEmpty(otherServerDomain) ? model.Server.CurrentServerDomain : otherServerDomain;
        bool isNew = !TryGetData(own.Name, server, out var player);
        if (isNew)
        {
            if ((password == "" && string.IsNullOrEmpty(sso)) || !CanBeSaved(own.Name, own.ID)) return;
            player = new() { PlayerID = (int)own.ID, SaveSlot = NextSaveSlot };
            Add(player);
        }
        player!.Name = own.Name;
        if (password != "") player.Password = password;
        if (server != "") player.Server = server;
        if (email != "") player.TempMail = email;
        if (sso != null) player.SSO = sso;
        if (setUnsavedFlag) player.Unsaved = true;
        UpdateCurrentPlayerData(player, model);
        player.Level = own.Level;
        SavePlayerAccountAndCharacterValues(player, save, new(isNew, password != "", server != "", email != "", sso != null, false, setUnsavedFlag));
    }

    /// <summary>Takes a character that comes from elsewhere, unless it is here already.</summary>
    public void ImportFromKestroStorage(PlayerData data, bool save)
    {
        if (IsPlayerStored(data.Name, data.Server) || !CanBeSaved(data.Name, data.PlayerID)) return;
        data.SaveSlot = NextSaveSlot;
        Add(data);
        SavePlayerAccountAndCharacterValues(data, save, new(true, true, true, false, data.SSO != "", false, false));
    }

    void Add(PlayerData player)
    {
        // Of somebody who was here before, a program that ended at the wrong moment may have left something.
        DeleteFromPrefs(GetSlotID(player.SaveSlot), save: false);
        PeakSlot = Math.Max(PeakSlot, player.SaveSlot);
        SetOrderNumber(player, GetNextOrderNumber(dataAlreadyInList: false));
        Characters.Add(player);
    }

    public static void SavePlayerAccountAndCharacterValues(PlayerData playerData, bool save, AccountDataSaveSettings saveSettings)
    {
        if (!CanBeSaved(playerData.Name, playerData.PlayerID)) return;
        int slot = playerData.SaveSlot;
        SetText(PlayerPrefConstants.PLAYER_NAME, slot, playerData.Name);
        if (saveSettings.SetPlayerID) SetInt(PlayerPrefConstants.PLAYER_ID, slot, playerData.PlayerID);
        if (saveSettings.SavePassword) ProtectedValue.Set(PlayerPrefConstants.PASSWORD + GetSlotID(slot), playerData.Password);
        if (saveSettings.SaveServer) SetText(PlayerPrefConstants.SERVER, slot, playerData.Server);
        if (saveSettings.SaveTempMail) SetText(PlayerPrefConstants.TEMPMAIL, slot, playerData.TempMail);
        if (saveSettings.SaveSSO) SetText(PlayerPrefConstants.SSO, slot, playerData.SSO);
        if (saveSettings.SaveSSOTryConnect) SetInt(PlayerPrefConstants.SSO_TRY_CONNECT, slot, playerData.SSOTryConnect ? 1 : 0);
        if (saveSettings.SaveSetUnsavedFlag) SetInt(PlayerPrefConstants.UNSAVED, slot, playerData.Unsaved ? 1 : 0);
        foreach (var field in StoredField.Look) field.Save(playerData, GetSlotID(slot));
        if (save) Preferences.Save();
    }

    /// <summary>Without name and id a slot would be in use and hold nobody.</summary>
    static bool CanBeSaved(string name, long playerID)
    {
        if (name != "" && playerID != 0) return true;
        Log.Error($"Invalid {(name == "" ? "empty player name" : "player id '0'")} as this would cause problems later on. Data will not be saved.");
        return false;
    }

    /// <summary>-1 for a character that is not stored. Slots that the list leaves out are searched as well.</summary>
    public int GetPlayerSaveSlot(string playerName, string server)
    {
        if (TryGetData(playerName, server, out var player)) return player.SaveSlot;
        Log.Warning("Player not cached - Fallback to old solution. Expected during import of new local characters.");
        return UsedSlots.Append(-1)
            .First(slot => slot < 0 || (GetText(PlayerPrefConstants.PLAYER_NAME, slot) == playerName && GetText(PlayerPrefConstants.SERVER, slot) == server));
    }

    public void DeleteProfile(string playerName, string server) => DeleteProfile(GetPlayerSaveSlot(playerName, server), save: true);

    public void DeleteProfile(int saveSlot, bool save)
    {
        if (saveSlot < 0) return;
        GetCharacters();
        DeleteFromPrefs(GetSlotID(saveSlot), save);
        Characters.RemoveAll(c => c.SaveSlot == saveSlot || c.SaveSlot == -1);
        int highest = HighestSlot;
        if (highest < PeakSlot) PeakSlot = highest;
    }

    public override void MovePlayers(IReadOnlyList<PlayerData> orderedList)
    {
        Characters = [.. orderedList];
        for (int i = 0; i < Characters.Count; i++) SetOrderNumber(Characters[i], i);
        Preferences.Save();
    }

    /// <summary>Moves one character; those it passes get new numbers.</summary>
    public void MovePlayer(int originalIndex, int newIndex)
    {
        var player = Characters[originalIndex];
        Characters.RemoveAt(originalIndex);
        Characters.Insert(newIndex, player);
        int first = Math.Min(originalIndex, newIndex);
        int last = Math.Max(originalIndex, newIndex);
        int number = first == 0 ? 0 : Characters[first - 1].PlayerOrderNumber + 1;
        for (int i = first; i <= last; i++) SetOrderNumber(Characters[i], number++);
        Preferences.Save();
    }

    public override bool TryGetSlotID(string playerName, string server, out string slotID) => (slotID = GetSlotID(GetPlayerSaveSlot(playerName, server))) != "";

    public override string GetSlotID(PlayerData playerData) => GetSlotID(playerData.SaveSlot);

    public static string GetSlotID(int slot) => slot < 0 ? "" : slot.ToString(CultureInfo.InvariantCulture) + KeySuffix;

    /// <summary>From now on the character signs in with its password.</summary>
    public void RemoveSsoPrefs(string playerName, string server)
    {
        if (TryGetData(playerName, server, out var player))
        {
            player.SSOTryConnect = false;
            player.SSO = "";
        }
        if (!TryGetSlotID(playerName, server, out string? slotID)) return;
        Preferences.Delete(PlayerPrefConstants.SSO_TRY_CONNECT + slotID);
        Preferences.Delete(PlayerPrefConstants.SSO + slotID);
        Preferences.Save();
    }

    static void SetOrderNumber(PlayerData player, int number) => SetInt(PlayerPrefConstants.ORDER_NUMBER, player.SaveSlot, player.PlayerOrderNumber = number);

    /// <summary>-1 for every key that does not tell of a slot in use.</summary>
    static int ToUsedSlot(string key) => key.HasPrefix(PlayerPrefConstants.PLAYER_ID)
        && int.TryParse(key.AsSpan(PlayerPrefConstants.PLAYER_ID.Length), NumberStyles.None, CultureInfo.InvariantCulture, out int slot)
        && slot < int.MaxValue ? slot : -1;

    static bool IsUsed(int slot) => Preferences.Has(PlayerPrefConstants.PLAYER_ID + GetSlotID(slot));
    static int GetInt(string field, int slot, int otherwise = 0) => Preferences.GetInt(field + GetSlotID(slot), otherwise);
    static string GetText(string field, int slot) => Preferences.GetText(field + GetSlotID(slot));
    static void SetInt(string field, int slot, int value) => Preferences.SetInt(field + GetSlotID(slot), value);
    static void SetText(string field, int slot, string value) => Preferences.SetText(field + GetSlotID(slot), value);

    public static new void Forget() => peakSlot = -1;
}
