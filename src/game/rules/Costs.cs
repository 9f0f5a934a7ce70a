namespace KestroGames.Varnquist.Models;

/// <summary>Mushrooms for skipping what runs, and two fixed prices.</summary>
public static class Costs
{
    /// <summary>Mushrooms for the golden portrait frame.</summary>
    public const int GoldFrameCost = 1000;

    /// <summary>Coins for founding a guild.</summary>
    public const long FoundGuildCost = 1000;

    const float SecondsPerMushroom = 600;

    /// <summary>One mushroom for each started ten minutes that are left.</summary>
    public static int SkipCost(long finishTime, double serverTime)
    {
        long secondsLeft = finishTime - (long)serverTime;
        return secondsLeft < 1 ? 0 : (int)MathF.Ceiling(secondsLeft / SecondsPerMushroom);
    }

    public static int GemSearchSkipCost(GameModel gameModel) =>
        SkipCost(gameModel.Fortresses.Own.GemstoneFinishTime, gameModel.Server.EstimatedServerTime);

    /// <summary>0 for every building but the one under construction.</summary>
    public static int FortressBuildSkipCost(GameModel gameModel, BuildingType type) => type != gameModel.Fortresses.Own.BuildIndex
        ? 0
        : SkipCost(gameModel.Fortresses.Own.BuildFinishTime, gameModel.Server.EstimatedServerTime);

    public static int UnderworldBuildSkipCost(GameModel gameModel, UnderworldBuildingType type) => type != gameModel.Underworld.BuildIndex
        ? 0
        : SkipCost(gameModel.Underworld.BuildFinishTime, gameModel.Server.EstimatedServerTime);
}
