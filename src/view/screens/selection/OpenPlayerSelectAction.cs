namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the character selection. A character that is logged in leaves the game first.</summary>
public sealed class OpenPlayerSelectAction(bool userTriggered) : AUIAction
{
    public bool UserTriggered => userTriggered;

    [Opens(NavigationSection.CharacterSelect)]
    static ACommand OpenFromMenu() => new OpenPlayerSelectAction(userTriggered: true);

    protected override void DoExecute()
    {
        if (GameModel.IsLoggedIntoCharacter()) new LogoutCommand("playerSelect:characterImport").Execute();
        GameModel.Server.RestoreLastServerValues();
        // For a character whose session has ended by itself.
        new SaveActionStateInPrefs().Execute();
        new OpenScreenAction<NullScreenProperties>(ScreenType.PlayerSelect, NullScreenProperties.Properties).Execute();
    }
}
