using System.Text.Json;

namespace KestroGames.PracticeWorld;

/// <summary>The remote configuration, "config.json".</summary>
static class GameConfig
{
    const string Content = "https://content" + World.HostEnding;

    static readonly object Settings = new
    {
        servers = new[]
        {
            new { i = 1, d = "w1" + World.HostEnding, c = Config.WORLDS_EU, t = 0, r = new DateTime(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc) },
            new { i = 2, d = "w2" + World.HostEnding, c = Config.WORLDS_AM, t = 0, r = new DateTime(2021, 1, 1, 0, 0, 0, DateTimeKind.Utc) },
            new { i = 3, d = "w3" + World.HostEnding, c = Config.WORLDS_Int, t = 0, r = new DateTime(2022, 1, 1, 0, 0, 0, DateTimeKind.Utc) },
        },
        initial_server_id = 1,
        language_code = "en",
        language_path = BuildSettings.Get("languagePath"),
        resource_directory = Content + "/res/vqgame3",
        sso = new { domain = BuildSettings.AccountHost },
        payment = new { extras = new { coupons = new { api = Content + "/coupons" } } },
        no_enc = false,
        request_int = true,
        allow_world_selection = true,
        show_vqa_ad = true,
        tracking = new { },
    };

    public static string Text { get; } = JsonSerializer.Serialize(Settings);

    /// <summary>The number of a world that is called "w" and that number.</summary>
    public static int NumberOf(string world) => int.Parse(world[1..], CultureInfo.InvariantCulture);
}
