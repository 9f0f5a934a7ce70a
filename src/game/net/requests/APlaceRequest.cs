namespace KestroGames.Varnquist.Network.Requests;

/// <summary>
/// A command that names a place, or a choice by its number. When its answer is lost it asks at once for news, before the player names another:
/// see <see cref="PollingSystem.IsUpToDate"/>.
/// </summary>
public abstract class APlaceRequest(string requestName, params Parameter[] parameters) : ARequest(requestName, parameters)
{
    /// <summary>Also while a poll is under way: that one may have been answered before.</summary>
    protected override void OnLost()
    {
        if (GameModel.Server.IsConnected) new PollRequest().Execute();
    }
}
