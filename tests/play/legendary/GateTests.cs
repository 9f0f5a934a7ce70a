/*
 * Follows a character from the town through the choice of a run and its map to the doors, and back
 * in after a death or out when the dungeon closes. The client's helpers bring the game to a
 * starting point; from there the tests press the real buttons and wait for the screen or dialog
 * that must follow. Several run upright and in landscape, where the same step can need another
 * button or gesture. The last tests check the narrator's choice of lines on a model or on lists
 * filled by hand.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The way into a legendary run, its map, and the way back after a death.</summary>
public class GateTests : WithClient
{
    static Dungeons Run => Model.Dungeons;
    static long Mushrooms => Model.Ressources.Mushrooms;
    /// <summary>
    /// The cast holds only while the map is on top, so a test must have waited for it first.
    /// </summary>
    static DotOverview Map => (DotOverview)OnTop;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_ultimate_way_takes_its_whole_price_and_two_presses_and_leads_over_the_map_to_the_doors(bool portrait)
    {
        // One mushroom below the price must keep the button locked; below, exactly the price is
        // enough and leaves 0.
        client = new PlayedClient(portrait).AtEntrances(DotRules.UltimateEnterPrice - 1);
        // Upright the ultimate run has its own tab with a general button, so the tab has to be
        // opened first.
        string button = portrait ? "enterButton" : "ultimateButton";
        if (portrait) Click("ultimateTab");
        Assert.False(CanClick(button));

        client.WithMushrooms(DotRules.UltimateEnterPrice);
        Click("statsButton");
        Await(ScreenType.DungeonStats);
        Click("closeButton");
        Await(ScreenType.DotModeSelect);
        Click(button);
        // The first press only asks for confirmation, and no run may have begun by then.
        Assert.Equal(DungeonStatus.None, Run.Status);
        Click(button);
        client.Await(ScreenType.Info).CloseDialogs().Await(ScreenType.DotOverview);
        Assert.Equal((true, 0), (Run.IsUltimate, Mushrooms));

        Click("enterButton");
        Await(ScreenType.DungeonDoors);
        client.ShowMap();
        Assert.Equal(ScreenType.None, Dialog);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_town_points_at_the_portal_from_level_50_and_at_a_run_that_must_be_finished(bool portrait)
    {
        // One level below the minimum there is neither a reminder nor a way in: the visit ends in
        // the town.
        client = new PlayedClient(portrait).Enter(level: Restrictions.DotMinLevel - 1).MeetRun();
        Assert.Equal(TownSpecialEventReminder.None, ReminderInTown().DisplayedReminder);
        Visit(NavigationSection.LegendaryDungeon);
        Assert.Equal(ScreenType.Town, Screen);

        client.Bless("level", Restrictions.DotMinLevel);
        client.AcceptUnlocks();
        // The same place reminds of three things in turn: a portal newly opened, a run to be
        // finished and, after the last boss, a reward to be claimed. Each must lead to its own
        // screen.
        FollowReminder(TownSpecialEventReminder.DotOpened, ScreenType.DungeonIntro);

        client.StartRun().Bless("legendary", 3);
        FollowReminder(TownSpecialEventReminder.DotFinishRun, ScreenType.DungeonDoors);

        client.Visit(NavigationSection.Arena).BeatBoss(100);
        FollowReminder(TownSpecialEventReminder.DotClaimLeft, ScreenType.DungeonEnd);
        Click("openButton");
        Click("takeButton");
        Await(ScreenType.Town);

        TownEventReminder ReminderInTown()
        {
            // Going by way of the arena makes the town open anew. Dialogs that cover it are
            // closed, and a second passes before the reminder is read.
            client.Visit(NavigationSection.Arena).Visit(NavigationSection.Town).CloseDialogs().Host.Run(seconds: 1);
            return OnTop.Object.GetBelow<TownEventReminder>()!;
        }

        void FollowReminder(TownSpecialEventReminder expected, ScreenType arrival)
        {
            var reminder = ReminderInTown();
            Assert.Equal(expected, reminder.DisplayedReminder);
            client.Click(reminder.Object.GetBelow<PointerEventTransmitter>()!.Object);
            Await(arrival);
        }
    }

    [Theory]
    [InlineData(ScreenType.DotModeSelect)]
    [InlineData(ScreenType.DotOverview)]
    [InlineData(ScreenType.DungeonDoors)]
    [InlineData(ScreenType.DungeonRoom)]
    [InlineData(ScreenType.DungeonContinue)]
    [InlineData(ScreenType.DotMultiReward)]
    [InlineData(ScreenType.DungeonEnd)]
    public void Whoever_is_inside_when_the_dungeon_goes_is_shown_out_and_told_why(ScreenType place)
    {
        client = new PlayedClient();
        // The arms are run for their effect alone, so the result is discarded. Places without an
        // arm of their own, such as the doors, are reached straight through the portal.
        _ = place switch
        {
            ScreenType.DotModeSelect => client.AtEntrances(mushrooms: 0),
            ScreenType.DotOverview => client.StartRun().AtRoom(5).ShowMap(),
            ScreenType.DungeonRoom => client.StartRun().InRoom(DungeonStep.Special_Wood).ShowRoom(),
            ScreenType.DungeonContinue => client.StartRun().Fall().ThroughPortal(place),
            ScreenType.DotMultiReward => client.BeforeRewards(ultimate: false),
            ScreenType.DungeonEnd => client.StartRun().BeatBoss(100).ThroughPortal(place),
            _ => client.StartRun().ThroughPortal(place),
        };
        client.Bless("legendary", 0);
        // The town has to come first and the explanation on top of it; confirming that leaves the
        // player in the town with no further dialog.
        client.Await(ScreenType.Town).Await(ScreenType.Dialog);
        Click("okButton");
        Assert.Equal((ScreenType.Town, ScreenType.None), (Screen, Dialog));
    }

    /// <summary>No news tells of it: the hour has come.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_comes_too_late_for_a_first_run_is_shown_out(bool watchesFilm)
    {
        client = new PlayedClient().MeetRun().ThroughPortal(ScreenType.DungeonIntro);
        if (watchesFilm)
        {
            Click("enterButton");
            client.Await(ScreenType.DotModeSelect).Click("videoButton");
            Await(ScreenType.VideoPlayer);
        }
        // Closing time is set to the present in the client's own model, so the next step has to
        // notice it without word from the server.
        Run.CloseTime = (long)Model.Server.EstimatedServerTime;
        if (watchesFilm) ((VideoPlayerScreen)OnTop).OnSkipClicked();
        else Click("enterButton");
        Await(ScreenType.Town);
        // Only the player who pressed the button is told why; the one coming from the film is just
        // led to the town.
        Assert.Equal(watchesFilm ? ScreenType.None : ScreenType.Dialog, Dialog);
    }

    [Fact]
    public void The_film_leads_back_to_the_screen_of_its_button()
    {
        client = new PlayedClient().AtEntrances(mushrooms: 0);
        Click("videoButton");
        Await(ScreenType.VideoPlayer);
        ((VideoPlayerScreen)OnTop).OnSkipClicked();
        Await(ScreenType.DotModeSelect);
    }

    [Theory]
    [EveryFault("IADungeonStart")]
    public void Only_a_run_that_has_begun_leads_to_the_map(string command, FaultKind fault)
    {
        client = new PlayedClient().AtEntrances(mushrooms: 0);
        Suffer(command, fault, () => client.Host.Click(Find("standardButton")));
        // With these two faults no run has begun, so the screen stays and the button can be
        // pressed again. After the others the map must come without a second press.
        if (fault is FaultKind.Refused or FaultKind.Unsent)
        {
            Assert.Equal(ScreenType.DotModeSelect, Screen);
            Click("standardButton");
        }
        client.CloseDialogs().Await(ScreenType.DotOverview);
    }

    /// <summary>
    /// The bar measures the way from the first room to the last: room 13 of 1 to 25 has 12 of 24
    /// steps behind it, which is half of K. A floor of a single room is full when reached, with no
    /// division by zero, and a room before the floor gives 0 and nothing negative.
    /// </summary>
    [Theory]
    [InlineData(1, 25, 1, 0)]
    [InlineData(1, 25, 13, DotOverviewCard.K / 2)]
    [InlineData(1, 25, 25, DotOverviewCard.K)]
    [InlineData(5, 5, 5, DotOverviewCard.K)]
    [InlineData(26, 50, 3, 0)]
    public void The_rooms_fill_a_floors_bar_up_to_the_boss(int first, int last, int room, float fill) =>
        Assert.Equal(fill, DotOverviewCard.CalculateFill(new() { StartRoom = first, EndRoom = last }, room), precision: 4);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_victory_presents_the_gem_and_opens_the_next_floor_which_alone_can_be_entered(bool portrait)
    {
        client = new PlayedClient(portrait).StartRun().WinFloor(25).ShowMap(DotOverviewMode.BossVictory);
        // This is read before any time passes, while the gem is still hidden and the next floor
        // still has its door. Five seconds later both have changed and the next card is the
        // current one.
        Assert.Equal((0, false, true), (Map.CurrentCardIndex, ShowsOnFloor(0, "stone"), ShowsOnFloor(1, "door")));
        client.Host.Run(seconds: 5);
        Assert.Equal((1, true, false), (Map.CurrentCardIndex, ShowsOnFloor(0, "stone"), ShowsOnFloor(1, "door")));

        // One card further lies a floor that cannot be entered yet; the phantom button leads back
        // to the hero's floor, where entering is possible.
        if (portrait) client.Host.Drag(Map.OverviewCards[1].Object, new(-40, 0));
        else Click("rightButton");
        client.Host.Run(seconds: 1);
        Assert.Equal((2, false), (Map.CurrentCardIndex, CanClick("enterButton")));
        Click("phantomButton");
        client.Host.Until(() => CanClick("enterButton"), what: "the hero's floor");
        Click("gemOfFateBarButton");
        Await(ScreenType.DungeonGemOfFateScreen);

        // Asks for visibility including the parents, so a part inside a hidden group counts as
        // hidden.
        static bool ShowsOnFloor(int floor, string name) => Map.OverviewCards[floor].Object.Find(name)!.ActiveInHierarchy;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_a_death_the_map_counts_up_and_a_refill_lets_the_hero_go_on_to_the_same_room(bool portrait)
    {
        client = new PlayedClient(portrait).StartRun().WithMushrooms(30).AtRoom(12).Fall().CloseDialogs();
        new EnterDungeonAction(isRespawn: false, openedFromInteraction: false).Execute();
        Await(ScreenType.DungeonDeath);
        Click("continueButton");
        Await(ScreenType.DotOverview);
        // The counter starts at the number before this death and rises to 1 while the map is
        // shown, so the old value must be read at once.
        Assert.Equal("0", TextOf("deathsText"));
        client.Host.Run(seconds: 3);
        Assert.Equal(("1", "12/100"), (TextOf("deathsText"), Find("stats").Find("roomText")!.Get<RichText>()!.PlainText));

        Click("enterButton");
        Await(ScreenType.DungeonContinue);
        // Without life there is no going on, and 30 mushrooms do not pay for a full refill. The
        // partial one costs 10 and gives 20% of the life.
        Assert.Equal((false, false), (IsShown("continueButton"), CanClick("lifeFullButton")));
        client.Host.Hover(Find("lifePartialButton"));
        client.Host.Frame();
        Assert.True(IsShown("lifeFillIndicator"));
        Click("lifePartialButton");
        Assert.Equal(("20%", 20), (TextOf("playerLifeText"), Mushrooms));

        // Going on with so little life asks first: cancelling returns to the refill, confirming
        // leads to the doors of room 12, where the hero fell.
        Click("continueButton");
        Click("cancelButton");
        Await(ScreenType.DungeonContinue);
        Click("continueButton");
        Click("okButton");
        Await(ScreenType.DungeonDoors);
        Assert.Equal(12, Run.VisualRoom);
    }

    [Theory]
    [EveryFault("IADungeonGetLife", "IADungeonStart")]
    public void A_full_refill_that_fails_on_its_way_leaves_a_way_in_and_is_paid_once(string command, FaultKind fault)
    {
        client = new PlayedClient().StartRun().WithMushrooms(100).Fall(regained: 51).ThroughPortal(ScreenType.DungeonContinue);
        Suffer(command, fault, () => client.Host.Click(Find("lifeFullButton")));
        // If the refill itself failed, its button still works and is pressed again. If only the
        // start failed, life is already full and the way on is the other button.
        if (Screen == ScreenType.DungeonContinue) Click(CanClick("lifeFullButton") ? "lifeFullButton" : "continueButton");
        Await(ScreenType.DungeonDoors);
        // The refill costs 24 here, from 100 to 76; paying twice would leave 52.
        Assert.Equal((76, Run.PlayerHealthMax), (Mushrooms, Run.PlayerHealth));
    }

    /// <summary>
    /// A monster is greeted in room 4 but not in room 3, and only at the first step. Bosses and
    /// special rooms get a line in room 3 too; the value decides whether a boss has lines of its
    /// own or a general one.
    /// </summary>
    [Theory]
    [InlineData(3, DungeonStatus.Step1, DungeonStep.Monster, 0, null)]
    [InlineData(4, DungeonStatus.Step1, DungeonStep.Monster, 0, "monster")]
    [InlineData(4, DungeonStatus.Step2, DungeonStep.Monster, 0, null)]
    [InlineData(3, DungeonStatus.Step1, DungeonStep.MiniBoss, -5238, "second")]
    [InlineData(3, DungeonStatus.Step1, DungeonStep.Boss, -1, "any boss")]
    [InlineData(3, DungeonStatus.Step1, DungeonStep.Special_Lava, 0, "dot_special_4")]
    [InlineData(3, DungeonStatus.Step1, DungeonStep.Special_Merchant, 0, "dot_tutorial_shop")]
    public void The_narrator_greets_every_other_room_and_each_special_one(int room, DungeonStatus status, DungeonStep step, long value, string? line)
    {
        client = new PlayedClient();
        Run.Room = room;
        Run.Status = status;
        Run.StepType = [step];
        Run.StepValue = [value];
        var lines = new DotVoiceMapping
        {
            MonsterSamples = [new() { LocaKey = "monster" }],
            BossGeneralSamples = [new() { LocaKey = "any boss" }],
            ThirdLevelBossSamples = [new() { LocaKey = "first" }, new() { LocaKey = "second" }],
        };
        var text = new SceneObject().Add<LocaText>();
        // When no line is due the method returns false, and the text is then not looked at.
        Assert.Equal(line, DotTexts.SetRoomText(text, lines, Run) ? text.TextID : null);
    }

    [Fact]
    public void The_narrator_says_every_line_before_he_repeats_one()
    {
        // The two lines have equal content, so they are told apart by reference.
        DotVoiceInfo[] lines = [new(), new()];
        HashSet<int> used = [];
        Rand.Seed(1);
        // Both calls of a round share the set of used lines, so the second must give the other
        // line. Ten rounds with two lines also demand that the set starts over once all are used;
        // the seed makes the draws repeatable.
        for (int round = 0; round < 10; round++) Assert.NotSame(DotTexts.GetRandomInfo(lines, used), DotTexts.GetRandomInfo(lines, used));
    }
}
