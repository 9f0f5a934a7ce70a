namespace KestroGames.Varnquist.Models;

public sealed class HeroRanking(GameModel root) : ARanking<HeroRank, IHallOfFameRequest>(root); // shell
