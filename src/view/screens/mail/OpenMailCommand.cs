namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens a letter to a player.</summary>
public sealed class OpenMailCommand(MailScreenMode mode, string playerName) : AUIAction
{
    protected override void DoExecute()
    {
        _ = (mode, playerName); // shell
        Features.Open(NavigationSection.Mail);
    }
}
