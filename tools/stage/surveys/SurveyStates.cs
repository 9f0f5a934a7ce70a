/*
 * Walks through the survey page by page. Apart from the first, a state calls an earlier one and
 * goes a step further, so a change to one page's answers or buttons reaches all the states behind
 * it. Leaving branches off at the first question, while the others lead on to the end.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The survey of the practice world, from its offer to its end.</summary>
static class SurveyStates
{
    [State("Survey", "offered")]
    static void Offered(PlayedClient client)
    {
        client.SignInWithHero();
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        client.Await(ScreenType.PlayerSelect);
    }

    [State("SurveyStart", "first")]
    static void Start(PlayedClient client)
    {
        Offered(client);
        client.Host.Click("okButton");
        client.Await(ScreenType.SurveyStart);
    }

    [State("Survey", "one answer")]
    static void OneAnswer(PlayedClient client)
    {
        Start(client);
        client.Host.Run(seconds: 1);
        // The start screen's button is found by its type, as the first one on the screen, after a
        // second for the screen to come to rest.
        client.Host.Click(ScreenManager.Instance!.CurrentScreen!.Object.GetAllBelow<KestroButton>().First().Object);
        client.Await(ScreenType.Survey);
        Tick(client, 1);
    }

    [State("Survey", "many answers")]
    static void ManyAnswers(PlayedClient client)
    {
        OneAnswer(client);
        Continue(client);
        Tick(client, 0, 1, 4);
    }

    [State("Survey", "rest")]
    static void Rest(PlayedClient client)
    {
        ManyAnswers(client);
        Continue(client);
    }

    [State("Survey", "grid")]
    static void Grid(PlayedClient client)
    {
        Rest(client);
        Continue(client);
        // Places count through all toggles of the grid, not anew in each row.
        Tick(client, 2, 4, 8, 9);
    }

    [State("Survey", "text")]
    static void Words(PlayedClient client)
    {
        Grid(client);
        Continue(client);
        // The click gives the field the focus, without which the typing would not reach it.
        client.Host.Click("inputField");
        client.Host.Type("More soup. And a smaller dragon, the large one does not fit through my door.");
    }

    [State("Survey", "end")]
    static void End(PlayedClient client)
    {
        Words(client);
        Continue(client);
    }

    [State("Survey", "leaving")]
    static void Leaving(PlayedClient client)
    {
        OneAnswer(client);
        client.Host.Press(Key.Escape);
        client.Host.Run(seconds: 1);
    }

    static void Continue(PlayedClient client) => client.Click("rightButton");

    /// <summary>
    /// Places count from 0 in the order in which the toggles are found on the current screen: 0, 1,
    /// 4 clicks the first, second and fifth. A place beyond the last toggle throws. The short runs
    /// give the page time before and after the clicks.
    /// </summary>
    static void Tick(PlayedClient client, params int[] places)
    {
        client.Host.Run(seconds: 0.2);
        var toggles = ScreenManager.Instance!.CurrentScreen!.Object.GetAllBelow<SurveyToggle>().ToList();
        foreach (int place in places) client.Host.Click(toggles[place].Object);
        client.Host.Run(seconds: 0.2);
    }
}
