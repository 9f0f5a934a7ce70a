namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Takes the character out of the game. No request goes to the server.</summary>
public sealed class LogoutCommand(string reason) : AGameAction
{
    /// <summary>Also closes the current dialog and screen.</summary>
    public bool CloseScreens { get; set; } = true;

    protected override void DoExecute()
    {
        var player = GameModel.Players.Own;
        string world = GameModel.Server.IsConnected ? GameModel.Server.CurrentServerDomain : "-NotConnected-";
        Log.Info($"LOGOUT {player.Name} ({player.ID}) from {world}, reason: {reason}");
        ARequest.AbortSession();
        if (player.ID > 0) EventBus.Instance.OnPreLogout(player);
        new SaveActionStateInPrefs().Execute();
        if (ScreenManager.Instance is { } screens)
        {
            // The dialog that closes would make room for the next one that waits.
            screens.PopupQueue.Clear();
            if (CloseScreens)
            {
                screens.CloseCurrentDialog(callRefocus: false, isOpeningNewDialog: false);
                screens.CloseCurrentScreen();
            }
            screens.PlayerLogout();
        }
        GameModel.Server.IsConnected = false;
        EventBus.Instance.OnPlayerSwitched(null);
        GameModel.ResetModel();
        // Also what screens and callbacks have asked for while the character left.
        ARequest.AbortSession();
        ACharacterPlayerPrefHandling.CurrentCharacterData = null;
        EventBus.Instance.OnPostLogout();
        RewardedVideoManager.OnPlayerLogout();
        OfferWallManager.OnPlayerLogout();
        VQAnalytics.OnLogout();
        SupportDeskManager.LogoutUser();
    }
}
