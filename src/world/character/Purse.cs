/*
 * Holds the hero's counted goods as plain totals, which grow through Receive and shrink through
 * Pay. Receive takes the kinds of reward it knows and reports some of them to the tasks. Pay
 * checks the whole price before it takes anything. The totals reach the client in the "resources"
 * sheet, while Write adds only the number of mushrooms bought to the save.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Coins, mushrooms and everything else that is merely counted.</summary>
sealed class Purse : Part
{
    /// <summary>What counts as a deed, wherever it comes from.</summary>
    static readonly Dictionary<RewardType, TaskType> earnings = new()
    {
        [RewardType.Gold] = TaskType.EarnGoldNormal,
        [RewardType.LuckyCoins] = TaskType.EarnLuckyCoinsNormal,
        [RewardType.Wood] = TaskType.EarnWood,
        [RewardType.Stone] = TaskType.EarnStone,
        [RewardType.Metal] = TaskType.EarnMetal,
    };

    public long Mushrooms { get; set; } = Balance.FirstMushrooms;

    /// <summary>Of those, how many ever were paid for.</summary>
    public long MushroomsBought { get; set; }

    /// <summary>100 are shown as one gold.</summary>
    public long Coins { get; set; } = Balance.FirstCoins;

    public long LuckyCoins { get; set; }
    public long Hourglasses { get; set; } = Balance.FirstHourglasses;
    public long Wood { get; set; }
    public long SecretWood { get; set; }
    public long Stone { get; set; }
    public long SecretStone { get; set; }
    public long Metal { get; set; }
    public long Arcane { get; set; }
    public long Souls { get; set; }

    /// <summary>One kind for each element of pets.</summary>
    public long[] Fruits { get; set; } = new long[5];

    /// <summary>
    /// True means that the reward was booked here; false leaves purse and tasks untouched, as for
    /// experience, which Character takes.
    /// </summary>
    public override bool Receive(Reward reward)
    {
        long amount = reward.Amount;
        switch (reward.Type)
        {
            case RewardType.Gold: Coins += amount; break;
            case RewardType.Mushrooms: Mushrooms += amount; break;
            case RewardType.LuckyCoins: LuckyCoins += amount; break;
            case RewardType.Hourglass: Hourglasses += amount; break;
            case RewardType.Wood: Wood += amount; break;
            case RewardType.Stone: Stone += amount; break;
            case RewardType.Metal: Metal += amount; break;
            case RewardType.Arcane: Arcane += amount; break;
            case RewardType.Souls: Souls += amount; break;
            // The distance from Fruit1 is the index in Fruits, so the five kinds must follow one
            // another in the enum: Fruit3 goes to index 2.
            case >= RewardType.Fruit1 and <= RewardType.Fruit5: Fruits[reward.Type - RewardType.Fruit1] += amount; break;
            // The full amount goes to each kind and is not shared out: 2 mixed fruits turn 0, 3,
            // 1, 0, 4 into 2, 5, 3, 2, 6.
            case RewardType.PetMixedFruits: Fruits = [.. Fruits.Select(count => count + amount)]; break;
            default: return false;
        }
        // Kinds missing from the table, such as mushrooms or fruits, are booked without a report.
        if (earnings.TryGetValue(reward.Type, out var task)) Me.Report(task, amount);
        return true;
    }

    public override void Write(playersaveDataType save) => save.coinsrealbought = MushroomsBought;

    /// <summary>Takes all of it or refuses.</summary>
    public void Pay(long coins = 0, long mushrooms = 0, long metal = 0, long arcane = 0, long hourglasses = 0, long luckyCoins = 0)
    {
        // All checks stand before the first subtraction, because a refusal is thrown and nothing
        // would give back what was taken. With 100 coins and no mushrooms, a price of 50 coins and
        // 1 mushroom fails at the second check and leaves the 100 coins.
        Need(Coins >= coins, "need more gold");
        Need(Mushrooms >= mushrooms, "need more coins");
        Need(Metal >= metal, "need more metal");
        Need(Arcane >= arcane, "need more arcane");
        Need(Hourglasses >= hourglasses && LuckyCoins >= luckyCoins, Refusal.NotPossible);
        Coins -= coins;
        Mushrooms -= mushrooms;
        Metal -= metal;
        Arcane -= arcane;
        Hourglasses -= hourglasses;
        LuckyCoins -= luckyCoins;

        static void Need(bool isThere, string text)
        {
            if (!isThere) throw new Refusal(text);
        }
    }
}

partial class Hero
{
    public Purse Purse => Part<Purse>();
}
