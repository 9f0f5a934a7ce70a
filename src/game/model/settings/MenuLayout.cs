/*
 * Menu layouts, stored by number; Classic also forces Settings.ShowTimerAsText.
 */
namespace KestroGames.Varnquist.Models;

public enum MenuLayout
{
    Default = 0,
    Compact = 1,
    Classic = 2,
}
