/*
 * Ranks potions by size in ascending values, with None as the default.
 */
namespace KestroGames.Varnquist.Models;

public enum PotionSize
{
    None = 0,
    Small = 1,
    Medium = 2,
    Big = 3,
}
