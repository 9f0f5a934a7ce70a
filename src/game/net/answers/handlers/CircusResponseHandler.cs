/*
 * Copies what the server reports about the circus into model.Circus and the two circus rankings in
 * model.Ranking. A handler gets the model, the response and the name of a message, reads the
 * values of that message and stores them by position. Ranks, brackets and bracket rewards go
 * through the shared event parsers, which pass results to callbacks or fill the lists handed in. A
 * bracket list has to be stored before its reward preview, since rewards are matched to the
 * brackets already held.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class CircusResponseHandler
{
    /// <summary>
    /// Position alone gives a value its meaning: a flag, four levels, two ticket counts, two point
    /// counts and two dates, at 0 to 10.
    /// </summary>
    public static void CircusEventData(GameModel model, Response response, string type)
    {
        var circus = model.Circus;
        var v = response.Numbers(type);
        circus.Joined = v.Flag(0);
        circus.CurrentTrashMonsterMultiplierLevel = v.Int(1);
        circus.CurrentTrashLootLevel = v.Int(2);
        circus.CurrentBossMonsterMultiplierLevel = v.Int(3);
        circus.CurrentBossLootLevel = v.Int(4);
        circus.Tickets = v.Int(5);
        circus.SuperTickets = v.Int(6);
        circus.RankingPointsDaily = v.Int(7);
        circus.RankingPointsTotal = v.Int(8);
        circus.NextTicketDate = v[9];
        circus.NextResetDate = v[10];
    }

    public static void CircusCurrentTrashEnemy(GameModel model, Response response, string type) =>
        model.Circus.CurrentCircusTrashEnemy = Enemy(response.Numbers(type));

    public static void CircusCurrentBossEnemy(GameModel model, Response response, string type) =>
        model.Circus.CurrentCircusBossEnemy = Enemy(response.Numbers(type));

    /// <summary>
    /// Without values the result is null, so both callers drop the enemy they held before.
    /// </summary>
    static CircusCurrentEnemyData? Enemy(Numbers v) =>
        v.Exists ? new CircusCurrentEnemyData(v.Int(0), v.Int(1), (Class)v[2], (ElementalType)v[3], v.Int(4)) : null;

    /// <summary>
    /// One flag for each number, in the same order: 1, 0, 2 becomes true, false, true.
    /// </summary>
    public static void CircusTrashGoldenTicketsList(GameModel model, Response response, string type) =>
        model.Circus.CircusTrashGoldenTickets = [.. response.Numbers(type).ToArray().Select(ticket => ticket != 0)];

    public static void CircusBossLastEnemyLife(GameModel model, Response response, string type) =>
        model.Circus.BossLastEnemyLife = response.Int(type);

    public static void SetupCircusTrashRewards(GameModel model, Response response, string type) => SetupRewards(response, type, model.Circus.TrashRewards);

    public static void SetupCircusBossRewards(GameModel model, Response response, string type) => SetupRewards(response, type, model.Circus.BossRewards);

    /// <summary>Rewards added up by type.</summary>
    public static void SetupRewards(Response response, string type, Dictionary<RewardType, long> rewards)
    {
        // Emptied first, or a repeated message would be added on top of the earlier totals.
        rewards.Clear();
        foreach (var v in response.Numbers(type).Groups(2)) RewardList.Add(rewards, (RewardType)v[0], v[1]);
    }

    /// <summary>Rewards one by one, also equal ones.</summary>
    public static void SetupRewards(Response response, string type, Dictionary<List<RewardType>, long> rewards)
    {
        rewards.Clear();
        // The key is a new list each time, and lists compare by reference, so two pairs of the
        // same type stay two entries where a plain RewardType key would clash. Void rewards are
        // left out.
        foreach (var v in response.Numbers(type).Groups(2))
            if ((RewardType)v[0] is var reward and not RewardType.Void) rewards.Add([reward], v[1]);
    }

    public static void CircusDailyRanking(GameModel model, Response response, string type)
    {
        // Entries with fewer than four fields never reach AddRank.
        EventRankingResponseHandler.ParseEventRankWithLevel(model, response, type, model.Ranking.CircusDaily.AddRank);
        response.AddDirtyModel(model.Circus);
    }

    public static void CircusTotalRanking(GameModel model, Response response, string type)
    {
        EventRankingResponseHandler.ParseEventRankWithLevel(model, response, type, model.Ranking.CircusTotal.AddRank);
        response.AddDirtyModel(model.Circus);
    }

    public static void CircusDailyBracketList(GameModel model, Response response, string type)
    {
        // The parser only adds, so the old brackets must go first.
        model.Circus.DailyBrackets.Clear();
        // Sizes 1, 9, 0, 40 give the ranks 1 to 1, 2 to 10 and 11 to 50, and 50 as the highest
        // rank; the size 0 makes no bracket.
        EventBracketsResponseHandler.ParseBracketList(response.Numbers(type), model.Circus.DailyBrackets.Add,
            rank => model.Circus.HighestDailyBracketRank = rank);
        response.AddDirtyModel(model.Circus);
    }

    public static void CircusTotalBracketList(GameModel model, Response response, string type)
    {
        model.Circus.TotalBrackets.Clear();
        EventBracketsResponseHandler.ParseBracketList(response.Numbers(type), model.Circus.TotalBrackets.Add,
            rank => model.Circus.HighestTotalBracketRank = rank);
        response.AddDirtyModel(model.Circus);
    }

    public static void CircusPreviewDailyReward(GameModel model, Response response, string type)
    {
        // The first text belongs to the first bracket held, and so on. While DailyBrackets is
        // empty, the rewards of a message are dropped with a warning.
        EventBracketsResponseHandler.ParseBracketRewards(response, type, model.Circus.DailyBrackets);
        response.AddDirtyModel(model.Circus);
    }

    public static void CircusPreviewTotalReward(GameModel model, Response response, string type)
    {
        EventBracketsResponseHandler.ParseBracketRewards(response, type, model.Circus.TotalBrackets);
        response.AddDirtyModel(model.Circus);
    }

    public static void CircusRankingMax(GameModel model, Response response, string type)
    {
        // One maximum serves both rankings, but only a ranking for which SetMaxRank returns true
        // is marked as dirty.
        long max = response.Number(type);
        if (RankingResponseHandler.SetMaxRank(model.Ranking.CircusDaily, max)) response.AddDirtyModel(model.Ranking.CircusDaily);
        if (RankingResponseHandler.SetMaxRank(model.Ranking.CircusTotal, max)) response.AddDirtyModel(model.Ranking.CircusTotal);
    }

    public static void CircusOwnRankings(GameModel model, Response response, string type)
    {
        // The daily rank comes first. With fewer than two values both ranks become 0, so no old
        // rank stays behind.
        var v = response.Numbers(type);
        (model.Circus.OwnDailyRank, model.Circus.OwnTotalRank) = v.Count < 2 ? (0, 0) : (v[0], v[1]);
    }
}
