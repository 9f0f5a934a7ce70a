namespace KestroGames.PracticeWorld;

/// <summary>Head, belly or legs of a giant.</summary>
sealed class GiantPart
{
    public long Life { get; set; }
    /// <summary>What the character has done to it.</summary>
    public long OwnDamage { get; set; }
    public long BrokenAt { get; set; }
    /// <summary>Who broke it, and who hurt it most: a stranger's number, or <see cref="Besieger.Hero"/>.</summary>
    public int LastHit { get; set; }
    public int MostDamage { get; set; }

    public bool IsBroken => Life <= 0;
}
