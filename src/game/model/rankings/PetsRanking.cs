/*
 * Pairs PetsRank rows with PetsGetHallOfFameRequest; the behaviour is inherited from ARanking.
 */
namespace KestroGames.Varnquist.Models;

public sealed class PetsRanking(GameModel root) : ARanking<PetsRank, PetsGetHallOfFameRequest>(root);
