namespace KestroGames.Varnquist.Models;

public static class DungeonStateExtension
{
    public static int ToOrderIndex(this DungeonState state) => default; // shell
}
