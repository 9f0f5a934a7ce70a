namespace KestroGames.Varnquist.Sso;

/// <summary>The tokens of a sign-in.</summary>
public sealed class VQAccountCredentials
{
    /// <summary>The access token.</summary>
    public string Secret { get; set; } = "";

    /// <summary>The token that renews it.</summary>
    public string Refresh { get; set; } = "";

    public SsoAuthenticationMethods UsedMethod { get; set; }
}
