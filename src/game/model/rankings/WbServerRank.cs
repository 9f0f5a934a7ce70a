namespace KestroGames.Varnquist.Models;

/// <summary>A world among all worlds; it is looked up by its id.</summary>
public sealed class WbServerRank(long rank, int serverId, string contestantName, int points, long timeStamp)
    : EventRankItem(rank, serverId.ToString(CultureInfo.InvariantCulture), points, timeStamp)
{
    public int ServerId { get; set; } = serverId;
    public string ContestantName { get; } = contestantName;

    public override string GetEntryText() => ContestantName;
}
