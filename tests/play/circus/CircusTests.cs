/*
 * Plays the circus from joining through artists and director to the rewards by mail. Tests chain
 * the client's steps: JoinCircus leads to the ring, MeetDirector prepares the last fight, Perform
 * fights, and AwaitRing waits until the next fight can be asked for. Bless moves artists, tickets
 * and days along, and the static Circus property reads the model after the answers. The faults at
 * the end strike single commands and expect the player to reach the ring all the same.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The circus, from the intro to the prize in the mail.</summary>
public class CircusTests : WithClient
{
    static Circus Circus => Model.Circus;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_last_artist_pays_what_was_promised_and_leads_to_the_choice_of_a_way(bool portrait)
    {
        client = new PlayedClient(portrait).JoinCircus();
        client.Bless("artist", 10);
        // The promised gold is added up before the fight, since the rewards shown change once the
        // artist is beaten.
        long gold = Model.Ressources.Coins + Circus.TrashRewards[RewardType.Gold];
        // A fight may be lost, so up to ten are tried. The daily points leave 0 with the first
        // win, which ends the loop.
        for (int fights = 0; fights < 10 && Circus.RankingPointsDaily == 0; fights++)
        {
            if (fights > 0) client.AwaitRing();
            client.Perform();
        }
        Await(ScreenType.CircusSelectionMode);
        client.CloseDialogs();
        Assert.Equal((gold, 10, 1), (Model.Ressources.Coins, Circus.RankingPointsDaily, Circus.SuperTickets));
        // No way has been chosen yet, so there is nothing to confirm.
        Assert.False(CanClick("okButton"));

        Features.Open(NavigationSection.Circus);
        // As long as the choice is open, the circus leads back to it instead of to the ring.
        Await(ScreenType.CircusSelectionMode);
        client.Host.Run(seconds: 1);
        // Right marks a way and Return confirms it; the ring then shows that way's stronger
        // artists and higher pay.
        client.Host.Press(Key.Right);
        client.Host.Press(Key.Return);
        client.AwaitRing();
        Assert.Equal(("+5", "+25%"), (ShownText("monsterReinforcementText"), ShownText("increasedRewardText")));
        Assert.False(Circus.TrashRewards.ContainsKey(RewardType.CircusGoldenTickets));
    }

    [Theory]
    [InlineData(900, 0, ScreenType.CircusRanking)]
    [InlineData(20, 8, ScreenType.CircusSelectionMode)]
    public void The_damage_to_the_director_lights_the_lamps(int strength, int lamps, ScreenType next)
    {
        client = new PlayedClient().JoinCircus().MeetDirector(strength).Perform().Await(ScreenType.CircusBossReward);
        // The lamps light up over time, so they are counted after four seconds.
        client.Host.Run(seconds: 4);
        Assert.Equal(lamps, OnTop.Object.GetAllBelow<CircusBossRewardEntry>().Count(entry => entry.IsLit));
        // The super ticket is spent in both cases, but points come only with a lit lamp: 900
        // strength lights none, 20 lights eight.
        Assert.Equal((0, lamps > 0), (Circus.SuperTickets, Circus.RankingPointsTotal > 0));
        Click("okButton");
        client.Host.Until(() => Screen == next, what: "what follows the ladder");
    }

    /// <summary>Not every world says so by the artist's rank.</summary>
    [Fact]
    public void The_choice_of_a_way_waits_for_the_player()
    {
        client = new PlayedClient().JoinCircus();
        new OpenScreenAction<CircusSelectionModeScreenProperties>(ScreenType.CircusSelectionMode, new(CircusScreenState.Trash)).Execute();
        // The tickets bring news of the circus while the choice is open, and that news must not
        // close it.
        client.Await(ScreenType.CircusSelectionMode).Bless("circustickets", 3);
        client.Settle();
        Assert.Equal(ScreenType.CircusSelectionMode, Screen);
    }

    [Fact]
    public void A_ticket_that_comes_while_the_ring_is_open_is_taken_in_place_of_a_mushroom()
    {
        client = new PlayedClient().JoinCircus();
        // This gift sets the number of tickets instead of adding to it, so 0 empties the purse and
        // the button asks for a mushroom.
        client.Bless("circustickets", 0);
        Assert.Contains("symbol_mushroom", Main.Root.Find("fightButtonText")!.Get<KestroText>()!.Text);
        long mushrooms = Model.Ressources.Mushrooms;
        // The generation time is in minutes and Wait takes seconds; two more make sure that the
        // moment has passed.
        client.Wait(Circus.TicketGenerationTime * 60 + 2);
        client.Host.Until(() => Circus.Tickets == 1, what: "the free ticket");
        Assert.Contains("symbol_circus_ticket", Main.Root.Find("fightButtonText")!.Get<KestroText>()!.Text);
        client.Host.Press(Key.Return);
        SkipFight();
        client.AwaitRing();
        Assert.Equal((0, mushrooms), (Circus.Tickets, Model.Ressources.Mushrooms));
    }

    [Fact]
    public void The_search_reaches_the_last_rank_and_the_rope_works_by_key_and_without_animations()
    {
        client = new PlayedClient().JoinCircus();
        Model.Settings.EventAnimations = false;
        Click("searchInput");
        client.Host.Type("121");
        client.Host.Press(Key.Return);
        client.Settle().Host.Run(seconds: 2);
        Assert.Equal(Circus.MaxTicketAmount, Circus.Tickets); // that Return began no fight
        // Rows count from zero, so rank 121 is the row with index 120.
        Assert.Contains(OnTop.Object.GetAllBelow<EventRankListItem>(), row => row.Index == 120);

        client.Host.Press(Key.Down);
        Assert.Contains("The Director", ShownText("monsterNameText"));
        // Down brings the director into view, but he cannot be fought from here yet.
        Assert.False(Main.Root.Find("fightButton")!.Get<KestroButton>()!.Interactable);
    }

    [Fact]
    public void Each_day_and_the_whole_show_pay_once_by_mail()
    {
        client = new PlayedClient().JoinCircus().MeetDirector(strength: 20).Perform().Await(ScreenType.CircusBossReward);
        client.Do(new CircusSetMonsterMultiplierModeRequest(hard: true, boss: true));
        Features.Open(NavigationSection.Circus);
        client.CloseDialogs().AwaitRing();
        client.Bless("day");
        // A new day takes back the daily points and the multiplier chosen before it.
        Assert.Equal((0, 0), (Circus.RankingPointsDaily, Circus.CurrentBossMonsterMultiplierLevel));
        client.Bless("circus", 3);
        client.CloseDialogs().Host.Run(seconds: 1);
        Assert.True(Main.Root.Find("infoBox")!.ActiveInHierarchy);
        client.Bless("day", 10);
        // Ten more days pass after the end, and still there is one parcel for the day and one for
        // the whole show.
        Assert.Equal([RewardMessageType.CircusDaily, RewardMessageType.CircusFinal],
            Model.Messages.PendingRewardsMessageList.OfType<PendingRewardsMessage>().Select(parcel => parcel.RewardMessageType).Order());
    }

    [Fact]
    public void After_a_fight_that_was_left_midway_the_ring_shows_the_next_prizes()
    {
        client = new PlayedClient().JoinCircus();
        client.Host.Click("fightButton");
        client.Await(ScreenType.Fight).Visit(NavigationSection.Circus).CloseDialogs().AwaitRing();
        // Leaving the fight screen does not undo the fight: the ring has moved on to the second
        // artist, with his prizes.
        Assert.Equal(2, Circus.CurrentCircusTrashEnemy!.EnemyCurrentRank);
        Assert.Contains(RewardType.Hourglass, Circus.TrashRewards.Keys);
    }

    [Fact]
    public void The_open_ranking_begins_anew_at_midnight()
    {
        client = new PlayedClient().JoinCircus().MeetDirector(strength: 20).Perform().Await(ScreenType.CircusBossReward);
        client.Do(new CircusSetMonsterMultiplierModeRequest(hard: true, boss: true));
        client.Visit(NavigationSection.Circus).CloseDialogs().AwaitRing();
        Assert.NotEqual("0", BestScore());
        client.Bless("day");
        client.CloseDialogs();
        Assert.Equal("0", BestScore());

        // The list may hold inactive rows, so the first active one with index 0 is taken as the
        // top rank.
        static string BestScore() =>
            OnTop.Object.GetAllBelow<EventRankListItem>().First(row => row.Index == 0 && row.Object.Active).Object.Find("scoreText")!.Get<KestroText>()!.Text;
    }

    [Fact]
    public void The_town_tells_once_that_the_show_is_over()
    {
        client = new PlayedClient().JoinCircus();
        client.Bless("circus", 3);
        client.Visit(NavigationSection.Town).CloseDialogs().Host.Run(seconds: 1);
        var reminder = OnTop.Object.GetBelow<TownEventReminder>()!;
        Assert.Equal(TownSpecialEventReminder.CircusClaimLeft, reminder.DisplayedReminder);
        // The click counts as having seen the reminder, so it has to stay away when the town is
        // visited again.
        client.Click(reminder.Object.GetBelow<PointerEventTransmitter>()!.Object);
        client.Visit(NavigationSection.Arena).Visit(NavigationSection.Town).CloseDialogs().Host.Run(seconds: 1);
        Assert.Equal(TownSpecialEventReminder.None, reminder.DisplayedReminder);
    }

    [Theory]
    [EveryFault("CircusStartBattle")]
    public void A_fight_that_fails_can_be_asked_for_again(string command, FaultKind fault)
    {
        client = new PlayedClient().JoinCircus();
        Suffer(command, fault, () => client.Host.Click("fightButton"));
        // A late answer still starts the fight, which must be skipped before the ring can come
        // back.
        if (fault == FaultKind.Late) SkipFight();
        client.AwaitRing();
        // With a late or lost answer the fight did take place and cost a ticket; after the other
        // faults all 15 are left.
        Assert.Equal(fault is FaultKind.Late or FaultKind.Lost ? "14/15" : "15/15", ShownText("ticketsAmountText"));
        client.Perform().AwaitRing();
    }

    [Theory]
    [EveryFault("CircusJoin", "CircusSetMonsterMultiplierMode", "CircusPreviewReward", "CircusRankingTotal")]
    public void What_else_fails_leads_to_the_ring_in_the_end(string command, FaultKind fault)
    {
        // Joining can fail just once per client, so that case stops before it while the others
        // begin in the ring.
        client = command == "CircusJoin" ? new PlayedClient().MeetCircus() : new PlayedClient().JoinCircus();
        if (command == "CircusSetMonsterMultiplierMode")
        {
            client.MeetDirector(strength: 20).Perform().Await(ScreenType.CircusBossReward);
            Click("okButton");
            // The way has to be marked first, since the confirming button is locked until then.
            client.CloseDialogs().Await(ScreenType.CircusSelectionMode).Click("way0");
        }
        string button = command switch
        {
            "CircusJoin" => "startButton",
            "CircusPreviewReward" => "rewardButton",
            "CircusRankingTotal" => "totalTab",
            _ => "okButton",
        };
        Suffer(command, fault, () => Click(button));
        // Where the first click came to nothing the same button is clicked again; the ranking is
        // left out, as closing it is enough to get back.
        if (Screen != ScreenType.CircusRanking) Click(button);
        client.CloseDialogs().AwaitRing();
    }
}
