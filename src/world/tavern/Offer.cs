namespace KestroGames.PracticeWorld;

/// <summary>A quest that the tavern offers. Time and pay are plain: <see cref="QuestPay"/> adds what the hero has at the moment.</summary>
/// <param name="Duration">Seconds, with the mount that the character had.</param>
sealed record Offer(QuestType Type, int Place, int Monster, int Duration, long Experience, long Coins, Item? Item)
{
    /// <summary>Even the shortest errand of a beginner is worth some coins.</summary>
    const double LeastCoins = 8;

    /// <summary>Three that differ in length and in what they pay.</summary>
    public static Offer[] Make(Hero me)
    {
        var random = me.Realm.Random;
        double[] lengths = [0.5, 0.75, 1];
        random.Shuffle(lengths);
        return [.. lengths.Select(length => Make(me, length * Balance.QuestLength(me.Character.Level), random))];
    }

    static Offer Make(Hero me, double minutes, Random random)
    {
        int level = me.Character.Level;
        double learning = 0.7 + 0.6 * random.NextDouble();
        return new Offer((QuestType)random.Next(1, 7), AdventurePlaces.All[random.Next(AdventurePlaces.All.Count)],
            Bestiary.Quest[random.Next(Bestiary.Quest.Count)],
            (int)Math.Max(Balance.Minute / 2, minutes * Balance.Minute * me.Character.TravelShare),
            (long)Math.Max(1, minutes * Balance.QuestMinuteExperience(level) * learning) * me.Times(SpecialSubEvent.XP),
            (long)(Math.Max(LeastCoins, minutes * Balance.QuestMinuteCoins(level)) * (2 - learning)) * me.Times(SpecialSubEvent.Gold),
            me.Loot.QuestItem());
    }
}
