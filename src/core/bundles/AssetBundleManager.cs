namespace KestroGames.Core.AssetBundles;

/// <summary>Loads bundles and the assets in them, and counts who uses them. A failed download is tried twice; only then do those who wait hear of it.</summary>
public sealed class AssetBundleManager : Component
{
    static readonly Dictionary<string, LoadedAssetBundle> loaded = [];
    static readonly Dictionary<string, string> errors = [];
    static readonly Dictionary<string, BundleDownload> downloads = [];
    static readonly Dictionary<string, IReadOnlyList<string>> dependencies = [];
    static readonly List<AssetLoad> loads = [];
    static AssetBundleManager? instance;
    static BundleManifest? manifest;
    static string source = "";

    /// <summary>How many downloads have begun since none was under way.</summary>
    static int begun;

    /// <summary>Errors are always told.</summary>
    public static AssetBundleLogMode LogMode { get; set; }

    /// <summary>Bundles inside the program, by name or by the first part of the name.</summary>
    public static IReadOnlyCollection<string> IncludedBundles { get; set; } = [];

    public static bool IsManifestLoaded => manifest != null;

    public static bool IsDownloading => downloads.Count > 0;

    /// <summary>The share that has arrived of all that was asked for since nothing was under way; 1 when nothing is.</summary>
    public static float DownloadProgress => downloads.Count == 0 ? 1 : 1 - (float)downloads.Count / begun;

    public static bool HasErrors => errors.Count > 0;

    // For the developers' panel.
    public static int LoadedCount => loaded.Count;
    public static IReadOnlyDictionary<string, string> Errors => errors;
    public static IEnumerable<string> Downloading => downloads.Keys;
    public static IEnumerable<string> WaitingLoads => loads.Select(load => load.GetDebugString());

    /// <summary>Something has been on its way for more than five seconds.</summary>
    public static bool HasSlowLoads => loads.Exists(l => l.IsSlow) || downloads.Values.Any(d => d.IsSlow);

    /// <summary>None until it can be used: with all that it depends on, and without an error.</summary>
    public static LoadedAssetBundle? GetLoadedAssetBundle(string bundle) =>
        !errors.ContainsKey(bundle) && dependencies.GetValueOrDefault(bundle, []).All(loaded.ContainsKey) ? loaded.GetValueOrDefault(bundle) : null;

    public static string? GetError(string bundle) => errors.GetValueOrDefault(bundle);
    public static bool HasError(string bundle) => errors.ContainsKey(bundle);

    /// <summary>The road to the bundle, or to one that it depends on, broke: unlike for what the server does not know, it is worth asking again.</summary>
    public static bool IsRoadLost(string bundle) => WithDependencies(bundle).Any(name => GetError(name)?.Contains(" 404 ") == false);

    public static bool IsAssetBundleDownloaded(string bundle) => loaded.ContainsKey(bundle);

    public static void SetSourceAssetBundleURL(string absolutePath) => source = $"{absolutePath.TrimEnd('/')}/{Platform}/";

    /// <summary>Asks for the manifest, also again after a failure.</summary>
    public static void Initialize()
    {
        if (instance.IsAlive()) Warn("AssetBundleManager is initialized multiple times!!!");
        else instance = new SceneObject("AssetBundleManager", Main.Root.Rect) { KeepAcrossLoads = true }.Add<AssetBundleManager>();
        if (downloads.ContainsKey(Platform)) return;
        VQAnalytics.NewDesignEvent(AnalyticsConstants.appstart_startmanifestload, (float)Time.Real, TrackingFrequencyType.GameSessionIgnoreRestart);
        errors.Remove(Platform);
        Info($"Using URL '{source}' and platform/manifest '{Platform}'");
        CountDownload();
        downloads[Platform] = new BundleDownload(Platform, $"{source}{Platform}", "", OnManifest, isManifest: true);
    }

    /// <summary>Takes one use of the bundle. Exactly one of the callbacks runs, once.</summary>
    public static void LoadAssetBundle(string name, Action<Bundle>? done = null, Action? failed = null)
    {
        if (manifest == null)
        {
            Error($"Manifest not loaded yet! Can't load {name}");
            failed?.Invoke();
            return;
        }
        bool isThere = Request(name, done, failed);
        if (!isThere) Info($"Loading Asset Bundle: {name}");
        var needed = manifest.DependenciesOf(name);
        if (needed.Count == 0) return;
        dependencies[name] = needed;
        // Those that could not be had the last time, or have gone since, are asked for again.
        foreach (string other in isThere ? needed.Where(other => !IsAssetBundleDownloaded(other)) : needed) Request(other, null, null);
    }

    public static void LoadAsset(string bundle, string asset, Type type, Action<object>? done, object? target = null, Action? failed = null)
    {
        Info($"Loading {asset} from {bundle} bundle");
        if (target != null) loads.RemoveAll(l => l.Target == target);
        loads.Add(new AssetLoad(bundle, asset, type, target, done, failed));
        LoadAssetBundle(bundle);
        Advance();
    }

    /// <param name="path">The bundle, "/", and the asset: "sounds/start/click".</param>
    public static void LoadAsset<T>(string path, Action<T>? done, object? target = null, Action? failed = null) where T : class
    {
        int slash = path.LastIndexOf('/');
        LoadAsset(path[..Math.Max(0, slash)], path[(slash + 1)..], done, target, failed);
    }

    public static void LoadAsset<T>(string bundle, string asset, Action<T>? done, object? target = null, Action? failed = null) where T : class =>
        LoadAsset(bundle, asset, typeof(T), o => done?.Invoke((T)o), target, failed);

    public static void LoadAsset<T>(ContentIdentifier identifier, Action<T>? done, object? target = null, Action? failed = null) where T : class =>
        LoadAsset(identifier.AssetBundle, identifier.AssetName, done, target, failed);

    /// <summary>The newest wish for an image wins, also over a sprite set by hand meanwhile.</summary>
    public static void LoadSprite(string bundle, string asset, Image image) => LoadAsset<Sprite>(bundle, asset, image.ShowLater(), image);

    /// <summary>The sprite of that name among all of the bundle.</summary>
    public static void LoadSprite(string bundle, string subAssetName, Image image, Action? then)
    {
        var show = image.ShowLater();
        LoadSubSprites(bundle, sprites =>
        {
            show(sprites.FirstOrDefault(s => s.Name == subAssetName));
            then?.Invoke();
        });
    }

    public static void LoadSubSprites(string bundle, Action<IReadOnlyList<Sprite>> done) => LoadAssetBundle(bundle, b => b.LoadSprites(done));

    /// <summary>Gives one use back; with the last one the bundle goes, and its use of others.</summary>
    public static void UnloadAssetBundle(string name)
    {
        if (!loaded.TryGetValue(name, out var bundle)) return;
        bundle.ReferencedCount--;
        if (bundle.ReferencedCount > 0) return;
        loaded.Remove(name);
        bundle.Bundle.Unload(takenToo: false);
        bundle.UnloadAction?.Invoke();
        Info($"{name} has been unloaded successfully");
        if (!dependencies.Remove(name, out var needed)) return;
        foreach (string other in needed) UnloadAssetBundle(other);
    }

    /// <summary>For low memory: gives back one use of everything.</summary>
    public static void UnloadAllBundles()
    {
        foreach (string name in loaded.Keys.ToArray()) UnloadAssetBundle(name);
    }

    /// <summary>For a restart: everything goes, also what was taken out.</summary>
    public static void ForceUnloadAllBundles()
    {
        foreach (var bundle in loaded.Values) bundle.Bundle.Unload(takenToo: true);
        foreach (var download in downloads.Values) download.Abandon();
        loaded.Clear();
        errors.Clear();
        downloads.Clear();
        dependencies.Clear();
        loads.Clear();
    }

    /// <summary>Whatever its uses; what was taken out stays.</summary>
    public static void ForceUnloadBundle(string name)
    {
        if (!loaded.Remove(name, out var bundle)) return;
        bundle.Bundle.Unload(takenToo: false);
        Info($"Unloaded bundle {name}");
    }

    /// <summary>Everything that the manifest lists.</summary>
    public static IReadOnlyList<string> AllBundles => [.. manifest?.Names ?? []];

    /// <summary>Runs something after some seconds of real time, whatever scene stands then.</summary>
    internal static void After(double seconds, Action action)
    {
        instance!.Run(Steps());
        IEnumerable<Wait> Steps()
        {
            yield return Wait.RealSeconds(seconds);
            action();
        }
    }

    protected override void OnUpdate()
    {
        foreach (var load in loads) load.ReportIfSlow();
    }

    static string Platform => AssetBundleUtility.GetPlatformForAssetBundles();

    /// <summary>False when a new download began.</summary>
    static bool Request(string name, Action<Bundle>? done, Action? failed)
    {
        if (loaded.TryGetValue(name, out var there))
        {
            there.ReferencedCount++;
            done?.Invoke(there.Bundle);
            return true;
        }
        bool running = downloads.TryGetValue(name, out var download);
        if (!running)
        {
            errors.Remove(name);
            bool included = IncludedBundles.Contains(name) || IncludedBundles.Contains(name.Split('/')[0]);
            string hash = manifest!.HashOf(name);
            CountDownload();
            download = downloads[name] = included
                ? new BundleDownload(name, $"package:{name}", "", OnBundle)
                : new BundleDownload(name, $"{source}{name}?h={hash}", hash, OnBundle);
        }
        download!.Wait(done, failed);
        return running;
    }

    static void CountDownload() => begun = downloads.Count == 0 ? 1 : begun + 1;

    static void OnManifest(BundleDownload download)
    {
        downloads.Remove(download.Name);
        if (download.Manifest == null)
        {
            Fail(download);
            return;
        }
        if (manifest == null)
            VQAnalytics.NewDesignEvent(AnalyticsConstants.appstart_finishmanifestload, (float)Time.Real, TrackingFrequencyType.GameSessionIgnoreRestart);
        manifest = download.Manifest;
    }

    static void OnBundle(BundleDownload download)
    {
        downloads.Remove(download.Name);
        if (download.Bundle != null) loaded[download.Name] = new LoadedAssetBundle(download.Bundle);
        else Fail(download);
        download.TellWaiting();
        Advance();
    }

    static void Fail(BundleDownload download)
    {
        errors[download.Name] = download.Error;
        Error(download.Error);
        VQAnalytics.NewErrorEvent("Asset Download failed", download.Error);
    }

    /// <summary>Hands over every asset whose bundle has arrived, or has failed.</summary>
    static void Advance()
    {
        foreach (var load in loads.ToArray())
        {
            if (load.Taking) continue;
            if (GetLoadedAssetBundle(load.Bundle) is { } ready)
            {
                load.Taking = true;
                ready.Bundle.LoadAsset(load.Asset, load.Type, asset =>
                {
                    if (loads.Remove(load)) load.Finish(asset);
                });
            }
            // One that failed before it may have loaded something else, and so have come by here.
            else if (IsHopeless(load.Bundle) && loads.Remove(load)) Main.Guard(null, load.Fail);
        }
    }

    static bool IsHopeless(string bundle) => manifest == null || WithDependencies(bundle).Any(HasError);

    static IEnumerable<string> WithDependencies(string bundle) => dependencies.GetValueOrDefault(bundle, []).Prepend(bundle);

    static void Info(string text)
    {
        if (LogMode == AssetBundleLogMode.All) Log.Info($"[AssetBundleManager] {text}");
    }

    internal static void Warn(string text)
    {
        if (LogMode == AssetBundleLogMode.All) Log.Warning($"[AssetBundleManager] {text}");
    }

    static void Error(string text) => Log.Error($"[AssetBundleManager] {text}");

    public static void Forget()
    {
        ForceUnloadAllBundles();
        instance = null;
        manifest = null;
        source = "";
    }
}
