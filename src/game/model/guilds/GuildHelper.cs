namespace KestroGames.Varnquist.Models;

public static class GuildHelper
{
    public static bool CanCurrentlyDeclareGuildFights(GameModel gameModel) => default; // shell
    public static bool CanCurrentlyJoinAnyGuildFight(GameModel gameModel) => default; // shell
}
