namespace KestroGames.Varnquist.Models;

/// <summary>The inbox.</summary>
public sealed class Messages(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>The mail being written, kept while its screen is closed.</summary>
    public Message? NewMessageData { get; set; }

    /// <summary>News, then rewards, then guild messages.</summary>
    public List<Message> MergedList { get; } = [];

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
    public Message? GetMessageFromID(long id) => default; // shell
    public Message? GetMessageFromTimestamp(long timestamp) => default; // shell
    public Message? GetMessageFromIndex(int index, List<Message> list) => list.ElementAtOrDefault(index);
    public Message? GetPlayerMessageFromIndex(int index) => GetMessageFromIndex(index, PlayerMessageList);
    public Message? GetSystemMessageFromIndex(int index) => GetMessageFromIndex(index, MergedList);
    public void MergeMessages() { } // shell
    public bool TryShowNewIngameNewsMessage() => default; // shell
    public bool HasUnreadPendingRewardMessage() => default; // shell
    public bool HasUnreadSystemMessages() => default; // shell
    public bool HasUnreadPlayerMessages() => default; // shell
    public bool HasUnreadMessage() => HasUnreadPlayerMessages() || HasUnreadSystemMessages();
    public HashSet<RewardMessageType> GetAllPendingRewardType() => []; // shell

    public override void ResetModel() { } // shell
}
