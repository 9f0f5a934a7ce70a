namespace KestroGames.Engine;

/// <summary>Bundles on disk, by name and hash.</summary>
public static class BundleCache
{
    /// <summary>A running load.</summary>
    public sealed class Loading
    {
        public float Progress { get; internal set; }
        public bool Done { get; internal set; }
        public Bundle? Bundle { get; internal set; }
        /// <summary>Empty when it succeeded.</summary>
        public string Error { get; internal set; } = "";
    }

    /// <summary>From the cache, else from the address; an address beginning with "file://" means the package and takes no hash.</summary>
    public static Loading Load(string address, string name, string hash, Action<Loading> done) => throw new NotImplementedException();

    public static bool Has(string name, string hash) => false;
    public static void Drop(string name) { }
    public static void Clear() { }
}
