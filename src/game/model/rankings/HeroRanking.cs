/*
 * Uses PlayerGetHallOfFameRequest for its HeroRank rows; everything else comes from ARanking.
 */
namespace KestroGames.Varnquist.Models;

public sealed class HeroRanking(GameModel root) : ARanking<HeroRank, PlayerGetHallOfFameRequest>(root);
