/*
 * Tells the rewards screen what to run once nothing is pending, and whether to pop in.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed record DotMultiRewardProperties(Action? OnAllItemsHandled, bool Animate, bool Legendary) : IScreenProperties;
