namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the inbox on one of its lists.</summary>
public sealed class OpenInboxCommand(InboxScreenMode mode) : AUIAction
{
    protected override void DoExecute()
    {
        // shell: from fights it is a way back, from a letter the player asks for it
        if (mode == InboxScreenMode.SystemInbox) Features.Open(NavigationSection.Mail);
        else Features.Return(NavigationSection.Mail);
    }
}
