/*
 * Menu shortcut choices, stored by number, so renumbering changes saved ones.
 */
namespace KestroGames.Varnquist.Models;

public enum MenuShortcut
{
    Category = 0,
    Feature = 1,
}
