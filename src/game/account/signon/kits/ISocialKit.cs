namespace KestroGames.Varnquist.Sso;

/// <summary>The social network's login kit.</summary>
public interface ISocialKit
{
    bool IsInitialized { get; }

    /// <summary>None while nobody is logged in.</summary>
    SocialAccessToken? CurrentAccessToken { get; }

    /// <param name="onDone">Also when it has failed.</param>
    /// <param name="onHideGame">Hears whether the game is seen, or a screen of the kit.</param>
    void Init(Action onDone, Action<bool> onHideGame);

    void ActivateApp();

    /// <param name="onResult">Gets no token when the player calls it off.</param>
    void LogIn(IReadOnlyList<string> permissions, Action<SocialAccessToken?> onResult);

    /// <summary>Asks the network's graph.</summary>
    void Query(string path, Action<IReadOnlyDictionary<string, object>?> onResult);
}
