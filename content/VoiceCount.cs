namespace KestroGames.Content;

/// <summary>How many lines a speaker has for an occasion.</summary>
public sealed record VoiceCount(string language, string id, int count)
{
    public static readonly IReadOnlyList<string> Languages = ["en", "de", "cs", "fr", "pl"];
}
