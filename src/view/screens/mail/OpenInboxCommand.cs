namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the inbox on one of its lists.</summary>
public sealed class OpenInboxCommand(InboxScreenMode mode) : AUIAction
{
    protected override void DoExecute()
    {
        _ = mode; // shell
        Features.Return(NavigationSection.Mail);
    }
}
