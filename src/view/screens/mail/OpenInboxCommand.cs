/*
 * Opens the inbox screen in the given mode, and supplies the commands by which navigation and the
 * way back reach it.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the inbox on one of its lists.</summary>
public sealed class OpenInboxCommand(InboxScreenMode mode) : AUIAction
{
    protected override void DoExecute() => new OpenScreenAction<InboxScreenProperties>(ScreenType.Inbox, new(mode)).Execute();

    [Opens(NavigationSection.Mail)] static ACommand NextList() => new OpenInboxCommand(InboxScreenMode.Toggle);
    [Opens(NavigationSection.Fights, ByKey = true)] static ACommand Battles() => new OpenInboxCommand(InboxScreenMode.Battles);

    /// <summary>
    /// A source without an inbox mode yields null, so this offers no way back for it.
    /// </summary>
    [LeadsBack(3)]
    static ACommand? Back(VQSourceScreenInfo source) => source.InboxScreenMode == InboxScreenMode.None ? null : new OpenInboxCommand(source.InboxScreenMode);
}
