/*
 * Names the side that DungeonDoorsScreen puts into its enter command.
 */
namespace KestroGames.Varnquist.View.Screens;

public enum DungeonDoor
{
    None = 0,
    Left = 1,
    Right = 2,
}
