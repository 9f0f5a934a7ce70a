namespace KestroGames.Varnquist.View.Screens;

/// <summary>What follows a fight.</summary>
public static class FightScreenHelper
{
    /// <summary>A victory may have brought something for the album.</summary>
    public static bool PollScrapbookForFight(FightType fightType) => fightType is FightType.PVP or FightType.Quest or FightType.ClassicDungeon or FightType.Tower
        or FightType.PlayerPortal or FightType.GuildPortal or FightType.DungeonOfTerror or FightType.Shadow;

    /// <summary>The command that leads back to the feature which the fight belongs to, or null when there is none.</summary>
    public static ACommand? GetAfterCloseAction(GameModel model, bool isReplay, FightOrigin fightOrigin, FightType fightType, DungeonType dungeonType, int level, bool isShadow, bool hasPendingLevelUp) => new OpenTownCommand();
}
