namespace KestroGames.PracticeWorld;

/// <summary>What a hero's bonuses and enchantments make of the plain pay and length of a quest or an expedition.</summary>
sealed class QuestPay(Hero me)
{
    const int ShortestJourney = 10;

    readonly Bonuses bonuses = me.Bonuses;

    public long Coins(long plain) => Enchanted(OfferedCoins(plain), EnchantmentType.RingBonusGold);

    public long Experience(long plain) => Enchanted(OfferedExperience(plain), EnchantmentType.HelmetBonusXp);

    /// <summary>As a quest's offer tells it: the client adds the enchantment itself.</summary>
    public long OfferedCoins(long plain) => Raised(plain, bonuses.QuestGold);

    public long OfferedExperience(long plain) => Raised(plain, bonuses.QuestExperience);

    /// <summary>In seconds.</summary>
    public int Duration(int plain) => Math.Max(Math.Min(plain, ShortestJourney), plain - me.Bags.Enchantment(EnchantmentType.ShoesTravelingTime));

    static long Raised(long amount, double percent) => amount + (long)(amount * percent / 100);

    /// <summary>In single precision, as the client shows it.</summary>
    long Enchanted(long amount, EnchantmentType type) =>
        me.Bags.Enchantment(type) is > 0 and var percent ? (long)MathF.Round(amount * (1 + percent / 100f), MidpointRounding.AwayFromZero) : amount;
}

partial class Hero
{
    public QuestPay QuestPay => new(this);

    /// <summary>
    /// The gold that so many minutes of a quest bring this hero. Whatever takes a player's time pays by it, or it would lose its worth as the
    /// bonuses on quests grow.
    /// </summary>
    public long CoinsFor(double questMinutes) => QuestPay.OfferedCoins((long)(questMinutes * Balance.QuestMinuteCoins(Character.Level)));

    /// <inheritdoc cref="CoinsFor"/>
    public long ExperienceFor(double questMinutes) => QuestPay.OfferedExperience((long)(questMinutes * Balance.QuestMinuteExperience(Character.Level)));
}
