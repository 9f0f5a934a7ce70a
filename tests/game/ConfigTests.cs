/*
 * Pins down how Config reads its JSON text and sorts game worlds by the clock. The constructor
 * stops the clock, parses one shared document and installs the result in the current game model.
 * The tests read the world lists, step the clock forward, call UpdateWorlds and compare the lists
 * again. The remaining tests cover the choice of a world to start in, the static lookups of ids,
 * domains and versions, and texts that Parse must refuse.
 */
namespace KestroGames.Tests;

public class ConfigTests : Fresh
{
    // A started world, a merged one, one in pre-registration, one before it, a new one, an unknown code and a double.
    const string Document = """
        {
          "unknown": [1], "initial_server_id": 0, "language_code": null, "tv_poll_interval_long": null, "no_enc": true,
          "sso": { "domain": "accounts" }, "payment": { "extras": { "coupons": { "api": "https://vouchers" } } },
          "helpshift_faq": [ { "t": "Login", "i": "12", "s": true }, { "t": 9, "i": "13", "s": null } ],
          "servers": [
            { "i": 1, "d": "s1.eu", "c": "eu", "r": "2020-01-01T00:00:00Z" },
            { "i": 2, "d": "s2.eu", "c": "eu", "t": "Speed", "r": "2020-01-01T00:00:00Z" },
            { "i": 3, "d": "s3.eu", "md": "f1.eu", "c": "eu", "r": "2020-01-01T00:00:00Z", "m": "2025-01-01T00:00:00Z" },
            { "i": 4, "d": "s4.eu", "c": "eu", "p": "2026-05-01T00:00:00+02:00", "r": "2026-05-10T12:00:00", "a": "2026-05-20T00:00:00Z" },
            { "i": 5, "d": "s5.de", "c": "de", "p": "2026-05-05T00:00:00Z", "r": "2026-05-11T00:00:00Z" },
            { "i": 6, "d": "f1.eu", "c": "fu", "r": "2024-01-01T00:00:00Z" },
            { "i": 7, "d": "x.xx", "c": "xx", "p": "2026-04-01T00:00:00Z", "r": "2026-04-20T00:00:00Z", "a": "2026-05-04T00:00:00Z" },
            { "i": 8, "d": "s1.eu", "c": "eu", "t": 4, "m": null }
          ]
        }
        """;

    readonly Config config;

    public ConfigTests()
    {
        // The clock has to stand still before Parse runs, because the first test reads
        // time-dependent lists without calling UpdateWorlds. At this moment world 4 is open for
        // pre-registration (p past, r ahead), world 5 is not yet (p ahead), and world 7 has
        // started while its a lies one day ahead.
        Clock.StopAt(new DateTime(2026, 5, 3, 0, 0, 0, DateTimeKind.Utc));
        GameModelManager.CurrentGameModel.Config = config = Config.Parse(Document);
    }

    static string Names(IEnumerable<GameWorld> worlds) => string.Join(' ', worlds.Select(w => w.i));

    [Fact]
    public void Worlds_are_sorted_by_category_and_date()
    {
        // World 4 is listed under its own category as well as under "pre". Worlds 1, 2 and 3 share
        // the same r, yet 3, which carries the date m, goes before them; world 8, without r, comes
        // last.
        Assert.Equal("4 3 1 2 8", Names(config.GetWorlds("eu")));
        Assert.Equal(("7", "7", "6"), (Names(config.GetWorlds("xx")), Names(config.GetWorlds("00")), Names(config.GetWorlds("fu"))));
        Assert.Equal(("4", "5", "7"), (Names(config.GetWorlds("pre")), Names(config.GameWorldsUnavailable), Names(config.GameWorldsRecentlyStarted)));
        // "de" is missing because its one world, 5, is still unavailable.
        Assert.Equal("eu fu xx", string.Join(' ', config.GameWorldCategories.Keys));
        // The live count fits worlds 1, 2, 6 and 7: 4 and 5 have not started, 3 is merged and 8
        // repeats the domain of 1. The unmerged count is the five worlds of "eu" less world 3, so
        // it includes 4 and 8.
        Assert.Equal((4, 4), (config.LiveWorldCount, config.GetUnmergedWorldCount("eu")));
        // The expected value is the Unix time of the start, not a remaining duration. World 4's r
        // has no offset and must be read as UTC, or the result would shift with the time zone of
        // the machine.
        Assert.Equal(new DateTimeOffset(2026, 5, 10, 12, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds(), config.SecondsTillServerstart("s4.eu"));
        Assert.Equal(("f1.eu", "3"), (config.GetWorldDomain(config.GameWorlds[3]), Names(config.GetIncludedWorlds("f1.eu"))));
        // A null language_code has to arrive as an empty string, and the FAQ entry with the number
        // 9 is found by its enum value, so t may be a name or a number.
        Assert.Equal(
            ("accounts", "https://vouchers", "", true, "13"),
            (config.sso.domain, config.payment.extras.coupons.api, config.language_code, config.no_enc, config.Faqs[SupportFaqType.MenuShortcuts].i));
    }

    [Fact]
    public void Worlds_move_as_their_time_comes()
    {
        // Three days on, the p of world 5 has passed, so it joins 4 in pre-registration, and the a
        // of world 7 has passed, so it leaves the recently started.
        Clock.Advance(TimeSpan.FromDays(3));
        config.UpdateWorlds();
        Assert.Equal(("4 5", "", "", true),
            (Names(config.GameWorldsPreRegister), Names(config.GameWorldsUnavailable),
                Names(config.GameWorldsRecentlyStarted), config.PreRegisterWorldsChanged));
        // Nine days after the first reading, worlds 4 and 5 have opened, which lifts the live
        // count from 4 to 6. World 4 is recently started because its a is still ahead; world 5 has
        // no a and is not listed there.
        Clock.Advance(TimeSpan.FromDays(6));
        config.UpdateWorlds();
        Assert.Equal(("", "4 3 1 2 8", "5", "4"),
            (Names(config.GameWorldsPreRegister), Names(config.GetWorlds("eu")), Names(config.GetWorlds("de")), Names(config.GameWorldsRecentlyStarted)));
        Assert.Equal(6, config.LiveWorldCount);
    }

    [Fact]
    public void A_start_goes_to_the_newest_world_and_once_a_day_to_one_that_opens()
    {
        Assert.Equal("s3.eu", config.GetNewestServer(Region.Europe));
        Assert.Equal("f1.eu", config.GetNewestServer(Region.Asia));
        Config.KnowsPlayer = () => true;
        // The tuple is evaluated from left to right, and the order matters: the call with
        // Region.None must not use up the daily offer of s4.eu, which the first call for Europe
        // gets and the second no longer does.
        Assert.Equal(("s3.eu", "s4.eu", "s3.eu"),
            (config.GetNewestServer(Region.None), config.GetNewestServer(Region.Europe), config.GetNewestServer(Region.Europe)));
        // Exactly one day after the offer is still too early; one second more renews it.
        Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal("s3.eu", config.GetNewestServer(Region.Europe));
        Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.Equal("s4.eu", config.GetNewestServer(Region.Europe));
        Assert.Equal("", Config.Parse("{}").GetNewestServer(Region.Europe));
    }

    [Fact]
    public void Ids_and_domains_are_looked_up()
    {
        // Worlds 1 and 8 share s1.eu, and 1 wins. An unknown or empty domain gives 0.
        Assert.Equal([1, 7, 0, 0], new[] { "s1.eu", "x.xx", "nowhere", "" }.Select(Config.GetServerID));
        Assert.Equal(["s1.eu", "World 123"], new[] { 1, 123 }.Select(Config.GetWorldDomain));
        // World 449 is not in the document, so its domain is a made-up text like "World 123", from
        // which GetServerID must read the number back.
        Assert.Equal(449, Config.GetServerID(Config.GetWorldDomain(449)));
    }

    /// <summary>
    /// The first version is the one asked for, the second the running one. Parts compare as
    /// numbers: 1.10 passes against 1.2 because 10 exceeds 2, where a comparison as text would
    /// fail. A demand that is empty or no version lets the program pass.
    /// </summary>
    [Theory]
    [InlineData("1.2", "1.10", true)]
    [InlineData("27.5", "27.4.1", false)]
    [InlineData("27.5", "28.0.1", true)]
    [InlineData("27.001", "27.000", false)]
    [InlineData("27.000", "27.000", true)]
    [InlineData("", "27.000", true)]
    [InlineData("newest", "27.000", true)]
    public void An_older_program_is_told_apart(string version, string appVersion, bool passes) =>
        Assert.Equal(passes, Config.CheckVersion(version, appVersion));

    /// <summary>
    /// Broken JSON, a JSON null and bad content inside an entry must surface as the same exception
    /// type, so a caller has one type to catch. The word "soon", for example, is a valid string but
    /// no date.
    /// </summary>
    [Theory]
    [InlineData("<html>Sign in to the network</html>")]
    [InlineData("null")]
    [InlineData("""{ "servers": [ { "p": "soon" } ] }""")]
    [InlineData("""{ "helpshift_faq": [ { "t": 5 }, { "t": "Login" } ] }""")]
    public void What_is_no_configuration_is_refused(string text) => Assert.Throws<System.Text.Json.JsonException>(() => Config.Parse(text));
}
