/*
 * None swaps screens at once; the other two are stepped frame by frame.
 */
namespace KestroGames.Core.UI;

public enum ScreenTransition { None, Crossfade, FadeOverBlack }
