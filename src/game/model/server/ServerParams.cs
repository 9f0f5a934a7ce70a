namespace KestroGames.Varnquist.Models;

/// <summary>The session with one world.</summary>
public readonly record struct ServerParams(byte[]? CryptoKey, string? SessionID, string? CryptoIDString, string? ServerDomain);
