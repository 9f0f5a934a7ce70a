namespace KestroGames.Varnquist.Preview;

/// <summary>The tavern and everybody in it.</summary>
static class TavernStates
{
    const int FullThirst = 6000;

    static PlayedClient Enter(PlayedClient client, int level = 12)
    {
        client.Enter(level: level);
        new OpenTavernCommand(forceOpenTavern: false).Execute();
        client.Host.Run(seconds: 1);
        return client;
    }

    [State("Tavern", "rich")]
    static void Rich(PlayedClient client) => Enter(client);
}
