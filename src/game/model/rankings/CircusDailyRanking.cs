namespace KestroGames.Varnquist.Models;

public sealed class CircusDailyRanking(GameModel root) : ARanking<EventRankItem, IHallOfFameRequest>(root); // shell
