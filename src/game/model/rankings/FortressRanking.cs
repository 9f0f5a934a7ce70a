/*
 * Pairs FortressRank rows with FortressGetHallOfFameRequest; the behaviour is inherited from
 * ARanking.
 */
namespace KestroGames.Varnquist.Models;

public sealed class FortressRanking(GameModel root) : ARanking<FortressRank, FortressGetHallOfFameRequest>(root);
