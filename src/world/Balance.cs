namespace KestroGames.PracticeWorld;

/// <summary>Every number that makes the game quick or slow, cheap or dear.</summary>
static class Balance
{
    public const int Minute = 60, Hour = 3600, Day = 86_400;

    public const long FirstCoins = 100, FirstMushrooms = 15, FirstHourglasses = 3, FirstHonor = 100;

    /// <summary>Up to this level a character is a beginner, whose gear and attributes lag behind his quick levels.</summary>
    public const int SettledLevel = 10;

    /// <summary>Minutes of a quest that an hour at the city guard is worth.</summary>
    public const int WorkHour = 8;

    /// <summary>For tests and the impatient.</summary>
    public static double Pace { get; set; } = 1;

    /// <summary>The longest quests.</summary>
    const double LongestQuest = 10;

    const int CoinsOfCurve = 10, ShopMargin = 4;

    /// <summary>Between these levels mount, beer, guild and album come to multiply a day's experience, and a level grows dearer with them.</summary>
    const double LastCheapLevel = 20, FirstDearLevel = 55, Dearness = 7;

    /// <summary>Experience from a level to the next.</summary>
    public static long ExperienceFor(int level)
    {
        double dearness = double.Lerp(1, Dearness, Math.Clamp((level - LastCheapLevel) / (FirstDearLevel - LastCheapLevel), 0, 1));
        return (long)(10 * Math.Pow(level, 2.4) * dearness) + 20;
    }

    public static long QuestMinuteExperience(int level) => (long)(10 * level * Pace);

    /// <summary>Ten minutes buy about one point of an attribute.</summary>
    public static double QuestMinuteCoins(int level) => Math.Max(1, PriceCalculations.GoldCurve(level) / (double)CoinsOfCurve) * Pace;

    /// <summary>In minutes, on foot.</summary>
    public static double QuestLength(int level) => Math.Min(1 + 0.6 * (level - 1), LongestQuest);

    /// <summary>What shops ask for an item.</summary>
    public static long Price(int level, int quality) => PriceCalculations.GoldCurve(level) * quality;

    /// <summary>What they pay for it.</summary>
    public static long Resale(long price) => price / ShopMargin;

    /// <summary>What they ask for an item for which they would pay so much.</summary>
    public static long Retail(long resale) => resale * ShopMargin;

    /// <summary>How much of a material is won at once.</summary>
    /// <param name="size">1 to 3.</param>
    public static long Heap(RewardType material, int level, int size) =>
        size * size * material switch { RewardType.Wood => 3 * level, RewardType.Arcane => 1 + level / 20, _ => level };

    public static void Forget() => Pace = 1;
}
