using System.Text.Json;
using System.Text.Json.Nodes;

namespace KestroGames.Engine;

/// <summary>One asset of a bundle. The value is made with <see cref="AssetValue"/>; it names pictures and sounds and never holds their pixels or samples.</summary>
public sealed record AssetRecord(string Name, JsonNode? Value);

/// <summary>A bundle's content, as it travels and is cached.</summary>
public sealed record BundleRecord(string Name, IReadOnlyList<AssetRecord> Assets)
{
    public byte[] Write() => JsonSerializer.SerializeToUtf8Bytes(this);

    /// <summary>Null when the bytes are no bundle.</summary>
    public static BundleRecord? Read(byte[] bytes)
    {
        try
        {
            return JsonSerializer.Deserialize<BundleRecord>(bytes) is { Name: not null, Assets: not null } record ? record : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
