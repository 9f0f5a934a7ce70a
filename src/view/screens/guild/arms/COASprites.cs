/*
 * Keeps one list of sprites for each layer and returns the picture for a layer and a design index;
 * COAView asks for them through the ContentManager. The index is reduced by the number of variants
 * in COAData, not by the length of the list, so each list needs at least as many entries as its
 * count there.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The pictures that coats of arms are put together from, each list in the order of its designs.</summary>
[LiesIn("coasprites", HasTwin = false)]
public sealed class COASprites
{
    public List<Sprite> HelmSprites { get; set; } = [];
    public List<Sprite> SupporterSprites { get; set; } = [];
    public List<Sprite> ShieldSprites { get; set; } = [];
    /// <summary>For each shield, where its two colours go.</summary>
    public List<Sprite> ShieldColorSprites { get; set; } = [];
    public List<Sprite> BannerSprites { get; set; } = [];
    public List<Sprite> HelmetSprites { get; set; } = [];
    public List<Sprite> OrderSprites { get; set; } = [];
    public List<Sprite> EmblemSprites { get; set; } = [];

    public static ContentIdentifier Identifier => ContentIdentifierHelper.GetIdentifier(typeof(COASprites));

    /// <summary>
    /// With 20 variants, index 20 gives the first sprite again. The remainder keeps its sign, so
    /// callers must pass an index of 0 or more, as COAView does by wrapping first. ShieldColor
    /// shares the shield's count because its masks run parallel to the shields. None gives null.
    /// </summary>
    public Sprite? GetCOAElement(COAElementType elementType, int index)
    {
        var data = GameDataProvider.COAData;
        return elementType switch
        {
            COAElementType.Helm => HelmSprites[index % data.HelmVariants],
            COAElementType.Supporter => SupporterSprites[index % data.SupporterVariants],
            COAElementType.Shield => ShieldSprites[index % data.ShieldVariants],
            COAElementType.ShieldColor => ShieldColorSprites[index % data.ShieldVariants],
            COAElementType.Banner => BannerSprites[index % data.BannerVariants],
            COAElementType.Helmet => HelmetSprites[index % data.HelmetVariants],
            COAElementType.Order => OrderSprites[index % data.OrderVariants],
            COAElementType.Emblem => EmblemSprites[index % data.EmblemVariants],
            _ => null,
        };
    }
}
