namespace KestroGames.Content;

/// <summary>
/// How much a sound stands out, by how often it is heard and what it tells. Its number is the loudness of the loudest tenth of a second, in decibels.
/// </summary>
public enum Loudness
{
    /// <summary>Heard all the time: clicks, steps, ticks.</summary>
    Soft = -20,
    Plain = -17,
    /// <summary>Speech, tunes and finds, which are to be understood above everything behind them.</summary>
    Clear = -14,
    /// <summary>Blows that hit somebody: at least so loud, and always as high as a blow may reach.</summary>
    Strong = -13,
    /// <summary>The blows that decide.</summary>
    Heavy = -7,
}
