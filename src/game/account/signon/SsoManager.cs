namespace KestroGames.Varnquist.Sso;

/// <summary>Holds the account of the account service.</summary>
public static class SsoManager
{
    public static VQAccount CurrentVQAccount { get; set; } = new();

    /// <summary>The last refusal of the account service.</summary>
    public static int LastErrorCode { get; set; }

    public static void Forget() => CurrentVQAccount = new();
}
