/*
 * Plays held keys and quick clicks against views that open, close or shift in the meantime, and
 * checks that only the intended thing happened. Most tests bring up a state, send the input
 * through Input or ClickFast, let the game run and then compare screen, dialog or model with what
 * one action should leave. ClickFast keeps to one place on the screen, so later clicks land on
 * whatever has come there since.
 */
using static KestroGames.Varnquist.Stage.ItemPlay;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>One stroke of a key, and one double click, do one thing: what comes up meanwhile does not hear of the rest.</summary>
public class OneStrokeTests : WithClient
{
    [Theory]
    [InlineData("Barkeeper", "rested", ScreenType.Tavern, ScreenType.None)]
    [InlineData("PvPPrefightDialog", "free", ScreenType.Fight, ScreenType.None)]
    [InlineData("Voucher", "empty", ScreenType.InAppPurchase, ScreenType.Dialog)]
    public void What_opens_while_Return_is_held_ignores_its_release(string dialog, string state, ScreenType nextScreen, ScreenType nextDialog)
    {
        client = new PlayedClient();
        States.Show(dialog, state, client);
        client.Host.Run(seconds: 1);
        // Only the voucher dialog needs text before Return has something to send.
        if (dialog == "Voucher") client.Host.Type("NO-SUCH-CODE");
        Input.Press(Key.Return);
        // The key stays down this long so that the next view is already open when the release
        // comes.
        client.Host.Run(seconds: 0.4);
        Input.Release(Key.Return);
        client.Host.Run(seconds: 0.4);
        Assert.Equal((nextScreen, nextDialog), (Screen, Dialog));
        if (nextScreen == ScreenType.Fight) Assert.False(IsShown("okButton"), "the fight was skipped");
    }

    [Fact]
    public void A_double_click_on_a_dialog_that_closes_does_not_reach_what_lies_below()
    {
        client = new PlayedClient();
        States.Show("MineSearchDialog", "ready", client);
        ClickFast(Find("startMiningButton"), times: 2);
        // The harvest must have begun, so the first click did count; no dialog and the same screen
        // show that the second opened nothing beneath.
        Assert.Equal((ScreenType.Fortress, ScreenType.None, true), (Screen, Dialog, Model.Fortresses.Own.IsHarvestingGems));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Quick_clicks_on_something_in_the_backpack_do_not_sell_it(bool portrait)
    {
        client = new PlayedClient(portrait).Collector(equipment: 0).OpenBackpack();
        Item[] before = [.. Packed];
        // Three slots get three clicks each, and a sale would shorten or shift the list of types
        // compared below.
        for (int number = 1; number <= 3; number++) ClickFast(SlotAt(DragDropArea.Backpack, number).Object, times: 3);
        Assert.Equal(before.Select(item => item.Type), Packed.Select(item => item.Type));
    }

    /// <summary>Of quick clicks only the second is lost: whoever goes on wants more.</summary>
    [Theory]
    [InlineData(2, 1)]
    [InlineData(6, 5)]
    public void A_double_click_on_new_wares_pays_for_them_once(int clicks, int paid)
    {
        client = new PlayedClient().Enter(level: 20);
        // Enough for the larger case, in which six clicks pay five mushrooms.
        client.Bless("mushrooms", 10);
        Visit(NavigationSection.WeaponShop);
        // Read after the shop has opened, so that the difference comes from the clicks alone: two
        // clicks cost 1, since the second is dropped.
        long mushrooms = Model.Ressources.Mushrooms;
        ClickFast(Find("newGoodsButton"), clicks);
        Assert.Equal(mushrooms - paid, Model.Ressources.Mushrooms);
    }

    [Fact]
    public void A_double_click_takes_back_one_invitation_and_not_what_moves_up_into_its_row()
    {
        client = new PlayedClient();
        States.Show("GuildMemberList", "managed by its leader", client);
        long kept = Kept();
        // At least two entries are needed, or nothing could move up into the row of the one taken
        // back.
        Assert.True(kept > 1);
        ClickFast(GuildPlay.All<KestroButton>("removeButton").First().Object, times: 2);
        Assert.Equal(kept - 1, Kept());

        // Invitees and open join slots are added up because either kind of row can be the one
        // removed.
        static long Kept() => Model.Guilds.Own!.Invitees + Model.Guilds.Own.JoinSlotCount;
    }

    /// <summary>"All right" comes up where "Skip" was.</summary>
    [Fact]
    public void A_double_click_on_skip_leaves_the_result_to_be_read()
    {
        client = new PlayedClient(portrait: true);
        States.Show("Fight", "from the start", client);
        ClickFast(Find("skipBattleButton"), times: 2);
        Assert.True(Screen == ScreenType.Fight && IsShown("okButton"));
    }

    /// <summary>Return attacks whom the sheet shows, and not whom it shows by the time the key comes up.</summary>
    [Fact]
    public void Arrows_go_on_through_a_list_while_the_sheets_beside_it_come_late()
    {
        const int strokes = 5;
        client = new PlayedClient().Enter(level: 60).CloseDialogs().EnterHall(rank: 800);
        long first = HallPlay.Selected<HeroRank>().Rank;
        // Answers are slowed so that the strokes outrun the sheets they ask for.
        client.World.Control.Slowness = () => 120;
        for (int i = 0; i < strokes; i++) Stroke(Key.Down);
        client.Settle();
        // Each stroke has to count although its sheet is not there yet: from rank r, five strokes
        // lead to r + 5.
        Assert.Equal(first + strokes, HallPlay.Selected<HeroRank>().Rank);

        Stroke(Key.Down);
        // Return follows Down within 0.05 seconds, before the sheet can have caught up with the
        // selection, and must then open no dialog.
        Stroke(Key.Return);
        client.Settle();
        Assert.Equal(ScreenType.None, Dialog);

        void Stroke(Key key)
        {
            Input.Press(key);
            client.Host.Run(seconds: 0.1);
            Input.Release(key);
            client.Host.Run(seconds: 0.05);
        }
    }

    void ClickFast(SceneObject target, int times)
    {
        // Reckoned once, before the first click, so that the target may vanish or move without the
        // later clicks following it.
        var place = target.Rect.ToScreen(target.Rect.Rect.Center);
        Pointer.Move(place);
        for (int i = 0; i < times; i++)
        {
            Pointer.Press(place);
            Pointer.Release(place);
            // The game runs between clicks, so the first can take effect before the second
            // arrives.
            client.Host.Run(seconds: 0.15);
        }
        client.Settle();
    }
}
