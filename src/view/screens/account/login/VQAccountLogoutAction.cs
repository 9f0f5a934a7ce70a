namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Signs out of the account; a character of the account leaves the game with it.</summary>
public sealed class VQAccountLogoutAction(Action? onSuccess, Action? onFailure) : AUIAction
{
    protected override void DoExecute() => VQAccountRequest.Logout(() => End(onSuccess), () => End(onFailure));

    static void End(Action? then)
    {
        then?.Invoke();
        if (ACharacterPlayerPrefHandling.CurrentCharacterData is { ConnectedToVQAccount: true })
            new LogoutCommand("options:vq-account-logout") { CloseScreens = false }.Execute();
    }
}
