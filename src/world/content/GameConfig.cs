/*
 * Holds the table of worlds, writes it with the other settings into the JSON that ContentServer
 * serves, and answers questions about worlds from the same table. A world's number is its place in
 * the table, from 1, so inserting or moving an entry renumbers those after it. Static fields are
 * set from top to bottom, which makes their order matter: the merger's day goes into the table,
 * the table into Settings, and Settings into Text.
 */
using System.Text.Json;

namespace KestroGames.PracticeWorld;

/// <summary>The remote configuration, "config.json".</summary>
static class GameConfig
{
    const string Content = "https://content" + World.HostEnding;

    /// <summary>What once were the last four worlds of the list. Nobody could begin there since, so no character has to move.</summary>
    const string MergedWorld = "f1";

    /// <summary>
    /// Must stand above the table, which copies it as the start of the merged world; Describe also
    /// sends it as the day on which the others moved there.
    /// </summary>
    static readonly DateOnly merger = new(2024, 5, 7);

    /// <summary>The worlds by number, from 1. Younger ones are home to those who have not come far yet.</summary>
    static readonly GameWorldEntry[] worlds =
    [
        new("w1", Config.WORLDS_EU, new(2020, 1, 1)), new("w2", Config.WORLDS_AM, new(2021, 1, 1)), new("w3", Config.WORLDS_Int, new(2022, 1, 1)),
        new("w4", Config.WORLDS_EU, new(2022, 9, 15)), new("w5", Config.WORLDS_AM, new(2023, 5, 4)), new("w6", Config.WORLDS_EU, new(2024, 3, 12)),
        new("w7", Config.WORLDS_Int, new(2024, 10, 8)), new("w8", Config.WORLDS_AM, new(2025, 2, 20)), new("w9", Config.WORLDS_EU, new(2025, 4, 3)),
        new("w10", Config.WORLDS_EU, new(2025, 7, 17)), new("w11", Config.WORLDS_Int, new(2025, 9, 9)), new("w12", Config.WORLDS_EU, new(2025, 10, 2)),
        new("w13", Config.WORLDS_AM, new(2025, 11, 13)), new("w14", Config.WORLDS_EU, new(2025, 12, 4)), new(MergedWorld, Config.WORLDS_MERGED, merger),
        new("w16", Config.WORLDS_EU, new(2020, 4, 2), MergedWorld), new("w17", Config.WORLDS_AM, new(2020, 8, 6), MergedWorld),
        new("w18", Config.WORLDS_EU, new(2021, 3, 4), MergedWorld), new("w19", Config.WORLDS_Int, new(2021, 10, 7), MergedWorld),
        new("test1", Config.WORLDS_DEV, new(2020, 1, 1), Type: GameWorldType.Test),
        new("betapublic", Config.WORLDS_DEV, new(2025, 1, 1), Type: GameWorldType.Beta),
    ];

    /// <summary>
    /// The property names become the JSON keys as they stand, so renaming one changes what the
    /// client reads. The "%language%" in the links is sent unreplaced. Declared as object, this and
    /// the worlds' descriptions are serialized by their runtime types, which lets the entries of
    /// one list differ in shape. The FAQ topics leave out the enum's first value.
    /// </summary>
    static readonly object Settings = new
    {
        servers = worlds.Select((world, i) => world.Describe(i + 1)),
        initial_server_id = 1,
        // For desktops on which nobody has chosen a language yet.
        language_code = TextFiles.DeviceLanguage,
        language_path = BuildSettings.LanguagePath,
        resource_directory = Content + "/res/vqgame3",
        link_manual = Content + "/pages/manual_%language%.html",
        link_support = Content + "/pages/support_%language%.html",
        link_facebook = Content + "/pages/board_%language%.html",
        link_instagram = Content + "/pages/gallery_%language%.html",
        link_twitter = Content + "/pages/crier_%language%.html",
        link_youtube = Content + "/pages/films_%language%.html",
        link_discord = Content + "/pages/cellar_%language%.html",
        link_twitch = BuildSettings.StreamingPage,
        helpshift_faq = Enum.GetValues<SupportFaqType>().Skip(1).Select(topic => new { t = (int)topic, i = topic.ToString().ToLowerInvariant() }),
        // Beta worlds speak English only.
        beta_tutorial_title = "Welcome, tester",
        beta_tutorial = "This is the practice beta. Everything here may break, and heroes made here stay here.",
        beta_scenario_title = "What to try",
        beta_scenario = "Make a hero, go on three adventures and lose a fight on purpose. Then tell the cuckoo in the help what felt wrong.",
        beta_no_dealer_title = "No dealer here",
        beta_no_dealer = "Nothing is sold on the beta world. The dealer has taken the day off.",
        beta_not_available = "Not on the beta world.",
        beta_inactive_title = "No test today",
        beta_inactive = "The beta world is resting. The other worlds are open as usual.",
        dungeon_video_url = FilmServer.AddressOf("holiday"),
        sso = new { domain = BuildSettings.AccountHost },
        payment = new { extras = new { coupons = new { api = Partners.AddressOf(Partners.Coupons) } } },
        no_enc = false,
        request_int = true,
        allow_world_selection = true,
        show_vqa_ad = true,
        tracking = new { payment_done = new { }, payment_refunded = new { }, offerwall_done = new { } },
    };

    /// <summary>
    /// Serialized once, when the class is first used; settings that change later do not reach it.
    /// </summary>
    public static string Text { get; } = JsonSerializer.Serialize(Settings);

    /// <summary>Of all worlds, by number from 1.</summary>
    public static IEnumerable<string> Names => worlds.Select(world => world.Name);

    /// <summary>Those in which anybody plays in earnest.</summary>
    public static IEnumerable<string> LiveWorlds =>
        worlds.Where(world => world is { MergedInto: "", Type: GameWorldType.Standard }).Select(world => world.Name);

    /// <summary>Null for a host at which nobody does.</summary>
    public static string? LiveWorldAt(string host) => LiveWorlds.FirstOrDefault(name => name + World.HostEnding == host);

    /// <summary>
    /// An unknown world has number 0 and so index -1, for which ElementAtOrDefault gives an empty
    /// entry: the region is null here, and StartOf, which looks up the same way, returns -719162.
    /// </summary>
    public static string? RegionOf(string world) => worlds.ElementAtOrDefault(NumberOf(world) - 1).Region;

    /// <summary>Days since 1970.</summary>
    public static int StartOf(string world) =>
        worlds.ElementAtOrDefault(NumberOf(world) - 1).Start.DayNumber - DateOnly.FromDateTime(DateTime.UnixEpoch).DayNumber;

    /// <summary>0 for one that nobody knows.</summary>
    public static int NumberOf(string world) => 1 + Array.FindIndex(worlds, entry => entry.Name == world);

    /// <param name="MergedInto">Where those who lived there live since the <see cref="merger"/>; empty for a world of its own.</param>
    readonly record struct GameWorldEntry(string Name, string Region, DateOnly Start, string MergedInto = "", GameWorldType Type = GameWorldType.Standard)
    {
        /// <summary>
        /// Marked as UTC so that the JSON carries a "Z" and the day does not shift with the
        /// reader's time zone.
        /// </summary>
        static DateTime Midnight(DateOnly day) => day.ToDateTime(default, DateTimeKind.Utc);

        /// <summary>
        /// The number is passed in because an entry does not know its place in the table.
        /// </summary>
        public object Describe(int number)
        {
            string domain = Name + World.HostEnding;
            var start = Midnight(Start);
            // Three shapes, tested in this order. A world that was merged, such as w16, names its
            // new home in md and the merger in m. The merged world itself, f1, repeats its start
            // in p. The rest send their type in t, which is 0 in the other two shapes.
            return MergedInto != "" ? new { i = number, d = domain, c = Region, t = 0, r = start, md = MergedInto + World.HostEnding, m = Midnight(merger) }
                : Region == Config.WORLDS_MERGED ? new { i = number, d = domain, c = Region, t = 0, p = start, r = start }
                : new { i = number, d = domain, c = Region, t = (int)Type, r = start };
        }
    }
}
