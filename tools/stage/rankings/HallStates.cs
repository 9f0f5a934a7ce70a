/*
 * Opens the local and the global hall of fame on their different rankings, through EnterHall,
 * which picks the screen to wait for from the ranking type. Most states need no more than a fresh
 * hero; the champion is prepared with guild and honor first.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>Both halls of fame, tab by tab.</summary>
static class HallStates
{
    [State("HallOfFame", "beginner")]
    static void Beginner(PlayedClient client) => client.Enter().EnterHall();

    [State("HallOfFame", "champion")]
    static void Champion(PlayedClient client)
    {
        client.Enter(level: 92);
        // Guild and honor are given before the hall is opened, and 20 seconds pass in between.
        client.Bless("guild", 3);
        client.Bless("honor", 1_204_310);
        client.Wait(seconds: 20);
        client.CloseDialogs().EnterHall();
    }

    [State("HallOfFame", "guilds")]
    static void Guilds(PlayedClient client) => client.Enter().EnterHall(RankingType.Guilds);

    /// <summary>
    /// Asks for rank 250, where the other states leave the rank open.
    /// </summary>
    [State("HallOfFame", "fortresses")]
    static void Fortresses(PlayedClient client) => client.Enter().EnterHall(RankingType.Fortresses, rank: 250);

    /// <summary>The list that the events show, laid over the slab.</summary>
    [State("HallOfFame", "brackets of an event")]
    static void Brackets(PlayedClient client) => client.Enter().EnterHall().ShowEventRanking(ranks: 40);

    /// <summary>
    /// GlobalHeroes is the first type that EnterHall counts as global, so it waits for the other
    /// hall's screen.
    /// </summary>
    [State("GlobalHallOfFame", "heroes")]
    static void Champions(PlayedClient client) => client.Enter().EnterHall(RankingType.GlobalHeroes);

    [State("GlobalHallOfFame", "guilds")]
    static void BestGuilds(PlayedClient client) => client.Enter().EnterHall(RankingType.GlobalGuilds);
}
