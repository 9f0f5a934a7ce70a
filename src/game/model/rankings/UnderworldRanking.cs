namespace KestroGames.Varnquist.Models;

public sealed class UnderworldRanking(GameModel root) : ARanking<UnderworldRank, IHallOfFameRequest>(root); // shell
