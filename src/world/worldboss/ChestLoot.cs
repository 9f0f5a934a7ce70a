namespace KestroGames.PracticeWorld;

/// <summary>What comes out of the siege's chests, added up.</summary>
sealed class ChestLoot(Hero me)
{
    /// <summary>That an item or fruit which is drawn from a chest of size 1 is really there; else it is gold.</summary>
    const double RareChance = 1 / 3.0;
    const double QuestMinutesOfGold = 1;

    readonly OrderedDictionary<RewardType, long> amounts = [];

    public List<Item> Items { get; } = [];

    public Reward[] Rewards => [.. amounts.Select(pair => new Reward(pair.Key, pair.Value))];

    /// <summary>Each chest holds what its table makes sure, and one of the other things that the hero has a use for.</summary>
    /// <param name="size">1 to 3.</param>
    public void Open(string type, int count, int sureAmount, int size)
    {
        var table = WorldBossTables.Chests.First(chest => chest.Type == type);
        RewardType[] possible = [.. table.Possible.Select(Enum.Parse<RewardType>).Where(IsOfUse)];
        for (int chest = 0; chest < count; chest++)
        {
            Add(Enum.Parse<RewardType>(table.Sure), sureAmount);
            Draw(possible[me.Realm.Random.Next(possible.Length)], size);
        }
    }

    /// <summary>Takes all of one kind out.</summary>
    public long Take(RewardType type) => amounts.Remove(type, out long amount) ? amount : 0;

    void Draw(RewardType type, int size)
    {
        int level = me.Character.Level;
        if (type is RewardType.ItemRandom or RewardType.PetMixedFruits && me.Realm.Random.NextDouble() >= RareChance * size) type = RewardType.Gold;
        switch (type)
        {
            case RewardType.ItemRandom: Items.Add(me.Loot.Equipment(epics: size * size)); break;
            case RewardType.Gold: Add(type, Math.Max(1, me.CoinsFor(size * size * QuestMinutesOfGold))); break;
            case RewardType.PetMixedFruits: Add(type, 1); break;
            default: Add(type, Balance.Heap(type, level, size)); break;
        }
    }

    bool IsOfUse(RewardType type) => type switch
    {
        RewardType.Souls => me.Underworld.IsOpen,
        RewardType.PetMixedFruits => me.HasPets,
        RewardType.Metal or RewardType.Arcane => me.Character.Level >= Restrictions.BlacksmithUnlockLevel,
        _ => true,
    };

    void Add(RewardType type, long amount) => amounts[type] = amounts.GetValueOrDefault(type) + amount;
}
