namespace KestroGames.Varnquist.Models;

/// <summary>Mushrooms for skipping what runs, and two fixed prices.</summary>
public static class Costs
{
    /// <summary>Mushrooms for the golden portrait frame.</summary>
    public const int GoldFrameCost = 1000;

    /// <summary>Coins for founding a guild.</summary>
    public const long FoundGuildCost = 1000;

    public static int GemSearchSkipCost(GameModel gameModel) => default; // shell
    public static int FortressBuildSkipCost(GameModel gameModel, BuildingType type) => default; // shell
    public static int UnderworldBuildSkipCost(GameModel gameModel, UnderworldBuildingType type) => default; // shell
}
