/*
 * Matches either screen alone; a combination of flags gives false.
 */
namespace KestroGames.Varnquist.Models;

public static class DotRoomCategoryExtension
{
    public static bool IsLevelIndependent(this DotRoomCategory category) => category is DotRoomCategory.IntroScreen or DotRoomCategory.ContinueScreen;
}
