/*
 * Starts fetching in its constructor and reports to the owner through done, at most once, after
 * success or the final failure. Begin sends the request and the answer ends up in End, which
 * either calls Begin once more or sets Error and calls done. Callers collected by Wait hear
 * nothing until the owner calls TellWaiting.
 */
namespace KestroGames.Core.AssetBundles;

/// <summary>A bundle, or the manifest, on its way. Tries a second time, past every cache, unless the server does not know it.</summary>
sealed class BundleDownload
{
    readonly string address, hash;
    readonly bool isManifest;
    readonly Action<BundleDownload> done;
    readonly List<(Action<Bundle>? Done, Action? Failed)> waiting = [];
    readonly double since = Time.Real;
    BundleLoad? load;
    bool again, abandoned;

    /// <param name="hash">Empty for what is never kept: the manifest and bundles inside the program.</param>
    public BundleDownload(string name, string address, string hash, Action<BundleDownload> done, bool isManifest = false)
    {
        Name = name;
        this.address = address;
        this.hash = hash;
        this.done = done;
        this.isManifest = isManifest;
        Begin();
    }

    public string Name { get; }
    public bool IsSlow => Time.Real - since > AssetLoad.Slow;
    public Bundle? Bundle => load?.Bundle;
    public BundleManifest? Manifest { get; private set; }
    public string Error { get; private set; } = "";

    public void Wait(Action<Bundle>? done, Action? failed) => waiting.Add((done, failed));

    /// <summary>
    /// Entries stay in the list, so a second call would tell them again.
    /// </summary>
    public void TellWaiting()
    {
        foreach (var (arrived, failed) in waiting)
            Main.Guard(null, () =>
            {
                if (Bundle != null) arrived?.Invoke(Bundle);
                else failed?.Invoke();
            });
    }

    /// <summary>
    /// Does not stop the transfer: End just returns, so there is neither a second try nor a call to
    /// done.
    /// </summary>
    public void Abandon() => abandoned = true;

    void Begin()
    {
        // The time makes the address differ from one that a cache may hold. It joins an existing
        // query, so "a?b=1" goes on with "&t".
        string past = again || isManifest ? $"{(address.Contains('?') ? "&" : "?")}t{UnixTimestamp.UtcSecondsHex}" : "";
        if (isManifest) Web.Send(new WebRequest(address + past), OnManifest);
        else load = BundleCache.Load(address.HasPrefix("package:") ? address : address + past, Name, hash, _ => End(load!.Error));
    }

    void OnManifest(WebAnswer answer)
    {
        Manifest = answer.Success ? BundleManifest.Read(answer.Bytes) : null;
        End(Manifest != null ? "" : answer.Success ? "the manifest cannot be read" : answer.ErrorText);
    }

    void End(string error)
    {
        if (abandoned) return;
        // An error with " 404 " in it is final at once; others get one more try, because again is
        // set below.
        if (error != "" && !again && !error.Contains(" 404 "))
        {
            AssetBundleManager.Warn($"DL from '{address}' failed - retrying...");
            VQAnalytics.NewWarningEvent("Asset Download failed", address);
            again = true;
            BundleCache.Drop(Name);
            Begin();
            return;
        }
        Error = error == "" ? "" : $"{Name}: {error}";
        done(this);
    }
}
