namespace KestroGames.PracticeWorld;

/// <summary>Something of which one more comes at every interval while there is room, such as an event's tickets.</summary>
/// <param name="Interval">In seconds.</param>
readonly record struct Refill(int Most, int Interval)
{
    /// <summary>How many there are by now, and when the next comes: 0 while there is no room. What lies above the most is kept.</summary>
    public (int Count, long Next) Until(long now, int count, long next)
    {
        if (count < Most && next != 0 && next <= now)
        {
            long due = 1 + (now - next) / Interval;
            count = (int)Math.Min(Most, count + due);
            next += due * Interval;
        }
        return (count, count >= Most ? 0 : next == 0 ? now + Interval : next);
    }
}
