namespace KestroGames.Varnquist.Sso;

/// <summary>The platform's game services.</summary>
public interface IGameServicesKit
{
    /// <summary>With the code and text of an error; empty for none.</summary>
    event Action<GameServicesStatus, string>? AuthStatusChanged;

    bool IsAvailable { get; }
    bool IsAuthenticated { get; }

    /// <summary>Without a question where the player has agreed before.</summary>
    void Authenticate();

    /// <param name="onLoaded">Gets the id token; none after a failure.</param>
    void LoadServerCredentials(Action<string?> onLoaded);
}
