namespace KestroGames.Varnquist.Models;

public sealed class GuildRanking(GameModel root) : ARanking<GuildRank, IHallOfFameRequest>(root); // shell
