namespace KestroGames.Varnquist.Stage;

/// <summary>The fortress with everything that it can show at once.</summary>
public static class FortressFeast
{
    /// <summary>Finished, at night, with fireworks and fog.</summary>
    public static PlayedClient Begin(PlayedClient client)
    {
        client.AtFortress(20, level: 200, wood: 1_200_000, hour: 19).Bless("special", (long)SpecialEvent.Halloween);
        client.Bless("sub", (long)SpecialSubEvent.Fortress);
        client.Bless("feature", (long)UnlockType.Underworld);
        client.Do(new UnlockFeatureRequest(new(UnlockType.Underworld, 1)));
        client.Visit(NavigationSection.Arena).Visit(NavigationSection.Fortress).Host.Run(seconds: 2);
        return client;
    }
}
