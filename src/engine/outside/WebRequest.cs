namespace KestroGames.Engine;

public sealed class WebRequest(string address, WebVerb verb = WebVerb.Get)
{
    public string Address { get; } = address;
    public WebVerb Verb { get; set; } = verb;
    public Dictionary<string, string> Headers { get; } = new(StringComparer.OrdinalIgnoreCase);
    /// <summary>Makes it a POST.</summary>
    public Dictionary<string, string>? Form { get; set; }
    public byte[]? Body { get; set; }
    public TimeSpan Timeout { get; set; } = TimeSpan.FromSeconds(30);
    /// <summary>Bytes. A longer answer from the network is a failure, and is not read to its end.</summary>
    public int LongestAnswer { get; set; } = Web.LongestAnswer;

    readonly CancellationTokenSource cancel = new();

    internal CancellationToken Cancelled => cancel.Token;

    /// <summary>Whether its sender has given up on it, or has waited too long.</summary>
    public bool IsAborted => cancel.IsCancellationRequested;

    /// <summary>The completion still arrives, as a connection failure.</summary>
    public void Abort() => cancel.Cancel();
}
