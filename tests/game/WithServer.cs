using System.Text;
using System.Text.RegularExpressions;

namespace KestroGames.Tests;

/// <summary>Base of the tests that send commands: the world's server answers what the test says.</summary>
public abstract partial class WithServer : WithModel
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

    /// <summary>What the server got, as "command:parameters", while commands are not encrypted.</summary>
    protected IEnumerable<string> SentCommands => sent.Select(request =>
    {
        var parts = PlainAddress().Match(request.Address);
        return $"{parts.Groups[1]}:{Encoding.UTF8.GetString(Convert.FromBase64String(parts.Groups[2].Value.Replace('-', '+').Replace('_', '/')))}";
    });

    [GeneratedRegex(@"req=(\w+)&params=([^&]*)&")]
    private static partial Regex PlainAddress();

    /// <summary>The server hears in the first frame, the client in the second.</summary>
    protected static void Run()
    {
        for (int i = 0; i < 3; i++) Main.Frame(0.04);
    }
}
