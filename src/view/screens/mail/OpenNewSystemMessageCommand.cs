namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows news of the game's makers, whose text has been fetched. Several follow one another.</summary>
public sealed class OpenNewSystemMessageCommand(long id) : AUIAction
{
    Message? Message => GameModel.Messages.GetMessageFromID(id);

    public override bool CanExecute => base.CanExecute && Message is { Text: not "" };

    protected override void DoExecute() => new OpenDialogAction(new()
    {
        Title = Message!.Subject,
        Message = LinkCreator.MakeLinksClickable(Message.Text, trustSource: true),
        AfterOpenAction = VQAnalyticsHelper.IngameNewsOpenEvent,
        CloseAction = () => VQAnalyticsHelper.IngameNewsCloseEvent(isPopup: true),
        AlwaysCallCloseAction = true,
    }, PopupType.Queueable).Execute();
}
