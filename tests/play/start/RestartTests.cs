/*
 * Starts the program again on the files that an earlier client has left. ForgetAllButFiles drops
 * the other state in between, so whatever the checks find was either saved or fetched anew.
 * Restart spoils the first configuration request, waits until the server's version is known and
 * then runs the test's own checks. The test of withdrawn worlds builds its program itself, because
 * it changes the configuration's content.
 */
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>What the next start makes of the data folder when the first request for the configuration ends at a hotel's sign-in page.</summary>
public class RestartTests : Fresh
{
    const string CachedConfig = "cached_config.txt";

    int configRequests;

    static GameModel Model => GameModelManager.CurrentGameModel;

    void Restart(Action test)
    {
        ForgetAllButFiles();
        // The counter rises only for the configuration's address, and only the request that finds
        // it at 0 gets the web page. Later ones are handled as usual but still counted.
        using var program = new StartedProgram((request, handle) =>
            request.Address.HasSuffix("/config.json") && configRequests++ == 0 ? WebAnswer.Of("<html>Welcome to the Golden Goose</html>") : handle(request));
        program.Host.Until(() => Model.Server.Version > 0, what: "the start");
        test();
    }

    static void PlayAndChangeSettings()
    {
        using var client = new PlayedClient();
        Model.Settings.FightSpeed = 3;
        Model.Settings.HideShopID = false;
        Model.Settings.SaveAllPreferences();
    }

    [Fact]
    public void Settings_and_the_configuration_outlive_the_program()
    {
        PlayAndChangeSettings();
        Restart(() =>
        {
            Assert.Equal((3f, false), (Model.Settings.FightSpeed, Model.Settings.HideShopID));
            Assert.Equal(1, configRequests);
            Assert.NotEmpty(Model.Config.GameWorlds);
        });
    }

    /// <summary>From the second start on the window's title looks for heroes who are busy, before anybody knows which worlds are on offer.</summary>
    [Fact]
    public void Heroes_of_worlds_that_are_no_longer_on_offer_stay_out_of_sight()
    {
        using (new PlayedClient())
        {
            Model.Settings.SaveAllPreferences();
            foreach (string world in (string[])["w1.varnquist.invalid", "gone.varnquist.invalid"])
                PlayerPrefHandling.Local.ImportFromKestroStorage(new() { Name = "Ann", Server = world, PlayerID = 999, Password = "x" }, save: true);
        }
        ForgetAllButFiles();
        // The answer's opening brace is cut off and replaced by one that carries the limit, so the
        // rest of the configuration stays as it was.
        using var program = new StartedProgram((request, handle) => request.Address.HasSuffix("/config.json")
            ? WebAnswer.Of("{ \"limit_chars_to_worlds\": true," + handle(request).Text.TrimStart()[1..]) : handle(request));
        program.Host.Until(() => Model.Server.Version > 0, what: "the start");
        Assert.Equal("w1.varnquist.invalid", Assert.Single(PlayerPrefHandling.Local.GetCharacters()).Server);
    }

    [Fact]
    public void Damaged_files_cost_the_settings_but_not_the_start()
    {
        PlayAndChangeSettings();
        // Both copies of the preferences are cut short, so that neither can stand in for the
        // other.
        foreach (string copy in (string[])["", ".twin"]) Files.Write("preferences.json" + copy, "{ \"fightSpeed\": ");
        Files.Write(CachedConfig, "{ \"servers\": [ {");
        Restart(() =>
        {
            Assert.Equal((1.5f, true), (Model.Settings.FightSpeed, Model.Settings.HideShopID));
            // With a good cache one request was enough. Here the cache is broken too, so a second
            // is needed, and its answer must also mend the cached file.
            Assert.Equal(2, configRequests);
            Assert.NotEmpty(Config.Parse(Files.ReadText(CachedConfig)).GameWorlds);
        });
    }
}
