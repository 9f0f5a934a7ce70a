namespace KestroGames.Varnquist.Stage;

/// <summary>Ways through the halls of fame.</summary>
public static class HallPlay
{
    /// <summary>The rows that are seen, from the top.</summary>
    public static ARankView<T>[] Rows<T>() where T : class, IRankItem =>
        [.. Main.Root.GetAllBelow<ARankView<T>>().Where(row => row.Running).OrderBy(row => row.Rank)];

    public static ARankView<T> Selected<T>() where T : class, IRankItem => Rows<T>().Single(row => row.IsSelected);

    public static PlayedClient EnterHall(this PlayedClient client, RankingType type = RankingType.Heroes, int? rank = null)
    {
        AOpenRankingCommand.For(type, rank).Execute();
        client.Await(type < RankingType.GlobalHeroes ? ScreenType.HallOfFame : ScreenType.GlobalHallOfFame).Host.Run(seconds: 1);
        return client.Settle();
    }

    public static PlayedClient SearchHall(this PlayedClient client, string text)
    {
        PlayedClient.OnTop.Object.GetBelow<KestroInputField>()!.Text = text;
        client.Click("searchButton");
        return client.Settle();
    }
}
