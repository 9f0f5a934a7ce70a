namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Reads items, which are 19 numbers in every message.</summary>
public static class ItemResponseHandler
{
    public const int ItemLength = 19;

    /// <summary>As many items as the numbers hold whole.</summary>
    public static Item[] ParseItemArray(Numbers values) => [.. values.Groups(ItemLength).Select(ParseItem)];

    public static Item ParseItem(Numbers v) => new(v[0].ToItemType(), v[3], v.Int(5), v.Int(6),
        [v.Int(7), v.Int(8), v.Int(9)], [v.Int(10), v.Int(11), v.Int(12)])
    {
        Socket = v.Int(1),
        EnchantmentType = (EnchantmentType)v[2],
        EnchantmentPower = (short)v[4],
        Coins = v[13],
        Mushrooms = v[14],
        // What an upgrade has changed is found by going back through the levels one by one.
        UpgradeLevel = Math.Clamp(v.Int(15), 0, byte.MaxValue),
        SocketPower = v.Int(16),
        ItemQualityLevel = v.Int(17),
        Tags = (ItemTags)v[18],
    };
}
