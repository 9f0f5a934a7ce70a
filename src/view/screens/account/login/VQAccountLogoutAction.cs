namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Signs out of the account; a character of the account leaves the game with it.</summary>
public sealed class VQAccountLogoutAction(Action? onSuccess, Action? onFailure) : AUIAction
{
    PlayerData? hero;
    Func<bool> isStillHere = null!;

    protected override void DoExecute()
    {
        hero = ACharacterPlayerPrefHandling.CurrentCharacterData;
        isStillHere = OpeningRequests.WatchPlace();
        VQAccountRequest.Logout(() => End(onSuccess), () => End(onFailure));
    }

    void End(Action? then)
    {
        bool isHere = isStillHere();
        then?.Invoke();
        var player = ACharacterPlayerPrefHandling.CurrentCharacterData;
        // Another account may have signed in meanwhile, and its character is playing.
        if (player is not { ConnectedToVQAccount: true } || (player != hero && SsoManager.CurrentVQAccount.IsLoggedIn)) return;
        if (isHere) new LogoutCommand("options:vq-account-logout") { CloseScreens = false }.Execute();
        // Any other screen would be dead without him.
        else new OpenPlayerSelectAction(userTriggered: false).Execute();
    }
}
