/*
 * Brings a client to the moments of a city guard's watch: on offer, running, barred by a quest,
 * and paid. Watch and Paid both build on Offer.
 */
namespace KestroGames.Varnquist.Stage;

static class GuardStates
{
    [State("CityGuard", "offer")]
    static void Offer(PlayedClient client) => client.Enter(level: 92).Visit(NavigationSection.CityGuards);

    [State("CityGuard", "watch")]
    static void Watch(PlayedClient client)
    {
        Offer(client);
        client.Click("startButton");
        client.Wait(1400);
    }

    [State("CityGuard", "on a quest")]
    static void Away(PlayedClient client)
    {
        // The tavern's state comes first, so the guards are visited with that quest under way.
        TavernStates.HalfWay(client);
        client.Visit(NavigationSection.CityGuards);
    }

    [State("CityGuard", "paid on a golden day")]
    static void Paid(PlayedClient client)
    {
        Offer(client);
        client.Bless("sub", (long)SpecialSubEvent.Gold);
        client.Click("startButton");
        client.Wait(3601);
        client.Settle().CloseDialogs();
    }
}
