/*
 * Plays the halls of fame: each test enters one through EnterHall, moves about by keys, clicks or
 * searches, and checks which row is selected and what it shows. Several follow a path out of the
 * list, to a sheet, a guild or a fight, and require that the way back ends at the row it began
 * from. Selected and the HallPlay lookups read the rows as they are at that moment, so the tests
 * let the client settle or run on before they look.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Finding oneself and others in the halls of fame.</summary>
public class HallTests : WithClient
{
    /// <summary>
    /// Looked up anew at each use, so it may be another row after a key or a search. Guild and
    /// fortress lists ask HallPlay with their own entry type.
    /// </summary>
    static ARankView<HeroRank> Selected => HallPlay.Selected<HeroRank>();

    [Fact]
    public void The_hall_opens_at_the_own_row_and_follows_keys_and_search()
    {
        client = new PlayedClient().Enter().EnterHall();
        Assert.Equal((PlayedClient.Name, Selected.OwnColor), (Selected.Entry!.Name, Selected.Ink));

        // A number is taken as a rank, whatever blanks stand around it.
        client.SearchHall(" 12 ");
        Assert.Equal(12, Selected.Rank);
        client.Host.Run(seconds: 1);
        client.Host.Press(Key.Down);
        client.Settle();
        // One step down from 12 gives 13, and the sheet beside the list must have followed to the
        // same player.
        Assert.Equal((13, Selected.Entry!.Name), (Selected.Rank, SheetPlay.Sheet.Properties.Player!.Name));

        // A name that is not found must leave the selection where it was, at 13.
        client.SearchHall("nobody at all");
        Assert.Equal(13, Selected.Rank);
        client.SearchHall("");
        Assert.Equal(PlayedClient.Name, Selected.Entry!.Name);
    }

    [Fact]
    public void Upright_a_tap_opens_the_sheet_and_closing_it_leads_back_to_its_row()
    {
        client = new PlayedClient(portrait: true).Enter().EnterHall(rank: 40);
        // Row 41 is the neighbour of the selected 40, so the last check tells the tapped row from
        // the one the hall opened at.
        client.Click(HallPlay.Rows<HeroRank>().Single(row => row.Rank == 41).Object);
        client.Await(ScreenType.CharacterPortrait).Host.Run(seconds: 1);
        client.Host.Press(Key.Escape);
        client.Await(ScreenType.HallOfFame).Host.Run(seconds: 1);
        Assert.Equal(41, Selected.Rank);
    }

    [Fact]
    public void A_champion_of_another_world_shows_his_sheet_and_his_last_fight()
    {
        client = new PlayedClient().Enter().EnterHall(RankingType.GlobalHeroes);
        Assert.Equal(Selected.Entry!.Name, SheetPlay.Sheet.Properties.Player!.Name);
        // Takes the rank, not the name, to find whose last fight to show.
        new ShowLastPlayerFightCommand(Selected.Rank).Execute();
        Await(ScreenType.Fight);
    }

    [Fact]
    public void After_an_attack_the_beaten_row_is_tinted_and_both_stand_at_their_new_ranks()
    {
        client = new PlayedClient().Enter(level: 60).CloseDialogs().EnterHall(rank: 800);
        // Kept before the fight, since the ranks change afterwards and only the name still
        // identifies the beaten row.
        string enemy = Selected.Entry!.Name;
        client.Host.Press(Key.Return);
        client.Await(ScreenType.PvPPrefightDialog).Host.Run(seconds: 1);
        // The first Return opened the dialog before the fight; this one starts it.
        client.Host.Press(Key.Return);
        SkipFight();
        client.CloseDialogs().Await(ScreenType.HallOfFame).Host.Run(seconds: 1);
        client.Settle();
        Assert.Equal((enemy, Selected.HasAttackedColor), (Selected.Entry!.Name, Selected.Ink));
        client.SearchHall("");
        Assert.Equal(Model.Players.Own.Honor, Selected.Entry!.Honor);
        Assert.Equal(Model.Players.Own.HeroRank, Selected.Rank);
    }

    [Theory, InlineData(RankingType.Guilds), InlineData(RankingType.GlobalGuilds)]
    public void Escape_leads_from_a_members_sheet_to_his_guild_and_from_there_to_the_list(RankingType type)
    {
        client = new PlayedClient().Enter().EnterHall(type, rank: 3).Use("membersButton");
        // The screen that all the others open on; its subscreens are what the loop checks.
        var hall = OnTop;
        client.Click(Main.Root.GetAllBelow<AGuildMemberItem>().First(row => row.Running).Object);
        client.Settle().Host.Run(seconds: 1);
        // Goes from the top down: the sheet closes first, then the member list. After each Escape
        // the hall must still be the screen, with the guild's overview open on it.
        foreach (var closing in (ScreenType[])[ScreenType.CharacterPortrait, ScreenType.OtherGuildMemberList])
        {
            Assert.True(hall.HasSubscreen(closing), $"{closing} is not open");
            client.Host.Press(Key.Escape);
            client.Host.Run(seconds: 1);
            Assert.Equal((hall.Type, false, true), (Screen, hall.HasSubscreen(closing), hall.HasSubscreen(ScreenType.GuildOverview)));
        }
        Assert.Equal(3, HallPlay.Selected<GuildRank>().Rank);
    }

    [Theory, InlineData(RankingType.Guilds), InlineData(RankingType.GlobalGuilds)]
    public void Upright_the_way_back_from_a_member_passes_his_guild_and_ends_in_the_hall_that_it_began_in(RankingType type)
    {
        client = new PlayedClient(portrait: true).Enter().EnterHall(type, rank: 3);
        // Read from the client because the two ranking types open different halls, and the last
        // Escape must end in the same one.
        var hall = Screen;
        client.Click(HallPlay.Selected<GuildRank>().Object);
        client.Await(ScreenType.GuildOverview).Use("membersButton");
        client.Click(Main.Root.GetAllBelow<AGuildMemberItem>().First(row => row.Running).Object);
        client.Await(ScreenType.CharacterPortrait).Host.Run(seconds: 1);
        EscapeTo(ScreenType.OtherGuildMemberList);
        EscapeTo(ScreenType.GuildOverview);
        // The button for the last fight is offered for guilds of the global list only.
        Assert.Equal(type == RankingType.GlobalGuilds, IsShown("replayButton"));
        EscapeTo(hall);
        Assert.Equal(3, HallPlay.Selected<GuildRank>().Rank);

        // Makes a single step back and checks the topmost screen, so a skipped or doubled step
        // fails where it happens.
        void EscapeTo(ScreenType next)
        {
            client.Host.Press(Key.Escape);
            client.Settle().Host.Run(seconds: 1);
            Assert.Equal(next, OnTop.Type);
        }
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_last_fight_of_a_worlds_best_guild_leads_back_to_its_row(bool portrait)
    {
        client = new PlayedClient(portrait).Enter().EnterHall(RankingType.GlobalGuilds, rank: 4);
        string[] names = Enumerable.Range(1, (int)Model.Ranking.GlobalGuild.MaxRank).Select(rank => Model.Ranking.GlobalGuild.GetRank(rank)!.Name).ToArray();
        // Distinct drops repeated names, so the two are equal only if no guild stands at two
        // ranks.
        Assert.Equal(names.Distinct(), names);
        client.Click(HallPlay.Selected<GuildRank>().Object);
        client.Settle().Host.Run(seconds: 1);
        client.Use("replayButton");
        SkipFight();
        client.Await(ScreenType.GlobalHallOfFame).Host.Run(seconds: 1);
        Assert.Equal(4, HallPlay.Selected<GuildRank>().Rank);
    }

    [Theory, InlineData(8, 3), InlineData(40, 4)]
    public void The_heads_of_an_event_ranking_stay_at_the_top_and_the_last_needs_ranks_below_it(int ranks, int heads)
    {
        client = new PlayedClient().Enter().EnterHall();
        var list = client.ShowEventRanking(ranks);
        // At the bottom the upper heads would have left the view if they did not stick.
        list.ScrollToBottom();
        client.Host.Run(seconds: 0.5);
        // Only heads that are running count: 3 for a list of 8 ranks, 4 for one of 40.
        var shown = list.Object.GetAllBelow<EventBracketItem>().Where(head => head.Running).ToArray();
        Assert.Equal(heads, shown.Length);
        // A head at the top cancels out the scrolling: with the content moved up by 300, it stands
        // at -300 within it.
        Assert.Equal(-list.Content.AnchoredPosition.Y, shown[0].Rect.AnchoredPosition.Y, tolerance: 1);
    }

    [Theory]
    [EveryFault("FortressGetHallOfFame")]
    public void A_list_that_fails_comes_with_the_next_click(string command, FaultKind fault)
    {
        client = new PlayedClient().Enter().EnterHall();
        // The fault strikes this first click; after the dialogs are closed, the same tab has to
        // load the list.
        Suffer(command, fault, () => Click("fortressesTab"));
        client.CloseDialogs();
        Click("fortressesTab");
        client.Settle();
        // A row without an entry yields null here and fails, so rows that stayed empty are
        // noticed.
        Assert.All(HallPlay.Rows<FortressRank>(), row => Assert.Equal(row.Rank, row.Entry?.Rank));
        Assert.Equal(1, HallPlay.Selected<FortressRank>().Rank);
    }
}
