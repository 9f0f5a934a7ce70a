namespace KestroGames.Varnquist.Sso;

/// <summary>The names under which a character's values are stored, each followed by the character's slot.</summary>
public static class PlayerPrefConstants
{
    public const string PLAYER_ID = "playerID";
    public const string PLAYER_NAME = "playerName";
    public const string PASSWORD = "password";
    public const string SERVER = "server";
    public const string SSO = "sso";
    public const string SSO_TRY_CONNECT = "ssoTryConnect";
    public const string UNSAVED = "unsaved";
    public const string TEMPMAIL = "tempmail";
    public const string GENDER = "gender";
    public const string RACE = "race";
    public const string CLASS = "class";
    public const string BEARD = "beard";
    public const string BROWS = "brows";
    public const string EARS = "ears";
    public const string EYES = "eyes";
    public const string HAIR = "hair";
    public const string HAIR_COLOR = "hairColor";
    public const string MOUTH = "mouth";
    public const string NOSE = "nose";
    public const string SPECIAL = "special";
    public const string SPECIAL2 = "specialTwo";
    public const string SPECIALPORTRAIT = "specialPortrait";
    public const string FRAME = "frame";
    public const string LOGINCOUNT = "logincount";
    public const string ORDER_NUMBER = "orderNumber";
    public const string LEVEL = "level";
    public const string CID = "cid";
    public const string IDLE_MULTIPLIER = "idleMultiplier";
    public const string STARTERPACK_SEEN = "starterpackSeen";
    public const string MERCHANT_SEEN = "merchantSeen";
    public const string LAST_LOGIN_TIMESTAMP = "lastLoginTS";
    public const string ACTION_TIMESTAMP = "actionTS";
    public const string ACTION_TYPE = "actionType";

    /// <summary>Written by older versions only, like <see cref="CHARACTER"/>.</summary>
    public const string SHOW_GOLD_FRAME = "showGoldFrame";

    public const string CHARACTER = "character";

    /// <summary>The highest slot in use; stands for itself, without a slot.</summary>
    public const string PEAK_SLOT = "peakSlot";
}
