namespace KestroGames.Core.AssetBundles;

/// <summary>An asset that was asked for and has not arrived.</summary>
sealed class AssetLoad(string bundle, string asset, Type type, object? target, Action<object>? done, Action? failed)
{
    public const double Slow = 5, SlowOnPhones = 30;

    readonly double since = Time.Real;
    bool reported;

    public string Bundle { get; } = bundle;
    public string Asset { get; } = asset;
    public Type Type { get; } = type;

    /// <summary>What it is loaded for: a newer load for the same target takes its place.</summary>
    public object? Target { get; } = target;

    /// <summary>The bundle is there and hands the asset over.</summary>
    public bool Taking { get; set; }

    public bool IsSlow => Time.Real - since > Slow;

    public string GetDebugString() => $"{Bundle}:{Asset}{(Target is Component target ? " -> " + target.Object.Name : "")} {Time.Real - since:F2}s";

    public void Finish(object asset) => done?.Invoke(asset);
    public void Fail() => failed?.Invoke();

    public void ReportIfSlow()
    {
        double limit = DeviceInfo.IsMobile ? SlowOnPhones : Slow;
        if (reported || Time.Real - since <= limit) return;
        reported = true;
        AssetBundleManager.Warn($"AB load op for a:'{Asset}' in b:'{Bundle}' taking long (>{limit}s)");
    }
}
