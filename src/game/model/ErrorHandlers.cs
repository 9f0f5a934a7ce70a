namespace KestroGames.Varnquist.Models;

/// <summary>Screens that take certain server errors themselves, by the server's exact text.</summary>
public sealed class ErrorHandlers(GameModel root) : AModel<GameModel>(root)
{
    readonly Dictionary<string, Action<GameModel, Response>> errorHandlers = new(StringComparer.Ordinal);

    public void Register(string error, Action<GameModel, Response> callback) =>
        errorHandlers[error] = errorHandlers.GetValueOrDefault(error) + callback;

    public void Unregister(string error, Action<GameModel, Response> callback)
    {
        if (!errorHandlers.TryGetValue(error, out var callbacks)) return;
        if (callbacks - callback is { } rest) errorHandlers[error] = rest;
        else errorHandlers.Remove(error);
    }

    /// <summary>Whether somebody took the answer's error, which then is not shown.</summary>
    public bool HandleError(GameModel gameModel, Response response)
    {
        if (!errorHandlers.TryGetValue(response.ErrorMessage ?? "", out var callbacks)) return false;
        callbacks(gameModel, response);
        return true;
    }

    public override void ResetModel() => errorHandlers.Clear();
}
