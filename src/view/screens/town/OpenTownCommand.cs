namespace KestroGames.Varnquist.View.UIActions;

/// <summary>
/// Leads to the town from anywhere; to the character selection without a character, and to the waiting place of a world that has not started.
/// </summary>
public sealed class OpenTownCommand(bool openDailyTasks = false, Action? afterOpenAction = null) : AUIAction
{
    [Opens(NavigationSection.Town)]
    static ACommand OpenFromAnywhere() => new OpenTownCommand();

    protected override void DoExecute()
    {
        if (!GameModel.IsLoggedIntoCharacter()) new OpenPlayerSelectAction(userTriggered: true).Execute();
        else if (GameModel.Server.IsPreLaunch)
        {
            new OpenServerStartIngameScreen().Execute();
            if (ScreenManager.IsPortrait && PanelManager.Instance?.FramePanel is { } frame) frame.ButtonPanelVisible = false;
        }
        else
        {
            new OpenScreenAction<TownScreenProperties>(ScreenType.Town, new() { OpenDailyTask = openDailyTasks }).Execute();
            afterOpenAction?.Invoke();
        }
    }
}
