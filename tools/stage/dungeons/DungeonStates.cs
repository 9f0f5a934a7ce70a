/*
 * Brings a played client to the dungeon screens, from the overview of cards to the page before a
 * fight and the wagon. Veteran comes first, since it enters the game and takes the waiting
 * unlocks. Open then adds one dungeon with its key and floor, and Through visits the overview,
 * clicks a card and, if asked, goes on to a dungeon. Board does the like for the traveling
 * dungeon, without the cards. What is blessed after Veteran stays untaken, and some states rest on
 * that.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The dungeons, from the cards to the next enemy.</summary>
public static class DungeonStates
{
    /// <summary>A hero who has taken every key that his level and so many cleared dungeons bring.</summary>
    public static PlayedClient Veteran(this PlayedClient client, int level, int cleared = 0)
    {
        // The cleared dungeons are blessed before the loop, so that the unlocks they bring are
        // taken too. The loop takes the first waiting unlock again and again, and ends only
        // because each request takes its unlock off the list.
        client.Enter(level: level).Bless("cleared", cleared);
        while (PlayedClient.Model.Players.Own.FeatureUnlocks.FirstOrDefault() is { } unlock) client.Do(new UnlockFeatureRequest(unlock));
        return client.CloseDialogs();
    }

    /// <summary>Goes through a card as its click does, as far as the page of the next enemy if asked.</summary>
    public static void Through(this PlayedClient client, DungeonCardType kind, DungeonType dungeon = DungeonType.None)
    {
        client.Visit(NavigationSection.Dungeons);
        // The cast throws if anything but the overview is on top after the visit.
        var overview = (DungeonsOverview)PlayedClient.OnTop;
        var card = overview.OverviewCards.First(card => card.Type == kind);
        // Shown at once and without a slide, the card is in its place when the click comes.
        overview.ShowCard(card.CardIndex, immediate: true, duration: 0);
        client.Click(card.Object);
        client.CloseDialogs().Settle();
        if (dungeon == DungeonType.None) return;
        // On a map the wanted dungeon is clicked. On any other screen the dungeon's value no
        // longer matters: portrait needs one more press to reach the enemy's page, while landscape
        // presses nothing.
        if (PlayedClient.OnTop is ADungeonsScreen map) map.OnDungeonClicked(dungeon);
        else if (ScreenManager.IsPortrait) client.Click(PlayedClient.OnTop.Object.Find("okButton")!);
        client.Settle();
    }

    static void Open(PlayedClient client, DungeonType dungeon, int floor)
    {
        // Keys and unlocks count from one, the enum from zero: a dungeon of value 3 needs key 4.
        client.Bless("key", (int)dungeon + 1);
        client.Do(new UnlockFeatureRequest(new(UnlockType.Dungeon, (int)dungeon + 1)));
        // This blessing carries the floor alone and does not say which dungeon it is for.
        client.Bless("floor", floor);
    }

    [State("DungeonsOverview", "beginner")]
    static void Beginner(PlayedClient client) => client.Veteran(level: 2).Visit(NavigationSection.Dungeons);

    [State("DungeonsOverview", "veteran with keys")]
    static void Keys(PlayedClient client)
    {
        // The keys come after Veteran has emptied the list of unlocks, so nothing here takes what
        // they bring.
        client.Veteran(level: 222, cleared: 9).Bless("key", 22);
        client.Bless("shadowkey", 2);
        client.Visit(NavigationSection.Dungeons);
    }

    [State("DungeonsOverview", "portal closed for today")]
    static void ClosedForToday(PlayedClient client)
    {
        // The portal's battle is fought first, so that the overview opens with today's try used
        // up.
        client.Veteran(level: 125, cleared: 9).Do(new PlayerPortalBattleRequest());
        new OpenDungeonsOverviewCommand(DungeonCardType.SinglePortal, isUnlock: false, playSound: false).Execute();
        client.CloseDialogs().Await(ScreenType.DungeonsOverview);
    }

    [State("DungeonsOverview", "a card opens")]
    static void Opening(PlayedClient client)
    {
        // Veteran has taken the unlocks of level 9, so the one that level 10 brings is still
        // waiting when the overview opens.
        client.Veteran(level: 9).Bless("level", 10);
        client.CloseDialogs();
        Features.Open(NavigationSection.Dungeons);
        // The count of 0.6 seconds starts only when the card is unlocking and no request is under
        // way, which puts the picture at the same point of the motion each time.
        client.Host.Until(() => PlayedClient.OnTop is DungeonsOverview { Visible: true, IsUnlocking: true } && ARequest.RequestCount == 0);
        client.Host.Run(seconds: 0.6);
        client.IsMoment = true;
    }

    [State("DungeonsOverview", "last card")]
    static void LastCard(PlayedClient client)
    {
        Beginner(client);
        var overview = (DungeonsOverview)PlayedClient.OnTop;
        // Inactive cards stay in the list, so the last one must be sought among the active.
        overview.ShowCard(overview.OverviewCards.Last(card => card.Object.Active).CardIndex, immediate: true, duration: 0);
    }

    [State("TrainingCampDungeons", "first day")]
    static void Camp(PlayedClient client) => client.Veteran(level: 2).Through(DungeonCardType.TrainingCamp);

    [State("Dungeons", "light world")]
    static void Light(PlayedClient client)
    {
        // The argument is evaluated first, so the hero has entered before Open blesses anything.
        Open(client.Veteran(level: 30, cleared: 1), DungeonType.MinesOfVevuzu, floor: 7);
        client.Through(DungeonCardType.Light);
    }

    [State("Dungeons", "shadow world in fog")]
    static void Shadow(PlayedClient client)
    {
        client.Veteran(level: 140, cleared: 9).Bless("special", (int)SpecialEvent.Halloween);
        client.Through(DungeonCardType.Shadow);
    }

    [State("Dungeons", "all locked")]
    static void Locked(PlayedClient client) => client.Veteran(level: 30, cleared: 3).Through(DungeonCardType.Light);

    [State("Dungeon", "fire, for a mushroom")]
    static void Fire(PlayedClient client)
    {
        Open(client.Veteran(level: 80), DungeonType.MagmaStream, floor: 4);
        client.Through(DungeonCardType.Light, DungeonType.MagmaStream);
        // Set once the page is open: the next free try lies 2537 ahead of the server's time, so
        // the try now costs a mushroom.
        PlayedClient.Model.Dungeons.DungeonQuestNextFreeTry = (long)PlayedClient.Model.Server.EstimatedServerTime + 2537;
    }

    [State("Dungeon", "ice")]
    static void Ice(PlayedClient client)
    {
        Open(client.Veteran(level: 100), DungeonType.FrostBloodTemple, floor: 4);
        client.Through(DungeonCardType.Light, DungeonType.FrostBloodTemple);
    }

    [State("Dungeon", "mirror image")]
    static void Mirror(PlayedClient client)
    {
        Open(client.Veteran(level: 110), DungeonType.PyramidsOfMadness, floor: 9);
        client.Through(DungeonCardType.Light, DungeonType.PyramidsOfMadness);
    }

    /// <summary>
    /// Naming any dungeon but None is what makes Through go past the card's first screen.
    /// </summary>
    [State("Dungeon", "demon")]
    static void Demon(PlayedClient client) => client.Veteran(level: 99).Through(DungeonCardType.SinglePortal, DungeonType.SinglePortal);

    [State("PreDungeonScreen", "tower")]
    static void Tower(PlayedClient client) => client.Veteran(level: 125, cleared: 9).Through(DungeonCardType.Tower);

    [State("PreDungeonScreen", "twister")]
    static void Twister(PlayedClient client) => client.Veteran(level: 130, cleared: 9).Through(DungeonCardType.Twister);

    [State("PreDungeonScreen", "gallery")]
    static void Gallery(PlayedClient client) => client.Veteran(level: 222, cleared: 9).Through(DungeonCardType.YTDungeon);

    [State("PreDungeonScreen", "sandstorm")]
    static void Sandstorm(PlayedClient client) => client.Veteran(level: 500, cleared: 28).Through(DungeonCardType.Sandstorm);

    [State("PreTravelingDungeon", "arrived")]
    static void Traveling(PlayedClient client) => Board(client, beaten: 0);

    [State("TravelingDungeon", "all beaten")]
    static void TravelingDone(PlayedClient client)
    {
        Board(client, beaten: 10);
        // Portrait has a page before the list of enemies, as in Through.
        if (ScreenManager.IsPortrait) client.Click(PlayedClient.OnTop.Object.Find("okButton")!);
    }

    [State("Fight", "at the wagon")]
    static void TravelingFight(PlayedClient client)
    {
        // Nine of ten are beaten, which leaves one enemy to fight.
        Board(client, beaten: 9);
        if (ScreenManager.IsPortrait) client.Click(PlayedClient.OnTop.Object.Find("okButton")!);
        TravelingDungeonGameActionHelper.EnterTravelingDungeon(null).Execute();
        client.Await(ScreenType.Fight);
        client.IsMoment = true;
    }

    /// <summary>
    /// Needs a client that has not entered yet, since Veteran enters it. The number of beaten
    /// enemies goes from 0, just arrived, to 10, all beaten.
    /// </summary>
    public static void Board(this PlayedClient client, int beaten)
    {
        client.Veteran(level: 40).Bless("traveling", 2);
        client.Bless("resetdd", beaten);
        client.Visit(NavigationSection.TravelingDungeon);
    }
}
