namespace KestroGames.Varnquist.Stage;

static class StableStates
{
    [State("Stable", "on foot")]
    static void OnFoot(PlayedClient client) => client.Enter().Visit(NavigationSection.Stable);

    [State("Stable", "good on the pets' day")]
    static void Good(PlayedClient client) => PetDay(client, Race.Human).Click("previousButton");

    [State("Stable", "evil on the pets' day")]
    static void Evil(PlayedClient client) => PetDay(client, Race.Orc);

    static PlayedClient PetDay(PlayedClient client, Race race)
    {
        client.Enter(race: race, level: 30).Bless("sub", (long)SpecialSubEvent.PetDay);
        client.Do(new PlayerMountBuyRequest(1));
        return client.Visit(NavigationSection.Stable);
    }
}
