namespace KestroGames.Varnquist.Models;

/// <summary>Whether a feature is there, and whether something may be done now.</summary>
public static class Restrictions
{
    public static bool HasLevel(GameModel gameModel, int requiredLevel) => gameModel.Players.Own.Level >= requiredLevel;
}
