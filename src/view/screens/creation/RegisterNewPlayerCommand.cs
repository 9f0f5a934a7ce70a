namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Leaves the game and begins a new character.</summary>
/// <param name="serverDomain">The world to begin on; none for the current one.</param>
public sealed class RegisterNewPlayerCommand(string logoutReason, string? setNameTo = null, string? serverDomain = null) : AUIAction
{
    protected override void DoExecute()
    {
        if (GameModel.IsLoggedIntoCharacter()) new LogoutCommand(logoutReason).Execute();
        if (!string.IsNullOrEmpty(serverDomain)) GameModel.Server.SetCurrentServerDomain(serverDomain);
        new OpenRegisterSelectClassAction { SetNameTo = setNameTo }.Execute();
    }
}
