/*
 * Marks item states as bits that can be combined, so a further flag needs an unused power of two.
 */
namespace KestroGames.Varnquist.Models;

[Flags]
public enum ItemTags
{
    None = 0,
    Washed = 1,
}
