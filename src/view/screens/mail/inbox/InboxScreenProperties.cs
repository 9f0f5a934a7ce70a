/*
 * Carries the mode from which the inbox picks its opening tab.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed record InboxScreenProperties(InboxScreenMode Mode) : IScreenProperties;
