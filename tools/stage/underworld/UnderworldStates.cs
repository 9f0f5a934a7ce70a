/*
 * Shows the underworld, its building and unit dialogs and its fights. AtUnderworld does the
 * groundwork for each state: it enters, sets the level of the buildings, the souls and the days
 * gone by, and visits the place. The states differ in these numbers and in what they press
 * afterwards.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The underworld from the lonely heart to the last level, and its dialogs.</summary>
static class UnderworldStates
{
    [State("Underworld", "only the heart")]
    static void Empty(PlayedClient client) => client.AtUnderworld(0);

    [State("Underworld", "busy")]
    static void Busy(PlayedClient client) =>
        client.AtUnderworld(8, souls: 900_000, days: 1).Use(UnderworldBuildingType.HeartOfDarkness).Choose("buildButton");

    [State("Underworld", "finished, at the fair")]
    static void Fair(PlayedClient client)
    {
        client.AtUnderworld(15, souls: 27_000_000, days: 3).Bless("sub", (long)SpecialSubEvent.Underworld);
        // The event is set when the underworld is already open, so a trip to the arena and back
        // opens it anew with the fair.
        client.Visit(NavigationSection.Arena).Visit(NavigationSection.Underworld);
    }

    [State("UnderworldBuildingInfoDialog", "time machine")]
    static void TimeMachine(PlayedClient client) => client.AtUnderworld(12, days: 2).Use(UnderworldBuildingType.TimeMachine);

    [State("UnderworldBuildingInfoDialog", "the first extractor")]
    static void Extractor(PlayedClient client) => client.AtUnderworld(0).Use(UnderworldBuildingType.SoulExtractor);

    [State("UnderworldUnitDialog", "troll")]
    static void Troll(PlayedClient client) => client.AtUnderworld(9, souls: 50_000).Inspect(UnderworldUnitType.Troll);

    /// <summary>
    /// No souls are given, so the count is 0 and the keeper can't be paid; Troll brings 50,000.
    /// </summary>
    [State("UnderworldUnitDialog", "keeper, too dear")]
    static void Keeper(PlayedClient client) => client.AtUnderworld(15).Inspect(UnderworldUnitType.Keeper);

    [State("UnderworldAdventuromaticFillDialog", "one mushroom")]
    static void Fill(PlayedClient client) => client.AtUnderworld(9).Use(UnderworldBuildingType.TimeMachine).Choose("fillTimeMachineButton");

    [State("PvPPrefightDialog", "lure")]
    static void Lure(PlayedClient client) => client.AtUnderworld(9).Choose("lureButton").Await(ScreenType.PvPPrefightDialog);

    /// <summary>
    /// Lure has already awaited its dialog, so okButton is there to be pressed.
    /// </summary>
    [State("Fight", "in the underworld")]
    static void Battle(PlayedClient client)
    {
        Lure(client);
        client.Choose("okButton").Await(ScreenType.Fight);
    }

    /// <summary>
    /// The two days must pass before the visit, so that the time machine has something to collect.
    /// </summary>
    [State("Fight", "in the time machine")]
    static void Ride(PlayedClient client) =>
        client.AtUnderworld(12, days: 2).Use(UnderworldBuildingType.TimeMachine).Choose("collectTimeMachineButton").Await(ScreenType.Fight);
}
