/*
 * Numbers the resources, leaving 0 for a value not set.
 */
namespace KestroGames.Varnquist.FortressModel;

public enum ResourceType
{
    None = 0,
    Wood = 1,
    Stone = 2,
    XP = 3,
}
