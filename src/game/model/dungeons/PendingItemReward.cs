namespace KestroGames.Varnquist.DungeonModel;

/// <summary>An item won in the legendary dungeon. The server gives the slot of one already taken as negative.</summary>
public sealed record PendingItemReward(int SlotIndex, Item Item)
{
    public bool Handled => SlotIndex < 0;
}
