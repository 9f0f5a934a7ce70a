namespace KestroGames.Varnquist.Preview;

/// <summary>The frame around a character that is really logged in.</summary>
static class PlayingStates
{
    [State("Frame", "level 1")]
    static void Beginner(PlayedClient client) => client.Enter();

    [State("Frame", "level 57")]
    static void Hero(PlayedClient client)
    {
        client.Enter(level: 57);
        client.Bless("gold", 24831500);
    }
}
