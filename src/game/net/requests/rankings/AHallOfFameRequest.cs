namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Asks a ranking for the entries around a rank, or around a name when the rank is 0.</summary>
public abstract class AHallOfFameRequest(string requestName) : ARequest(requestName), IHallOfFameRequest
{
    public long Rank { get; set; }
    public string Name { get; set; } = "";
    public int HigherRanks { get; set; }
    public int LowerRanks { get; set; }

    protected override bool OnlyAsks => true;

    protected override IReadOnlyList<Parameter> Parameters => [Rank, Name, HigherRanks, LowerRanks];
}
