namespace KestroGames.Varnquist.View.Components;

/// <summary>The golden frame, for those who can afford it.</summary>
public sealed class FrameOffers : AOfferList<FrameOfferItem>
{
    public void Setup(bool showGoldenFrame) => Show<SpecialOfferSprites>(
        showGoldenFrame && ContentManager.GetContent<SpecialOfferSprites>(ContentIdentifierHelper.GetGoldenFrameOffer()) is { } golden ? [golden] : [],
        (item, sprites, _) => item.SetItemInfo(sprites));
}
