/*
 * Shows the stable with and without a mount, for both kinds of race. The race is chosen on
 * entering, and blessings, requests and the time of day come before the visit, so the stable opens
 * with them in place.
 */
namespace KestroGames.Varnquist.Stage;

static class StableStates
{
    [State("Stable", "on foot")]
    static void OnFoot(PlayedClient client) => client.Enter().Visit(NavigationSection.Stable);

    [State("Stable", "good on the pets' day")]
    static void Good(PlayedClient client) => PetDay(client, Race.Human).Click("previousButton");

    [State("Stable", "evil on the pets' day")]
    static void Evil(PlayedClient client) => PetDay(client, Race.Orc);

    [State("Stable", "saddled at night")]
    static void Night(PlayedClient client)
    {
        client.Enter(race: Race.Orc, level: 30).Bless("gold", 100);
        // Forces the night at once instead of letting hours pass.
        PlayedClient.Model.Server.DaytimeOverride = Daytime.Night;
        client.Visit(NavigationSection.Stable).Click("purchaseButton");
        client.Settle().Click("okButton");
    }

    static PlayedClient PetDay(PlayedClient client, Race race)
    {
        client.Enter(race: race, level: 30).Bless("sub", (long)SpecialSubEvent.PetDay);
        // Buys mount 1 by request, without the screen.
        client.Do(new PlayerMountBuyRequest(1));
        return client.Visit(NavigationSection.Stable);
    }
}
