namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens a hall of fame at the rank of a name.</summary>
/// <param name="openIfNotFound">A name that the list lacks opens it at the own rank.</param>
public abstract class AOpenRankingForNameCommand<T>(string name, RankingType rankingType, bool openIfNotFound) : AUIAction where T : class, IRankItem
{
    protected RankingType RankingType => rankingType;
    protected abstract IRanking<T> Ranking { get; }

    protected override void DoExecute()
    {
        var isAwaited = OpeningRequests.WatchLatest();
        if (Ranking.TryGetRank(name, OnRankReceived, out var entry)) OnRankReceived(entry);

        void OnRankReceived(T? entry)
        {
            if (isAwaited() && (entry != null || openIfNotFound)) AOpenRankingCommand.For(rankingType, (int?)entry?.Rank).Execute();
        }
    }
}
