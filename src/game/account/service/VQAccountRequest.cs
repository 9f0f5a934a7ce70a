namespace KestroGames.Varnquist.Sso;

/// <summary>The client of the account service.</summary>
public sealed class VQAccountRequest
{
    /// <summary>The service's address.</summary>
    public static string Url { get; private set; } = ""; // shell

    public static void AuthorizeWithRefreshToken(string refreshToken, SsoAuthenticationMethods usedMethod, Action? onSuccess, Action? onFailure) => onFailure?.Invoke(); // shell

    public static void GetAccountStatus(Action? onSuccess, Action? onFailure) => onFailure?.Invoke(); // shell

    public static void CharacterList(Action? onSuccess, Action? onFailure) => onFailure?.Invoke(); // shell
}
