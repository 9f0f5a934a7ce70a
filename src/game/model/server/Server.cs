namespace KestroGames.Varnquist.Models;

/// <summary>The current game world and the session with it. Every timer of the model compares server seconds with
/// <see cref="EstimatedServerTime"/>.</summary>
public sealed class Server(GameModel root) : AModel<GameModel>(root)
{
    const int FirstHourOfDay = 6;
    const int FirstHourOfNight = 18;

    ServerParams lastServer;
    ServerParams tempServer;
    string currentServerDomain = "";
    string oldServerDomain = "";
    string oldCountryCode = "";
    long lastTimeStamp;
    TimeSpan? zone;
    bool isDaytimeOverridden;
    Daytime daytimeOverride;

    /// <summary>Key of requests while the session has none of its own.</summary>
    public static byte[] AesDefaultKey => BuildSettings.RequestKey;

    public static byte[] AesDefaultIV => BuildSettings.RequestIV;

    public long Version { get; set; }
    public string VQHomeID { get; set; } = "";
    public string VQHomeURL { get; set; } = "";
    public long ShopVersion { get; set; }

    /// <summary>Waits may be skipped by watching a video.</summary>
    public bool SkipAllowVideo { get; set; }

    /// <summary>The character's id before a merge of worlds.</summary>
    public short OldID { get; set; }

    public string LanguageSet { get; set; } = "";
    public Dictionary<int, string> LanguageCodeMapping { get; set; } = [];
    public EmailValidationState EmailValid { get; set; }
    public long EmailValidDate { get; set; }
    public long[] LastLoginIP { get; set; } = [];
    public long EmailValidIP { get; set; }
    public ValidationState SSOValidated { get; set; }
    public bool VQAccountConnected { get; set; }
    public long SSOValidatedDate { get; set; }
    public long PaymentID { get; set; }
    public long LastActionDate { get; set; }
    public long RegistrationDate { get; set; }
    public long RegistrationIP { get; set; }
    public long LockDescription { get; set; }
    public long LockDuration { get; set; }
    public long LockStatus { get; set; }
    public string Country { get; set; } = "";
    public Region Region { get; set; }
    public long PreRegistrationTime { get; set; }
    public long ServerStartTime { get; set; }
    public string ServerTimezone { get; set; } = "";
    public long LoginCount { get; set; }
    public string SessionID { get; set; } = "";

    /// <summary>The server node that gave the last answer.</summary>
    public string CurrentGSNode { get; set; } = "";

    public string CurrentWorldISO { get; set; } = "";
    public string CurrentWorldCountryTextID { get; set; } = "";
    public string CurrentWorldName { get; set; } = "";
    public string CurrentWorldNameShort { get; set; } = "";
    public string CurrentWorldNameHallOfFame { get; set; } = "";

    /// <summary>A character is logged in.</summary>
    public bool IsConnected { get; set; }

    public string CryptoIDString { get; set; } = "";

    /// <summary>The session's key; empty while the built-in one is used.</summary>
    public byte[] CryptoKey { get; set; } = [];

    /// <summary>Requests sent in this session.</summary>
    public int RequestCount { get; set; }

    public string CurrentCountry { get; private set; } = "";
    public bool IsDev { get; private set; }
    public bool IsTest { get; private set; }
    public bool IsPublicBeta { get; private set; }
    public bool IsLive { get; private set; }

    /// <summary>The current world's host name.</summary>
    public string CurrentServerDomain
    {
        get => currentServerDomain;
        set
        {
            currentServerDomain = value;
            CurrentCountry = GetCountryCode(value);
            IsDev = value.Contains("dev", StringComparison.Ordinal);
            IsTest = value.Contains("test", StringComparison.Ordinal);
            IsPublicBeta = value.Contains("beta", StringComparison.Ordinal);
            IsLive = !IsDev && !IsTest;
        }
    }

    /// <summary>A world as identities name it: empty for the current one.</summary>
    public string GetOtherWorld(string? domain) => string.IsNullOrEmpty(domain) || domain == CurrentServerDomain ? "" : domain;

    public string GetOtherWorld(ServerDomainProvider? provider) => GetOtherWorld(provider?.GetServerDomain());

    public void SetCurrentServerDomain(string domain)
    {
        CurrentServerDomain = domain;
        Changed();
    }

    /// <summary>A temporary world was named and is not the current one.</summary>
    public bool UseTempValues => IsOtherWorld(tempServer);

    /// <summary>Goes to another world and keeps the way back.</summary>
    public void SetTempServerValues(ServerParams server)
    {
        lastServer = new(CryptoKey, SessionID, CryptoIDString, CurrentServerDomain);
        tempServer = server;
        Take(server);
    }

    /// <summary>Goes to the temporary world, if there is one and this is another.</summary>
    public void VisitTempServer()
    {
        if (UseTempValues) SetTempServerValues(tempServer);
    }

    public void RemoveTempServer()
    {
        tempServer = default;
        Changed();
    }

    public void RestoreLastServerValues()
    {
        if (!IsOtherWorld(lastServer)) return;
        Take(lastServer);
        lastServer = default;
    }

    /// <summary>Remembers the world that was chosen before it was merged into another.</summary>
    public void SetOldGameWorldInfos(string oldDomain)
    {
        oldServerDomain = oldDomain;
        oldCountryCode = GetCountryCode(oldDomain);
    }

    public void ClearOldGameWorldInfos() => oldServerDomain = oldCountryCode = "";

    public string GetServerDomainWithMergeCheck(bool returnEmpty) =>
        oldServerDomain != "" ? oldServerDomain : returnEmpty ? "" : CurrentServerDomain;

    public string GetCountryCodeWithMergeCheck() => oldCountryCode != "" ? oldCountryCode : CurrentCountry;

    public void SetCurrentWorldNameValues(string isoCode, string localizedName, string shortName, string countryTextID, string hallOfFameName)
    {
        CurrentWorldISO = isoCode;
        CurrentWorldName = localizedName;
        CurrentWorldNameShort = shortName;
        CurrentWorldCountryTextID = countryTextID;
        CurrentWorldNameHallOfFame = hallOfFameName;
    }

    /// <summary>The last time the server told. It sets the estimate of the server's clock.</summary>
    public long LastTimeStamp
    {
        get => lastTimeStamp;
        set
        {
            lastTimeStamp = value;
            zone = TimeZoneInfo.Local.GetUtcOffset(Clock.Utc);
            ServerTimeDelta = DeviceTime - value;
        }
    }

    /// <summary>Device seconds minus server seconds; takes in the time zone as well.</summary>
    public double ServerTimeDelta { get; private set; }

    /// <summary>Seconds since 1970 on the server's clock.</summary>
    public double EstimatedServerTime => DeviceTime - ServerTimeDelta;

    /// <summary>Local seconds, in the zone of the last time stamp: the server's clock does not jump when summer time begins here.</summary>
    double DeviceTime => DateTimeToUnixTimestamp(Clock.Utc + (zone ?? TimeZoneInfo.Local.GetUtcOffset(Clock.Utc)));

    /// <summary>Whether it is now between two server times, which both have been told; both ends count.</summary>
    public bool IsBetween(long start, long end) => start != 0 && end != 0 && EstimatedServerTime is var now && start <= now && now <= end;

    public DateTime EstimatedServerDateTime => UnixTimeStampToDateTime(EstimatedServerTime);

    public static double DateTimeToUnixTimestamp(DateTime dateTime) => UnixTimestamp.Of(dateTime);

    public static DateTime UnixTimeStampToDateTime(double seconds) => UnixTimestamp.ToDateTime(seconds);

    /// <summary>A time of the server's clock as the player's own clock shows it.</summary>
    public DateTime ToLocalDateTime(double serverSeconds) => UnixTimeStampToDateTime(serverSeconds + ServerTimeDelta);

    /// <summary>The world takes registrations but has not opened.</summary>
    public bool IsPreLaunch
    {
        get
        {
            if (PreRegistrationTime <= 0 || ServerStartTime <= 0) return false;
            long now = (long)EstimatedServerTime;
            return PreRegistrationTime <= now && now < ServerStartTime;
        }
    }

    public bool AllowsGameplay => !IsPreLaunch;

    public int SecondsTillServerStart => (int)Math.Clamp(ServerStartTime - EstimatedServerTime, 0, int.MaxValue);

    public Daytime DaytimeOverride
    {
        get => daytimeOverride;
        set
        {
            daytimeOverride = value;
            isDaytimeOverridden = true;
            Changed();
        }
    }

    /// <param name="eventOverride">Whether it is always night at Halloween.</param>
    public Daytime GetDaytime(bool eventOverride)
    {
        if (isDaytimeOverridden) return daytimeOverride;
        if (eventOverride && Root.Tavern.SpecialEvent == SpecialEvent.Halloween) return Daytime.Night;
        return EstimatedServerDateTime.Hour is >= FirstHourOfDay and < FirstHourOfNight ? Daytime.Day : Daytime.Night;
    }

    /// <summary>The server's number of a language; 0 for one that it does not know.</summary>
    public int GetLanguageIntCode(string code) => LanguageCodeMapping.FirstOrDefault(l => l.Value == code).Key;

    public override void ResetModel()
    {
        ShopVersion = 0;
        SkipAllowVideo = false;
        OldID = 0;
        LanguageSet = "";
        LanguageCodeMapping = [];
        EmailValid = EmailValidationState.NotValidated;
        LastLoginIP = [];
        SSOValidated = ValidationState.Default;
        VQAccountConnected = false;
        EmailValidDate = EmailValidIP = SSOValidatedDate = PaymentID = LastActionDate = 0;
        RegistrationDate = RegistrationIP = LockDescription = LockDuration = LockStatus = 0;
        PreRegistrationTime = ServerStartTime = LoginCount = lastTimeStamp = 0;
        Region = Region.None;
        SessionID = CurrentGSNode = CryptoIDString = "";
        SetCurrentWorldNameValues("", "", "", "", "");
        IsConnected = false;
        CryptoKey = [];
        RequestCount = 0;
    }

    static string GetCountryCode(string domain)
    {
        if (domain.StartsWith('w')) return "00";
        if (domain.StartsWith('f') || domain.Contains(BuildSettings.FusionWorldLabel, StringComparison.Ordinal)) return "fu";
        if (domain.HasPrefix("am")) return "am";
        return domain[(domain.LastIndexOf('.') + 1)..];
    }

    bool IsOtherWorld(ServerParams server) => !string.IsNullOrEmpty(server.ServerDomain) && server.ServerDomain != CurrentServerDomain;

    void Take(ServerParams server)
    {
        CryptoKey = server.CryptoKey ?? [];
        SessionID = server.SessionID ?? "";
        CryptoIDString = server.CryptoIDString ?? "";
        CurrentServerDomain = server.ServerDomain ?? "";
    }
}
