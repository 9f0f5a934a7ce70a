namespace KestroGames.Varnquist.Models;

public sealed class GlobalHeroRanking(GameModel root) : ARanking<HeroRank, IHallOfFameRequest>(root); // shell
