/*
 * Leads into the halls of fame and reads what they show. EnterHall opens a ranking and waits for
 * its screen; after that Rows and Selected read the visible rows, and SearchHall looks for a name.
 * ShowEventRanking needs no such ranking: it fills the circus ranking in the model and lays an
 * event's list over the screen on top.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>Ways through the halls of fame.</summary>
public static class HallPlay
{
    /// <summary>The rows that are seen, from the top.</summary>
    public static ARankView<T>[] Rows<T>() where T : class, IRankItem =>
        [.. Main.Root.GetAllBelow<ARankView<T>>().Where(row => row.Running).OrderBy(row => row.Rank)];

    /// <summary>
    /// Throws unless exactly one running row is selected, so a selected row that is not running
    /// does not count.
    /// </summary>
    public static ARankView<T> Selected<T>() where T : class, IRankItem => Rows<T>().Single(row => row.IsSelected);

    public static PlayedClient EnterHall(this PlayedClient client, RankingType type = RankingType.Heroes, int? rank = null)
    {
        AOpenRankingCommand.For(type, rank).Execute();
        // Relies on the order of RankingType: values before GlobalHeroes belong to the local hall,
        // that one and those after it to the global hall.
        client.Await(type < RankingType.GlobalHeroes ? ScreenType.HallOfFame : ScreenType.GlobalHallOfFame).Host.Run(seconds: 1);
        return client.Settle();
    }

    /// <summary>An event's ranking with brackets for rank 1, 2 to 3 and 4 to 10, in which the hero is second.</summary>
    public static KestroScrollList ShowEventRanking(this PlayedClient client, int ranks)
    {
        var model = PlayedClient.Model;
        long now = (long)model.Server.EstimatedServerTime;
        // Points fall with the rank: 90,000 for the first, 45,000 for the hero, 2,250 for rank 40.
        // At least two ranks are needed for the hero to be among them.
        for (int rank = 1; rank <= ranks; rank++)
            model.Ranking.CircusTotal.AddRank(new(rank, rank == 2 ? PlayedClient.Name : $"Juggler {rank}", 90_000 / rank, now));
        var bands = ContentIdentifierHelper.GetEventRankingSprites();
        var cups = ContentIdentifierHelper.GetCircusBracketSprites();
        ContentManager.LoadContent([bands, cups], null);
        // Loading takes time, and both sprite sets must be there before GetContent asks for them
        // below.
        client.Host.Until(() => ContentManager.HasContent([bands, cups]));
        var page = Templates.Open("EventRankingList", PlayedClient.OnTop.Rect)!;
        var list = page.GetBelow<KestroScrollList>()!;
        // The hero's rank 2 falls into the second bracket, 2 to 3. The highest rank is 10, where
        // the last bracket ends, however many ranks were added.
        new EventScrollList(model.GuildTournament, page.GetBelow<EventBracketItem>(inactiveToo: true)!, list).SetupScrollList(model.Ranking.CircusTotal,
            [new(1, 1, 1), new(2, 2, 3), new(3, 4, 10)], ownRank: 2, highestRank: 10,
            ContentManager.GetContent<EventRankingSprites>(bands)!, ContentManager.GetContent<EventBracketSprites>(cups)!, IconProvider.CircusRankingPoint);
        client.Host.Run(seconds: 0.5);
        return list;
    }

    public static PlayedClient SearchHall(this PlayedClient client, string text)
    {
        // Setting the text does not search yet; the click does.
        PlayedClient.OnTop.Object.GetBelow<KestroInputField>()!.Text = text;
        client.Click("searchButton");
        return client.Settle();
    }
}
