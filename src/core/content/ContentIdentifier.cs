namespace KestroGames.Core.Content;

/// <summary>Names one piece of content: what it is, and where it lies.</summary>
public readonly record struct ContentIdentifier(Type? Type, string AssetBundle, string AssetName)
{
    public static readonly ContentIdentifier Empty = new(null, "", "");

    public ContentIdentifier(Type? type, string name) : this(type, name, name) { }
}
