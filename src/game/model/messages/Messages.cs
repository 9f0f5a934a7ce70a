/*
 * Keeps the inbox in four lists, one for each kind of message, and offers the three system kinds
 * as one merged list. The merge is made on demand: reading MergedList rebuilds it while
 * WasMergedListUpdated is false. Code that changes a system list must therefore clear that flag or
 * call MergeMessages, or lookups go on using the former merge. The unread checks read the source
 * lists directly and do not depend on the flag.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The inbox.</summary>
public sealed class Messages(GameModel root) : AModel<GameModel>(root)
{
    readonly List<Message> mergedList = [];

    /// <summary>The mail being written, kept while its screen is closed.</summary>
    public Message? NewMessageData { get; set; }

    /// <summary>News, then rewards, then guild messages, as the lists are now.</summary>
    public List<Message> MergedList
    {
        get
        {
            if (!WasMergedListUpdated) MergeMessages();
            return mergedList;
        }
    }

    public List<Message> GuildMessageList { get; } = [];
    public List<Message> PendingRewardsMessageList { get; } = [];
    public List<Message> NewsMessageList { get; } = [];
    public List<Message> PlayerMessageList { get; } = [];
    public long Capacity { get; set; }
    public long MessageCount { get; set; }
    public long UnreadMessages { get; set; }
    public bool WasMergedListUpdated { get; set; }

    public int StoredPlayerMessages => PlayerMessageList.Count;
    public int StoredSystemMessages => MergedList.Count;
    public Message? GetMessageFromID(long id) => Find(message => message.ID == id);
    public Message? GetMessageFromTimestamp(long timestamp) => Find(message => message.Date == timestamp);
    /// <summary>
    /// An index below 0 or past the end gives null instead of an exception.
    /// </summary>
    public Message? GetMessageFromIndex(int index, List<Message> list) => list.ElementAtOrDefault(index);
    public Message? GetPlayerMessageFromIndex(int index) => GetMessageFromIndex(index, PlayerMessageList);
    public Message? GetSystemMessageFromIndex(int index) => GetMessageFromIndex(index, MergedList);

    /// <summary>Puts the messages that no player wrote into one list, each kind from the newest on.</summary>
    public void MergeMessages()
    {
        // The same list instance is refilled, so a reference taken earlier from MergedList sees
        // the new content.
        mergedList.Clear();
        foreach (var list in new[] { NewsMessageList, PendingRewardsMessageList, GuildMessageList })
        {
            // Sorts the source list itself, not a copy. Messages with equal dates may change
            // places, because List.Sort is not stable.
            list.Sort((one, other) => other.Date.CompareTo(one.Date));
            mergedList.AddRange(list);
        }
        WasMergedListUpdated = true;
    }

    /// <summary>Announces the first unread news, if there is any.</summary>
    public bool TryShowNewIngameNewsMessage()
    {
        // News lead the merged list from the newest on, so the newest unread one is announced.
        if (MergedList.Find(message => message is { IsRead: false, Type: MessageType.News }) is not { } news) return false;
        EventBus.Instance.OnNewSystemMessage(news.ID);
        return true;
    }

    /// <summary>A reward waits, read or not.</summary>
    public bool HasUnreadPendingRewardMessage() => PendingRewardMessages.Any(message => message.PendingRewardStatus != PendingRewardStatus.ReadClaimed);

    public bool HasUnreadSystemMessages() => HasUnread(GuildMessageList) || HasUnread(PendingRewardsMessageList) || HasUnread(NewsMessageList);
    public bool HasUnreadPlayerMessages() => HasUnread(PlayerMessageList);
    public bool HasUnreadMessage() => HasUnreadPlayerMessages() || HasUnreadSystemMessages();
    public HashSet<RewardMessageType> GetAllPendingRewardType() => [.. PendingRewardMessages.Select(message => message.RewardMessageType)];

    /// <summary>
    /// OfType passes over entries that are not PendingRewardsMessage, so they count neither as
    /// waiting rewards nor as reward types.
    /// </summary>
    IEnumerable<PendingRewardsMessage> PendingRewardMessages => PendingRewardsMessageList.OfType<PendingRewardsMessage>();

    static bool HasUnread(List<Message> list) => list.Exists(message => !message.IsRead);

    /// <summary>
    /// System messages are searched first and win when a player message matches as well; null when
    /// neither list has a match.
    /// </summary>
    Message? Find(Predicate<Message> isWanted) => MergedList.Find(isWanted) ?? PlayerMessageList.Find(isWanted);

    public override void ResetModel()
    {
        NewMessageData = null;
        mergedList.Clear();
        GuildMessageList.Clear();
        PendingRewardsMessageList.Clear();
        NewsMessageList.Clear();
        PlayerMessageList.Clear();
        Capacity = MessageCount = UnreadMessages = 0;
        // Makes the next read of MergedList merge anew from the refilled lists.
        WasMergedListUpdated = false;
    }
}
