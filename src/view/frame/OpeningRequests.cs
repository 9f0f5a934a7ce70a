namespace KestroGames.Varnquist.View.UIActions;

/// <summary>For whatever opens only once the server has answered: never over a screen that the player has turned to meanwhile.</summary>
static class OpeningRequests
{
    /// <summary>What the player wished for last; nothing else opens.</summary>
    static ARequest? latest;

    /// <summary>Sends the request, and opens something once it has ended, unless the player has gone elsewhere by then, or left the game.</summary>
    /// <param name="open">Gets the answer, or null where none came.</param>
    public static void SendThenOpen(this ARequest request, Action<Response?> open)
    {
        var isStillHere = WatchPlace();
        latest = request;
        request.Ended += response =>
        {
            if (isStillHere() && latest == request && !request.IsIgnored) open(response);
        };
        request.Execute();
    }

    /// <summary>The same command for later: it does nothing once the player has gone elsewhere.</summary>
    public static ExecuteActionAction IfStillHere(this ACommand command)
    {
        var isStillHere = WatchPlace();
        return new(() =>
        {
            if (isStillHere()) command.Execute();
        });
    }

    /// <summary>Tells later whether the player is still where he is now. A screen that has closed without another in its place counts.</summary>
    public static Func<bool> WatchPlace()
    {
        var origin = ScreenManager.Instance?.CurrentScreen;
        return () => ScreenManager.Instance?.CurrentScreen is not { } current || current == origin;
    }

    static void Forget() => latest = null;
}
