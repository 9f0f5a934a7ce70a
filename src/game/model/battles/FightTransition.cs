namespace KestroGames.Varnquist.Models;

/// <summary>How a mode or an effect changes in a round.</summary>
[Flags]
public enum FightTransition
{
    None = 0,
    LegacyPreparing = 1,
    Start = 2,
    End = 4,
    StartEnd = 6,
    Renew = 8,
}
