/*
 * Checks how ranking lists are fetched in windows around a rank or a name, cached for a while and
 * searched. The constructor prepares a reply that holds a single entry, Ann at rank 20, for tests
 * that set no other. Questions go out when Run is called; Hear then notes the rank each callback
 * got, and Parameters shows what was requested.
 */
namespace KestroGames.Tests;

public class RankingTests : WithServer
{
    static HeroRanking Ranking => Model.Ranking.Hero;
    readonly List<long> heard = [];

    public RankingTests()
    {
        Model.Config.no_enc = true;
        answer = () => WebAnswer.Of($"Success:&timestamp:{Now}&ranklistplayer.s:20,Ann,Reds,50,900,1,de");
    }

    /// <summary>What the commands asked for.</summary>
    IEnumerable<string> Parameters => SentCommands.Select(command => command.GetAfter(":"));

    /// <summary>
    /// Ranks start at 1, so 0 is free to mark a callback that got no entry.
    /// </summary>
    void Hear(HeroRank? entry) => heard.Add(entry?.Rank ?? 0);

    [Fact]
    public void A_window_brings_what_was_asked_for_meanwhile()
    {
        // The request for rank 10 reaches 9 up and 21 down, from 1 to 31, so 20 needs none of its
        // own. Names cannot be placed in a window beforehand and are requested separately.
        Assert.False(Ranking.TryGetRank(10, Hear, out _));
        Assert.False(Ranking.TryGetRank(20, Hear, out _));
        Assert.False(Ranking.TryGetRank(20, Hear, out _));
        Assert.False(Ranking.TryGetRank("Ann", Hear, out _));
        Assert.False(Ranking.TryGetRank("Bob", Hear, out _));
        Run();
        Assert.Equal(["10//9/21", "0/Ann/15/15", "0/Bob/15/15"], Parameters);
        Assert.Equal([0, 20, 20, 0], heard);

        // An entry stays fresh for 14 seconds. At 15 the result is false, but the old entry is
        // still handed out.
        Clock.Advance(TimeSpan.FromSeconds(14));
        Assert.True(Ranking.TryGetRank("ANN", null, out var ann) && ann!.Rank == 20);
        Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.False(Ranking.TryGetRank(20, null, out ann));
        Assert.Equal("Ann", ann!.Name);
    }

    [Theory, InlineData(-1, 0), InlineData(500_000_000, 1_000_000)]
    public void A_ranking_is_no_longer_than_a_list(long told, long length)
    {
        Ranking.MaxRank = told;
        Assert.Equal(length, Ranking.MaxRank);
    }

    [Fact]
    public void A_lost_window_can_be_asked_for_again()
    {
        // A failed request must release its window, or the second question would count as already
        // on its way.
        answer = () => WebAnswer.Failed("no connection");
        Ranking.TryGetRank(10, null, out _);
        Run();
        Ranking.TryGetRank(10, null, out _);
        Run();
        Assert.Equal(2, sent.Count);
    }

    [Fact]
    public void Many_requests_in_flight_leave_no_room_for_another()
    {
        // The ranks are 100 apart, so no window covers another and each question would need its
        // own request; the seventh is not sent.
        for (int i = 0; i < 7; i++) Ranking.TryGetRank(100 * i + 1, Hear, out _);
        Run();
        Assert.Equal(6, sent.Count);
    }

    /// <summary>
    /// A window spans 30 entries besides the one asked for. What cannot go up near the top is added
    /// below: rank 1 gives 0 and 30, rank 15 gives 14 and 16. With a name the place is unknown, so
    /// it is split evenly.
    /// </summary>
    [Theory]
    [InlineData(1, "", 0, 30)]
    [InlineData(15, "", 14, 16)]
    [InlineData(16, "", 15, 15)]
    [InlineData(0, "Ann", 15, 15)]
    public void A_window_reaches_up_and_down(int rank, string name, int higher, int lower) =>
        Assert.Equal((higher, lower), (Ranking.GetHigherRanks(rank, name), Ranking.GetLowerRanks(rank, name)));

    /// <summary>
    /// Only a positive number is a rank; "-3" and "0" are sent as names. The empty text returns
    /// null and sends nothing, or Single would find two requests.
    /// </summary>
    [Theory]
    [InlineData("42", "42//15/15")]
    [InlineData("-3", "0/-3/15/15")]
    [InlineData("0", "0/0/15/15")]
    public void A_search_is_for_a_rank_or_a_name(string text, string parameters)
    {
        Assert.Null(Ranking.SearchForEntry("", null));
        Ranking.SearchForEntry(text, null);
        Run();
        Assert.Equal(parameters, Assert.Single(Parameters));
    }

    [Fact]
    public void The_own_world_is_found_among_the_worlds()
    {
        // The own world is recognised through the server list, where its entry has id 7, the id of
        // the row at rank 2. The rows are added in reverse to show that Ranks is sorted by rank.
        Model.Config = Config.Parse("""{"servers":[{"i":7,"d":"w1.varnquist.invalid","c":"eu"}]}""")!;
        var worlds = Model.WorldBoss.InternationalRanking;
        worlds.AddRank(new WbServerRank(2, 7, "World 7", 5, Now));
        worlds.AddRank(new WbServerRank(1, 3, "World 3", 9, Now));
        Assert.Equal((2, 2, 1), (worlds.OwnWorldRank, worlds.MaxRank, worlds.Ranks[0].Rank));
    }
}
