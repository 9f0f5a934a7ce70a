/*
 * Gives the intro film's address from the game's config, and offers it only for themes from Treat
 * through Holiday, both included.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The film that introduces the legendary dungeon.</summary>
public static class DotVideo
{
    public static string GetURL() => GameModelManager.CurrentGameModel.Config.dungeon_video_url;

    public static bool HasVideo(IADungeonType dungeonType) => dungeonType is >= IADungeonType.Treat and <= IADungeonType.Holiday && GetURL() != "";
}
