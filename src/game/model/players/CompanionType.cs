namespace KestroGames.Varnquist.Models;

/// <summary>Who wears a set of equipment.</summary>
public enum CompanionType
{
    None = 0,
    Player = 0,
    Bert = 1,
    Mark = 2,
    Kunigunde = 3,
    Doll = 4,
}
