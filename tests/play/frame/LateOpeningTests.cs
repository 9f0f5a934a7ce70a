/*
 * Holds back the world's answers and checks that what arrives late does not push aside what the
 * player has done in the meantime. A test sets a fault or a general slowness, clicks, does
 * something else before the answer is due, and then lets Settle take in what is outstanding before
 * it looks at the result. WillFail tells whether a fault is still unused: once it is false, the
 * request is really under way, and without that check a test could pass although nothing had been
 * asked.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Features that ask the world before they open.</summary>
public class LateOpeningTests : WithClient
{
    /// <summary>
    /// Long enough for several clicks with short runs in between, which have to add up to less.
    /// </summary>
    const int LateMilliseconds = 3000;

    [Theory]
    [InlineData(NavigationSection.Arena, "PlayerArenaEnemy")]
    [InlineData(NavigationSection.ScrapbookLibrary, "PlayerPollScrapbook")]
    [InlineData(NavigationSection.Guild, "GroupJoinList")]
    [InlineData(NavigationSection.TravelingDungeon, "TravelingDungeonOpen")]
    [InlineData(NavigationSection.CityGuards, "ExpeditionProceed")]
    [InlineData(NavigationSection.Adventure, "ExpeditionProceed")]
    [InlineData(NavigationSection.HallOfFameInternational, "PlayerGetHallOfFameGlobal")]
    [InlineData(NavigationSection.LegendaryDungeon, "IADungeonInteract")]
    public void A_late_answer_opens_nothing_over_what_the_player_has_turned_to(NavigationSection section, string command)
    {
        client = new PlayedClient().EnterForExpeditions(level: 50);
        client.Bless("traveling", 2);
        // The section asks to proceed only when a journey is waiting; the hour lets that wait run
        // out.
        if (command == "ExpeditionProceed")
        {
            client.HearOffers().SetOut().TravelTo(ExpeditionState.Waiting, Expeditions.MaxCrossroadNumber);
            client.Wait(3600);
        }
        if (command == "IADungeonInteract") client.StartRun().InRoom(DungeonStep.Empty).Interact(DungeonInteractionType.Proceed);
        client.Visit(NavigationSection.Town).CloseDialogs();
        client.World.Control.Fail(command, FaultKind.Late, LateMilliseconds);
        Features.Open(section);
        client.Host.Run(seconds: 1);
        Assert.False(client.World.Control.WillFail(command));
        // One second has passed, so the answer is still about two seconds away.
        Features.Open(NavigationSection.Stable);
        client.Settle();
        Assert.Equal(ScreenType.Stable, Screen);
    }

    /// <summary>The buttons of example states.</summary>
    [Theory]
    [InlineData("Adventure", "half way", "cancelJourneyButton")]
    [InlineData("QuestGiver", "three offers", "acceptButton")]
    [InlineData("ExpeditionsQuestGiver", "on foot", "acceptButton")]
    [InlineData("ExpeditionsWait", "half time", "skipJourneyButton")]
    [InlineData("JoinableGuilds", "one unfolded", "enterButton")]
    [InlineData("GuildFinder", "to let", "guildFoundButton")]
    [InlineData("Blacksmith", "no points", "nameButton")]
    [InlineData("Underworld", "finished, at the fair", "lureButton")]
    public void Nor_does_the_late_answer_to_a_button(string screen, string state, string button)
    {
        client = new PlayedClient();
        States.Show(screen, state, client);
        // Founding a guild takes gold and a name, so both are there before the button is clicked.
        if (screen == "GuildFinder")
        {
            client.Bless("gold", 100_000);
            client.Fill("guildNameInput", "The Owls");
        }
        // The star catches the next request, whatever it is called, so the table of buttons needs
        // no commands.
        client.World.Control.Fail("*", FaultKind.Late, LateMilliseconds);
        client.Host.Click(button);
        client.Host.Run(seconds: 0.2);
        Assert.False(client.World.Control.WillFail("*"));
        Features.Open(NavigationSection.Stable);
        client.Settle();
        Assert.Equal((ScreenType.Stable, ScreenType.None), (Screen, Dialog));
    }

    /// <summary>The journey is over, and would stand still for as long as he looked at it. Upright he does so once he has closed the chat.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_follows_the_answer_comes_though_the_player_chats(bool portrait)
    {
        client = new PlayedClient(portrait);
        States.Show("Adventure", "half way", client);
        client.World.Control.Fail("*", FaultKind.Late, LateMilliseconds);
        client.Host.Click("cancelJourneyButton");
        // Space opens the chat before the answer is due.
        client.Host.Press(Key.Space);
        client.Host.Run(seconds: 1);
        client.Host.Type("Hello");
        client.Settle();
        var chat = PanelManager.Instance!.ChatPanel!.View;
        // In landscape the tavern replaces the journey behind the open chat; upright the journey
        // stays. The typed word is kept in both.
        Assert.Equal((true, "Hello", portrait ? ScreenType.Adventure : ScreenType.Tavern), (chat.IsVisible, chat.InputText, Screen));
        // Nor does it matter what he asked there in vain.
        new OpenRankingForPlayerCommand("Nobody", RankingType.Heroes, openIfPlayerNotFound: false).Execute();
        client.Settle();
        // In the upright form this closing of the chat is what lets the tavern come.
        client.Host.Press(Key.Escape);
        Await(ScreenType.Tavern);
    }

    /// <summary>The chat closed in the middle of a word, whose last letter opened the options.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_fight_that_begins_while_the_player_chats_cuts_off_no_word_and_upright_waits_for_him(bool portrait)
    {
        client = new PlayedClient(portrait);
        States.Show("PvPPrefightDialog", "free", client);
        client.World.Control.Fail("PlayerArenaFight", FaultKind.Late, LateMilliseconds);
        client.Host.Click("okButton");
        new OpenChatCommand().Execute();
        client.Host.Run(seconds: 0.5);
        var chat = PanelManager.Instance!.ChatPanel!;
        client.Host.Click(chat.Object.Find("inputField")!);
        // Five letters at one a second outlast the three seconds of delay, so the fight begins in
        // the middle of the word. Each is sent as a key and as text, because a key could also set
        // off a shortcut.
        foreach (char letter in "HELLO")
        {
            client.Host.Press(Enum.Parse<Key>($"{letter}"));
            client.Host.Type($"{letter}");
            client.Host.Run(seconds: 1);
        }
        client.Host.Run(seconds: 3);
        Assert.Equal((true, "HELLO", ScreenType.Fight), (chat.View.IsVisible, chat.View.InputText, Screen));
        // Upright the fight has to stand at round 0 as long as the chat is open; in landscape it
        // must have gone on by now.
        Assert.Equal(portrait, ((FightScreen)OnTop).CurrentRoundIdx == 0);
        client.Host.Press(Key.Escape);
        SkipFight();
        Await(ScreenType.Arena);
    }

    /// <summary>The chat closed, and what he typed on was lost.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_comes_up_while_somebody_types_waits_for_him(bool portrait)
    {
        client = new PlayedClient(portrait).Enter(level: 20).CloseDialogs();
        new OpenChatCommand().Execute();
        var chat = PanelManager.Instance!.ChatPanel!.View;
        client.Host.Run(1);
        client.Host.Click(chat.Object.Find("inputField")!);
        client.Host.Type("see you at the e");
        new OpenDialogAction(new() { Title = "News", Message = "A goose is loose." }, PopupType.Automatic).Execute();
        client.Host.Run(0.3);
        // These letters finish the "e" typed before the dialog came, and each could also be taken
        // as a shortcut key.
        foreach (var key in (Key[])[Key.X, Key.I, Key.T])
        {
            client.Host.Press(key);
            client.Host.Type($"{key}".ToLowerInvariant());
            client.Host.Run(0.3);
        }
        Assert.Equal(("see you at the exit", ScreenType.Dialog), (chat.InputText, Dialog));
        // The chat goes first; the dialog has to wait for its own key, Return.
        client.Host.Press(Key.Escape);
        client.Host.Run(1.2);
        Assert.Equal((false, ScreenType.Dialog), (chat.IsVisible, Dialog));
        client.Host.Press(Key.Return);
        client.Host.Run(0.3);
        Assert.Equal(ScreenType.None, Dialog);
    }

    [Theory]
    [InlineData(NavigationSection.Arena)]
    [InlineData(NavigationSection.HallOfFameNational)]
    public void Of_two_features_that_are_slow_the_one_clicked_last_opens(NavigationSection first)
    {
        client = new PlayedClient().Enter(level: 50).CloseDialogs();
        // The own rank, too, is asked for again after a while.
        client.Wait(seconds: 60);
        client.Settle();
        // Only the guilds are held back, so the first feature's answer can come before theirs and
        // must not win.
        client.World.Control.Fail("GroupJoinList", FaultKind.Late, LateMilliseconds);
        Features.Open(first);
        Features.Open(NavigationSection.Guild);
        client.Settle();
        Assert.Equal(ScreenType.GuildFinder, Screen);
    }

    [Fact]
    public void A_late_sheet_leaves_the_letter_alone_that_is_being_written()
    {
        client = new PlayedClient();
        States.Show("Inbox", "friends", client);
        client.World.Control.Fail("PlayerLookAt", FaultKind.Late, LateMilliseconds);
        client.Host.Click(MailPlay.ShownList.GetItemInstance(2)!.Button!.Object);
        client.Host.Run(seconds: 0.2);
        Assert.False(client.World.Control.WillFail("PlayerLookAt"));
        // The sheet is still on its way when the letter is begun, and it must not open any more.
        client.Host.Click("writeToFriendButton");
        client.Settle();
        Assert.Empty(ICharacterSheet.Open);
    }

    /// <summary>The list gets shorter under him: "Delete" would then have removed his neighbour.</summary>
    [Fact]
    public void Who_is_chosen_while_another_friend_goes_stays_chosen()
    {
        client = new PlayedClient();
        States.Show("Inbox", "friends", client);
        client.Host.Click(MailPlay.ShownList.GetItemInstance(1)!.Button!.Object);
        client.Settle();
        // From here on each answer is slow, not just one.
        client.World.Control.Slowness = () => LateMilliseconds;
        // Two clicks remove one friend, as the count at the end shows.
        for (int i = 0; i < 2; i++)
        {
            client.Host.Click("removeFriendButton");
            client.Host.Run(seconds: 0.4);
        }
        client.Host.Click(MailPlay.ShownList.GetItemInstance(3)!.Button!.Object);
        client.Host.Run(seconds: 0.2);
        // About one second has passed, so the list still has its old length. When entry 1 goes,
        // the chosen entry 3 moves up to 2, and the button must keep the person and not the place.
        object chosen = Find("removeFriendButton").Get<KestroButton>()!.Subject;
        int before = Model.Friends.Count;
        client.Settle();
        Assert.Equal((before - 1, chosen), (Model.Friends.Count, Find("removeFriendButton").Get<KestroButton>()!.Subject));
    }

    [Fact]
    public void Of_two_charters_the_one_clicked_last_shows()
    {
        client = new PlayedClient().Enter().EnterHall(RankingType.Guilds, rank: 3);
        var rows = HallPlay.Rows<GuildRank>().ToDictionary(row => row.Rank);
        // Only the first request is held back: rank 5 is answered first, and the late charter of
        // rank 4 must not replace it.
        client.World.Control.Fail("GroupLookAt", FaultKind.Late, LateMilliseconds);
        client.Host.Click(rows[4].Object);
        client.Host.Click(rows[5].Object);
        client.Settle();
        Assert.Equal(rows[5].Entry!.Name, OnTop.GetSubScreen<GuildOverviewScreen>(ScreenType.GuildOverview)!.Properties.Guild.Name);
    }

    /// <summary>Between the clicks on the slow one the player looked at another, who was known already.</summary>
    [Theory]
    [InlineData(RankingType.Heroes)]
    [InlineData(RankingType.Guilds)]
    public void Whoever_is_clicked_again_before_the_answer_shows(RankingType type)
    {
        client = new PlayedClient().Enter().EnterHall(type, rank: 30);
        // Fetched at full speed, so that the later click on 28 needs no answer.
        Row(28);
        client.Settle();
        client.World.Control.Slowness = () => LateMilliseconds;
        // The three clicks fall within half a second, long before the answer for 31.
        Row(31);
        Row(28);
        Row(31);
        client.Settle();
        // For heroes, Single also fails when no sheet or more than one is open.
        var (selected, shown) = type == RankingType.Heroes
            ? (HallPlay.Selected<HeroRank>().Entry!.PlayerName, ((CharacterPortraitScreen)ICharacterSheet.Open.Single()).Properties.Player?.Name)
            : (HallPlay.Selected<GuildRank>().Entry!.Name, OnTop.GetSubScreen<GuildOverviewScreen>(ScreenType.GuildOverview)?.Properties.Guild.Name);
        Assert.Equal(selected, shown);

        void Row(long rank)
        {
            client.Host.Click(type == RankingType.Heroes
                ? HallPlay.Rows<HeroRank>().Single(row => row.Rank == rank).Object
                : HallPlay.Rows<GuildRank>().Single(row => row.Rank == rank).Object);
            client.Host.Run(seconds: 0.15);
        }
    }

    /// <summary>The dialog was closed before the answer, and opened again.</summary>
    [Fact]
    public void What_is_ordered_twice_before_the_answer_is_bought_once()
    {
        client = new PlayedClient();
        States.Show("Barkeeper", "thirsty", client);
        client.Bless("thirst", 100);
        long before = Model.Tavern.BeerBought;
        client.World.Control.Fail("PlayerBeerBuy", FaultKind.Late, LateMilliseconds);
        client.Host.Click("drinkButton");
        client.Host.Run(seconds: 0.2);
        EscapeDialogs();
        new OpenBarkeeperCommand(new(forceStandardView: true), forceOpenTavern: true).Execute();
        client.Host.Run(seconds: 1);
        Assert.False(client.World.Control.WillFail("PlayerBeerBuy"));
        // The answer to the first order needs almost two seconds more, so this click falls into
        // the wait.
        client.Host.Click("drinkButton");
        client.Settle();
        // The world's own count comes with the poll and would show a second beer that the client
        // had missed.
        client.Do(new PollRequest());
        Assert.Equal(before + 1, Model.Tavern.BeerBought);
    }
}
