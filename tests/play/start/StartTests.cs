/*
 * Starts the program at its splash, disturbs requests it makes on the way, and checks that it
 * still reaches the class selection screen. Two tests use StartedProgram, whose road sees a
 * request before the host that would answer it; flags captured by that road turn a fault on and
 * off while the program runs. The restart test begins with a PlayedClient instead and replaces the
 * content route to notice a fresh config.json.
 */
using KestroGames.PracticeWorld;
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The way from the splash to the first screen, and back to the splash.</summary>
public class StartTests : Fresh
{
    [Theory]
    [InlineData("/assets/", "", "splash_connection_problems")]
    [InlineData("config.json", "<html>Sign in to the hotel</html>", "ui_connection_lost")]
    [InlineData("req.php", "", "ui_connection_lost")]
    public void The_player_is_told_and_it_goes_on_by_itself(string address, string answer, string told)
    {
        bool isCut = true;
        // An empty answer makes the connection fail; other text is delivered in place of the real
        // reply, as with the hotel page for config.json.
        using var program = new StartedProgram((request, handle) =>
            !isCut || !request.Address.Contains(address) ? handle(request) : answer == "" ? WebAnswer.Failed("no connection") : WebAnswer.Of(answer));
        var host = program.Host;
        host.Run(5);
        string text = LocaProvider.Localize(told);
        Assert.DoesNotContain(told, text);
        Assert.Contains(Main.Root.GetAllBelow<RichText>(), shown => shown.PlainText == text);
        Assert.Null(ScreenManager.Instance?.CurrentScreen);

        isCut = false;
        host.Until(() => ScreenManager.Instance?.CurrentScreen is RegisterSelectClassScreen { Visible: true }, what: "the first screen");
        host.Run(1);
        host.Click("continueButton");
    }

    [Fact]
    public void A_lost_answer_is_asked_for_again_also_where_no_world_is_European()
    {
        bool isLost = true;
        using var program = new StartedProgram((request, handle) =>
        {
            if (request.Address.Contains("config.json"))
                return WebAnswer.Of(handle(request).Text.Replace($"\"{Config.WORLDS_EU}\"", $"\"{Config.WORLDS_Int}\""));
            if (!isLost || !request.Address.Contains("req.php")) return handle(request);
            // Cleared before the failure is returned, so only the first req.php request is lost
            // and the repeat gets through.
            isLost = false;
            return WebAnswer.Failed("no connection");
        });
        program.Host.Until(() => ScreenManager.Instance?.CurrentScreen is RegisterSelectClassScreen { Visible: true }, what: "the first screen");
        Assert.Empty(PlayedClient.Model.Config.GameWorldsEU);
        // Without this the test could pass though no request had been lost.
        Assert.False(isLost);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_restart_leads_back_to_the_first_screen_with_or_without_the_content_at_hand(bool unloads)
    {
        using var client = new PlayedClient();
        bool cameAnew = false;
        Web.Route(BuildSettings.ContentHost, request =>
        {
            cameAnew |= request.Address.Contains("/config.json");
            return ContentServer.Handle(request);
        });
        new RestartGameCommand(unloads).Execute();
        client.Host.Until(() => Scenes.Current == Scenes.Restart);
        Assert.Equal(!unloads, AssetBundleManager.IsAssetBundleDownloaded("scene"));
        // A first screen from before the restart would satisfy the second half alone, so
        // config.json must have been fetched anew too.
        client.Host.Until(() => cameAnew && ScreenManager.Instance?.CurrentScreen is RegisterSelectClassScreen { Visible: true }, what: "the first screen");
        client.Host.Run(2);
        Assert.Empty(Templates.Errors);
        client.Host.Click("continueButton");
    }
}
