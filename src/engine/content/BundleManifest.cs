/*
 * Keeps a table of bundles by name and turns it into JSON bytes and back. Write emits one object
 * with a property for each bundle, holding an array of the hash and then the dependencies; Read
 * expects the same shape and builds a new manifest from it. The table is filled once, on
 * construction, and lookups answer an unknown name with an empty hash or an empty list.
 */
using System.Buffers;
using System.Text.Json;

namespace KestroGames.Engine;

/// <summary>Names, hashes (32 hexadecimal digits) and dependencies of all bundles. It travels as lists by name: the hash, then the dependencies.</summary>
public sealed class BundleManifest(IEnumerable<BundleManifest.Entry> entries)
{
    public sealed record Entry(string Name, string Hash, IReadOnlyList<string> Dependencies);

    /// <summary>
    /// A repeated name makes ToDictionary throw an ArgumentException, which Read turns into null.
    /// </summary>
    readonly Dictionary<string, Entry> entries = entries.ToDictionary(e => e.Name);

    public IEnumerable<string> Names => entries.Keys;
    public string HashOf(string bundle) => entries.TryGetValue(bundle, out var entry) ? entry.Hash : "";
    public IReadOnlyList<string> DependenciesOf(string bundle) => entries.TryGetValue(bundle, out var entry) ? entry.Dependencies : [];

    public byte[] Write()
    {
        var bytes = new ArrayBufferWriter<byte>();
        // Disposing the writer flushes it, so the bytes are taken only after this block.
        using (var writer = new Utf8JsonWriter(bytes))
        {
            writer.WriteStartObject();
            foreach (var entry in entries.Values)
            {
                writer.WriteStartArray(entry.Name);
                writer.WriteStringValue(entry.Hash);
                foreach (string other in entry.Dependencies) writer.WriteStringValue(other);
                writer.WriteEndArray();
            }
            writer.WriteEndObject();
        }
        return bytes.WrittenSpan.ToArray();
    }

    /// <summary>Null when the bytes are no manifest.</summary>
    public static BundleManifest? Read(byte[] bytes)
    {
        try
        {
            using var document = JsonDocument.Parse(bytes);
            return new BundleManifest([.. document.RootElement.EnumerateObject().Select(bundle =>
            {
                string[] texts = [.. bundle.Value.EnumerateArray().Select(text => text.GetString()!)];
                // An empty array has no hash: texts[0] throws, and Read answers null.
                return new Entry(bundle.Name, texts[0], texts[1..]);
            })]);
        }
        catch (Exception e) when (e is JsonException or ArgumentException or InvalidOperationException or IndexOutOfRangeException)
        {
            return null;
        }
    }
}
