/*
 * Divides fights of one type further; None is its single value.
 */
namespace KestroGames.Varnquist.Models;

public enum FightSubtype
{
    None = 0,
}
