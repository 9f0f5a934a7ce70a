namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens a hall of fame, at the own rank without another. Asked for a list that it has not, an open hall turns to its next one.</summary>
public abstract class AOpenRankingCommand(ScreenType hall, RankingType rankingType, int? rank, bool showLureButton) : AUIAction
{
    /// <summary>The list at which each hall was last opened.</summary>
    static readonly Dictionary<ScreenType, RankingType> lastType = [];

    /// <summary>The hall's lists, in the order of its tabs.</summary>
    protected abstract RankingType[] Types { get; }

    RankingType NextType => screenManager.IsOpen(hall) ? Types[(Array.IndexOf(Types, lastType.GetValueOrDefault(hall)) + 1) % Types.Length] : Types[0];

    protected override void DoExecute()
    {
        var type = Types.Contains(rankingType) ? rankingType : NextType;
        if (rank is { } given)
        {
            OpenRanking(type, given);
            return;
        }
        var isAwaited = OpeningRequests.WatchLatest();
        OwnRank.Find(GameModel, type, (list, own) =>
        {
            if (isAwaited()) OpenRanking(list, own);
        });
    }

    void OpenRanking(RankingType type, long at)
    {
        lastType[hall] = type;
        new OpenScreenAction<RankingScreenProperties>(hall, new(type, at, showLureButton)).Execute();
    }

    /// <summary>The way back from a sheet or a guild that a hall has opened.</summary>
    [LeadsBack(5)]
    static ACommand? BackToHall(VQSourceScreenInfo source) => source.Ranking == RankingType.None ? null : For(source.Ranking, source.Rank);

    /// <summary>The command of the hall that has this list.</summary>
    public static AOpenRankingCommand For(RankingType type, int? rank) => type is RankingType.GlobalHeroes or RankingType.GlobalGuilds
        ? new OpenGlobalRankingCommand(type, rank, showLureButton: false)
        : new OpenRankingCommand(type, rank, showLureButton: false);

    static void Forget() => lastType.Clear();
}
