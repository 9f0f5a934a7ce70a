/*
 * Plays with worlds that open later and with links that lead to another world. The first test
 * waits for the opening twice, once as a hero in the game and once from a new start without one.
 * The second makes a hero in each of two worlds and follows a link from the second back to the
 * first.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

public class ServerStartTests : WithClient
{
    [Fact]
    public void Heroes_wait_until_their_world_opens()
    {
        client = new();
        client.Enter().CloseDialogs();
        client.Bless("opening", 60);
        new OpenTownCommand().Execute();
        Await(ScreenType.ServerStartIngame);
        client.Wait(60);
        Await(ScreenType.Town);

        client.Bless("opening", 60);
        new LogoutCommand("test").Execute();
        StartGameCommand.AllowAnotherStart();
        new StartGameCommand().Execute();
        Await(ScreenType.ServerStartOverlay);
        client.Wait(60);
        Await(ScreenType.RegisterSelectClassScreen);
    }

    /// <summary>The hero that is made there must not be made out of the one who has followed the link.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_follows_a_link_to_another_world_leaves_the_game_once_that_has_answered(bool isOpen)
    {
        client = new();
        client.Enter().CloseDialogs();
        var server = Model.Server;
        string other = Model.Server.CurrentServerDomain;
        // The delay has to be set while the first world is still the current one, since the link
        // will lead back there.
        if (!isOpen) client.Bless("opening", 600);
        new LogoutCommand("test").Execute();
        string world = Config.GetWorldDomain(2);
        server.SetCurrentServerDomain(world);
        client.Enter().Do(new PlayerWorkStartRequest(3));

        // The first click finds no answer, so login, domain and loading screen must be as before.
        // The second gets through, and login, key and session are cleared.
        client.World.Control.Fail("getserverversion", FaultKind.Unsent);
        Follow();
        Assert.Equal((true, world, false), (Model.IsLoggedIntoCharacter(), server.CurrentServerDomain, LoadingScreen.Instance!.ForceShow));
        Follow();
        client.Await(isOpen ? ScreenType.PlayerSelect : ScreenType.ServerStartOverlay);
        Assert.Equal((false, 0, ""), (Model.IsLoggedIntoCharacter(), server.CryptoKey.Length, server.SessionID));
        Assert.Equal(PlayerAction.Cityguard, PlayerPrefHandling.Local.GetCharacters().Single(hero => hero.Server == world).ActionType);

        void Follow()
        {
            LinkHandler.HandleLinkClick("server", "https://" + other);
            client.Settle();
        }
    }
}
