using System.Text.Json;

namespace KestroGames.Engine;

/// <summary>Names, hashes (32 hexadecimal digits) and dependencies of all bundles.</summary>
public sealed class BundleManifest(IEnumerable<BundleManifest.Entry> entries)
{
    public sealed record Entry(string Name, string Hash, IReadOnlyList<string> Dependencies);

    readonly Dictionary<string, Entry> entries = entries.ToDictionary(e => e.Name);

    public IEnumerable<string> Names => entries.Keys;
    public bool Has(string bundle) => entries.ContainsKey(bundle);
    public string HashOf(string bundle) => entries.TryGetValue(bundle, out var entry) ? entry.Hash : "";
    public IReadOnlyList<string> DependenciesOf(string bundle) => entries.TryGetValue(bundle, out var entry) ? entry.Dependencies : [];

    public byte[] Write() => JsonSerializer.SerializeToUtf8Bytes(entries.Values);

    /// <summary>Null when the bytes are no manifest.</summary>
    public static BundleManifest? Read(byte[] bytes)
    {
        try
        {
            return JsonSerializer.Deserialize<Entry[]>(bytes) is { } entries ? new BundleManifest(entries) : null;
        }
        catch (Exception e) when (e is JsonException or ArgumentException)
        {
            return null;
        }
    }
}
