namespace KestroGames.PracticeWorld;

/// <summary>The item that the player saw in a slot. After a lost answer another may lie there, which must not be bought or sold in its place.</summary>
readonly record struct SeenItem(long Type, long Picture, long Coins, long Mushrooms)
{
    /// <summary>From four parameters.</summary>
    public static SeenItem Read(Call call, int first) => new(call.Long(first), call.Long(first + 1), call.Long(first + 2), call.Long(first + 3));

    /// <summary>A request that names no item takes what is there.</summary>
    public bool Is(Item item) => this == default || this == new SeenItem((long)item.Type, item.RawPicIndex, item.Coins, item.Mushrooms);
}
