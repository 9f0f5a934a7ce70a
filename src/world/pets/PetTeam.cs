namespace KestroGames.PracticeWorld;

/// <summary>Somebody's pets of one element, as they enter a duel.</summary>
/// <param name="Levels">By place in the element; 0 for a pet that is not among them.</param>
sealed record PetTeam(int Owner, PetType Element, int[] Levels)
{
    public int Count => Levels.Count(level => level > 0);
}
