namespace KestroGames.Varnquist.Models;

/// <summary>A request for a window of a ranking around a rank or a name.</summary>
public interface IHallOfFameRequest
{
    long Rank { get; set; }
    string Name { get; set; }
    int HigherRanks { get; set; }
    int LowerRanks { get; set; }
}
