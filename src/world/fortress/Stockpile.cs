namespace KestroGames.PracticeWorld;

/// <summary>What some buildings have made and nobody has fetched. One time serves them all, as it does in the client.</summary>
sealed class Stockpile
{
    /// <summary>By building, as they were at <see cref="CountedAt"/>.</summary>
    public long[] Amounts { get; set; } = new long[3];

    public long CountedAt { get; set; }

    /// <summary>Adds what was made since the last count. Before anything is taken, and before a building gets faster.</summary>
    public void Count(long now, long[] perHour)
    {
        Amounts = [.. Amounts.Select((_, index) => At(now, index, perHour.ElementAtOrDefault(index)))];
        CountedAt = now;
    }

    /// <summary>Counts when a building has become full: the menu's badges read the counted amounts.</summary>
    public void Settle(long now, long[] perHour)
    {
        if (perHour.Where((rate, index) => Amounts[index] < Room(rate) && At(now, index, rate) >= Room(rate)).Any()) Count(now, perHour);
    }

    /// <summary>Hands over a building's counted amount, but no more than the player has room for.</summary>
    public long Take(int index, long most = long.MaxValue)
    {
        long taken = Math.Clamp(most, 0, Amounts[index]);
        Amounts[index] -= taken;
        return taken;
    }

    public static long Room(long perHour) => FortressBalance.StoreHours * perHour;

    long At(long now, int index, long perHour) => Math.Min(Room(perHour), Amounts[index] + perHour * (now - CountedAt) / Balance.Hour);
}
