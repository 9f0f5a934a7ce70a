namespace KestroGames.Varnquist.Models;

/// <summary>Where the account service is.</summary>
public sealed class SSO
{
    /// <summary>Its host; empty for the usual one.</summary>
    public string domain = "";
}
