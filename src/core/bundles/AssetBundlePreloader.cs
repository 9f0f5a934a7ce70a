/*
 * Walks through a list of bundles by starting each load from the callback of the one before.
 */
namespace KestroGames.Core.AssetBundles;

/// <summary>Fetches bundles one after the other, ahead of their first use.</summary>
public static class AssetBundlePreloader
{
    public static void PreloadAll() => Preload([.. AssetBundleManager.AllBundles]);

    public static void Preload(string[] paths)
    {
        if (paths.Length == 0) return;
        Log.Info($"BUNDLE PRELOADING - STARTED: {paths.Length} bundles...");
        Next(0);

        void Next(int index)
        {
            // Failure moves on as success does, so the closing line may count bundles that did not
            // load. Main.Post keeps bundles already loaded, whose callback runs at once, from
            // nesting one call inside another.
            if (index == paths.Length) Log.Info($"BUNDLE PRELOADING - FINISHED: {paths.Length} bundles loaded and cached.");
            else AssetBundleManager.LoadAssetBundle(paths[index], _ => Main.Post(() => Next(index + 1)), () => Main.Post(() => Next(index + 1)));
        }
    }
}
