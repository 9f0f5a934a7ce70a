using System.Text.Json;

namespace KestroGames.Varnquist.Models;

/// <summary>The remote configuration. The fields in lower case are the keys of its document; the worlds stand in
/// lists made from them.</summary>
public sealed partial class Config(GameModel? root) : AModel<GameModel>(root)
{
    const string CacheFile = "cached_config.txt";

    public Config() : this(null) { }

    public List<GameWorld>? servers;

    /// <summary>The world that a new start is pointed at; 0 for none.</summary>
    public int initial_server_id;

    public bool allow_world_selection;

    /// <summary>Characters may be added only for listed worlds.</summary>
    public bool limit_chars_to_worlds;

    public int preselected_class;

    /// <summary>An older program must be updated.</summary>
    public string required_app_version = "";

    /// <summary>An older program had better be updated.</summary>
    public string recommended_app_version = "";

    /// <summary>An older program enters neither the legendary dungeon nor the guild tournament.</summary>
    public string required_client_version_min = "";

    public string language_code = "";

    /// <summary>Where the changes to the language files lie; empty for the usual place.</summary>
    public string language_path = "";

    public string language_version = "";

    /// <summary>Where the legal pages lie.</summary>
    public string resource_directory = "";

    public string link_support = "";
    public string link_manual = "";
    public string link_facebook = "";
    public string link_instagram = "";
    public string link_twitter = "";
    public string link_youtube = "";
    public string link_discord = "";

    /// <summary>The game's channel on the live-streaming service.</summary>
    public string link_twitch = "";

    public string link_speed_hof = "";

    /// <summary>Seconds from one rewarded video to the next.</summary>
    public int tv_poll_interval_long;

    public string dungeon_video_url = "";

    /// <summary>The character selection offers an account.</summary>
    public bool show_vqa_ad;

    /// <summary>Requests are sent plain.</summary>
    public bool no_enc;

    /// <summary>Entries of the international halls of fame can be opened.</summary>
    public bool request_int;

    public bool use_test_sso;
    public SSO sso = new();
    public Payment_Config payment = new();

    /// <summary>Tracking events by name; each has its address under "url".</summary>
    public Dictionary<string, Dictionary<string, string>> tracking = [];

    public List<SupportFaqInfo> helpshift_faq = [];

    /// <summary>On a beta world, a bit for each class offered; below 1 all are.</summary>
    public int beta_available_classes;

    public string beta_no_dealer_title = "";
    public string beta_no_dealer = "";
    public string beta_not_available = "";
    public string beta_tutorial_title = "";
    public string beta_tutorial = "";
    public string beta_scenario_title = "";
    public string beta_scenario = "";
    public string beta_inactive_title = "";
    public string beta_inactive = "";

    public Dictionary<SupportFaqType, SupportFaqInfo> Faqs { get; } = [];
    public bool AllowCharacterReorder => true;

    /// <summary>Makes ready what reads documents, which the first one would wait for. On any thread, ahead of it.</summary>
    public static void Prepare() => Parse("{}");

    /// <summary>Reads a document. Anything that is not a configuration throws a <see cref="JsonException"/>.</summary>
    public static Config Parse(string json)
    {
        var config = JsonSerializer.Deserialize<Config>(json, ConfigJson.Options) ?? throw new JsonException("no configuration");
        config.servers?.RemoveAll(world => world is null);
        config.helpshift_faq.RemoveAll(faq => faq is null);
        config.ClassifyWorlds();
        foreach (var faq in config.helpshift_faq)
        {
            if (!config.Faqs.TryAdd(faq.t, faq)) throw new JsonException($"two FAQ entries of the kind {faq.t}");
        }
        config.BuildFusedWorldsDictionary();
        return config;
    }

    /// <summary>Keeps a document that could be read for the next start. A disk that is full costs nothing but that.</summary>
    public static void SaveConfigFile(string json) => Files.Write(CacheFile, json);

    /// <summary>Empty when there is none.</summary>
    public static string LoadCachedConfig() => Files.ReadText(CacheFile);

    /// <summary>Whether the program is as new as a version, given as major and minor number.</summary>
    public bool CheckVersion(string version) => CheckVersion(version, AppInfo.BaseVersion);

    /// <summary>A version that cannot be read passes, and so do two short ones.</summary>
    public static bool CheckVersion(string version, string appVersion)
    {
        const int shortVersion = 4;
        if (version.Length <= shortVersion && appVersion.Length <= shortVersion) return true;
        if (ToNumber(version) is not { } required || ToNumber(appVersion) is not { } own || own >= required) return true;
        Log.Error("client version is lower than forced_client_version_min in config!");
        return false;

        static long? ToNumber(string text)
        {
            string[] parts = text.Split('.');
            return parts.Length > 1 && int.TryParse(parts[0], CultureInfo.InvariantCulture, out int major)
                && int.TryParse(parts[1], CultureInfo.InvariantCulture, out int minor) ? major * 1000L + minor : null;
        }
    }

    /// <summary>Nothing to do: the configuration outlives every login.</summary>
    public override void ResetModel() { }
}
