using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Finding oneself and others in the halls of fame.</summary>
public class HallTests : WithClient
{
    static ARankView<HeroRank> Selected => HallPlay.Selected<HeroRank>();

    [Fact]
    public void The_hall_opens_at_the_own_row_and_follows_keys_and_search()
    {
        client = new PlayedClient().Enter().EnterHall();
        Assert.Equal((PlayedClient.Name, Selected.OwnColor), (Selected.Entry!.Name, Selected.Ink));

        client.SearchHall(" 12 ");
        Assert.Equal(12, Selected.Rank);
        client.Host.Run(seconds: 1);
        client.Host.Press(Key.Down);
        client.Settle();
        Assert.Equal((13, Selected.Entry!.Name), (Selected.Rank, SheetPlay.Sheet.Properties.Player!.Name));

        client.SearchHall("nobody at all");
        Assert.Equal(13, Selected.Rank);
        client.SearchHall("");
        Assert.Equal(PlayedClient.Name, Selected.Entry!.Name);
    }

    [Fact]
    public void Upright_a_tap_opens_the_sheet_and_closing_it_leads_back_to_its_row()
    {
        client = new PlayedClient(portrait: true).Enter().EnterHall(rank: 40);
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
        new ShowLastPlayerFightCommand(Selected.Rank).Execute();
        Await(ScreenType.Fight);
    }

    [Theory, InlineData(8, 3), InlineData(40, 4)]
    public void The_heads_of_an_event_ranking_stay_at_the_top_and_the_last_needs_ranks_below_it(int ranks, int heads)
    {
        client = new PlayedClient().Enter().EnterHall();
        var list = client.ShowEventRanking(ranks);
        list.ScrollToBottom();
        client.Host.Run(seconds: 0.5);
        var shown = list.Object.GetAllBelow<EventBracketItem>().Where(head => head.Running).ToArray();
        Assert.Equal(heads, shown.Length);
        Assert.Equal(-list.Content.AnchoredPosition.Y, shown[0].Rect.AnchoredPosition.Y, tolerance: 1);
    }

    [EveryFault("FortressGetHallOfFame")]
    public void A_list_that_fails_comes_with_the_next_click(string command, FaultKind fault)
    {
        client = new PlayedClient().Enter().EnterHall();
        Suffer(command, fault, () => Click("fortressesTab"));
        client.CloseDialogs();
        Click("fortressesTab");
        client.Settle();
        Assert.All(HallPlay.Rows<FortressRank>(), row => Assert.Equal(row.Rank, row.Entry?.Rank));
        Assert.Equal(1, HallPlay.Selected<FortressRank>().Rank);
    }
}
