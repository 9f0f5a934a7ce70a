namespace KestroGames.PracticeWorld;

/// <summary>Something that stands or lies in a room.</summary>
/// <param name="Value">A monster's id, negative; a container's kind; a special room's variant; or how much there is of a prize.</param>
sealed record RunStep(DungeonStep Kind, long Value = 0)
{
    /// <summary>What lies there. Keys and materials are items too, whose first attribute is their number.</summary>
    public Item[] Items { get; init; } = [];

    /// <summary>Whether it is taken, or walked past, without any choice.</summary>
    public bool IsPrize => Kind is DungeonStep.Empty or (>= DungeonStep.LootItem and <= DungeonStep.LootHourglasses and not DungeonStep.LootGemOfFate);

    public bool IsBoss => Kind.IsBoss();
    public bool IsSpecial => Kind.IsSpecialRoom();
    public bool IsPlainMonster => Kind.IsPlainMonster();
    public bool IsSpecialMonster => Kind.IsSpecialMonster();
    public bool IsMerchant => Kind is DungeonStep.Special_Merchant or DungeonStep.Special_DebuffMerchant;

    public static RunStep Of(ContainerType container) => new(DungeonStep.Container, (long)container);

    public static RunStep Of(params Item[] items) => new(DungeonStep.LootItem, items.Length) { Items = items };
}
