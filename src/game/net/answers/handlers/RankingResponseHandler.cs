/*
 * Sets the lengths of the rankings and adds fetched entries to them. Every list handler hands Add
 * two functions: one that reads the fields of an entry and one that stores the result in its
 * ranking. Each rank gets the server time of the answer as its time stamp. The own player's places
 * arrive as single numbers and are kept with the player, apart from the lists.
 */
namespace KestroGames.Varnquist.Network.Responses;

/// <summary>The halls of fame. Entries add to what was fetched before.</summary>
public static class RankingResponseHandler
{
    /// <summary>
    /// The fewest fields of any entry. A hero needs a sixth for the class, while a guild with
    /// exactly five counts as open to attack.
    /// </summary>
    const int EntryLength = 5;

    public static void MaxRank(GameModel model, Response response, string type)
    {
        model.Ranking.Hero.MaxRank = model.Ranking.GuildTournament.MaxRank = response.Number(type);
        // The global lists get the number of live worlds as their length, or 0 while there is no
        // config.
        model.Ranking.GlobalHero.MaxRank = model.Ranking.GlobalGuild.MaxRank = model.Config?.LiveWorldCount ?? 0;
    }

    public static void MaxRankGroup(GameModel model, Response response, string type) => model.Ranking.Guild.MaxRank = response.Number(type);
    public static void MaxRankFortress(GameModel model, Response response, string type) => model.Ranking.Fortress.MaxRank = response.Number(type);
    public static void MaxRankPets(GameModel model, Response response, string type) => model.Ranking.Pets.MaxRank = response.Number(type);
    public static void MaxRankUnderworld(GameModel model, Response response, string type) => model.Ranking.Underworld.MaxRank = response.Number(type);

    /// <summary>
    /// Writes the same two lengths as MaxRank does, so if an answer holds both, the one handled
    /// last stands.
    /// </summary>
    public static void MaxRankGlobal(GameModel model, Response response, string type) =>
        model.Ranking.GlobalHero.MaxRank = model.Ranking.GlobalGuild.MaxRank = response.Number(type);

    /// <summary>A ranking's length; a new one is announced at once.</summary>
    /// <returns>Whether it is new.</returns>
    public static bool SetMaxRank<T, TRequest>(ARanking<T, TRequest> ranking, long max)
        where T : class, IRankItem where TRequest : AHallOfFameRequest, new()
    {
        // An equal length returns before Changed, so nobody is told about a ranking that stayed
        // the same. The handlers above assign the length directly and announce nothing.
        if (ranking.MaxRank == max) return false;
        ranking.MaxRank = max;
        ranking.Changed();
        return true;
    }

    public static void RankListPlayer(GameModel model, Response response, string type) =>
        Add(response, type, model.Ranking.Hero.AddRank, p => ParseRankingEntry(p, response.ServerTime(model)));

    public static void RankListPlayerGlobal(GameModel model, Response response, string type) =>
        Add(response, type, model.Ranking.GlobalHero.AddRank, p => ParseRankingEntry(p, response.ServerTime(model)));

    public static void RankListGroup(GameModel model, Response response, string type) =>
        Add(response, type, model.Ranking.Guild.AddRank, p => ParseGuildRankingEntry(p, response.ServerTime(model)));

    public static void RankListGroupGlobal(GameModel model, Response response, string type) =>
        Add(response, type, model.Ranking.GlobalGuild.AddRank, p => ParseGuildRankingEntry(p, response.ServerTime(model)));

    /// <summary>
    /// The fortress, underworld and pet readers use fields 0 to 4 without a check of their own,
    /// because Add has already made sure of five.
    /// </summary>
    public static void RankListFortress(GameModel model, Response response, string type) => Add(response, type, model.Ranking.Fortress.AddRank,
        p => new FortressRank(p.Number(0), p.Text(1), p.Text(2), p.Int(3), p.Int(4), response.ServerTime(model)));

    public static void RankListUnderworld(GameModel model, Response response, string type) => Add(response, type, model.Ranking.Underworld.AddRank,
        p => new UnderworldRank(p.Number(0), p.Text(1), p.Text(2), p.Int(3), p.Int(4), response.ServerTime(model)));

    public static void RankListPets(GameModel model, Response response, string type) => Add(response, type, model.Ranking.Pets.AddRank,
        p => new PetsRank(p.Number(0), p.Text(1), p.Text(2), p.Int(3), p.Int(4), response.ServerTime(model)));

    /// <summary>
    /// Reads and stores entry by entry in the order of the answer. One with fewer than five fields
    /// never reaches the reader, and one for which the reader returns null, such as a hero without
    /// a class, is skipped while the rest go on.
    /// </summary>
    static void Add<T>(Response response, string type, Action<T> add, Func<Fields, T?> read) where T : class
    {
        foreach (var entry in response.Entries(type))
            if (entry.Count >= EntryLength && read(entry) is { } rank) add(rank);
    }

    /// <summary>A character of a hall of fame, or nothing when the class is missing.</summary>
    public static HeroRank? ParseRankingEntry(Fields p, long timeStamp) => p.Count <= EntryLength ? null
        : new HeroRank(p.Number(0), p.Text(1), p.Text(2), p.Int(3), p.Int(4), (Class)p.Number(5), p.Text(6), timeStamp);

    /// <summary>A guild, which can be attacked unless its last field says otherwise.</summary>
    public static GuildRank? ParseGuildRankingEntry(Fields p, long timeStamp) => p.Count < EntryLength ? null
        : new GuildRank(p.Number(0), p.Text(1), p.Text(2), p.Int(3), p.Int(4), p.Count == EntryLength || (p.IsNumber(5) && p.Number(5) == 0), timeStamp);

    /// <summary>
    /// This and the next two are the own player's places, not lengths of rankings.
    /// </summary>
    public static void GuildRank(GameModel model, Response response, string type) => model.Players.Own.GuildRank = response.Number(type);
    public static void FortressRank(GameModel model, Response response, string type) => model.Players.Own.FortressRank = response.Number(type);
    public static void UnderworldRank(GameModel model, Response response, string type) => model.Players.Own.UnderworldRank = response.Number(type);
}
