namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows news whose text has been fetched. Who has turned to something else meanwhile is not disturbed.</summary>
public sealed class OpenNewSystemMessageCommand(long id) : AUIAction
{
    static PopupType PopupType => screenManager switch
    {
        { CurrentDialogType: not (ScreenType.None or ScreenType.NewSystemMessage) } => PopupType.Queueable,
        { CurrentScreen: { Type: not ScreenType.Town, AllowsShowingQueuedPopups: false } } => PopupType.Queueable,
        _ => PopupType.Automatic,
    };

    public override bool CanExecute => base.CanExecute && !screenManager.IsOpen(ScreenType.Inbox);

    protected override void DoExecute()
    {
        if (!NewSystemMessageDialog.TakesLater(id))
            new OpenDialogAction<NewSystemMessageProperties>(ScreenType.NewSystemMessage, new(id), PopupType).Execute();
    }
}
