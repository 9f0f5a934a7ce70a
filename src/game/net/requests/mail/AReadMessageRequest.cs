namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Fetches the text of a message that the inbox lists.</summary>
public abstract class AReadMessageRequest(string requestName, long key, Func<long, Message?> find) : ARequest(requestName, key)
{
    readonly long key = key;

    protected override void OnAfterResponseHandled(Response response)
    {
        if (response.Success && find(key) is { } message)
            message.Text = response.TryGetMessage("messagetext", out var text) ? ResponseHelper.AsString(text) ?? "" : "";
    }
}
