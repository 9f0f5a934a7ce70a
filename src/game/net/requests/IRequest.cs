namespace KestroGames.Varnquist.Network.Requests;

/// <summary>A command to the game server, as its sender sees it.</summary>
public interface IRequest
{
    string RequestName { get; }

    /// <summary>How many parameters must be there. With fewer nothing is sent.</summary>
    int MinParameters { get; }

    /// <summary>Whether the command belongs to a logged-in session.</summary>
    bool NeedsSessionID { get; }

    /// <summary>Called with the answer, before its changes are announced.</summary>
    Action<Response>? ResponseAction { get; set; }

    void Execute();
}
