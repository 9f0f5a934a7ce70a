namespace KestroGames.Varnquist.Sso;

/// <param name="Expires">UTC.</param>
/// <param name="Permissions">Those that the player has granted.</param>
public sealed record SocialAccessToken(string Text, DateTime Expires, IReadOnlyList<string> Permissions);
