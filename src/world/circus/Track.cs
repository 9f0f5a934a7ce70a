namespace KestroGames.PracticeWorld;

/// <summary>The way through the artists, or against their director: how far it has come, and what the day's choices have made of it.</summary>
sealed class Track
{
    /// <summary>The rank between the end of a round and the choice of the next way.</summary>
    public const int Undecided = -1;

    public const int MostLoot = 4;

    const double StrengthPerReinforcement = 0.05;

    /// <summary>The step of the round, from 1.</summary>
    public int Rank { get; set; } = 1;

    public int Reinforcement { get; set; }

    /// <summary>In quarters of the usual prizes, more or less.</summary>
    public int Loot { get; set; }

    public double Strength => 1 + StrengthPerReinforcement * Reinforcement;

    public Reward Scaled(RewardType type, double amount) => new(type, (long)Math.Ceiling(amount * (MostLoot + Loot) / MostLoot));

    public void Choose(bool isHard)
    {
        Rank = 1;
        if (isHard) Reinforcement++;
        Loot = Math.Clamp(Loot + (isHard ? 1 : -1), -MostLoot, MostLoot);
    }

    public void CalmDown() => (Reinforcement, Loot) = (0, 0);
}
