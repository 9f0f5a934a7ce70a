/*
 * Holds an account's token, an empty text until somebody sets it.
 */
namespace KestroGames.Varnquist.Sso;

public sealed class VQAccountCredentials
{
    /// <summary>The access token.</summary>
    public string Secret { get; set; } = "";
}
