namespace KestroGames.Engine;

/// <summary>One asset of a bundle: its name and the values of its fields. Values are texts, numbers, picture and sound names,
/// lists of these, and nested records.</summary>
public sealed record AssetRecord(string Name, string Type, IReadOnlyDictionary<string, object?> Fields);

/// <summary>A bundle's content without pixels, as it travels and is cached.</summary>
public sealed record BundleRecord(string Name, IReadOnlyList<AssetRecord> Assets)
{
    public byte[] Write() => throw new NotImplementedException();
    public static BundleRecord Read(byte[] bytes) => throw new NotImplementedException();
}
