/*
 * Shows one piece of news in a popup and works through a static queue of ids that came in
 * meanwhile. OpenNewSystemMessageCommand asks TakesLater first, which queues the id if a dialog is
 * up and not already changing over. Closing takes the next id and has its text fetched; the
 * command that then opens it finds isNextOnItsWay set, so it opens the dialog instead of queueing
 * again.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>News of the game's makers. What arrives while it is open follows when it is closed.</summary>
public sealed class NewSystemMessageDialog : AVQScreen<NewSystemMessageProperties>
{
    static readonly Queue<long> msgIds = [];

    [Bound] Image image = null!;
    [Bound] KestroScrollRect scrollRect = null!;
    [Bound] KestroText messageText = null!;

    /// <summary>
    /// True from taking an id off the queue until the next news opens, no fetch is left to try, or
    /// the dialog closes.
    /// </summary>
    bool isNextOnItsWay;

    public static bool IsOpen { get; private set; }

    public override ScreenType Type => ScreenType.NewSystemMessage;
    public override ContentIdentifier[] PreloadList => [Banner];

    static ContentIdentifier Banner => ContentIdentifierHelper.GetRewardMailBannerSprite(RewardMessageType.None);
    static Sprite? NewsDummy => ContentManager.GetContent<MailBannerSprites>(Banner)?.BannerSprite;

    static NewSystemMessageDialog? Shown => ScreenManager.Instance?.CurrentDialog as NewSystemMessageDialog;

    public static void AddMessageID(long id)
    {
        // An id that is waiting or on the screen is not queued a second time.
        if (!msgIds.Contains(id) && Shown?.Properties.ID != id) msgIds.Enqueue(id);
    }

    /// <summary>Whether news that have arrived wait until those on the screen are closed.</summary>
    public static bool TakesLater(long id)
    {
        if (Shown is not { isNextOnItsWay: false }) return false;
        AddMessageID(id);
        return true;
    }

    public override void OnOpenScreen()
    {
        IsOpen = true;
        isNextOnItsWay = false;
        SetMessage(Properties.ID);
        VQAnalyticsHelper.IngameNewsOpenEvent();
    }

    /// <summary>
    /// Sets the text alone, so a change of language keeps the picture and the scroll position.
    /// </summary>
    public override void OnLocalize() => SetText(Properties.ID);

    void SetMessage(long id)
    {
        SetText(id);
        scrollRect.StopMovement();
        scrollRect.Content.AnchoredPosition = default;
        // Stands in until the picture arrives, and stays if there is no address or the fetch
        // fails.
        image.Sprite = NewsDummy;
        if (SystemMessageImageHelper.GetImagePath(Find(id)) is { } url) SystemMessageImageHelper.Fetch(url, image, NewsDummy);
    }

    void SetText(long id) => messageText.Markup = Find(id) is { } message ? MailLocaHelper.LocalizeBody(message) : LocaProvider.Localize("news_withdrawn");

    Message? Find(long id) => GameModel.Messages.GetMessageFromID(id);

    /// <summary>The next news take this one's place, unless their text cannot be had. Who does not want to wait for it closes the popup.</summary>
    public override void OnCloseClicked()
    {
        if (isNextOnItsWay || !TryFetchNext()) base.OnCloseClicked();
    }

    bool TryFetchNext()
    {
        if (!msgIds.TryDequeue(out long next)) return false;
        // Must be set before the command runs, since TakesLater and OnFetched both go by it.
        isNextOnItsWay = true;
        new ReadMessageCommand(next, new OpenNewSystemMessageCommand(next)) { Ended = OnFetched }.Execute();
        return true;
    }

    void OnFetched(Response? response)
    {
        // A cleared flag means the dialog was closed during the wait, so a late failure must not
        // touch the queue. Otherwise the failed id is dropped and the next one tried.
        if (response is { Success: true } || !isNextOnItsWay) return;
        isNextOnItsWay = false;
        if (!TryFetchNext()) CloseDialog();
    }

    public void OnInboxClicked()
    {
        msgIds.Clear();
        new OpenInboxCommand(InboxScreenMode.SystemInbox).Execute();
        // Opening the inbox may already have replaced this dialog, and another one must not be
        // closed in its stead.
        if (screenManager.CurrentDialog == this) screenManager.CloseCurrentDialog(callRefocus: true, isOpeningNewDialog: false);
    }

    public override void OnCloseScreen()
    {
        IsOpen = isNextOnItsWay = false;
        VQAnalyticsHelper.IngameNewsCloseEvent(isPopup: true);
    }

    /// <summary>The next character has news of its own.</summary>
    public override void OnPlayerLogout() => msgIds.Clear();

    static void Forget()
    {
        msgIds.Clear();
        IsOpen = false;
    }
}
