/*
 * Tests the loading of bundles, of content and of voices against a web route that the test itself
 * answers. Serve plays the server: it notes each requested name in asked and fails a bundle as
 * often as failures tells it to. Callbacks write to heard, and Run turns frames until the awaited
 * state is reached, so the order in heard is the order in which callers were told.
 */
using KestroGames.Core.AssetBundles;
using KestroGames.Core.Content;
using KestroGames.Core.Sounds;
using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

public class BundleManagerTests : Fresh
{
    readonly List<string> asked = [];
    readonly List<string> heard = [];
    /// <summary>
    /// How many more requests for a bundle are answered with 503; Serve counts it down.
    /// </summary>
    readonly Dictionary<string, int> failures = [];

    public BundleManagerTests()
    {
        Web.RoutesInFrame = true;
        Web.Route("content.invalid", Serve);
        AssetBundleManager.SetSourceAssetBundleURL("https://content.invalid/assets");
        AssetBundleManager.Initialize();
        Run(() => AssetBundleManager.IsManifestLoaded);
        // Drops the request for the manifest, so that tests count bundle downloads alone.
        asked.Clear();
    }

    [Fact]
    public void One_download_serves_all_who_wait_and_the_last_use_frees_the_bundle()
    {
        for (int i = 0; i < 2; i++) AssetBundleManager.LoadAsset<AudioClip>("inn/clink", _ => heard.Add("arrived"));
        Run(() => heard.Count == 2);
        Assert.Equal(["inn"], asked);

        // The first unload takes back the use added here. Only the second frees the bundle, so the
        // two asset loads before hold a single use together.
        AssetBundleManager.LoadAssetBundle("inn");
        AssetBundleManager.UnloadAssetBundle("inn");
        Assert.True(AssetBundleManager.IsAssetBundleDownloaded("inn"));
        AssetBundleManager.UnloadAssetBundle("inn");
        Assert.False(AssetBundleManager.IsAssetBundleDownloaded("inn"));
    }

    [Fact]
    public void What_a_bundle_needs_comes_back_after_it_was_freed()
    {
        for (int uses = 1; uses <= 2; uses++)
        {
            AssetBundleManager.LoadAsset<AudioClip>("tavern/clink", _ => heard.Add("arrived"));
            Run(() => heard.Count == uses);
        }
        AssetBundleManager.UnloadAllBundles();
        // The manifest lists cellar as a need of tavern. After two loads of tavern, unloading all
        // leaves tavern in place but frees cellar, and the third load must arrive nevertheless.
        Assert.Equal((true, false), (AssetBundleManager.IsAssetBundleDownloaded("tavern"), AssetBundleManager.IsAssetBundleDownloaded("cellar")));
        AssetBundleManager.LoadAsset<AudioClip>("tavern/clink", _ => heard.Add("arrived"));
        Run(() => heard.Count == 3);
    }

    /// <summary>
    /// A 503 is tried once more: one failure costs two requests and still arrives, while two
    /// failures end in an error. A 404 is final after a single request.
    /// </summary>
    [Theory]
    [InlineData("inn", 1, 2, true)]
    [InlineData("inn", 2, 2, false)]
    [InlineData("nowhere", 0, 1, false)]
    public void A_failed_download_is_tried_twice_before_anybody_hears_of_it(string bundle, int failing, int tries, bool arrives)
    {
        failures[bundle] = failing;
        AssetBundleManager.LoadAssetBundle(bundle, _ => heard.Add("done"), () => heard.Add("failed"));
        Run(() => heard.Count > 0);
        Assert.Equal([arrives ? "done" : "failed"], heard);
        Assert.Equal(tries, asked.Count);
        Assert.Equal(!arrives, AssetBundleManager.HasError(bundle));
    }

    [Fact]
    public void Whoever_hears_of_a_failure_may_load_something_else_and_nobody_hears_twice()
    {
        // The callback starts a new load while the failure of the same bundle still has to be told
        // to the second caller. That caller must be heard once, and before the new clip arrives.
        AssetBundleManager.LoadAsset<AudioClip>("nowhere/first", null, failed: () =>
        {
            heard.Add("first failed");
            AssetBundleManager.LoadAsset<AudioClip>("inn/clink", _ => heard.Add("arrived"));
        });
        AssetBundleManager.LoadAsset<AudioClip>("nowhere/second", null, failed: () => heard.Add("second failed"));
        Run(() => heard.Contains("arrived"));
        Assert.Equal(["first failed", "second failed", "arrived"], heard);
    }

    /// <summary>
    /// Three failures are outlasted and the real clip opens; after ten, a clip of 0 seconds opens
    /// in its place. The cellar rows fail what tavern needs instead of tavern itself.
    /// </summary>
    [Theory]
    [InlineData("tavern", 3, false)]
    [InlineData("tavern", 10, true)]
    [InlineData("cellar", 3, false)]
    [InlineData("cellar", 10, true)]
    public void Content_is_waited_for_a_while_then_stood_in_for_and_asked_for_again_next_time(string bundle, int failing, bool isStoodInFor)
    {
        failures[bundle] = failing;
        var clink = new ContentIdentifier(typeof(AudioClip), "tavern", "clink");
        ContentManager.LoadContent(clink, () => heard.Add("open"));
        Run(() => ContentManager.IsRoadLost);
        Run(() => heard.Count == 1);
        Assert.Equal((isStoodInFor, false), (ContentManager.GetContent<AudioClip>(clink)!.Seconds == 0, ContentManager.IsRoadLost));

        // The second request is answered at once, without a frame in between. The real clip may
        // come later, when the remaining failures are used up.
        ContentManager.LoadContent(clink, () => heard.Add("open again"));
        Assert.Equal(["open", "open again"], heard);
        Run(() => ContentManager.GetContent<AudioClip>(clink)!.Seconds > 0);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_is_interrupted_before_his_words_have_loaded_stays_silent(bool isInterrupted)
    {
        SoundPlayer.IsSoundEnabled = SoundPlayer.IsVoiceEnabled = true;
        SoundPlayer.LoadAndPlayVoice("inn/clink");
        if (isInterrupted) SoundPlayer.StopVoice();
        // Asked for after the voice and from the same bundle, this load tells when the clip is
        // there and the voice would have begun.
        AssetBundleManager.LoadAsset<AudioClip>("inn/clink", _ => heard.Add("arrived"));
        Run(() => heard.Count == 1);
        Assert.Equal(!isInterrupted, SoundPlayer.IsVoicePlaying);
    }

    WebAnswer Serve(WebRequest request)
    {
        string name = new Uri(request.Address).Segments[^1];
        asked.Add(name);
        if (failures.TryGetValue(name, out int left) && left > 0)
        {
            failures[name] = left - 1;
            return WebAnswer.Of("", 503);
        }
        // Any name but the four bundles gets the manifest. It lists nowhere as well, so that the
        // 404 comes from the download and not from an unknown name.
        return name switch
        {
            "inn" or "tavern" or "cellar" => WebAnswer.Of(new BundleRecord(name, [new("clink", AssetValue.Sound("inn/clink"))]).Write()),
            "nowhere" => WebAnswer.Of("", 404),
            _ => WebAnswer.Of(
                new BundleManifest([new("inn", "01", []), new("nowhere", "02", []), new("tavern", "03", ["cellar"]), new("cellar", "04", [])]).Write()),
        };
    }

    /// <summary>
    /// Gives up after 500 frames of 0.04 seconds, which is 20 seconds of game time, and then fails
    /// the test.
    /// </summary>
    static void Run(Func<bool> until)
    {
        ContentSource.Current = new BundleTests.Source();
        for (int i = 0; i < 500 && !until(); i++) Main.Frame(0.04);
        Assert.True(until());
    }
}
