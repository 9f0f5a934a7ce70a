/*
 * Picks the picture of a black market offer by kind and amount.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class BlackmarketSprites
{
    const int Medium = 100, Large = 1000;

    /// <summary>A few, some, many.</summary>
    public List<Sprite> OfferHourglasses { get; set; } = [];
    public List<Sprite> OfferLuckyCoins { get; set; } = [];

    /// <summary>
    /// 99 hourglasses give the first picture, 100 the second, 1000 the third; too short a list ends
    /// in the default sprite.
    /// </summary>
    public Sprite GetOfferIcon(OfferContentType type, int amount) => type switch
    {
        OfferContentType.LuckyCoins => OfferLuckyCoins.FirstOrDefault(),
        OfferContentType.Hourglasses => OfferHourglasses.ElementAtOrDefault(amount < Medium ? 0 : amount < Large ? 1 : 2),
        _ => null,
    } ?? SpriteProvider.DefaultSprite;
}
