namespace KestroGames.Varnquist.View.UIActions;

/// <summary>For whatever asks the server before it opens.</summary>
static class OpeningRequests
{
    /// <summary>What the player wished for last; nothing else opens.</summary>
    static ARequest? latest;

    /// <summary>Sends the request, and opens something once it has ended, unless the player has turned to another screen by then, or left the game.</summary>
    /// <param name="open">Gets the answer, or null where none came.</param>
    public static void SendThenOpen(this ARequest request, Action<Response?> open)
    {
        var origin = ScreenManager.Instance?.CurrentScreen;
        latest = request;
        request.Ended += response =>
        {
            bool isStillHere = ScreenManager.Instance?.CurrentScreen is not { } current || current == origin;
            if (isStillHere && latest == request && !request.IsIgnored) open(response);
        };
        request.Execute();
    }

    static void Forget() => latest = null;
}
