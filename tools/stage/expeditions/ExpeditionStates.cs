/*
 * Brings a played client to each kind of expedition screen with the steps of Wayfarer. A state
 * enters, sets out, and then moves the expedition on by requests and blessings while no screen of
 * it is open. Resume comes last and opens the screen that fits the state reached, so whatever
 * shall be seen must be blessed before it. Choose and Finish hold the common ends of the states
 * that pick an encounter or reach the result.
 */
using static KestroGames.Varnquist.Models.EncounterID;

namespace KestroGames.Varnquist.Stage;

/// <summary>The stations of an expedition.</summary>
static class ExpeditionStates
{
    /// <summary>
    /// Mission numbers for EnterForExpeditions, which takes 2 if none is given.
    /// </summary>
    const int Unicorns = 4, Cupcakes = 5;

    [State("ExpeditionsQuestGiver", "on foot")]
    static void Offers(PlayedClient client) => client.EnterForExpeditions().HearOffers();

    [State("ExpeditionsQuestGiver", "no thirst")]
    static void NoThirst(PlayedClient client)
    {
        client.EnterForExpeditions(mission: 12).Bless("gold", 100_000);
        client.Do(new PlayerMountBuyRequest(1));
        client.Bless("thirst", 0);
        // Two flags are joined on the first offer, written into the client's model before the
        // offers are shown.
        PlayedClient.Model.Expeditions.TavernOptions[0].Marker = ExpeditionMarkerType.Egg | ExpeditionMarkerType.DailyTask;
        client.HearOffers();
    }

    [State("ExpeditionsCrossroad", "bounty")]
    static void Bounty(PlayedClient client)
    {
        // Meet proceeds after each of its three encounters. The dragon is blessed without a
        // request to proceed, so it still waits at the crossroad when the screen opens.
        client.EnterForExpeditions().SetOut().Meet(UnicornTrace1, BountyDragon, DragonBait).Bless("encounter", (int)Dragon);
        client.Resume().Host.Run(seconds: 1);
    }

    [State("ExpeditionsCrossroad", "mission")]
    static void Mission(PlayedClient client) => client.EnterForExpeditions(Cupcakes).SetOut().Resume().Click("buckle");

    [State("ExpeditionsCrossroad", "log")]
    static void Pouch(PlayedClient client) => client.EnterForExpeditions().SetOut().Meet(UnicornTrace1).Resume().Click("logEntries");

    [State("ExpeditionsCrossroad", "tutorial")]
    static void Tutorial(PlayedClient client) => Guided(client, steps: 5);

    [State("ExpeditionsCrossroad", "tutorial at the belt")]
    static void TutorialAtBelt(PlayedClient client) => Guided(client, steps: 4);

    /// <summary>
    /// The number of steps decides where the tutorial halts: four clicks end at the belt, five one
    /// step later.
    /// </summary>
    static void Guided(PlayedClient client, int steps)
    {
        client.EnterAsNewcomer().CloseDialogs().SetOut().Resume();
        for (int step = 0; step < steps; step++) client.FollowGuide();
    }

    [State("ExpeditionsMagnifier", "longest story")]
    static void Magnifier(PlayedClient client)
    {
        client.EnterForExpeditions().SetOut().Bless("encounter", (int)Bodypart3);
        client.Resume().Click("magnifierButton");
    }

    [State("ExpeditionsChestDialog", "open")]
    static void OpenChest(PlayedClient client) => Choose(client.EnterForExpeditions().SetOut(), Chest);

    [State("ExpeditionsQuestResultDialog", "success")]
    static void Success(PlayedClient client) => Choose(client.EnterForExpeditions(Unicorns).SetOut(), Unicorn);

    /// <summary>
    /// Starts at the last crossroad and picks Dummy1, where Success picks the unicorn that its
    /// mission is about.
    /// </summary>
    [State("ExpeditionsQuestResultDialog", "failure")]
    static void Failure(PlayedClient client) =>
        Choose(client.EnterForExpeditions(Unicorns).SetOut().TravelTo(ExpeditionState.Crossroad, Expeditions.MaxCrossroadNumber), Dummy1);

    static void Choose(PlayedClient client, EncounterID encounter)
    {
        // The encounter must be blessed before Resume, as the screen is opened with what the
        // crossroad then offers. The two seconds after the click give the dialog time to open.
        client.Bless("encounter", (int)encounter);
        client.Resume().Click("encounters");
        client.Host.Run(seconds: 2);
    }

    [State("ExpeditionsMonster", "on the road")]
    static void Monster(PlayedClient client) => client.EnterForExpeditions().SetOut().TravelTo(ExpeditionState.Fight).Resume();

    [State("ExpeditionsMonster", "backpack full")]
    static void BackpackFull(PlayedClient client)
    {
        client.EnterAsNewcomer().CloseDialogs().SetOut().TravelTo(ExpeditionState.Fight);
        // Blesses one item for each slot of the storage, and only once the fight is reached, so
        // that the monster's screen finds the backpack full.
        for (int slot = 0; slot < PlayedClient.Model.Players.Own.OwnInventory.StorageSize; slot++) client.Bless("item");
        client.Resume();
    }

    [State("ExpeditionsRewardSelect", "three gifts")]
    static void Halftime(PlayedClient client) => client.EnterForExpeditions().SetOut().TravelTo(ExpeditionState.Halftime).Resume();

    [State("ExpeditionsWait", "half time")]
    static void Resting(PlayedClient client) => client.EnterForExpeditions().SetOut().TravelTo(ExpeditionState.Waiting).Resume();

    [State("ExpeditionsResult", "two stars")]
    static void TwoStars(PlayedClient client) => Finish(client, heroism: 34);

    [State("ExpeditionsResult", "no star")]
    static void NoStar(PlayedClient client) => Finish(client, heroism: -3);

    static void Finish(PlayedClient client, int heroism)
    {
        // Heroism is blessed in the last fight, before the request that ends the expedition,
        // because the stars depend on it: 34 brings two, -3 none.
        client.EnterForExpeditions().SetOut().TravelTo(ExpeditionState.Fight, Expeditions.MaxCrossroadNumber).Bless("heroism", heroism);
        client.Do(new ExpeditionProceedRequest(0));
        client.CloseDialogs();
        // The result is opened by its own action and not by Resume, and without a level-up screen
        // after it.
        new OpenExpeditionsResultAction(showLevelUpAfterwards: false).Execute();
        client.Await(ScreenType.ExpeditionsResult).Host.Run(seconds: 4);
    }
}
