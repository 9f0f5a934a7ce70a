/*
 * Fills a row for a message in one of two layouts, player letter or system message, and hands a
 * click to the inbox screen, which fetches the text. The envelope is drawn separately by
 * OnSelectionStateChanged, from the selection and the entry's read state.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>An envelope in the rack. It is sealed until it has been read, and the chosen one is pulled out.</summary>
public sealed class MessageItem : AInboxItem<Message>
{
    const float PulledOut = 18;

    [Bound] Image envelope = null!;
    [Bound] SceneObject message = null!;
    [Bound] SceneObject systemMessage = null!;
    [Bound] SceneObject repliedMark = null!;
    [Bound] KestroText senderText = null!;
    [Bound] KestroText subjectText = null!;
    [Bound] KestroText systemText = null!;
    [Bound] Image systemIcon = null!;

    public Sprite? UnreadSprite { get; set; }
    public Sprite? ReadSprite { get; set; }
    public Sprite? SelectedSprite { get; set; }

    public override void OnSelectionStateChanged(bool selected)
    {
        // Upright, nothing is shown beside the list, so the chosen letter may well be unread.
        bool isUnread = Entry is { IsRead: false };
        // In portrait a chosen but unread letter counts as not chosen: it keeps the unread sprite
        // at position 0. In landscape it gets the selected sprite and moves by 18.
        selected &= !isUnread || ScreenManager.IsLandscape;
        envelope.Sprite = selected ? SelectedSprite : isUnread ? UnreadSprite : ReadSprite;
        envelope.Rect.AnchoredPosition = new(selected ? PulledOut : 0, 0);
    }

    protected override void Show(Message entry)
    {
        ShowDate(entry.Date);
        message.Active = entry.Type == MessageType.Player;
        // One of the two layouts is shown and the other hidden, since a reused row may have held
        // the other kind.
        systemMessage.Active = !message.Active;
        if (message.Active)
        {
            senderText.Text = MailLocaHelper.LocalizeSender(entry.Sender);
            subjectText.Text = MailLocaHelper.LocalizeSubject(entry, showPrefixIcon: false);
            repliedMark.Active = entry.Status == MessageStatus.Replied;
            return;
        }
        systemText.Text = MessageSummary.Of(entry, entry.DeleteDate - GameModel.Server.EstimatedServerTime);
        // The claimed case must stand before the general one for rewards, which would match it
        // too.
        systemIcon.Sprite = entry switch
        {
            PendingRewardsMessage { PendingRewardStatus: PendingRewardStatus.ReadClaimed } => IconProvider.MailIconPresentInactive,
            PendingRewardsMessage => IconProvider.MailIconPresentActive,
            { Type: MessageType.News } => IconProvider.MailIconNews,
            _ => IconProvider.GuildIcon,
        };
        SystemMessageImageHelper.GetSystemMessageURL(entry, systemIcon);
    }

    protected override void Open(Message entry) => InboxScreen.Current?.OpenMessage(entry);
}
