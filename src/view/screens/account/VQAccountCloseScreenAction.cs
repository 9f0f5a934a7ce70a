namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Leads back from the account's screens.</summary>
/// <param name="poll">Asks the server for news before the town opens.</param>
public sealed class VQAccountCloseScreenAction(bool characterSelectionOpenedBefore, bool poll) : AUIAction
{
    protected override void DoExecute()
    {
        if (characterSelectionOpenedBefore)
        {
            if (GameModel.IsLoggedIntoCharacter()) new LogoutCommand("playerSelect:openPlayerSelect") { CloseScreens = false }.Execute();
            new OpenPlayerSelectAction(userTriggered: true).Execute();
        }
        else if (poll) new PollAction(new OpenTownCommand().IfStillHere(), clearPostponements: false).Execute();
        else new OpenTownCommand().Execute();
    }
}
