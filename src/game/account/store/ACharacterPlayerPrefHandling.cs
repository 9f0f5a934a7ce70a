namespace KestroGames.Varnquist.Sso;

/// <summary>A list of stored characters, and their values under keys that end in each character's slot.</summary>
public abstract class ACharacterPlayerPrefHandling
{
    public const string LAST_SESSION_PLAYER = "ls_player";
    public const string LAST_SESSION_SERVER = "ls_server";

    protected bool playersLoaded;

    /// <summary>The character that is logged in.</summary>
    public static PlayerData? CurrentCharacterData { get; set; }

    public static string LastSessionPlayer
    {
        get => Preferences.GetText(LAST_SESSION_PLAYER + PlayerPrefHandling.KeySuffix);
        set => Preferences.SetText(LAST_SESSION_PLAYER + PlayerPrefHandling.KeySuffix, value);
    }

    public static string LastSessionServer
    {
        get => Preferences.GetText(LAST_SESSION_SERVER + PlayerPrefHandling.KeySuffix);
        set => Preferences.SetText(LAST_SESSION_SERVER + PlayerPrefHandling.KeySuffix, value);
    }

    public static string[] SharedStringFields { get; } = [PlayerPrefConstants.CID];

    public static string[] SharedIntFields { get; } =
    [
        PlayerPrefConstants.LEVEL, PlayerPrefConstants.IDLE_MULTIPLIER, PlayerPrefConstants.STARTERPACK_SEEN, PlayerPrefConstants.MERCHANT_SEEN,
        PlayerPrefConstants.LAST_LOGIN_TIMESTAMP, PlayerPrefConstants.ACTION_TIMESTAMP, PlayerPrefConstants.ACTION_TYPE,
    ];

    public abstract string[] SpecificStringFields { get; }
    public abstract string[] SpecificIntFields { get; }
    public IEnumerable<string> StringFields => SharedStringFields.Union(SpecificStringFields);
    public IEnumerable<string> IntFields => SharedIntFields.Union(SpecificIntFields);

    protected List<PlayerData> Characters { get; set; } = [];

    public abstract IReadOnlyList<PlayerData> GetCharacters();

    /// <summary>Takes a new order, which becomes the list.</summary>
    public abstract void MovePlayers(IReadOnlyList<PlayerData> orderedList);

    public abstract bool TryGetSlotID(string playerName, string server, out string slotID);

    /// <summary>What the keys of a character end in; empty for one that has no place.</summary>
    public abstract string GetSlotID(PlayerData playerData);

    public bool TryGetData(string playerName, string server, [NotNullWhen(true)] out PlayerData? characterData) =>
        (characterData = GetCharacters().FirstOrDefault(c => c.Name == playerName && c.Server == server)) != null;

    /// <summary>A secret is gone from the disk at once, so it goes last: whenever the program ends, no character is left there without its password.</summary>
    public void DeleteFromPrefs(string slotID, bool save)
    {
        string[] keys = [.. StringFields.Union(IntFields).Select(field => field + slotID)];
        foreach (string key in keys) Preferences.Delete(key);
        string[] secrets = [.. keys.Where(Secrets.Has)];
        if (save || secrets.Length > 0) Preferences.Save();
        foreach (string key in secrets) Secrets.Delete(key);
    }

    /// <summary>Takes the look of the character that is playing, which from now on is this one.</summary>
    public static void UpdateCurrentPlayerData(PlayerData playerData, GameModel model)
    {
        var own = model.Players.Own;
        var face = own.Character.Portrait;
        playerData.Gender = (int)own.Character.Gender;
        playerData.Race = (int)own.Character.Race;
        playerData.Class = (int)own.Class;
        playerData.Beard = face.Beard;
        playerData.Brows = face.Brows;
        playerData.Ears = face.Ears;
        playerData.Eyes = face.Eyes;
        playerData.Hair = face.Hair;
        playerData.HairColor = face.HairColor;
        playerData.Mouth = face.Mouth;
        playerData.Nose = face.Nose;
        playerData.Special = face.Special;
        playerData.Special2 = face.Special2;
        playerData.SpecialPortrait = face.SpecialPortrait;
        playerData.Frame = (int)own.ActiveFrame;
        playerData.LoginCount = (int)model.Server.LoginCount;
        CurrentCharacterData = playerData;
    }

    /// <summary>Some builds take characters only from certain worlds.</summary>
    public static bool CanAddCharacter(string worldDomain) =>
        Config is { limit_chars_to_worlds: var limited } config && (!limited || config.GameWorldIDs.ContainsKey(worldDomain));

    public static bool CanAddCharacter(int worldID) =>
        Config is { limit_chars_to_worlds: var limited } config && (!limited || worldID == config.initial_server_id);

    static Config? Config => GameModelManager.CurrentGameModel.Config;

    public static void Forget() => CurrentCharacterData = null;
}
