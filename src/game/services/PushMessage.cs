namespace KestroGames.Varnquist.Services;

/// <summary>A message from outside, for a game that may have slept.</summary>
public readonly record struct PushMessage(string From, string ID, IReadOnlyDictionary<string, string> Data);
