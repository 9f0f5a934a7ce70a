using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>
/// The first half hour, with the pointer alone: a hero is made, runs errands up to the fifth level and shows in the arena what he has learned.
/// </summary>
public class FirstLevelsTests : WithClient
{
    const int Goal = 5, MostErrands = 40;

    static OwnPlayer Own => Model.Players.Own;

    readonly List<int> celebrated = [];

    [Fact]
    public void A_new_hero_reaches_the_fifth_level_and_the_arena()
    {
        MakeHero();
        client.Host.Click(OnTop.Object.GetBelow<TownEventReminder>()!.Object.GetAllBelow<PointerEventTransmitter>().Single().Object);
        Reach(ScreenType.Tavern);

        int errands = 0;
        while (Own.Level < Goal)
        {
            Assert.InRange(++errands, 1, MostErrands);
            SetOut();
            switch (errands)
            {
                case 2:
                    ArriveInVain(FaultKind.Refused);
                    // He still stands before the monster.
                    Click("questBoard");
                    break;
                case 3:
                    ArriveInVain(FaultKind.Lost);
                    // Nobody saw the fight, which has been fought.
                    Assert.Equal(0, Model.GameStateMachine.CurrentQuest);
                    continue;
                default:
                    client.Wait((long)Model.GameStateMachine.ActionSecondsLeft + 1);
                    break;
            }
            SkipFight();
            Reach(ScreenType.Tavern);
        }
        Assert.Equal(Enumerable.Range(2, Goal - 1), celebrated);

        Features.Open(NavigationSection.Arena);
        Reach(ScreenType.Arena);
        client.Click(Main.Root.GetAllBelow<OpponentComponent>().First().Object);
        Click("okButton");
        SkipFight();
        Reach(ScreenType.Arena);
        Assert.Equal(1, Model.Arena.XPPvPFightsToday);
    }

    void MakeHero()
    {
        client = new PlayedClient().Await(ScreenType.RegisterSelectClassScreen);
        Click("continueButton");
        client.Host.Click("nameInput");
        client.Host.Type("Ottilie Plum");
        client.Host.Run(seconds: 2);
        Click("continueButton");
        Await(ScreenType.Town);
    }

    /// <summary>On the errand that teaches most in its time.</summary>
    void SetOut()
    {
        Click("questBoard");
        Assert.Equal(ScreenType.QuestGiver, Dialog);
        var quests = Model.Tavern.Quests;
        int best = Array.IndexOf(quests, quests.MaxBy(quest => (double)quest.XP / quest.Duration));
        for (int i = 0; i < best; i++) client.Host.Press(Key.Right);
        Click("acceptButton");
        Assert.Equal((ScreenType.Adventure, best + 1), (Screen, Model.GameStateMachine.CurrentQuest));
    }

    void ArriveInVain(FaultKind fault)
    {
        client.World.Control.Fail("PlayerAdventureFinished", fault, text: "the monster is out");
        client.Wait((long)Model.GameStateMachine.ActionSecondsLeft + 1);
        client.Settle();
        Reach(ScreenType.Tavern);
    }

    /// <summary>Past everything that is celebrated or explained on the way.</summary>
    void Reach(ScreenType screen)
    {
        while (true)
        {
            client.Host.Until(() => Dialog != ScreenType.None || (Screen == screen && ARequest.RequestCount == 0), what: $"the way to {screen}");
            client.Host.Run(seconds: 2);
            if (Dialog == ScreenType.None) return;
            if (Dialog == ScreenType.LevelUp) celebrated.Add(Own.Level);
            bool isUnlock = Dialog == ScreenType.FeatureUnlock;
            Click(isUnlock || Dialog == ScreenType.LevelUp ? "continueButton" : "okButton");
            if (isUnlock) WatchBuildingOpen();
        }
    }

    /// <summary>What has opened leads to the town, and from there the errands go on.</summary>
    void WatchBuildingOpen()
    {
        Await(ScreenType.Town);
        Assert.Contains(OnTop.Object.GetAllBelow<TownNavigationButton>(), building => building.IsInUnlockAnimation);
        Assert.Empty(Own.FeatureUnlocks);
        client.Host.Run(seconds: 3);
        Features.Open(NavigationSection.Adventure);
    }
}
