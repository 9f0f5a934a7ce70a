namespace KestroGames.Varnquist.Models;

public static class DungeonCardTypeExtension
{
    public static int ToOrderIndex(this DungeonCardType type) => type == DungeonCardType.TrainingCamp ? -1 : (int)type;
    public static bool IsCompanionSupported(this DungeonCardType type) => type is DungeonCardType.Shadow or DungeonCardType.Tower or DungeonCardType.YTDungeon;
}
