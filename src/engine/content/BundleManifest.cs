namespace KestroGames.Engine;

/// <summary>Names, hashes (32 hexadecimal digits) and dependencies of all bundles.</summary>
public sealed class BundleManifest
{
    public sealed record Entry(string Name, string Hash, IReadOnlyList<string> Dependencies);

    readonly Dictionary<string, Entry> entries;

    public BundleManifest(IEnumerable<Entry> entries) => this.entries = entries.ToDictionary(e => e.Name);

    public IEnumerable<string> Names => entries.Keys;
    public bool Has(string bundle) => entries.ContainsKey(bundle);
    public string HashOf(string bundle) => entries.TryGetValue(bundle, out var entry) ? entry.Hash : "";
    public IReadOnlyList<string> DependenciesOf(string bundle) => entries.TryGetValue(bundle, out var entry) ? entry.Dependencies : [];

    public byte[] Write() => throw new NotImplementedException();
    /// <summary>Null when the bytes are no manifest.</summary>
    public static BundleManifest? Read(byte[] bytes) => throw new NotImplementedException();
}
