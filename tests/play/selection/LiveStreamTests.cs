using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The streaming service is a stranger: it is asked seldom, and believed only when it answers properly.</summary>
public class LiveStreamTests : Fresh
{
    const string Live = """{"data":[{"id":"1"}]}""", Silent = """{"data":[]}""", Refused = """{"error":"Unauthorized","status":401,"message":"no"}""";

    /// <param name="wait">Seconds between two visits of the character selection.</param>
    /// <param name="asked">How often the service hears from the game during both.</param>
    [Theory]
    [InlineData(Live, 200, 30, 1, true)]
    [InlineData(Live, 200, 90, 2, true)]
    [InlineData(Silent, 200, 30, 1, false)]
    [InlineData(Refused, 401, 1, 4, false)] // each visit tries one new token
    [InlineData("busy", 503, 1, 2, false)]
    [InlineData("<html>", 200, 30, 1, false)]
    public void The_sign_is_lit_while_somebody_plays(string answer, int status, int wait, int asked, bool isLit)
    {
        int calls = 0;
        using var client = new PlayedClient();
        Web.Route(BuildSettings.StreamingHost, _ =>
        {
            calls++;
            return WebAnswer.Of(answer, status);
        });
        for (int visit = 0; visit < 2; visit++)
        {
            new OpenPlayerSelectAction(userTriggered: true).Execute();
            client.Await(ScreenType.PlayerSelect);
            Assert.Equal(isLit, Main.Root.Find("streamButton")!.ActiveInHierarchy);
            Assert.Equal(isLit, PlayedClient.Model.LiveStreamState.IsLive);
            new OpenRegisterSelectClassAction().Execute();
            client.Wait(wait);
            client.Host.Run(seconds: 1);
        }
        Assert.Equal(asked, calls);
    }
}
