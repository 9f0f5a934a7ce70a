using System.Collections.Frozen;

namespace KestroGames.Varnquist.Network.Responses;

/// <summary>
/// One answer of the game server: its messages by name, whether it succeeded, and the model parts that its
/// handlers changed, which are announced once at the end.
/// </summary>
public sealed class Response(string? group)
{
    static int instanceCount;

    readonly OrderedDictionary<string, ADataType?> messages = [];
    readonly Dictionary<string, ReadOnlyMemory<char>> rawMessages = [];
    readonly OrderedDictionary<IModel, bool> dirtyModels = new(ReferenceEqualityComparer.Instance);
    bool errorHandled;

    /// <summary>An answer of a single message, as one that was held back.</summary>
    public Response(string type, ADataType? data, string? group) : this(group) => messages[type] = data;

    /// <summary>The answer whose changes are being announced right now, or -1.</summary>
    public static int CurrentHandledInstanceID { get; private set; } = -1;

    /// <summary>The model parts that are being announced right now.</summary>
    public static IReadOnlySet<IModel> CurrentHandledModels { get; private set; } = FrozenSet<IModel>.Empty;

    public int InstanceID { get; } = Interlocked.Increment(ref instanceCount) - 1;

    /// <summary>The label of the request that asked; some error texts depend on it.</summary>
    public string? Group { get; } = group;

    public bool Success { get; private set; }
    public string ErrorMessage { get; private set; } = "";

    /// <summary>Whether there is no error, or the sender dealt with it. Else the player is told.</summary>
    public bool ErrorHandled
    {
        get => Success || errorHandled;
        set => errorHandled = value;
    }

    /// <summary>Answers that came in earlier, though they were asked for later.</summary>
    internal IReadOnlyList<Response> Overtakers { get; set; } = [];

    /// <summary>The messages in the order in which their names first appeared.</summary>
    public IReadOnlyDictionary<string, ADataType?> Messages => messages;

    /// <summary>The parts as they were received, by message name.</summary>
    public IReadOnlyDictionary<string, ReadOnlyMemory<char>> RawMessages => rawMessages;

    /// <summary>The server's time in seconds, when it sent one.</summary>
    public long? TimeStamp => TryGetMessage("timestamp", out var message) && message is LongDataType time ? time.Value : null;

    public bool HasMessage(string type) => messages.ContainsKey(type);

    public bool TryGetMessage(string type, out ADataType? message) => messages.TryGetValue(type, out message);

    /// <summary>The only message's name, for the log.</summary>
    public string GetMessageType() => messages.Count switch { 0 => "-none-", 1 => messages.GetAt(0).Key, _ => "-multiple-" };

    public static Response CreateErrorResponse(string errorMessage, string? group) => new(group) { ErrorMessage = errorMessage };

    /// <summary>Reads an answer. Malformed parts are skipped.</summary>
    public static Response Parse(string responseString, string? group)
    {
        var response = new Response(group) { Success = true };
        var text = responseString.AsMemory();
        foreach (var part in text.Span.Split('&')) AnswerParser.ReadPart(response, text[part]);
        return response;
    }

    internal void Fail(string error) => (Success, ErrorMessage) = (false, error);

    internal void Succeed() => Success = true;

    internal void Add(string name, ADataType? data, ReadOnlyMemory<char> raw = default)
    {
        messages[name] = data;
        if (!raw.IsEmpty) rawMessages[name] = raw;
    }

    public void AddDirtyModel(IModel dirtyModel) => dirtyModels.TryAdd(dirtyModel, true);

    /// <summary>Announces every changed model part once. A part marked while this runs is not announced.</summary>
    public void HandleDirtyModels()
    {
        var outerModels = CurrentHandledModels;
        int outerID = CurrentHandledInstanceID;
        var models = dirtyModels.Keys.ToArray();
        CurrentHandledModels = models.ToHashSet();
        CurrentHandledInstanceID = InstanceID;
        try
        {
            foreach (var model in models) Main.Guard(null, model.Changed);
        }
        finally
        {
            dirtyModels.Clear();
            CurrentHandledModels = outerModels;
            CurrentHandledInstanceID = outerID;
        }
    }
}
