/*
 * Tells effects apart; a state's lookup returns the first of a type.
 */
namespace KestroGames.Varnquist.Models;

public enum StatusEffectType
{
    None = 0,
    BardLute = 1,
    NecromancerMinion = 2,
}
