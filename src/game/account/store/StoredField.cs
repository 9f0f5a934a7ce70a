namespace KestroGames.Varnquist.Sso;

/// <summary>A number of a character, both in its record and under its key.</summary>
sealed record StoredField(string Key, Func<PlayerData, int> Get, Action<PlayerData, int> Set)
{
    public static readonly StoredField Level = new(PlayerPrefConstants.LEVEL, p => p.Level, (p, v) => p.Level = v);
    public static readonly StoredField IdleMultiplier = new(PlayerPrefConstants.IDLE_MULTIPLIER, p => p.IdleMultiplier, (p, v) => p.IdleMultiplier = v);
    public static readonly StoredField StarterPackSeen = new(PlayerPrefConstants.STARTERPACK_SEEN, p => p.StarterPackSeen, (p, v) => p.StarterPackSeen = v);
    public static readonly StoredField MerchantSeen = new(PlayerPrefConstants.MERCHANT_SEEN, p => p.MerchantSeen, (p, v) => p.MerchantSeen = v);
    public static readonly StoredField LastLogin = new(PlayerPrefConstants.LAST_LOGIN_TIMESTAMP, p => p.LastLoginTimestamp, (p, v) => p.LastLoginTimestamp = v);
    public static readonly StoredField ActionEnd = new(PlayerPrefConstants.ACTION_TIMESTAMP, p => p.ActionTimestamp, (p, v) => p.ActionTimestamp = v);
    public static readonly StoredField ActionType = new(PlayerPrefConstants.ACTION_TYPE, p => (int)p.ActionType, (p, v) => p.ActionType = (PlayerAction)v);

    /// <summary>What the server tells at every login.</summary>
    public static readonly StoredField[] Look =
    [
        new(PlayerPrefConstants.GENDER, p => p.Gender, (p, v) => p.Gender = v),
        new(PlayerPrefConstants.RACE, p => p.Race, (p, v) => p.Race = v),
        new(PlayerPrefConstants.CLASS, p => p.Class, (p, v) => p.Class = v),
        new(PlayerPrefConstants.BEARD, p => p.Beard, (p, v) => p.Beard = v),
        new(PlayerPrefConstants.BROWS, p => p.Brows, (p, v) => p.Brows = v),
        new(PlayerPrefConstants.EARS, p => p.Ears, (p, v) => p.Ears = v),
        new(PlayerPrefConstants.EYES, p => p.Eyes, (p, v) => p.Eyes = v),
        new(PlayerPrefConstants.HAIR, p => p.Hair, (p, v) => p.Hair = v),
        new(PlayerPrefConstants.HAIR_COLOR, p => p.HairColor, (p, v) => p.HairColor = v),
        new(PlayerPrefConstants.MOUTH, p => p.Mouth, (p, v) => p.Mouth = v),
        new(PlayerPrefConstants.NOSE, p => p.Nose, (p, v) => p.Nose = v),
        new(PlayerPrefConstants.SPECIAL, p => p.Special, (p, v) => p.Special = v),
        new(PlayerPrefConstants.SPECIAL2, p => p.Special2, (p, v) => p.Special2 = v),
        new(PlayerPrefConstants.SPECIALPORTRAIT, p => p.SpecialPortrait, (p, v) => p.SpecialPortrait = v),
        new(PlayerPrefConstants.FRAME, p => p.Frame, (p, v) => p.Frame = v),
        Level,
        new(PlayerPrefConstants.LOGINCOUNT, p => p.LoginCount, (p, v) => p.LoginCount = v),
    ];

    /// <summary>What only this device knows.</summary>
    public static readonly StoredField[] DeviceOnly = [IdleMultiplier, StarterPackSeen, MerchantSeen, LastLogin, ActionEnd, ActionType];

    public void Load(PlayerData player, string slotID) => Set(player, Preferences.GetInt(Key + slotID));

    public void Save(PlayerData player, string slotID) => Preferences.SetInt(Key + slotID, Get(player));
}
