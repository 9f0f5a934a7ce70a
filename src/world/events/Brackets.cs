namespace KestroGames.PracticeWorld;

/// <summary>The ranks of an event that win the same, from the top: how many each bracket holds, and its prizes.</summary>
sealed class Brackets(params (int Size, Reward[] Prizes)[] brackets)
{
    /// <summary>The value of the sheet that lists them.</summary>
    public string Sizes => Wire.Numbers([.. brackets.Select(bracket => (long)bracket.Size)]);

    /// <summary>The value of the reply with their prizes. A new list empties the prizes, so it goes by <see cref="Call.ReplyLast"/>.</summary>
    public string Loot => Wire.Texts([.. brackets.Select(bracket => string.Join(',', bracket.Prizes.Select(Write)))]);

    public IEnumerable<Reward[]> Prizes => brackets.Select(bracket => bracket.Prizes);

    /// <summary>Nothing below the last bracket.</summary>
    public IReadOnlyList<Reward> PrizesOf(int rank)
    {
        foreach (var (size, prizes) in brackets)
        {
            if (rank <= size) return prizes;
            rank -= size;
        }
        return [];
    }

    /// <summary>What a bracket wins at the end of an event.</summary>
    public static (int Size, Reward[] Prizes) Final(int ranks, int mushrooms) =>
        (ranks, [new(RewardType.Mushrooms, mushrooms), new(RewardType.Hourglass, 2 * mushrooms), new(RewardType.LuckyCoins, 4 * mushrooms)]);

    static string Write(Reward prize) => string.Create(CultureInfo.InvariantCulture, $"{(int)prize.Type},{prize.Amount}");
}
