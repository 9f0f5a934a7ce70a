using KestroGames.Varnquist.Models;
using KestroGames.Varnquist.Network.Requests;
using KestroGames.Varnquist.Network.Responses;

namespace KestroGames.Varnquist.Bench;

static class WireFigures
{
    /// <summary>Without the one message that is written to the disk.</summary>
    static readonly string Login = string.Join('&',
        File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "answer.txt")).Where(part => !part.StartsWith("twitchtoken", StringComparison.Ordinal)));

    static readonly string Poll = "timestamp:1767225600&resources(17):7/15/975/3/0/0/0/0/0/0/0/0/0/0/0/0/0&chattime:41";

    /// <summary>From the text of an answer with nearly every message to the announced model.</summary>
    [Figure("answer.login", "ms", Repeat = 50, WarmUp = 2500)]
    internal static void AnswerLogin() => Apply(Login);

    [Figure("answer.poll", "ms", Repeat = 1000)]
    static void AnswerPoll() => Apply(Poll);

    [Figure("request.build", "ms", Repeat = 1000)]
    static void RequestBuild() => new PlayerAdventureStartRequest(2, false).BuildWebRequest();

    static void Apply(string answer)
    {
        var model = GameModelManager.CurrentGameModel;
        var response = Response.Parse(answer, "");
        ResponseHandling.HandleResponse(model, response, true);
        response.HandleDirtyModels();
    }
}
