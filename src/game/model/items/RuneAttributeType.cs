/*
 * Numbers the rune effects in blocks: 31 to 35 for adventure and item bonuses, 36 to 39 for
 * resistances and 40 to 42 for damage.
 */
namespace KestroGames.Varnquist.Models;

public enum RuneAttributeType
{
    None = 0,
    AdventureGoldBonus = 31,
    FindEpicChance = 32,
    BetterItemQuality = 33,
    AdventureXpBonus = 34,
    AdventureHealthBonus = 35,
    ResistanceFire = 36,
    ResistanceIce = 37,
    ResistanceThunder = 38,
    ResistanceAll = 39,
    DamageFire = 40,
    DamageIce = 41,
    DamageThunder = 42,
}
