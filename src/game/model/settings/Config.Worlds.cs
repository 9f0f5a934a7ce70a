using System.Collections.Frozen;

namespace KestroGames.Varnquist.Models;

public sealed partial class Config
{
    public const int DAY_AS_SECONDS = 86_400;
    public const string WORLDS_MERGED = "fu";
    public const string WORLDS_Int = "00";
    public const string WORLDS_EU = "eu";
    public const string WORLDS_AM = "am";
    public const string WORLDS_DEV = "dev";
    public const string PREF_LAST_SEEN_PRE_REG = "lastSeenPreReg";

    const string PreRegister = "pre";

    /// <summary>Codes that have a list of their own; worlds of any other code are international.</summary>
    static readonly string[] categories =
    [
        WORLDS_DEV, WORLDS_Int, WORLDS_EU, WORLDS_AM, WORLDS_MERGED, "ae", "br", "ca", "cl", "cz", "de", "dk", "es", "fr", "gb", "gr", "hu", "in", "it", "jp",
        "mx", "nl", "pl", "pt", "ro", "ru", "se", "sk", "tr", "us",
    ];

    static readonly FrozenSet<string> americasCountryCodes = (
        "AG AI AR AW BB BL BM BO BR BS BZ CA CL CO CR CU CW DM DO EC GD GF GL GP GT GY HN HT "
        + "JM KN KY LC MF MQ MS MX NI PA PE PM PR PY SR SV SX TC TT US UY VC VE VG VI")
        .Split(' ').ToFrozenSet();

    readonly Dictionary<string, List<GameWorld>> worldsByCategory = categories.ToDictionary(c => c, _ => new List<GameWorld>());
    readonly Dictionary<string, List<GameWorld>> fusedWorlds = [];

    /// <summary>Whether this device has seen a player before, and whether the player has a character on a world. The account tells.</summary>
    public static Func<bool> KnowsPlayer { get; set; } = () => false;

    public static Func<GameWorld, bool> HasCharacterOn { get; set; } = _ => false;

    public List<GameWorld> GameWorldsEU => worldsByCategory[WORLDS_EU];
    public List<GameWorld> GameWorldsAM => worldsByCategory[WORLDS_AM];
    public List<GameWorld> GameWorldsInt => worldsByCategory[WORLDS_Int];
    public List<GameWorld> GameWorldsDev => worldsByCategory[WORLDS_DEV];
    public List<GameWorld> GameWorldsMerged => worldsByCategory[WORLDS_MERGED];

    /// <summary>Worlds that take registrations and have not started.</summary>
    public List<GameWorld> GameWorldsPreRegister { get; } = [];

    public List<GameWorld> GameWorldsRecentlyStarted { get; } = [];

    /// <summary>Worlds that take no registrations yet.</summary>
    public List<GameWorld> GameWorldsUnavailable { get; } = [];

    /// <summary>The codes of the worlds that can be chosen, in the document's order.</summary>
    public OrderedDictionary<string, string> GameWorldCategories { get; } = [];

    /// <summary>World ids by domain.</summary>
    public OrderedDictionary<string, int> GameWorldIDs { get; } = [];

    public OrderedDictionary<int, GameWorld> GameWorlds { get; } = [];

    /// <summary>Live worlds that count for the international rankings.</summary>
    public int LiveWorldCount { get; private set; }

    /// <summary>A world was moved since the world selection last looked.</summary>
    public bool PreRegisterWorldsChanged { get; set; }

    public static Region GetRegionForCountry(string country) => americasCountryCodes.Contains(country) ? Region.Americas : Region.Europe;

    public static bool IsGameWorldInRegion(Region region, GameWorld world) => (region, world.c) is (Region.Americas, WORLDS_AM) or (Region.Europe, WORLDS_EU);

    /// <summary>The id of a world; 0 for one that nobody knows.</summary>
    public static int GetServerID(string domain)
    {
        if (string.IsNullOrEmpty(domain)) return 0;
        if (GameModelManager.CurrentGameModel.Config.GameWorldIDs.TryGetValue(domain, out int id)) return id;
        int devServer = DevServers.All.FirstOrDefault(s => s.Domain == domain).Id;
        if (devServer == 0) Log.Warning($"Failed to find server ID for domain '{domain}'");
        return devServer;
    }

    public static string GetWorldDomain(int worldID)
    {
        string known = GameModelManager.CurrentGameModel.Config.GameWorldIDs.FirstOrDefault(w => w.Value == worldID).Key
            ?? DevServers.All.FirstOrDefault(s => s.Id == worldID).Domain;
        return known ?? FormattableString.Invariant($"World {worldID}");
    }

    /// <summary>The domain to use for a world, through all of its merges.</summary>
    public string GetWorldDomain(GameWorld world)
    {
        var last = FollowMerges(world);
        return last.WasMerged ? last.md : last.d;
    }

    /// <summary>The world that another has become part of, as far as the configuration tells. Merges that lead in a circle end the search.</summary>
    public GameWorld FollowMerges(GameWorld world)
    {
        var seen = new HashSet<GameWorld>();
        while (world.WasMerged && seen.Add(world) && GameWorldIDs.TryGetValue(world.md, out int id) && GameWorlds.TryGetValue(id, out var target))
            world = target;
        return world;
    }

    public List<GameWorld> GetWorlds(string countryCode) =>
        countryCode == PreRegister ? GameWorldsPreRegister : worldsByCategory.GetValueOrDefault(countryCode) ?? GameWorldsInt;

    public int GetUnmergedWorldCount(string countryCode) => GetWorlds(countryCode).Count(w => !w.WasMerged);

    /// <summary>The worlds that are or will be merged into a world.</summary>
    public List<GameWorld> GetIncludedWorlds(string worldDomainName) => fusedWorlds.GetValueOrDefault(worldDomainName) ?? [];

    public string GetRandomEUServer() => GameWorldsEU.Count == 0 ? "" : GameWorldsEU[Random.Shared.Next(GameWorldsEU.Count)].d;

    /// <summary>When a world in pre-registration starts, in seconds since 1970; 0 for any other.</summary>
    public long SecondsTillServerstart(string domain) =>
        string.IsNullOrEmpty(domain) ? 0 : GameWorldsPreRegister.Find(w => w.d == domain)?.SecondsToStartStatic ?? 0;

    /// <summary>
    /// The world that a start is pointed at: the newest of the region or, for the first who asks on a day, one that has not started and where he does not
    /// play yet.
    /// </summary>
    public string GetNewestServer(Region region)
    {
        if (GameWorldsEU.Count == 0 && GameWorldsInt.Count > 0) return GameWorldsInt[0].d;

        var newest = GameWorlds.GetValueOrDefault(initial_server_id) ?? region switch
        {
            Region.None or Region.Europe => GameWorldsEU.FirstOrDefault(),
            Region.Americas => GameWorldsAM.FirstOrDefault(),
            _ => null,
        } ?? GameWorldsMerged.LastOrDefault();
        if (newest != null && (newest.HasStarted || TryOfferPreRegistration(newest, region))) return newest.d;

        if (region == Region.Americas && GameWorldsAM.Count == 0 && GameWorldsMerged.Count > 0) return GameWorldsMerged[^1].d;
        var started = region == Region.Americas ? GameWorldsAM.Find(w => w.HasStarted) : null;
        return (started ?? GameWorldsEU.Find(w => w.HasStarted) ?? GameWorldsEU.FirstOrDefault() ?? newest)?.d ?? "";
    }

    /// <summary>Moves the worlds whose time has come between the lists.</summary>
    public void UpdateWorlds()
    {
        var now = Clock.Utc;
        foreach (var world in Take(GameWorldsUnavailable, w => w.p <= now))
        {
            GameWorldsPreRegister.Add(world);
            PreRegisterWorldsChanged = true;
        }
        foreach (var world in Take(GameWorldsPreRegister, w => !w.IsInPreRegistration(now)))
        {
            var worlds = GetWorlds(world.c);
            worlds.Remove(world);
            worlds.Insert(0, world);
            LiveWorldCount++;
            PreRegisterWorldsChanged = true;
            if (world.r != default && world.StartedRecently(now)) GameWorldsRecentlyStarted.Add(world);
        }
        GameWorldsRecentlyStarted.RemoveAll(w => w.r == default || !w.StartedRecently(now));
    }

    public void BuildFusedWorldsDictionary()
    {
        fusedWorlds.Clear();
        foreach (var world in GameWorlds.Values.Where(w => w.md != ""))
        {
            if (!fusedWorlds.TryGetValue(world.md, out var included)) fusedWorlds.Add(world.md, included = []);
            included.Add(world);
        }
    }

    void ClassifyWorlds()
    {
        var now = Clock.Utc;
        foreach (var world in servers ?? [])
        {
            GameWorldIDs.TryAdd(world.d, world.i);
            GameWorlds.TryAdd(world.i, world);
            if (world.p > now)
            {
                bool isMerge = world.c == WORLDS_MERGED;
                world.SecondsToStartStatic = (long)UnixTimestamp.Of(isMerge ? world.p : world.r);
                (isMerge ? GameWorldsMerged : GameWorldsUnavailable).Add(world);
                continue;
            }
            GameWorldCategories.TryAdd(world.c, world.c);
            GetCategory(world.c).Add(world);
            if (world.IsInPreRegistration(now))
            {
                world.SecondsToStartStatic = (long)UnixTimestamp.Of(world.r);
                GameWorldsPreRegister.Add(world);
                continue;
            }
            if (world.p != default && world.StartedRecently(now)) GameWorldsRecentlyStarted.Add(world);
            if (!world.WasMerged && world.t <= GameWorldType.Speed) LiveWorldCount++;
        }
        foreach (string category in categories)
            worldsByCategory[category] = [.. worldsByCategory[category].OrderBy(w => w.t).ThenByDescending(w => w.i)];
    }

    List<GameWorld> GetCategory(string code) => worldsByCategory.GetValueOrDefault(code) ?? GameWorldsInt;

    /// <summary>True once a day: who asks has made the offer.</summary>
    static bool TryOfferPreRegistration(GameWorld world, Region region)
    {
        int now = (int)Server.DateTimeToUnixTimestamp(KestroDateTime.Now);
        if (region == Region.None || !KnowsPlayer() || HasCharacterOn(world) || now - Preferences.GetInt(PREF_LAST_SEEN_PRE_REG) <= DAY_AS_SECONDS)
            return false;
        Preferences.SetInt(PREF_LAST_SEEN_PRE_REG, now);
        Preferences.Save();
        return true;
    }

    static List<GameWorld> Take(List<GameWorld> worlds, Predicate<GameWorld> condition)
    {
        var taken = worlds.FindAll(condition);
        worlds.RemoveAll(taken.Contains);
        return taken;
    }

    static void Forget() => (KnowsPlayer, HasCharacterOn) = (() => false, _ => false);
}
