/*
 * Turns a mode and an id or name into properties for the desk, then opens it as a screen in
 * portrait or as the right-hand subscreen in landscape.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the writing desk: beside the current screen, or in portrait in its place.</summary>
/// <param name="id">The message to read or to answer.</param>
public sealed class OpenMailCommand(MailScreenMode mode, long id = 0) : AUIAction
{
    readonly string playerName = "";

    /// <summary>Begins a letter to somebody, whatever draft there is.</summary>
    public OpenMailCommand(MailScreenMode mode, string playerName) : this(mode) => this.playerName = playerName;

    /// <summary>
    /// The stored draft is used when no name was given; otherwise a new message begins, addressed
    /// to that name or to nobody.
    /// </summary>
    Message NewMessage => playerName == "" && GameModel.Messages.NewMessageData is { } draft ? draft : new() { Sender = playerName };

    protected override void DoExecute()
    {
        // The letter is gone, so its draft must not turn up in the next one.
        if (mode == MailScreenMode.Sent) GameModel.Messages.NewMessageData = null;
        InboxScreen.Current?.ClearRightHalf();
        if (ScreenManager.IsPortrait) new OpenScreenAction<MailScreenProperties>(ScreenType.Mail, GetProperties()).Execute();
        else new OpenSubscreenAction<MailScreenProperties>(ScreenType.Mail, GetProperties(), ScreenPosition.Right).Execute();
    }

    /// <summary>
    /// An id that is not found gives a new letter in landscape; in portrait the mode stays, with a
    /// null message. Create carries null when the player may not send mail.
    /// </summary>
    MailScreenProperties GetProperties() => mode switch
    {
        MailScreenMode.Create => new(mode, Restrictions.CanSendMail(GameModel) ? NewMessage : null),
        MailScreenMode.Reply or MailScreenMode.Read => GameModel.Messages.GetMessageFromID(id) is var message && (message != null || ScreenManager.IsPortrait)
            ? new(mode, message)
            : new(MailScreenMode.Create, NewMessage),
        _ => new(mode, null),
    };

    [LeadsBack(2)]
    static ACommand? Back(VQSourceScreenInfo source) =>
        source.MessageID == 0 ? null : new ReadMessageCommand(source.MessageID, new OpenMailCommand(MailScreenMode.Read, source.MessageID));
}
