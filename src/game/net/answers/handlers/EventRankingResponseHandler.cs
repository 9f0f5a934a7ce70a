namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Reads the entries of event rankings.</summary>
public static class EventRankingResponseHandler
{
    /// <summary>Rank, name, points and the character's level; each text of the message may hold several entries.</summary>
    public static void ParseEventRankWithLevel(GameModel model, Response response, string type, Action<EventRankItem> addRank)
    {
        foreach (var p in response.RankEntries(type))
            if (p.Count >= 4) addRank(new EventRankItemWithLevel(p.Number(0), p.Text(1), p.Int(2), response.ServerTime(model), p.Int(3)));
    }

    public static IEnumerable<Fields> RankEntries(this Response response, string type) =>
        (response.Texts(type) ?? []).SelectMany(text => ResponseExtensions.Entries(text, ';'));
}
