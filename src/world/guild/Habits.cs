namespace KestroGames.PracticeWorld;

/// <summary>A stranger's own hours, in seconds: most come twice a day, some only every few days.</summary>
sealed record Habits(int Period, int Start, int Stay)
{
    public static Habits Of(Stranger stranger)
    {
        var dice = stranger.Dice(nameof(Mate.LastSeen));
        int period = dice.Next(6) == 0 ? 3 * Balance.Day : Balance.Day / 2;
        return new(period, dice.Next(period), dice.Next(Balance.Hour, 5 * Balance.Hour));
    }
}

partial class Stranger
{
    public Habits Habits => field ??= Habits.Of(this);
}
