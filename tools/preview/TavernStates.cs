/*
 * Enters the tavern and goes on from there to the quest offers, the barkeeper and an adventure.
 * The states build on each other: Over calls HalfWay, which calls Offers, which calls Enter, so a
 * change to one moves all that follow.
 */
namespace KestroGames.Varnquist.Preview;

/// <summary>The tavern and everybody in it.</summary>
static class TavernStates
{
    static void Enter(PlayedClient client, int level = 12)
    {
        client.Enter(level: level);
        new OpenTavernCommand(forceOpenTavern: false).Execute();
        client.Host.Run(seconds: 1);
    }

    [State("Tavern", "rich")]
    static void Rich(PlayedClient client) => Enter(client);

    [State("QuestGiver", "three offers")]
    static void Offers(PlayedClient client)
    {
        Enter(client);
        client.Host.Click("questBoard");
        client.Host.Run(seconds: 1);
    }

    [State("Barkeeper", "rested")]
    static void Rested(PlayedClient client)
    {
        Enter(client);
        new OpenBarkeeperCommand(new(forceStandardView: false), forceOpenTavern: true).Execute();
        client.Host.Run(seconds: 1);
    }

    [State("Adventure", "half way")]
    static void HalfWay(PlayedClient client)
    {
        Offers(client);
        client.Host.Click("acceptButton");
        client.Host.Run(seconds: 1);
        // Whole seconds are halved, so 61 left means a wait of 30.
        client.Wait((long)PlayedClient.Model.GameStateMachine.ActionSecondsLeft / 2);
        client.Host.Run(seconds: 1);
    }

    [State("Adventure", "over")]
    static void Over(PlayedClient client)
    {
        HalfWay(client);
        // The cast drops the fraction, and the added second makes up for it: with 45.7 left the
        // wait is 46, past the end.
        client.Wait((long)PlayedClient.Model.GameStateMachine.ActionSecondsLeft + 1);
        client.Host.Run(seconds: 2);
    }
}
