/*
 * Tells ShopScreen which shop to open; OnOpenScreen copies the value into ShopType.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed record ShopScreenProperties(ShopType ShopType) : IScreenProperties;
