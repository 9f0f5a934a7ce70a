namespace KestroGames.Engine;

/// <summary>A clickable stretch of a text.</summary>
/// <param name="Places">One for each line it touches, seen from the label's pivot.</param>
/// <param name="First">Its first character in <see cref="RichText.PlainText"/>.</param>
public sealed record TextLink(string Id, string Text, IReadOnlyList<Area> Places, int First, int Count);
