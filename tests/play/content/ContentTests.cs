using KestroGames.Content;

namespace KestroGames.Varnquist.PlayTests;

public class ContentTests
{
    /// <summary>Small enough to paint thousands, large enough that every branch of a painter runs.</summary>
    const float Scale = 0.0625f;

    [Fact]
    public void Every_picture_on_a_shelf_and_every_example_paints()
    {
        var faults = new System.Collections.Concurrent.ConcurrentBag<string>();
        var names = Shelf.All.SelectMany(entry => entry.Recipe.Pictures())
            .Concat(Painter.Words.SelectMany(Painter.ExamplesOf)).Distinct().ToList();
        Parallel.ForEach(names, name =>
        {
            try
            {
                using var picture = Painter.For(new(name)).Picture(new(name), Scale);
                using var pixels = picture.PeekPixels();
                if (Painter.For(new(name)) == Painter.For(new("missing"))) faults.Add($"{name} has no painter");
                if (!pixels.GetPixelSpan().ContainsAnyExcept((byte)0) && !MayBeEmpty(name)) faults.Add($"{name} is empty");
            }
            catch (Exception e)
            {
                faults.Add($"{name}: {e.GetType().Name} {e.Message}");
            }
        });
        Assert.True(names.Count > 5000);
        Assert.Empty(faults);
    }

    [Fact]
    public void The_same_name_gives_the_same_picture_and_every_bundle_packs()
    {
        foreach (string name in new[] { "monster/17", "item/helmet/2/7/3", "face/elffemale/hair/2/3" })
        {
            using var first = Painter.For(new(name)).Picture(new(name), 0.25f);
            using var second = Painter.For(new(name)).Picture(new(name), 0.25f);
            Assert.True(first.PeekPixels().GetPixelSpan().SequenceEqual(second.PeekPixels().GetPixelSpan()), name);
        }
        foreach (string bundle in Bundles.Manifest.Names) Assert.NotNull(BundleRecord.Read(Bundles.Read(bundle)!));
    }

    [Theory]
    [InlineData("weather/fog", true)]
    [InlineData("weather/fgo", false)]
    [InlineData("particle/sparkle/10", true)]
    [InlineData("particle/sparkle/11", false)]
    [InlineData("mirror/glass/300/400", true)]
    [InlineData("mirror/glass/300", false)]
    [InlineData("mirror/glass/300/4oo", false)]
    [InlineData("item/helmet/2/77/3", true)]
    [InlineData("item/helmit/2/77/3", false)]
    [InlineData("building/smithy/7/light", false)]
    [InlineData("fighter/left/mage/0/0/0/0/0/redy", false)]
    public void A_mistyped_name_is_a_missing_picture(string name, bool isKnown) => Assert.Equal(isKnown, Painter.Knows(name));

    /// <summary>Shaven chins, clean faces and bald heads are layers too; and where a picture is still on its way, nothing is shown.</summary>
    static bool MayBeEmpty(string name) =>
        name == "panel/defaultsprite" || (name.HasPrefix("face/") && name.Split('/')[2] is "beard" or "special" or "hair");
}
