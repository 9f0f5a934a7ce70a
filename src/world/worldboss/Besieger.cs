namespace KestroGames.PracticeWorld;

/// <summary>Somebody who shoots from the tower.</summary>
/// <param name="Post">The level that he has chosen.</param>
/// <param name="Patience">Seconds for which he goes on shooting at a broken part.</param>
readonly record struct Besieger(int ID, WbTowerLevel Post, double DamagePerSecond, bool HasSpecialAttack, int Patience = 0)
{
    /// <summary>Stands for the character among the strangers' numbers.</summary>
    public const int Hero = 0;

    /// <summary>Where he stands: from a broken part he moves on to the next that is not.</summary>
    public WbTowerLevel LevelAt(Giant giant, long moment)
    {
        var part = giant.PartAt(Post);
        if (!part.IsBroken || moment < part.BrokenAt + Patience) return Post;
        for (int step = 1; step < Giant.Levels.Length; step++)
        {
            var next = Giant.Levels[(Post - WbTowerLevel.Top + step) % Giant.Levels.Length];
            if (!giant.PartAt(next).IsBroken) return next;
        }
        return Post;
    }
}
