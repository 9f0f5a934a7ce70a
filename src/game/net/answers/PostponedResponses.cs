namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Messages that a screen holds back until its animation has reached them.</summary>
public sealed class PostponedResponses(GameModel root) : AModel<GameModel>(root)
{
    public HashSet<string> PostponedMessageTypes { get; } = [];
    public List<Response> Responses { get; } = [];

    public void AddPostponedMessageType(string messageType) => PostponedMessageTypes.Add(messageType);
    public void RemovePostponedMessageType(string messageType, bool handlePostponedMessages) => PostponedMessageTypes.Remove(messageType); // shell
    public void ClearPostponedMessageTypes(bool handlePostponedMessages) => PostponedMessageTypes.Clear(); // shell
    public bool IsPostponed(string messageType) => PostponedMessageTypes.Contains(messageType);

    public override void ResetModel()
    {
        PostponedMessageTypes.Clear();
        Responses.Clear();
    }
}
