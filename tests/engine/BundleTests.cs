/*
 * Tests how BundleCache fetches, keeps and replaces bundles, and how a loaded bundle hands out its
 * assets. Each test writes its own BundleRecord and serves it by a web route, calls Load and turns
 * frames with Run until the load is done. Assets arrive by callback, which Run waits for too.
 * Source supplies picture sizes and sounds in place of real content.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using KestroGames.Tests;
using SkiaSharp;

namespace KestroGames.Engine.Tests;

public class BundleTests : Fresh
{
    /// <summary>
    /// Filled from the keys door, guests and closed, matched without regard to the capital letter.
    /// Mug has no key and still gets a sprite, named tavern_mug after the set and the field.
    /// </summary>
    sealed class Sprites
    {
        public Sprite? Mug = null;
        public Sprite? Door = null;
        public List<Sprite> Guests = [];
        public DayOfWeek Closed = 0;
    }

    internal sealed class Source : IContentSource
    {
        public PictureInfo? PictureInfo(string name) => new(new Vector2(200, 100), new(0.5f));
        public SKImage? Pictures(string name, float scale) => null;
        /// <summary>
        /// Counts as one second of sound, which the test reads back from the clip.
        /// </summary>
        public SoundData? Sounds(string name) => new(new float[44100]);
        public byte[]? Fonts(string name) => null;
        /// <summary>
        /// Thrown on purpose: a load from a package address must turn it into an error text.
        /// </summary>
        public byte[]? Package(string path) => throw new IOException("unreadable");
    }

    [Fact]
    public void A_downloaded_bundle_fills_a_sprite_set_by_field_name_and_comes_from_the_cache_afterwards()
    {
        // Without this, the exception from Source.Package, once caught by the program, would fail
        // the test in Dispose.
        ExpectsExceptions = true;
        ContentSource.Current = new Source();
        var record = new BundleRecord("tavern_sd",
        [
            new("set", AssetValue.Set("tavern", new JsonObject
            {
                ["door"] = AssetValue.Picture("door/oak", "oakdoor"),
                ["guests"] = new JsonArray(AssetValue.Picture("guest/1"), AssetValue.Picture("guest/2")),
                ["closed"] = "Monday",
            }, texture: "tavern_sd", half: true)),
            new("clink", AssetValue.Sound("sounds/tavern/clink")),
        ]);
        int served = 0;
        Web.RoutesInFrame = true;
        // Only the first request gets the bundle. The second round can therefore succeed only from
        // the cache, as a new download would end in 404.
        Web.Route("content.invalid", _ => served++ == 0 ? WebAnswer.Of(record.Write()) : WebAnswer.Of("", 404));

        for (int round = 0; round < 2; round++)
        {
            var load = BundleCache.Load("https://content.invalid/tavern_sd", "tavern_sd", "0123", _ => { });
            Run(() => load.Done);
            Assert.Equal("", load.Error);

            Sprites? set = null;
            AudioClip? clip = null;
            load.Bundle!.LoadAsset("set", typeof(Sprites), o => set = (Sprites)o);
            load.Bundle.LoadAsset("clink", typeof(AudioClip), o => clip = (AudioClip)o);
            Run(() => set != null && clip != null);
            // Source gives 200 by 100; the set is written with half, so the sprite measures 100 by
            // 50.
            Assert.Equal(("tavern_mug", "tavern_sd", new Vector2(100, 50)), (set!.Mug!.Name, set.Mug.TextureName, set.Mug.Size));
            Assert.Equal("oakdoor", set.Door!.Name);
            // A picture without a name of its own is named after its path, with the slash turned
            // into an underscore; oakdoor above was given explicitly.
            Assert.Equal(["guest_1", "guest_2"], set.Guests.Select(g => g.Name));
            Assert.Equal(DayOfWeek.Monday, set.Closed);
            Assert.Equal(("clink", 1.0), (clip!.Name, clip.Seconds));
        }

        // The version is the same as that of the kept bundle, but the name differs, so the cache
        // must not answer and the route's 404 shows.
        var refused = BundleCache.Load("https://content.invalid/other", "other", "0123", _ => { });
        Run(() => refused.Done);
        Assert.Contains(" 404 ", refused.Error);

        var unreadable = BundleCache.Load("package:other", "other", "", _ => { });
        Run(() => unreadable.Done);
        Assert.Contains("not a valid", unreadable.Error);
    }

    [Fact]
    public void A_new_version_of_a_bundle_takes_the_place_of_the_old_one()
    {
        Web.RoutesInFrame = true;
        Web.Route("content.invalid", _ => WebAnswer.Of(new BundleRecord("tavern", []).Write()));
        foreach (string version in (string[])["0123", "4567"])
        {
            var load = BundleCache.Load("https://content.invalid/tavern", "tavern", version, _ => { });
            Run(() => load.Done);
        }
        // Both versions were loaded under one name, and only the later may remain in the cache.
        Assert.Equal((false, true), (BundleCache.Has("tavern", "0123"), BundleCache.Has("tavern", "4567")));
    }

    [Fact]
    public void A_damaged_asset_is_told_and_nobody_waits_for_it_in_vain()
    {
        ExpectsExceptions = true;
        ContentSource.Current = new Source();
        var told = new List<string>();
        // Written is raised even though Fresh sets Log.On to false.
        Log.Written += (_, text) => told.Add(text);
        // The number 5 stands where a picture and a sound are described, so neither asset can be
        // made.
        var record = new BundleRecord("tavern", [new("mug", new JsonObject { ["$picture"] = 5 }), new("clink", new JsonObject { ["$sound"] = 5 })]);
        Web.RoutesInFrame = true;
        Web.Route("content.invalid", _ => WebAnswer.Of(record.Write()));
        var load = BundleCache.Load("https://content.invalid/tavern", "tavern", "", _ => { });
        Run(() => load.Done);

        var arrived = new List<object>();
        load.Bundle!.LoadAsset("mug", typeof(Sprite), arrived.Add);
        load.Bundle.LoadAsset("clink", typeof(AudioClip), arrived.Add);
        load.Bundle.LoadSprites(arrived.Add);
        // All three callbacks must come, damaged asset or not, since a caller left waiting would
        // stall here until Run fails. What they are handed is not checked.
        Run(() => arrived.Count == 3);
        Assert.Contains("bundle tavern has no Sprite \"mug\"", told);
    }

    /// <summary>
    /// Allows 100 frames of 0.04 seconds, or 4 seconds of game time, before the test fails.
    /// </summary>
    static void Run(Func<bool> until)
    {
        for (int i = 0; i < 100 && !until(); i++) Main.Frame(0.04);
        Assert.True(until());
    }
}
