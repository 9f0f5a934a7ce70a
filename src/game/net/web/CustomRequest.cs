namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Fetches a text. With form fields it is a POST.</summary>
public sealed class CustomRequest(string requestName, string requestUrl, Action<string>? onSuccess, Action<string, int>? onError,
    bool acceptEmptyResponses = false, IReadOnlyDictionary<string, string>? postData = null)
    : ACustomRequest<string>(requestName, requestUrl, onSuccess, onError)
{
    const int LongestLoggedText = 2000;

    public void Send(WebVerb verb = WebVerb.Get, IReadOnlyDictionary<string, string>? headers = null)
    {
        var request = new WebRequest(Url, verb == WebVerb.Delete ? WebVerb.Delete : WebVerb.Get);
        if (postData is not null)
        {
            request.Form = new Dictionary<string, string>(postData);
            request.Headers["Expect"] = "100-continue";
        }
        foreach (var (name, value) in headers ?? new Dictionary<string, string>()) request.Headers[name] = value;
        Send(request, isAwaited: true);
    }

    protected override string? Read(WebAnswer answer) => acceptEmptyResponses || answer.Bytes.Length > 0 ? answer.Text : null;

    protected override string Describe(string result) => result.Length > LongestLoggedText ? $"LONG CONTENT [{result.Length} CHARS]" : result;

    /// <summary>Many a refusal is an answer like others, and the caller says what it means.</summary>
    protected override void LogError(string text) => Log.Info(text);

    /// <summary>Services explain their refusals in the body.</summary>
    protected override string DescribeHttpError(WebAnswer answer) => answer.Bytes.Length > 0 ? answer.Text : base.DescribeHttpError(answer);
}
