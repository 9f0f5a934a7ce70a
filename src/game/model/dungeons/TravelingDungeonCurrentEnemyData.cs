/*
 * Describes the enemy to fight next, compared by value as a record.
 */
namespace KestroGames.Varnquist.Models;

public sealed record TravelingDungeonCurrentEnemyData(int FaceId, int Level, Class Class, ElementalType Element, int MaxRewardQuality);
