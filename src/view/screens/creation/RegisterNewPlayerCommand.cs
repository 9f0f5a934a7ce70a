namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Leaves the game and begins a new character.</summary>
/// <param name="serverDomain">The world to begin on; none for the current one, or for another if this player already has a character there.</param>
public sealed class RegisterNewPlayerCommand(string logoutReason, string? setNameTo = null, string? serverDomain = null) : AUIAction
{
    protected override void DoExecute()
    {
        if (GameModel.IsLoggedIntoCharacter()) new LogoutCommand(logoutReason).Execute();
        // Somebody from a merged world may have been looked at before.
        GameModel.Server.ClearOldGameWorldInfos();
        string? world = string.IsNullOrEmpty(serverDomain) ? FindFreeWorld() : serverDomain;
        if (world != null) GameModel.Server.SetCurrentServerDomain(world);
        new OpenRegisterSelectClassAction { SetNameTo = setNameTo }.Execute();
    }

    /// <summary>The newest one like the current, for an account that can't begin there again.</summary>
    string? FindFreeWorld()
    {
        var account = SsoManager.CurrentVQAccount;
        var config = GameModel.Config;
        string domain = GameModel.Server.CurrentServerDomain;
        if (!account.IsLoggedIn || account.CanAddCharacterOnWorld(Config.GetServerID(domain))) return null;
        return config.GetWorlds(WorldSelectScreen.GetCategory(GameModel)).Find(world =>
            !world.WasMerged && world.t != GameWorldType.Speed && world.SecondsToStart <= 0 && account.CanAddCharacterOnWorld(world.i))?.d;
    }
}
