namespace KestroGames.PracticeWorld;

/// <summary>Lays prizes into a room, and hands them over.</summary>
sealed class RunPrizes(Hero me) : RunRules(me)
{
    const int MostMinutes = 25, LeastMinutes = 10, KeyPicture = 9, DepositSize = 2, FoodHealing = 10;

    /// <summary>The pictures among the potions under which the materials of deposits travel.</summary>
    static readonly Dictionary<long, RewardType> deposits = new()
    {
        [17] = RewardType.Wood,
        [18] = RewardType.Stone,
        [19] = RewardType.Souls,
        [20] = RewardType.Arcane,
    };

    static readonly Dictionary<DungeonStep, RewardType> counted = new()
    {
        [DungeonStep.LootGold] = RewardType.Gold,
        [DungeonStep.LootLuckyCoins] = RewardType.LuckyCoins,
        [DungeonStep.LootSouls] = RewardType.Souls,
        [DungeonStep.LootMetal] = RewardType.Metal,
        [DungeonStep.LootArcane] = RewardType.Arcane,
        [DungeonStep.LootHourglasses] = RewardType.Hourglass,
    };

    public static RunStep Nothing => new(DungeonStep.Empty);
    public static RunStep Food => new(DungeonStep.ChangeHealth, FoodHealing);

    /// <param name="count">Negative for keys that are lost.</param>
    public static RunStep Keys(int count) => Heap(ItemType.Key, KeyPicture, count);

    public static RunStep Charm(DungeonBuffType type) => new(DungeonStep.ReceiveBuffDebuff, (long)type);

    /// <summary>The pay of some minutes of a quest.</summary>
    public RunStep Gold(int times = 1) => new(DungeonStep.LootGold,
        Me.CoinsFor(times * Dice.Between(MostMinutes, LeastMinutes) * Charms.More(DungeonBuffType.Greed)));

    public RunStep Equipment() => RunStep.Of(Me.Loot.Equipment());

    public RunStep Epics(int count) => RunStep.Of([.. Enumerable.Range(0, count).Select(_ => Me.Loot.Epic())]);

    public RunStep Potion() => RunStep.Of(PotionKinds.Any(Random, Me.Character.Level));

    public RunStep Deposit(RewardType material) =>
        Heap(ItemType.Potion, deposits.First(deposit => deposit.Value == material).Key, (int)Balance.Heap(material, Me.Character.Level, DepositSize));

    /// <summary>A little of something that is merely counted, other than gold.</summary>
    public RunStep Trifle()
    {
        var (kind, type) = Chance.Any([.. counted.Where(prize => prize.Value != RewardType.Gold)]);
        return new(kind, type is RewardType.LuckyCoins or RewardType.Hourglass ? Random.Next(1, 4) : Balance.Heap(type, Me.Character.Level, size: 1));
    }

    /// <summary>Whether keys turn up where they do so many times in a hundred.</summary>
    public bool HoldsKeys(double percent) => Dice.Grants(Gems.Scale(DungeonGemOfFateEffect.KeyChance, percent) * Charms.Less(DungeonBuffType.Modesty));

    /// <summary>The same for equipment.</summary>
    public bool HoldsEquipment(double percent) => Dice.Grants(Gems.Scale(DungeonGemOfFateEffect.ItemChance, percent));

    /// <summary>Takes the prize that the hero stands before. After a boss's comes the choice of a gem.</summary>
    public void Collect(RunStep prize)
    {
        switch (prize.Kind)
        {
            case DungeonStep.LootItem: Take(prize.Items); break;
            case DungeonStep.ReceiveBuffDebuff: Give((DungeonBuffType)prize.Value); break;
            case DungeonStep.ChangeHealth: Heal(prize.Value); break;
            case var kind when counted.TryGetValue(kind, out var type): Give(new Reward(type, prize.Value)); break;
        }
        bool earnsGem = Descent.Steps[0].Kind == DungeonStep.Boss && !Descent.IsInLastRoom && Gems.Kept.Count < RunGems.Most;
        if (earnsGem) Gems.Offer(Random);
        Descent.GoOn(earnsGem ? new(DungeonStep.LootGemOfFate) : null);
    }

    /// <summary>Walks past a prize. What would need room in the backpack stays behind; the rest comes along, wanted or not.</summary>
    public void Pass(RunStep prize)
    {
        if (prize.Items.Any(item => item.IsPotion || item.Type.IsEquippable())) Descent.GoOn();
        else Collect(prize);
    }

    public void Give(Reward reward)
    {
        Me.Give(reward);
        if (reward.Type != RewardType.Gold) return;
        Descent.Haul.Coins += reward.Amount;
        Run.Record.Coins += reward.Amount;
    }

    public void Give(DungeonBuffType charm)
    {
        if (RunCharm.Mishaps.Contains(charm)) Curse(charm);
        else Bless(charm);
    }

    static RunStep Heap(ItemType type, long picture, int count) =>
        new(DungeonStep.LootItem, count) { Items = [new Item(type, picture, 0, 0, new int[3], [count, 0, 0])] };

    void Take(Item[] items)
    {
        var first = Descent.Haul.Latest = items[0];
        if (first.Type == ItemType.Key) FindKeys(first.AttributeValues[0]);
        else if (first.Type == ItemType.Potion && !first.IsPotion) Give(new Reward(deposits[first.Index], first.AttributeValues[0]));
        else Gain(items);
    }

    /// <summary>A potion goes straight into the backpack; equipment waits for the player's decision.</summary>
    void Gain(Item[] items)
    {
        if (items[0].IsPotion) Need(Me.Bags.TryStore(items[0]), "need a free slot");
        else Descent.Haul.LayOut(items);
        int epics = items.Count(item => item.IsEpic);
        Descent.Haul.Items += items.Length;
        Descent.Haul.Epics += epics;
        Run.Record.Epics += epics;
        foreach (var item in items) Me.Report(new ItemGained(item));
    }
}
