namespace KestroGames.Varnquist.Sso;

/// <summary>The client of the account service.</summary>
public sealed class VQAccountRequest
{
    /// <summary>The service's address.</summary>
    public static string Url { get; private set; } = ""; // shell
}
