/*
 * Pairs UnderworldRank rows with UnderworldGetHallOfFameRequest; the behaviour is inherited from
 * ARanking.
 */
namespace KestroGames.Varnquist.Models;

public sealed class UnderworldRanking(GameModel root) : ARanking<UnderworldRank, UnderworldGetHallOfFameRequest>(root);
