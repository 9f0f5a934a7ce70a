using System.Buffers;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace KestroGames.Engine;

/// <summary>A bundle's content, as it travels and is cached: its name, then pairs of an asset's name and value.</summary>
public sealed record BundleRecord(string Name, IReadOnlyList<AssetRecord> Assets)
{
    public byte[] Write()
    {
        var bytes = new ArrayBufferWriter<byte>();
        using (var writer = new Utf8JsonWriter(bytes))
        {
            writer.WriteStartArray();
            writer.WriteStringValue(Name);
            foreach (var asset in Assets)
            {
                writer.WriteStringValue(asset.Name);
                if (asset.Value == null) writer.WriteNullValue();
                else asset.Value.WriteTo(writer);
            }
            writer.WriteEndArray();
        }
        return bytes.WrittenSpan.ToArray();
    }

    /// <summary>Null when the bytes are no bundle.</summary>
    public static BundleRecord? Read(byte[] bytes)
    {
        try
        {
            if (JsonNode.Parse(bytes) is not JsonArray { Count: > 0 } parts || parts.Count % 2 == 0) return null;
            return new BundleRecord((string)parts[0]!, [.. parts.Skip(1).Chunk(2).Select(pair => new AssetRecord((string)pair[0]!, pair[1]))]);
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            return null;
        }
    }
}
