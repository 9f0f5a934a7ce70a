namespace KestroGames.Varnquist.Sso;

/// <summary>What a stored character was doing when it was last seen. The numbers are stored.</summary>
public enum PlayerAction
{
    None = 0,
    Adventure = 1,
    Cityguard = 2,
    ExpeditionHalfTimeWait = 3,
    ExpeditionEndWait = 4,
}
