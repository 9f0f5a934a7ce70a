namespace KestroGames.Core.AssetBundles;

/// <summary>A bundle in memory, and how many use it.</summary>
public sealed class LoadedAssetBundle(Bundle bundle)
{
    public Bundle Bundle { get; } = bundle;
    public int ReferencedCount { get; set; } = 1;
    public Action? UnloadAction { get; set; }
}
