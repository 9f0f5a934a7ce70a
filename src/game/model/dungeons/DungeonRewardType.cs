/*
 * Tells what kind of reward a previewed monster stands for.
 */
namespace KestroGames.Varnquist.DungeonModel;

public enum DungeonRewardType
{
    None = 0,
    Key = 1,
    Epic = 2,
}
