namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Offers to connect the character that is playing to the account.</summary>
/// <param name="automaticOpen">The player did not ask for it.</param>
public sealed class VQAccountOpenCharacterConnectAction(bool automaticOpen, bool openCharacterSelectionOnClose) : AUIAction
{
    public override bool CanExecute => base.CanExecute && ACharacterPlayerPrefHandling.CurrentCharacterData != null;

    /// <summary>Opens unasked if the account has room for the character who is playing, and the player has not said no before.</summary>
    public static bool TryOffer()
    {
        var model = GameModelManager.CurrentGameModel;
        var account = SsoManager.CurrentVQAccount;
        int world = Config.GetServerID(model.Server.CurrentServerDomain);
        var offer = new VQAccountOpenCharacterConnectAction(automaticOpen: true, openCharacterSelectionOnClose: false);
        bool isDue = offer.CanExecute && account.IsLoggedIn && account.CanAddCharacterOnWorld(world)
            && !account.IsCharacterOnIgnoreList((int)model.Players.Own.ID, world);
        if (isDue) offer.Execute();
        return isDue;
    }

    protected override void DoExecute()
    {
        var player = ACharacterPlayerPrefHandling.CurrentCharacterData!;
        screenManager.CloseCurrentDialog(callRefocus: false, isOpeningNewDialog: false);
        new OpenScreenAction<VQAccountCharacterConnectScreenProperties>(ScreenType.VQAccountCharacterConnect, new()
        {
            IsSSOCharacter = player.SSO != "",
            SelectedCharacter = player,
            OpenCharacterSelectionOnClose = openCharacterSelectionOnClose,
            AutomaticOpen = automaticOpen,
        }).Execute();
    }
}
