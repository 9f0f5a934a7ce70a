/*
 * Names the kinds of goods that an OfferContent can hold; SpecialOffer handles Mushrooms and Frame
 * apart from the rest.
 */
namespace KestroGames.Varnquist.Models;

public enum OfferContentType
{
    None = 0,
    Mushrooms = 1,
    Gold = 2,
    Mount = 3,
    Wood = 4,
    Stone = 5,
    Hourglasses = 6,
    Souls = 7,
    Metal = 8,
    Arcane = 9,
    LuckyCoins = 10,
    LifePotion = 11,
    LevelUp = 12,
    Frame = 13,
    WorldBossBanners = 14,
    WorldBossCatalysts = 15,
}
