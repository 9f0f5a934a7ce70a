/*
 * Shares the HeroRank row type with GlobalHeroRanking's counterpart HeroRanking; only the request
 * type differs.
 */
namespace KestroGames.Varnquist.Models;

public sealed class GlobalHeroRanking(GameModel root) : ARanking<HeroRank, PlayerGetHallOfFameGlobalRequest>(root);
