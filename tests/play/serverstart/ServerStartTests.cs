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
}
