/*
 * Plays an evening by clicks against a practice world that is told to fail nine commands in five
 * ways each, and checks that clicking on still reaches quest, beer, arena and town. The theory
 * sets up the faults and then hands Go one goal after another. Go waits until nothing covers the
 * view, lets GoOn make one move for the screen on top, runs the client for a second and asks
 * again. GoOn notes finished fights in seen, which the goals read.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>An evening on which every command goes wrong in every way before it works. Whoever just clicks again gets everywhere.</summary>
public class FaultyEveningTests : WithClient
{
    const int MostClicks = 200;

    /// <summary>
    /// Must stay sorted, since the last assertion compares it item by item with a SortedSet.
    /// </summary>
    static readonly string[] commands =
    [
        "PlayerAdventureFinished", "PlayerAdventureStart", "PlayerArenaEnemy", "PlayerArenaFight", "PlayerBeerBuy", "PlayerGetHallOfFame", "PlayerLookAt",
        "PlayerPollScrapbook", "Poll",
    ];

    static bool IsCovered => ScreenManager.Instance!.IsLoading || LoadingScreen.Instance!.ForceShow;

    readonly HashSet<FightType> seen = [];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Trying_again_leads_everywhere(bool portrait)
    {
        client = new PlayedClient(portrait).Enter();
        Await(ScreenType.Town);
        foreach (var kind in (FaultKind[])[FaultKind.Lost, FaultKind.Refused, FaultKind.Late, FaultKind.Broken, FaultKind.Unsent])
            foreach (string command in commands)
                client.World.Control.Fail(command, kind, number: 2500, text: "the goose is loose");
        SortedSet<string> lost = [];
        Log.Written += (_, text) =>
        {
            // The command's name stands between the first brackets: "closed (Poll)" splits into
            // "closed ", "Poll" and "", and [1] is "Poll".
            if (text.HasPrefix("Network/HTTP Error: the connection was closed")) lost.Add(text.Split('(', ')')[1]);
        };

        // Remove is true only once a quest fight has been noted, and takes it out again, so that
        // the later goal needs another quest fight.
        Go(NavigationSection.Adventure, () => seen.Remove(FightType.Quest));
        client.World.Control.Bless("thirst", 0);
        client.World.Control.Bless("mushrooms", 20);
        Go(NavigationSection.Adventure, () => Model.Tavern.BeerBought > 0 && seen.Contains(FightType.Quest));
        Go(NavigationSection.Arena, () => seen.Contains(FightType.PVP));
        Go(NavigationSection.Town, () => OnTop.Type == ScreenType.Town && ARequest.RequestCount == 0);
        Assert.Empty(Model.PostponedResponses.PostponedMessageTypes);
        // Fails if a command was never sent, as its lost connection would then be missing from the
        // log.
        Assert.Equal(commands, lost);
    }

    void Go(NavigationSection section, Func<bool> isDone)
    {
        // The goal is checked before each move, so a goal already reached costs no click.
        for (int clicks = 0; !isDone(); clicks++)
        {
            Assert.True(clicks < MostClicks, $"stuck in {OnTop.Type} on the way to {section}");
            client.Host.Until(() => !IsCovered, what: "an open view");
            GoOn(section);
            client.Host.Run(seconds: 1);
        }
    }

    /// <summary>Clicks what leads on from here.</summary>
    void GoOn(NavigationSection section)
    {
        switch (OnTop.Type)
        {
            case ScreenType.LevelUp or ScreenType.FeatureUnlock:
                client.Host.Click(Find("continueButton"));
                break;
            case ScreenType.Tavern when section == NavigationSection.Adventure:
                client.Host.Click(Find("questBoard"));
                break;
            case ScreenType.QuestGiver:
                client.Host.Click(Find(IsShown("acceptButton") ? "acceptButton" : "barkeeperButton"));
                break;
            case ScreenType.Barkeeper:
                client.Host.Click(Find(IsShown("drinkButton") ? "drinkButton" : "okButton"));
                break;
            case ScreenType.Adventure:
                // The cast cuts the fraction and the added second makes up for it: 12.7 seconds
                // left become a wait of 13.
                client.Wait((long)Model.GameStateMachine.ActionSecondsLeft + 1);
                break;
            // While no opponent has an Enemy yet this case does not match, and the default below
            // opens the arena or closes a dialog.
            case ScreenType.Arena when section == NavigationSection.Arena
                && Main.Root.GetAllBelow<OpponentComponent>().FirstOrDefault(opponent => opponent.Enemy != null) is { } opponent:
                client.Host.Click(opponent.Object);
                break;
            // Has to stand before the plain Fight case, which expects okButton to be there.
            case ScreenType.Fight when !IsShown("okButton"):
                client.Host.Click(Find("skipBattleButton"));
                break;
            case ScreenType.Fight:
                seen.Add(((FightScreen)OnTop).Properties.FightType);
                client.Host.Click(Find("okButton"));
                break;
            default:
                // An open dialog is closed first; the section is opened on a later pass.
                if (ScreenManager.Instance!.CurrentDialog == null) Features.Open(section);
                else client.Host.Click(Find("okButton"));
                break;
        }
    }
}
