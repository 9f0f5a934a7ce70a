namespace KestroGames.Varnquist.Models;

/// <summary>The ranks of an event that get the same rewards.</summary>
public sealed class EventBracket(int number, int rankStart, int rankEnd)
{
    public int Number { get; } = number;
    public int RankStart { get; } = rankStart;
    public int RankEnd { get; } = rankEnd;
    public List<Reward> Rewards { get; } = [];
    public int Size => RankEnd - RankStart + 1;

    public bool IncludesRank(long rank) => RankStart <= rank && rank <= RankEnd;
}
