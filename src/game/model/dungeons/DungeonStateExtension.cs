/*
 * Ranks states for sorting, from open to done; Unavailable, Opening and ComingSoon share 0, ahead
 * of Open.
 */
namespace KestroGames.Varnquist.Models;

public static class DungeonStateExtension
{
    public static int ToOrderIndex(this DungeonState state) => state switch
    {
        DungeonState.Open => 1,
        DungeonState.ClosedForToday => 2,
        DungeonState.None or DungeonState.Closed => 3,
        DungeonState.Done => 4,
        _ => 0,
    };
}
