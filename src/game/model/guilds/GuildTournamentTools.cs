namespace KestroGames.Varnquist.Models;

public static class GuildTournamentTools
{
    const int LevelsPerArea = 50, LastLevel = 500;

    /// <summary>What the content of a theme is called; empty for none.</summary>
    public static string GetName(GuildTournamentType type) => type == GuildTournamentType.LustAnger ? "lustanger" : "";

    /// <summary>The part of the tower that a level lies in, from 1.</summary>
    public static int GetArea(long level) => level > LastLevel ? 1 : (int)((Math.Max(1, level) - 1) / LevelsPerArea) + 1;
}
