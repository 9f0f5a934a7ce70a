/*
 * Tells the screen being opened whether an end screen led there.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed record DotModeSelectScreenProperties(bool OpenedFromEndScreen) : IScreenProperties;
