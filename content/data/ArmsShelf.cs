/*
 * Gathers the pieces of the coats of arms into one data entry, with a list for each kind numbered
 * from 1 to its count.
 */
namespace KestroGames.Content;

sealed class ArmsShelf : Shelf
{
    /// <summary>
    /// Masks are counted by Arms.Shields, so each shield has a mask of the same number.
    /// </summary>
    public override void Fill() => Put("coasprites", Data(new
    {
        HelmSprites = Parts("helm", Arms.Helms),
        SupporterSprites = Parts("supporter", Arms.Supporters),
        ShieldSprites = Parts("shield", Arms.Shields),
        ShieldColorSprites = Parts("mask", Arms.Shields),
        BannerSprites = Parts("banner", Arms.Banners),
        HelmetSprites = Parts("helmet", Arms.Helmets),
        OrderSprites = Parts("order", Arms.Orders),
        EmblemSprites = Parts("emblem", Arms.EmblemSigns),
    }), twin: false);

    /// <summary>The game sorts them by the number in the name's third piece.</summary>
    static IEnumerable<ArtRecipe> Parts(string part, int count) => Range(1, count).Select(number => Art($"arms/{part}/{number}").As($"arms_{part}_{number}"));
}
