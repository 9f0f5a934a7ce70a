namespace KestroGames.PracticeWorld;

/// <summary>What the character has seen of the world's monsters and things.</summary>
sealed class Album : Part
{
    /// <summary>The places of the album's collection that are filled.</summary>
    public SortedSet<int> Found { get; set; } = [];

    public void Meet(int monster) => Found.Add(monster - 1);
}

partial class Hero
{
    public Album Album => Part<Album>();
}
