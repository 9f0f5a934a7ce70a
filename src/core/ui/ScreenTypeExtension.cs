namespace KestroGames.Core.UI;

public static class ScreenTypeExtension
{
    /// <summary>Screens in the middle of a dungeon run, where no account dialog may interfere.</summary>
    public static bool DoesNotAllowAccountManagementDialogs(this ScreenType type) =>
        type is ScreenType.DungeonEnd or ScreenType.DungeonRoom or ScreenType.DungeonDoors;
}
