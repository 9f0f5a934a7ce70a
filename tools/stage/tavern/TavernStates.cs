/*
 * Brings the client to the tavern, the quest giver, the barkeeper and a running quest. Most states
 * enter the world, receive pairs of word and number as blessings, and then visit the tavern, so it
 * opens with those values. Quest states build on Offers and HalfWay, and move the clock by what
 * the state machine says is left. Some start their quest or duty by request instead, without the
 * quest giver.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.Stage;

/// <summary>The tavern and everybody in it.</summary>
static class TavernStates
{
    const int Level = 12;

    /// <summary>
    /// Read from the model at each use, because the remaining seconds change as time passes.
    /// </summary>
    static GameStateMachine State => PlayedClient.Model.GameStateMachine;

    static void EnterWorld(PlayedClient client) => client.Enter(level: Level).CloseDialogs();

    static void Enter(PlayedClient client, params (string Word, long Number)[] blessings)
    {
        EnterWorld(client);
        foreach (var (word, number) in blessings) client.Bless(word, number);
        client.Visit(NavigationSection.Adventure);
        // Upright, the view travels to the quest giver.
        client.Host.Run(seconds: 2);
    }

    /// <summary>
    /// The number is a sum of flags, so three of them hold at once.
    /// </summary>
    [State("Tavern", "special weekend")]
    static void SpecialWeekend(PlayedClient client) => Enter(client, ("sub", 1 + 2 + 4096));

    [State("Tavern", "rich")]
    static void Rich(PlayedClient client) => Enter(client, ("gold", 24831500), ("mushrooms", 320), ("thirst", 4300));

    /// <summary>As it is where a service has videos to show.</summary>
    [State("Tavern", "television")]
    static void Television(PlayedClient client)
    {
        Rich(client);
        var panel = PanelManager.Instance!.TVPanel!;
        panel.Enabled = false;
        panel.Object.Find("tv")!.Active = true;
    }

    /// <summary>
    /// Unlike the other visits this one closes no dialogs, so whatever greets a new hero stays
    /// open.
    /// </summary>
    [State("Tavern", "first visit")]
    static void First(PlayedClient client)
    {
        client.Enter();
        client.Visit(NavigationSection.Adventure);
    }

    [State("Tavern", "winter night")]
    static void WinterNight(PlayedClient client)
    {
        // Season and time of day are forced before entering, so that the tavern is already built
        // for them.
        SeasonHelper.WinterOverwrite = true;
        PlayedClient.Model.Server.DaytimeOverride = Daytime.Night;
        Enter(client);
    }

    [State("Tavern", "no thirst left")]
    static void Tired(PlayedClient client) => Enter(client, ("thirst", 0));

    [State("Tavern", "no thirst, no beer")]
    static void Finished(PlayedClient client) => Enter(client, ("thirst", 0), ("beers", 10));

    [State("Tavern", "on duty")]
    static void OnDuty(PlayedClient client)
    {
        EnterWorld(client);
        client.Do(new PlayerWorkStartRequest(3));
        client.Visit(NavigationSection.Adventure);
    }

    [State("Tavern", "on a quest")]
    static void Away(PlayedClient client)
    {
        HalfWay(client);
        // With a quest under way the tavern has to be forced open; the usual visit leads to the
        // adventure.
        new OpenTavernCommand(forceOpenTavern: true).Execute();
        client.Settle();
    }

    [State("QuestGiver", "three offers")]
    static void Offers(PlayedClient client)
    {
        Enter(client, ("thirst", 4300));
        client.Click("questBoard");
    }

    [State("QuestGiver", "no thirst left")]
    static void NoThirst(PlayedClient client)
    {
        Tired(client);
        client.Click("questBoard");
    }

    [State("QuestGiver", "full backpack")]
    static void FullBackpack(PlayedClient client)
    {
        // The items are given until the model calls the inventory full, and only then is the quest
        // giver opened. Accepting an offer therefore meets the full backpack.
        EnterWorld(client);
        client.Bless("gold", 1000000);
        while (!PlayedClient.Model.Players.Own.OwnInventory.InventoryFull) client.Bless("item");
        new OpenTavernCommand(TavernScreenProperties.WithQuestGiver, forceOpenTavern: false).Execute();
        client.Settle();
        client.Click("acceptButton");
    }

    [State("QuestGiver", "offline")]
    static void Offline(PlayedClient client)
    {
        Offers(client);
        // The offers are fetched while the world still answers. From here on any request counts as
        // unsent, up to a hundred times, so the acceptance fails.
        client.World.Control.Fail("*", FaultKind.Unsent, times: 100);
        client.Click("acceptButton");
    }

    [State("Barkeeper", "thirsty")]
    static void Thirsty(PlayedClient client) => Talk(client, ("thirst", 2280), ("beers", 3), ("mushrooms", 20));

    [State("Barkeeper", "rested")]
    static void Rested(PlayedClient client) => Talk(client);

    [State("Barkeeper", "depleted")]
    static void Depleted(PlayedClient client) => Talk(client, ("thirst", 100), ("beers", 10));

    [State("Barkeeper", "most to tell")]
    static void Talkative(PlayedClient client) => Talk(client, ("thirst", 100), ("beers", 10), ("special", 8), ("worldboss", 2));

    /// <summary>
    /// Passes the blessings on to Enter, then opens the barkeeper over the tavern. Without
    /// blessings he meets the hero as entered.
    /// </summary>
    static void Talk(PlayedClient client, params (string, long)[] blessings)
    {
        Enter(client, blessings);
        new OpenBarkeeperCommand(new(forceStandardView: false), forceOpenTavern: true).Execute();
        client.Settle();
    }

    [State("Adventure", "half way")]
    internal static void HalfWay(PlayedClient client)
    {
        Offers(client);
        client.Click("acceptButton");
        // The seconds are cut to a whole number before halving: 301.8 left becomes 301, and the
        // wait 150.
        client.Wait((long)State.ActionSecondsLeft / 2);
        client.Host.Run(seconds: 1);
    }

    [State("Adventure", "what was it again")]
    static void Story(PlayedClient client)
    {
        HalfWay(client);
        client.Click("medal");
    }

    [State("Adventure", "no hourglass")]
    static void Poor(PlayedClient client)
    {
        EnterWorld(client);
        // This blessing adds to what is there, so the negative count brings it to zero: 10
        // hourglasses and -10 leave none.
        client.Bless("hourglasses", -PlayedClient.Model.Ressources.HourGlassCount);
        client.Do(new PlayerAdventureStartRequest(1, ignoreFullBackpack: true));
        client.Visit(NavigationSection.Adventure);
    }

    /// <summary>Upright there is a video to shorten it.</summary>
    [State("Adventure", "two ways to shorten it")]
    static void Grown(PlayedClient client)
    {
        // Enters at level 250 instead of the usual Level, and keeps the hourglasses that Poor
        // takes away.
        client.Enter(level: 250).CloseDialogs();
        client.Do(new PlayerAdventureStartRequest(1, ignoreFullBackpack: true));
        client.Visit(NavigationSection.Adventure);
    }

    [State("Adventure", "over")]
    static void Over(PlayedClient client)
    {
        HalfWay(client);
        // The added second makes up for the fraction the cast drops: with 150.6 left, 150 would
        // end too early and 151 is past the end.
        client.Wait((long)State.ActionSecondsLeft + 1);
        client.Host.Run(seconds: 2);
    }
}
