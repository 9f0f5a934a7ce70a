namespace KestroGames.Core.UI;

/// <summary>A command of the text console.</summary>
public sealed record CommandRegistration(string Command, Action<string[]>? Handler, string Help);
