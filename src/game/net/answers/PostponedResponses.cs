namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Messages that wait until a screen has come to the moment of their showing, each kept as an answer of its own.</summary>
public sealed class PostponedResponses(GameModel root) : AModel<GameModel>(root)
{
    readonly HashSet<string> postponedMessageTypes = [];
    readonly List<Response> responses = [];

    public IReadOnlySet<string> PostponedMessageTypes => postponedMessageTypes;

    /// <summary>The held messages in the order of their arrival.</summary>
    public IReadOnlyList<Response> Responses => responses;

    public bool IsPostponed(string messageType) => postponedMessageTypes.Contains(messageType);

    public void AddPostponedMessageType(string messageType) => postponedMessageTypes.Add(messageType);

    public void RemovePostponedMessageType(string messageType, bool handlePostponedMessages)
    {
        postponedMessageTypes.Remove(messageType);
        if (handlePostponedMessages) ResponsePostponement.HandlePostponedResponses(Root, messageType);
    }

    public void ClearPostponedMessageTypes(bool handlePostponedMessages)
    {
        postponedMessageTypes.Clear();
        if (handlePostponedMessages) ResponsePostponement.HandleAllPostponedResponses(Root);
    }

    internal void Hold(Response response) => responses.Add(response);

    /// <summary>Hands out the held messages that are wanted, and keeps the others.</summary>
    internal List<Response> Take(Predicate<Response> isWanted)
    {
        var taken = responses.FindAll(isWanted);
        responses.RemoveAll(isWanted);
        return taken;
    }

    public override void ResetModel()
    {
        postponedMessageTypes.Clear();
        responses.Clear();
    }
}
