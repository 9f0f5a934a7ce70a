/*
 * Values of one enemy, held by Circus for trash and boss.
 */
namespace KestroGames.Varnquist.Models;

public sealed record CircusCurrentEnemyData(int FaceId, int Level, Class Class, ElementalType Element, int EnemyCurrentRank);
