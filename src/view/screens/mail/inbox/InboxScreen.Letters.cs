namespace KestroGames.Varnquist.View.Screens;

/// <summary>The letters of players, and the messages of the system.</summary>
public sealed partial class InboxScreen
{
    const long AllLetters = -1;
    const double NearlyFull = 0.9;
    const float PulseDepth = 0.05f;

    /// <summary>The seals on the first two tabs.</summary>
    [Bound] List<SceneObject> tabMarkers = [];
    [Bound] KestroButton deleteAllButton = null!;
    [Bound] WriteButton writeButton = null!;
    [Bound] KestroText mailCountText = null!;

    /// <summary>The message whose text is being fetched to be read; 0 for none.</summary>
    long wantedMessage;

    bool IsWritingMail => Desk is { Visible: true, Properties.Mode: MailScreenMode.Create or MailScreenMode.Reply };
    MailScreen? Desk => GetSubScreen<MailScreen>(ScreenType.Mail);
    bool IsNearlyFull => GameModel.Messages is { Capacity: > 0 } messages && messages.MessageCount >= NearlyFull * messages.Capacity;

    /// <summary>Fetches what a message holds and lays it on the desk, unless the player has turned to something else by then.</summary>
    public void OpenMessage(Message message)
    {
        long id = wantedMessage = message.ID;
        var show = new ExecuteActionAction(() =>
        {
            if (wantedMessage == id) new OpenMailCommand(MailScreenMode.Read, id).Execute();
        });
        // Upright the letter takes the place of whatever is open.
        if (ScreenManager.IsPortrait) show = show.IfStillHere();
        if (message.Type == MessageType.PendingRewards) new PendingRewardViewAction(id, show).Execute();
        else new ReadMessageCommand(id, show) { Ended = response => OnFetched(id, response) }.Execute();
    }

    public void OnNewMessageClicked() => new OpenMailCommand(MailScreenMode.Create).Execute();

    public void OnDeleteAllMessagesClicked() => AskToDeleteAll(null);

    /// <param name="deleted">Told of the answer.</param>
    public static void AskToDeleteAll(Action<Response>? deleted)
    {
        long count = GameModelManager.CurrentGameModel.Messages.MessageCount;
        if (count < 1) return;
        new OpenDialogAction(new()
        {
            TitelTextID = "purge_inbox_confirmation_title",
            ContentTextID = "purge_inbox_confirmation_text",
            ContentTextValues = [$"{count}"],
            ForceShowCancelButton = true,
            OKAction = new DeleteMessageCommand(AllLetters, deleted).Execute,
        }).Execute();
    }

    void OnFetched(long id, Response? response)
    {
        if (wantedMessage != id || response is { Success: true }) return;
        wantedMessage = 0;
        ClearDesk();
        if (response != null) new OpenDialogAction(new() { TitelTextID = "mail_unreadable_title", ContentTextID = "mail_unreadable_text" }).Execute();
    }

    /// <summary>The selection stays with the message that is being read. When that is gone, the one in its place is opened.</summary>
    void OnMessagesChanged()
    {
        ShowLists();
        if (ScreenManager.IsPortrait || Tab > SystemMailTab || IsWritingMail) return;
        long shown = wantedMessage != 0 ? wantedMessage : Desk?.Properties.Message?.ID ?? 0;
        var messages = Tab == PlayerMailTab ? GameModel.Messages.PlayerMessageList : GameModel.Messages.MergedList;
        if (messages.FindIndex(message => message.ID == shown) is >= 0 and var index) ActiveList.SelectIndexSilently(index);
        else if (shown != 0) Refresh();
    }

    void UpdateMailButtons()
    {
        var messages = GameModel.Messages;
        tabMarkers[PlayerMailTab].Active = messages.HasUnreadPlayerMessages();
        tabMarkers[SystemMailTab].Active = messages.HasUnreadSystemMessages();
        writeButton.Refresh();
        writeButton.Object.Active = Tab <= SystemMailTab;
        deleteAllButton.Interactable = messages.MessageCount > 0;
        string count = $"{messages.MessageCount}/{messages.Capacity}";
        mailCountText.Text = IsNearlyFull ? count.MakeRed() : count;
    }

    void PulseMailCount() => mailCountText.Rect.LocalScale = new(IsNearlyFull ? 1 + PulseDepth * (float)Math.Sin(2 * Time.Now + 10) : 1);
}
