/*
 * Walks through the circus with the steps of CircusPlay and stops at a different point in each
 * state. Most begin with JoinCircus, which ends before the first artist, and add a fight or a
 * blessing. Later states build on earlier ones: HardWay continues from Bell, and Preview from
 * Today.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The circus, from its arrival to the last curtain.</summary>
static class CircusStates
{
    [State("CircusIntro", "arrived")]
    static void Arrived(PlayedClient client) => client.MeetCircus();

    [State("CircusInteractionFrame", "an artist")]
    static void Artist(PlayedClient client)
    {
        client.JoinCircus().Bless("artist", 5);
        // Perform leaves the result, and AwaitRing then waits until the curtains stand still
        // again.
        client.Perform().AwaitRing();
    }

    [State("CircusInteractionFrame", "no tickets")]
    static void NoTickets(PlayedClient client)
    {
        client.JoinCircus().Bless("circustickets", 0);
        client.Bless("circusloot", -4);
        // Blesses with the negated stock, so 120 mushrooms get -120 and none remain.
        client.Bless("mushrooms", -PlayedClient.Model.Ressources.Mushrooms);
    }

    [State("CircusInteractionFrame", "the director")]
    static void Director(PlayedClient client) => client.JoinCircus().MeetDirector(strength: 100);

    [State("CircusInteractionFrame", "closed")]
    static void Closed(PlayedClient client) => client.JoinCircus().Bless("circus", 3);

    [State("Fight", "in the circus")]
    static void Replay(PlayedClient client)
    {
        // Clicks the button itself, since Perform would skip the fight and close its result.
        client.JoinCircus().Host.Click("fightButton");
        client.Await(ScreenType.Fight).Host.Run(seconds: 1);
    }

    /// <summary>
    /// The strength is in percent, so this director has four times his usual strength, and the one
    /// of Bell a fifth.
    /// </summary>
    [State("CircusBossReward", "no lamp")]
    static void NoLamp(PlayedClient client) => Strike(client, strength: 400);

    [State("CircusBossReward", "the bell")]
    static void Bell(PlayedClient client) => Strike(client, strength: 20);

    [State("CircusSelectionMode", "the hard way")]
    static void HardWay(PlayedClient client)
    {
        Bell(client);
        // Bell ends on the reward, and its button has to be clicked before the selection can
        // appear.
        client.Click(PlayedClient.OnTop.Object.Find("okButton")!);
        client.Await(ScreenType.CircusSelectionMode).CloseDialogs().Click("way1");
    }

    [State("CircusRanking", "today")]
    static void Today(PlayedClient client) => client.JoinCircus().Perform().AwaitRing().Visit(NavigationSection.CircusRanking);

    [State("GuildTournamentRewardPreview", "of the circus")]
    static void Preview(PlayedClient client)
    {
        Today(client);
        client.Click("rewardButton");
        client.Await(ScreenType.GuildTournamentRewardPreview);
    }

    static void Strike(PlayedClient client, int strength) =>
        client.JoinCircus().MeetDirector(strength).Perform().Await(ScreenType.CircusBossReward).Host.Run(seconds: 3);
}
