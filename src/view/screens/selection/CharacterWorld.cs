namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The world of a stored character. It may have become part of another, which the device notes only once he has been proved there.</summary>
static class CharacterWorld
{
    static GameModel GameModel => GameModelManager.CurrentGameModel;

    /// <summary>The one that the device knows; none if the configuration does not name it.</summary>
    public static GameWorld? Find(PlayerData player) => GameModel.Config.GameWorlds.GetValueOrDefault(Config.GetServerID(player.Server));

    /// <summary>Makes the one where the character lives now the current world, before anything is asked about him.</summary>
    public static void Visit(PlayerData player)
    {
        var server = GameModel.Server;
        var world = Find(player);
        server.SetCurrentServerDomain(world == null ? player.Server : GameModel.Config.GetWorldDomain(world));
        if (world is { WasMerged: true }) server.SetOldGameWorldInfos(world.d);
        else server.ClearOldGameWorldInfos();
    }
}
