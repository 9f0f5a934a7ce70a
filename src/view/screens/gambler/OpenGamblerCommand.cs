namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The way to the gambler: to his dice if he has them, and from there to his cups and back.</summary>
public sealed class OpenGamblerCommand : AUIAction
{
    [Opens(NavigationSection.Gambler)]
    static ACommand FromMenu() => new OpenGamblerCommand();

    protected override void DoExecute()
    {
        if (screenManager.IsOpen(ScreenType.DiceGame)) new OpenShellGameCommand().Execute();
        else new OpenDiceGameCommand().Execute();
    }
}
