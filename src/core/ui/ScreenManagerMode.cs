/*
 * Default is Landscape under another name, so a mode nobody has set, 0, means landscape.
 */
namespace KestroGames.Core.UI;

public enum ScreenManagerMode { Landscape = 0, Default = Landscape, Portrait = 1, Console = 2 }
