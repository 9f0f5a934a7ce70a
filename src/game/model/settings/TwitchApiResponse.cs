namespace KestroGames.Varnquist.Models;

/// <summary>What the streaming service says when it refuses.</summary>
public sealed record TwitchApiResponse(string? error, int status, string? message);
