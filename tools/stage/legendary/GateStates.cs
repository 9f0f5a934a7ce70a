/*
 * Brings a client to the screens around a legendary run: entrances, map, death, return and
 * rewards. Most states set up a run with StartRun, WinFloor, BeatBoss or Fall and then go through
 * the portal, naming the screen they expect to arrive at. The same portal leads to different
 * screens, so the steps before it decide which one appears. States that show a movement run the
 * host for a set time at the end.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>Around a legendary run: the way in, the map, death and return, and the rewards.</summary>
static class GateStates
{
    [State("DungeonIntro", "sweet shop")]
    static void SweetShop(PlayedClient client) => client.MeetRun().ThroughPortal(ScreenType.DungeonIntro);

    [State("DungeonIntro", "with a pet")]
    static void WithPet(PlayedClient client) => client.MeetRun(IADungeonType.Wizard).ThroughPortal(ScreenType.DungeonIntro);

    /// <summary>
    /// One mushroom short of the price; Asking has exactly enough.
    /// </summary>
    [State("DotModeSelect", "too poor")]
    static void TooPoor(PlayedClient client) => client.AtEntrances(DotRules.UltimateEnterPrice - 1);

    [State("DotModeSelect", "asking")]
    static void Asking(PlayedClient client)
    {
        client.AtEntrances(DotRules.UltimateEnterPrice);
        // Upright, the ultimate entrance is behind a tab and shares the name enterButton;
        // otherwise it has a button of its own. The search stays below the top screen, as the
        // intro has an enterButton too.
        if (ScreenManager.IsPortrait) client.Click("ultimateTab");
        client.Click(PlayedClient.OnTop.Object.Find(ScreenManager.IsPortrait ? "enterButton" : "ultimateButton")!);
    }

    [State("DotOverview", "first room")]
    static void FirstRoom(PlayedClient client) => client.StartRun(IADungeonType.Vevuzu).ShowMapAfterHelp();

    [State("DotOverview", "second floor")]
    static void SecondFloor(PlayedClient client) => client.StartRun().WinFloor(25).AtRoom(37).ShowMap();

    /// <summary>
    /// Each WinFloor sells the boss's items, takes a gem and proceeds, so the floors must be won in
    /// order, 25, 50, 75, before room 100.
    /// </summary>
    [State("DotOverview", "last boss")]
    static void LastBoss(PlayedClient client) =>
        client.StartRun(IADungeonType.Birthday, ultimate: true).WinFloor(25).WinFloor(50).WinFloor(75).AtRoom(100).ShowMap();

    [State("DotOverview", "a floor opens")]
    static void FloorOpens(PlayedClient client)
    {
        // Stops 2.4 seconds into the opening of the floor and marks the state as a moment.
        client.StartRun(IADungeonType.Cthulhu).WinFloor(25).ShowMap(DotOverviewMode.BossVictory).Host.Run(seconds: 2.4);
        client.IsMoment = true;
    }

    [State("DungeonStats", "after a run")]
    static void GuestBook(PlayedClient client)
    {
        // Gives the statistics two different runs: one that falls after its first floor, and a
        // second that gets as far as beating the boss of room 100.
        client.StartRun().WinFloor(25).Fall(regained: 100).Do(new DungeonStartRequest(IADungeonType.Treat, ultimate: false));
        client.BeatBoss(100).CloseDialogs();
        DotTools.OpenStatistics(ScreenType.DotOverview);
        client.Await(ScreenType.DungeonStats);
    }

    [State("DungeonDeath", "fallen")]
    static void Fallen(PlayedClient client)
    {
        client.StartRun().Fall().CloseDialogs();
        new EnterDungeonAction(isRespawn: false, openedFromInteraction: false).Execute();
        client.Await(ScreenType.DungeonDeath).Host.Run(seconds: 1.5);
    }

    /// <summary>
    /// WithMushrooms sets a total by blessing the difference: with 100 in hand, 15 means a blessing
    /// of -85.
    /// </summary>
    [State("DungeonContinue", "too weak")]
    static void TooWeak(PlayedClient client) => client.StartRun().Fall(regained: 12).WithMushrooms(15).ThroughPortal(ScreenType.DungeonContinue);

    [State("DungeonContinue", "half full")]
    static void HalfFull(PlayedClient client) =>
        client.StartRun(IADungeonType.MMO, ultimate: true).AtRoom(88).Fall(regained: 56).WithMushrooms(100).ThroughPortal(ScreenType.DungeonContinue);

    [State("DotMultiReward", "one item")]
    static void OneItem(PlayedClient client) => client.BeforeRewards(ultimate: false);

    [State("DotMultiReward", "three items")]
    static void ThreeItems(PlayedClient client) => client.BeforeRewards(ultimate: true).Click(GatePlay.OnCard(1, "pocketButton"));

    [State("DotMultiReward", "no room")]
    static void NoRoom(PlayedClient client)
    {
        // The backpack is filled first and the run made ultimate after that, so the last boss
        // leaves his rewards to a hero without a free place.
        client.StartRun().FillBackpack().Bless("runultimate", 1);
        client.BeatBoss().ThroughPortal(ScreenType.DotMultiReward);
    }

    [State("DungeonEnd", "closed chest")]
    static void ClosedChest(PlayedClient client) => client.StartRun().WinFloor(25).BeatBoss(100).ThroughPortal(ScreenType.DungeonEnd).Host.Run(seconds: 2);

    [State("DungeonEnd", "no room")]
    static void Revealed(PlayedClient client)
    {
        // Unlike in ClosedChest, the chest is clicked, and the three seconds let it show what it
        // holds.
        client.StartRun(IADungeonType.Holiday).FillBackpack().BeatBoss(100).ThroughPortal(ScreenType.DungeonEnd).Click("chestClosedImage");
        client.Host.Run(seconds: 3);
    }

    /// <summary>
    /// Here the help comes up before the map. ShowMap would wait for the map at once, so this
    /// awaits the help and closes it.
    /// </summary>
    static void ShowMapAfterHelp(this PlayedClient client)
    {
        new OpenDotOverview(DotOverviewMode.Default).Execute();
        client.Await(ScreenType.Info).CloseDialogs();
    }
}
