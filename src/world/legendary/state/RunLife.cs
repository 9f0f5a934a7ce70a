namespace KestroGames.PracticeWorld;

/// <summary>The hero's life in the legendary dungeon. Wounds and cures are measured in per cent of his life outside.</summary>
sealed class RunLife
{
    /// <summary>His life outside, when he last went in.</summary>
    public long Whole { get; set; }

    public long Most { get; set; }
    public long Now { get; set; }

    /// <summary>Before the last command.</summary>
    public long Before { get; set; }

    /// <param name="share">Of the most, from 0 to 1.</param>
    public void Begin(long whole, RunGems gems, double share)
    {
        Whole = whole;
        Most = (long)gems.Scale(DungeonGemOfFateEffect.StartLife, whole);
        Before = Now = Math.Max(1, (long)(Most * share));
    }

    /// <param name="least">What is left at the worst.</param>
    public void Lose(double percent, long least = 0) => Now = Math.Max(least, Now - Points(percent));

    public void Gain(double percent) => Now = Math.Min(Most, Now + Points(percent));

    long Points(double percent) => (long)Math.Ceiling(Whole * percent / 100);
}
