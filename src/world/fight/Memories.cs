namespace KestroGames.PracticeWorld;

/// <summary>Fights that can be seen again.</summary>
sealed class Memories : Part
{
    /// <summary>The messages of the last one.</summary>
    public List<string[]> Last { get; set; } = [];

    /// <summary>The one that the player chose to show to others.</summary>
    public List<string[]> Shown { get; set; } = [];
}

partial class Hero
{
    public Memories Memories => Part<Memories>();
}
