/*
 * Keeps the account's characters in the inherited Characters list and fits them to what the
 * service reports. Init drives this: it drops characters the account no longer holds, then finds,
 * takes over from the device or creates the others, sorts them and sets playersLoaded. Values
 * stored on the device have keys that end in the account's character ID, which serves here as the
 * slot ID. Reset empties the list but leaves the preferences alone, so Init has to run again
 * before the characters count as known.
 */
namespace KestroGames.Varnquist.Sso;

/// <summary>The characters of the account that is signed in. The account service keeps them; the device adds what only it knows.</summary>
public sealed class VQAccountCharacterPlayerPrefHandling : ACharacterPlayerPrefHandling
{
    /// <summary>The account's characters are known.</summary>
    public bool Initialized => playersLoaded;

    public override string[] SpecificStringFields { get; } = [PlayerPrefConstants.CHARACTER];
    public override string[] SpecificIntFields { get; } = [];

    public override IReadOnlyList<PlayerData> GetCharacters()
    {
        // Asking too early is only logged; the caller still gets the list as it stands, which is
        // empty after a Reset.
        if (!Initialized) Log.Info("The account's characters are asked for before they are known");
        return Characters;
    }

    /// <summary>Follows the account's list. Characters of the device that the account now holds are taken over.</summary>
    public void Init(IReadOnlyList<VQAccountCharacter> characters)
    {
        // Characters that left the account go first, so the loop below only has to find or add.
        Characters.RemoveAll(known => !characters.Any(c => c.id == known.VQAccountCharacterID));
        foreach (var character in characters)
        {
            if (!CanAddCharacter(character.server_id)) continue;
            // A character already in the list keeps its object. Otherwise one of the device with
            // the same name and server is preferred to a new one, because it brings its local
            // values along.
            if (!TryGetData(character.id, out var player)) player = TakeOver(character) ?? AddWithDeviceValues(character);
            player.PlayerOrderNumber = character.order;
        }
        Characters = [.. Characters.OrderBy(c => c.PlayerOrderNumber)];
        // Set last, so that Initialized turns true only once the list is complete and sorted.
        playersLoaded = true;
    }

    public bool TryGetData(string vqAccountCharacterId, [NotNullWhen(true)] out PlayerData? characterData) =>
        (characterData = Characters.Find(c => c.VQAccountCharacterID == vqAccountCharacterId)) != null;

    PlayerData? TakeOver(VQAccountCharacter character)
    {
        if (!PlayerPrefHandling.Local.TryGetData(character.name, Config.GetWorldDomain(character.server_id), out var player)) return null;
        TakeOver(player, character.id);
        ReadState(player, character);
        return player;
    }

    /// <summary>Makes a character of the device one of the account. The device forgets it in the same writing that keeps it here.</summary>
    public void TakeOver(PlayerData player, string vqAccountCharacterID)
    {
        var device = PlayerPrefHandling.Local;
        // The slot has to be read now, because ImportFromLocal sets SaveSlot to -1 and
        // DeleteProfile still needs the old number.
        int slot = player.SaveSlot;
        // Not saved here: the deletion in the next step saves both changes together.
        ImportFromLocal(player, vqAccountCharacterID, Preferences.GetText(PlayerPrefConstants.CID + device.GetSlotID(player)), save: false);
        device.DeleteProfile(slot, save: true);
    }

    PlayerData AddWithDeviceValues(VQAccountCharacter character)
    {
        var player = AddNewRuntimeData(character);
        foreach (var field in StoredField.DeviceOnly) field.Load(player, character.id);
        string look = PlayerPrefConstants.CHARACTER + character.id;
        // The look stored on the device only fills in when the service sent no race. Otherwise the
        // values of the service stand.
        if (player.Race != 0 || !Preferences.Has(look)) return player;
        player.ExtractCharacterValues(Preferences.GetText(look));
        player.Level = Preferences.GetInt(PlayerPrefConstants.LEVEL + character.id);
        player.Frame = Preferences.GetInt(PlayerPrefConstants.SHOW_GOLD_FRAME + character.id);
        return player;
    }

    public PlayerData ImportFromLocal(PlayerData data, string vqAccountCharacterID, string cid, bool save)
    {
        data.VQAccountCharacterID = vqAccountCharacterID;
        // The sign-in values of the device are emptied, since the character is now reached through
        // the account.
        data.Password = data.SSO = data.TempMail = "";
        data.SSOTryConnect = data.Unsaved = false;
        data.SaveSlot = -1;
        // Counted before the character is added, so it goes last: with three known characters it
        // gets number 3. Init then replaces this by the order of the service.
        data.PlayerOrderNumber = Characters.Count;
        Characters.Add(data);
        if (cid != "") Preferences.SetText(PlayerPrefConstants.CID + vqAccountCharacterID, cid);
        foreach (var field in StoredField.DeviceOnly) field.Save(data, vqAccountCharacterID);
        if (save) Preferences.Save();
        return data;
    }

    /// <summary>
    /// Adds without looking for a character of the same ID, so callers check with TryGetData first,
    /// as Init does.
    /// </summary>
    public PlayerData AddNewRuntimeData(VQAccountCharacter character)
    {
        var player = new PlayerData
        {
            Name = character.name,
            Server = Config.GetWorldDomain(character.server_id),
            VQAccountCharacterID = character.id,
            PlayerOrderNumber = character.order,
            Level = character.level,
            Class = character.char_class,
            Gender = character.gender,
            Race = character.race,
            Frame = character.active_frame,
        };
        ReadState(player, character);
        // A part that is no number becomes 0 instead of being dropped, so the later values keep
        // their positions: "3,x,7" gives 3, 0, 7.
        if (character.facedata != "")
            player.SetFaceDataFromFlashArray(
            [
                .. character.facedata.Split(',').Select(part => int.TryParse(part, CultureInfo.InvariantCulture, out int value) ? value : 0)
            ]);
        Characters.Add(player);
        return player;
    }

    static void ReadState(PlayerData player, VQAccountCharacter character)
    {
        player.CharacterDeleteAt = character.delete_at;
        player.VacationUntil = character.vacation_till;
        player.IsFavorite = character.is_favorite == 1;
    }

    /// <summary>Drops what older versions stored and the account service now tells.</summary>
    public void DeleteDeprecatedData(string slotID)
    {
        // These are the keys that AddWithDeviceValues falls back to. The method does not save the
        // preferences itself.
        foreach (string field in (string[])[PlayerPrefConstants.CHARACTER, PlayerPrefConstants.LEVEL, PlayerPrefConstants.SHOW_GOLD_FRAME])
            Preferences.Delete(field + slotID);
    }

    public void Reset()
    {
        playersLoaded = false;
        Characters.Clear();
    }

    public void DeleteProfile(string vqAccountCharacterID, bool save)
    {
        DeleteFromPrefs(vqAccountCharacterID, save);
        Characters.RemoveAll(c => c.VQAccountCharacterID == vqAccountCharacterID);
    }

    /// <param name="data">None for the one of the character that is playing.</param>
    public void UpdatePlayerData(GameModel model, PlayerData? data)
    {
        // Without data the playing character is looked up by name and server. If it is not in the
        // list, nothing is stored.
        if (data == null && !TryGetData(model.Players.Own.Name, model.Server.CurrentServerDomain, out data))
        {
            Log.Error($"Can not save current player. No data does not exist for {model.Players.Own.Name} "
                + $"on server {model.Server.CurrentServerDomain}. Please call AddNewRuntimeData first.");
            return;
        }
        UpdateCurrentPlayerData(data, model);
    }

    public override void MovePlayers(IReadOnlyList<PlayerData> orderedList)
    {
        // The list becomes exactly what is passed in, numbered from 0, so a character left out of
        // it is gone from the list.
        Characters = [.. orderedList];
        for (int i = 0; i < Characters.Count; i++) Characters[i].PlayerOrderNumber = i;
    }

    /// <summary>Tells the account service the order and the favourites that the player chose.</summary>
    public void UpdateCharacterSorting(IReadOnlyList<PlayerData> newOrderedData, Action? onVqAccountSortSuccess, Action? onVqAccountFailure)
    {
        if (!SsoManager.CurrentVQAccount.IsLoggedIn) return;
        // Only characters that are tied to the account and still in this list are sent.
        PlayerData[] order = [.. newOrderedData.Where(c => c.ConnectedToVQAccount && TryGetData(c.VQAccountCharacterID, out _))];
        VQAccountRequest.SortCharacters([.. order.Select(c => c.VQAccountCharacterID)],
            [.. order.Where(c => c.IsFavorite).Select(c => c.VQAccountCharacterID)], () =>
        {
            // The local order changes only after the service has accepted it; a failure leaves the
            // list as it was.
            MovePlayers(order);
            onVqAccountSortSuccess?.Invoke();
        }, onVqAccountFailure);
    }

    public override bool TryGetSlotID(string playerName, string server, out string slotID) =>
        (slotID = TryGetData(playerName, server, out var player) ? player.VQAccountCharacterID : "") != "";

    public override string GetSlotID(PlayerData playerData) => playerData.VQAccountCharacterID;
}
