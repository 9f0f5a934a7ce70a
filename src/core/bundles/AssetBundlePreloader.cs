namespace KestroGames.Core.AssetBundles;

/// <summary>Fetches bundles one after the other, ahead of their first use.</summary>
public static class AssetBundlePreloader
{
    /// <summary>Whether the device is on a network that costs by the byte.</summary>
    public static Func<bool> OnCarrierConnection { get; set; } = () => false;

    public static void PreloadAll(bool cancelWithCarrier) => Preload([.. AssetBundleManager.AllBundles], cancelWithCarrier);

    public static void Preload(string[] paths, bool cancelWithCarrier)
    {
        if (paths.Length == 0) return;
        Log.Info($"BUNDLE PRELOADING - STARTED: {paths.Length} bundles...");
        Next(0);

        void Next(int index)
        {
            if (index == paths.Length) Log.Info($"BUNDLE PRELOADING - FINISHED: {paths.Length} bundles loaded and cached.");
            else if (cancelWithCarrier && OnCarrierConnection())
                Log.Warning("BUNDLE PRELOADING - CANCELLED: Carrier network detected. Trying to avoid traffic.");
            else AssetBundleManager.LoadAssetBundle(paths[index], _ => Main.Post(() => Next(index + 1)), () => Main.Post(() => Next(index + 1)));
        }
    }
}
