namespace KestroGames.PracticeWorld;

/// <summary>What a descent has found.</summary>
sealed class RunHaul
{
    /// <summary>The equipment of this room, taken or not.</summary>
    public Item[] Won { get; set; } = [];

    /// <summary>The same places; null where the item has been pocketed or sold.</summary>
    public Item?[] Waiting { get; set; } = [];

    /// <summary>What was picked up last, which the client lets float over the room.</summary>
    public Item? Latest { get; set; }

    public long Items { get; set; }
    public long Epics { get; set; }
    public long Keys { get; set; }
    public long Coins { get; set; }

    public bool IsWaiting => Waiting.Any(item => item != null);

    /// <summary>Lays equipment out for the player to decide on, in place of what lay there.</summary>
    public void LayOut(params Item[] items) => (Won, Waiting) = (items, [.. items]);
}
