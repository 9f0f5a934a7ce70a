/*
 * Bundles dungeon and monster as one value, which CombatLog resets to default.
 */
namespace KestroGames.Varnquist.Models;

public readonly record struct CombatLogDungeonInfo(DungeonType DungeonId, int DungeonLevel, int MonsterLevel, Class MonsterClass, ElementalType MonsterElement);
