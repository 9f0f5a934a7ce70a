/*
 * Opens the desk in one of its modes: OnOpenScreen turns on the container that the mode and
 * message call for, then hands the message, or null, to ShowMessage. That method keeps
 * displayedMessage, which the click handlers act on, and looks for the presenter that can draw the
 * body. Handlers that read displayedMessage with "!" need a message on show. OnUpdate keeps the
 * countdown going, and a change in the message collection settles anew whether the delete button
 * can be pressed.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The writing desk, where one message is read, written or seen off. The pigeon sleeps while it is empty.</summary>
public sealed class MailScreen : AVQScreen<MailScreenProperties>
{
    [Bound] LetterForm writeContainer = null!;
    [Bound] SceneObject readContainer = null!;
    [Bound] SceneObject sentContainer = null!;
    [Bound] SceneObject emptyContainer = null!;
    [Bound] SceneObject waitingPigeon = null!;
    [Bound] LetterHead head = null!;
    [Bound] List<MessagePresenter> messagePresenters = [];
    [Bound] WriteButton replyButton = null!;
    [Bound] KestroButton deleteButton = null!;
    [Bound] SceneObject deleteAllButton = null!;
    [Bound] KestroText deleteTimeText = null!;
    [Bound] SceneObject closeButton = null!;

    /// <summary>As it was when it was opened; the inbox may have a newer object for it.</summary>
    Message? displayedMessage;

    public override ScreenType Type => ScreenType.Mail;
    public override NavigationSection NavigationSection => NavigationSection.Mail;
    /// <summary>
    /// Null in landscape, so the delete handlers then have nowhere to lead to and leave the desk as
    /// it is.
    /// </summary>
    public override ACommand? AfterCloseClickedAction => ScreenManager.IsPortrait ? new OpenInboxCommand(InboxScreenMode.Toggle) : null;

    /// <summary>
    /// None is appended so that the banner for messages without a reward type is loaded even when
    /// no reward is pending.
    /// </summary>
    public override ContentIdentifier[] PreloadList =>
    [
        ContentManager.IdentifierHelper(typeof(PlayerIconSprites)),
        COASprites.Identifier,
        ContentIdentifierHelper.GetGuildMessageBannerSprite(),
        .. GameModel.Messages.GetAllPendingRewardType().Append(RewardMessageType.None).Select(ContentIdentifierHelper.GetRewardMailBannerSprite),
    ];

    public override void RegisterEvents() => Follow(GameModel.Messages, SetDeleteButtonInteractivity);

    public override void OnOpenScreen()
    {
        var mode = Properties.Mode;
        writeContainer.Object.Active = mode is MailScreenMode.Create or MailScreenMode.Reply;
        // Reading without a message counts as empty: with Read and null, neither the form, the
        // letter nor the sent view is active, so emptyContainer comes on.
        readContainer.Active = mode is MailScreenMode.Read && Properties.Message != null;
        sentContainer.Active = mode == MailScreenMode.Sent;
        // Built from the two flags set above, and emptyContainer from this one in turn, so the
        // order of these lines matters.
        waitingPigeon.Active = writeContainer.Object.Active || readContainer.Active;
        emptyContainer.Active = !waitingPigeon.Active && !sentContainer.Active;
        closeButton.Active = ScreenManager.IsLandscape && InboxScreen.Current == null;
        if (writeContainer.Object.Active) writeContainer.Begin(Properties.Message, isReply: mode == MailScreenMode.Reply);
        // Null in the modes without a letter to read, which clears whatever was displayed before.
        ShowMessage(readContainer.Active ? Properties.Message : null);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (writeContainer.Object.Active) writeContainer.Focus();
    }

    /// <summary>
    /// Going through ShowMessage hides the presenters and reports the end of news that was being
    /// read.
    /// </summary>
    public override void OnCloseScreen() => ShowMessage(null);

    public void OnPutAwayClicked() => CloseSubscreen(Type);

    public void OnReplyClicked() => new OpenMailCommand(MailScreenMode.Reply, displayedMessage!.ID).Execute();

    /// <summary>In landscape the inbox notices that the message is gone, and opens the next.</summary>
    public void OnDeleteMessageClicked()
    {
        // Made before the request goes out, since the answer may come when the player is
        // elsewhere.
        var leave = AfterCloseClickedAction?.IfStillHere();
        deleteButton.ResetConfirmation("delete");
        Send(deleteButton, new DeleteMessageCommand(displayedMessage!.ID, null), response =>
        {
            if (response is { Success: true }) leave?.Execute();
        });
    }

    /// <summary>Upright only: in landscape the inbox, which offers the same, stands beside the letter.</summary>
    public void OnDeleteAllMessagesClicked()
    {
        var leave = AfterCloseClickedAction?.IfStillHere();
        InboxScreen.AskToDeleteAll(response =>
        {
            if (response.Success) leave?.Execute();
        });
    }

    public void OnSenderClicked()
    {
        if (displayedMessage is { Type: MessageType.Player }) OnCharacterClicked();
    }

    public void OnCharacterClicked() => new ShowPlayerCommand(displayedMessage!.Sender, ScreenPosition.Right, CharacterScreenMode.Other,
        sourceScreenInfo: new() { MessageID = displayedMessage.ID }).Execute();

    public void OnJoinGuildClicked() => Presenter<GuildInviteMessagePresenter>().Join();
    public void OnViewGuildClicked() => Presenter<GuildInviteMessagePresenter>().ViewGuild();
    public void OnClaimButtonClicked() => Presenter<PendingRewardsMessagePresenter>().Claim();

    protected override void OnUpdate()
    {
        if (displayedMessage != null) ShowDeleteTime(displayedMessage);
        HandleInput();
    }

    /// <summary>
    /// Single throws unless the bound list holds exactly one presenter of the type.
    /// </summary>
    T Presenter<T>() => messagePresenters.OfType<T>().Single();

    void ShowMessage(Message? message)
    {
        // Comes before the early return, so a half-confirmed deletion is taken back even when the
        // same message is shown again.
        deleteButton.ResetConfirmation("delete");
        // A reward is shown anew: what it holds has just been fetched again.
        if (message?.ID == displayedMessage?.ID && message is not PendingRewardsMessage) return;
        // Must run before displayedMessage is replaced, because it concerns the old message. Going
        // from one piece of news to another reports a close and then an open.
        if (displayedMessage?.Type == MessageType.News) VQAnalyticsHelper.IngameNewsCloseEvent(isPopup: false);
        if (message?.Type == MessageType.News) VQAnalyticsHelper.IngameNewsOpenEvent();
        displayedMessage = message;
        // All are hidden first, so at most one body is left showing, and none when the message is
        // null.
        foreach (var presenter in messagePresenters) presenter.Hide();
        if (message == null) return;

        SoundPlayer.LoadAndPlay("sounds/misc/paper_rustle");
        head.Show(message);
        // An invitation is left out here; its presenter has a write button of its own.
        replyButton.Object.Active = LetterHead.HasPersonalSender(message) && MailLocaHelper.GetSystemMessageID(message) != MailLocaHelper.GuildInvitation;
        replyButton.Refresh();
        deleteButton.Subject = message.ID;
        deleteButton.Object.Active = message.Type != MessageType.News;
        deleteAllButton.Active = ScreenManager.IsPortrait && message.Type == MessageType.Player;
        // Has to precede ShowDeleteTime, which reads whether the delete button is interactable.
        SetDeleteButtonInteractivity();
        ShowDeleteTime(message);
        // The first presenter in the list that accepts the message gets it.
        if (messagePresenters.Find(presenter => presenter.CheckIfResponsible(message)) is { } responsible) responsible.Show(message);
        else Log.Error("Could not find responsible presenter for the message in the MessagePresenters list");
    }

    /// <summary>A reward cannot be thrown away before it has been claimed.</summary>
    void SetDeleteButtonInteractivity() => deleteButton.Interactable = GameModel.Messages.GetMessageFromID(displayedMessage?.ID ?? 0)
        is not PendingRewardsMessage { PendingRewardStatus: not PendingRewardStatus.ReadClaimed };

    /// <summary>A reward that waits has a countdown of its own.</summary>
    void ShowDeleteTime(Message message)
    {
        // With a delete date of 1000 and a server time of 940, 60 is left; at zero or below the
        // text is hidden.
        double left = message.DeleteDate - GameModel.Server.EstimatedServerTime;
        deleteTimeText.Object.Active = left > 0 && !LetterHead.IsLetter(message) && deleteButton.Interactable;
        if (deleteTimeText.Object.Active)
            deleteTimeText.Text = LocaProvider.Localize("automatically_deleted_in", TimeLocaHelper.LocalizeDuration(left).MakeYellow());
    }
}
