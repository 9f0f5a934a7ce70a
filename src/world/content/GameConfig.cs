using System.Text.Json;

namespace KestroGames.PracticeWorld;

/// <summary>The remote configuration, "config.json".</summary>
static class GameConfig
{
    const string Content = "https://content" + World.HostEnding;

    /// <summary>The worlds by number, from 1. Younger ones are home to those who have not come far yet.</summary>
    static readonly (string Region, DateOnly Start)[] worlds =
    [
        (Config.WORLDS_EU, new(2020, 1, 1)), (Config.WORLDS_AM, new(2021, 1, 1)), (Config.WORLDS_Int, new(2022, 1, 1)),
        (Config.WORLDS_EU, new(2022, 9, 15)), (Config.WORLDS_AM, new(2023, 5, 4)), (Config.WORLDS_EU, new(2024, 3, 12)), (Config.WORLDS_Int, new(2024, 10, 8)),
        (Config.WORLDS_AM, new(2025, 2, 20)), (Config.WORLDS_EU, new(2025, 4, 3)), (Config.WORLDS_EU, new(2025, 7, 17)), (Config.WORLDS_Int, new(2025, 9, 9)),
        (Config.WORLDS_EU, new(2025, 10, 2)), (Config.WORLDS_AM, new(2025, 11, 13)), (Config.WORLDS_EU, new(2025, 12, 4)),
    ];

    static readonly object Settings = new
    {
        servers = worlds.Select((world, i) => new { i = i + 1, d = $"w{i + 1}{World.HostEnding}", c = world.Region, t = 0, r = world.Start.ToDateTime(default, DateTimeKind.Utc) }),
        initial_server_id = 1,
        language_code = "en",
        language_path = BuildSettings.Get("languagePath"),
        resource_directory = Content + "/res/vqgame3",
        link_manual = Content + "/pages/manual_%language%.html",
        link_support = Content + "/pages/support_%language%.html",
        sso = new { domain = BuildSettings.AccountHost },
        payment = new { extras = new { coupons = new { api = Content + "/coupons" } } },
        no_enc = false,
        request_int = true,
        allow_world_selection = true,
        show_vqa_ad = true,
        tracking = new { },
    };

    public static string Text { get; } = JsonSerializer.Serialize(Settings);

    /// <summary>Days since 1970.</summary>
    public static int StartOf(string world) => worlds.ElementAtOrDefault(NumberOf(world) - 1).Start.DayNumber - DateOnly.FromDateTime(DateTime.UnixEpoch).DayNumber;

    /// <summary>The number of a world that is called "w" and that number.</summary>
    public static int NumberOf(string world) => int.Parse(world[1..], CultureInfo.InvariantCulture);
}
