/*
 * Serves as the type by which IAPScreen asks OfferSprites for button images.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class BasicOfferSprites;
