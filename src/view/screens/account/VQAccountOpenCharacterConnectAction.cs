namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Offers to connect the character that is playing to the account.</summary>
/// <param name="automaticOpen">The player did not ask for it.</param>
public sealed class VQAccountOpenCharacterConnectAction(bool automaticOpen, bool openCharacterSelectionOnClose) : AUIAction
{
    public override bool CanExecute => base.CanExecute && ACharacterPlayerPrefHandling.CurrentCharacterData != null;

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
