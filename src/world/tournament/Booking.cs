namespace KestroGames.PracticeWorld;

/// <summary>What is stored of one guild's stay in the tournament.</summary>
sealed class Booking
{
    /// <summary>The guild's own points, which its raids have won.</summary>
    public long RaidPoints { get; set; }

    /// <summary>What players have added to the day's chests.</summary>
    public long PlayersToday { get; set; }

    /// <summary>The area of today's raid, by hero.</summary>
    public Dictionary<int, int> SignUps { get; set; } = [];

    /// <summary>Null on the guild's first day.</summary>
    public MorningReport? Yesterday { get; set; }
}
