namespace KestroGames.Tests;

/// <summary>Base of the tests that send commands: the world's server answers what the test says.</summary>
public abstract class WithServer : WithModel
{
    protected readonly List<WebRequest> sent = [];
    protected Func<WebAnswer> answer = () => WebAnswer.Of($"Success:&timestamp:{Now}");

    protected WithServer()
    {
        Model.Server.CurrentServerDomain = "w1.varnquist.invalid";
        Web.RoutesInFrame = true;
        Web.Route("varnquist.invalid", request =>
        {
            sent.Add(request);
            return answer();
        });
    }

    /// <summary>The server hears in the first frame, the client in the second.</summary>
    protected static void Run()
    {
        for (var i = 0; i < 3; i++) Main.Frame(0.04);
    }
}
