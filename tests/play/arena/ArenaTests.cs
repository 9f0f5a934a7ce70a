/*
 * Plays arena duels from choosing an opponent to the return, including what they cost, what they
 * unlock and what happens when answers fail or come late. The usual path is to visit the arena,
 * click an opponent, confirm in the prefight dialog, and skip or watch the fight. Faults are armed
 * on the practice world just before the step that sends the command, so that earlier traffic does
 * not use them up. Results are read from the shared Model and from the screen.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>From the town into the arena, and out of it with or without teeth.</summary>
public class ArenaTests : WithClient
{
    /// <summary>
    /// Searched anew at each read, so a comparison after a duel sees the opponents on show at that
    /// moment.
    /// </summary>
    static OpponentComponent[] Opponents => [.. Main.Root.GetAllBelow<OpponentComponent>()];

    /// <summary>
    /// Counts opponents from 0 and returns once the prefight dialog is open, so the caller can
    /// press its buttons at once.
    /// </summary>
    void Challenge(int number)
    {
        client.Host.Click(Opponents[number].Object);
        Await(ScreenType.PvPPrefightDialog);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_duel_leads_back_to_other_opponents_and_the_next_one_costs_a_mushroom(bool portrait)
    {
        client = new PlayedClient(portrait).Enter().Visit(NavigationSection.Arena);
        long[] offered = Model.Arena.Enemies;
        Assert.Equal(offered, Opponents.Select(opponent => opponent.Enemy!.ID));
        Challenge(2);
        Click("okButton");
        Await(ScreenType.Fight);
        Assert.Equal(0, Model.Arena.XPPvPFightsToday); // nothing is told before the fight has been seen
        SkipFight();
        Await(ScreenType.Arena);
        // The first duel uses up the free try, which is why the next one below must take exactly
        // one mushroom.
        Assert.Equal((1, false), (Model.Arena.XPPvPFightsToday, Model.Arena.HasFreeTry));
        Assert.NotEqual(offered, Opponents.Select(opponent => opponent.Enemy!.ID));

        long mushrooms = Model.Ressources.Mushrooms;
        Challenge(0);
        Click("okButton");
        SkipFight();
        Await(ScreenType.Arena);
        Assert.Equal(mushrooms - 1, Model.Ressources.Mushrooms);
    }

    /// <summary>The training camp opens with the experience of a duel, or just before.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_a_duel_opens_is_celebrated_after_it(bool isOvertakenByPoll)
    {
        const int LateMilliseconds = 3000;
        client = new PlayedClient().Enter().Visit(NavigationSection.Arena);
        Challenge(0);
        // The level is granted while the dialog is open, so its news can reach the client only
        // with the duel's answer or with a poll.
        client.World.Control.Bless("level", Restrictions.DungeonsUnlockLevel);
        // Holding the duel's answer back for 3000 ms lets the poll sent after it arrive first,
        // with the new level in it.
        if (isOvertakenByPoll) client.World.Control.Fail("PlayerArenaFight", FaultKind.Late, LateMilliseconds);
        Click("okButton");
        if (isOvertakenByPoll) client.Do(new PollRequest());
        Await(ScreenType.Fight);
        // The level is known by now, but no dialog may cover the fight; the celebration waits
        // until the fight has been skipped.
        Assert.Equal(ScreenType.None, Dialog);
        SkipFight();
        Await(ScreenType.LevelUp);
        Click("continueButton");
        Features.Open(NavigationSection.Town);
        Await(ScreenType.FeatureUnlock);
    }

    [Theory]
    [EveryFault("PlayerArenaFight")]
    public void A_duel_that_fails_can_be_asked_for_again(string command, FaultKind fault)
    {
        // Won or lost, one duel brings this hero no level to celebrate.
        client = new PlayedClient().Enter(level: 20).Visit(NavigationSection.Arena);
        Challenge(1);
        Suffer(command, fault, () => Click("okButton"));
        // Only the late answer still leads into a fight, which must be ended before the hero can
        // be sent into another.
        if (fault == FaultKind.Late) SkipFight();
        // Some faults leave the dialog open and others end without it; the opponent is clicked
        // again only in the second case.
        if (Dialog == ScreenType.None) Challenge(1);
        Assert.True(CanClick("okButton"));
        Click("okButton");
        Await(ScreenType.Fight);
    }

    [Fact]
    public void Waiting_makes_the_fight_free_while_the_question_is_open()
    {
        client = new PlayedClient().Enter();
        // Adding the negative of what is owned brings the mushrooms to exactly zero, so only a
        // free fight can enable the button.
        client.Bless("mushrooms", -Model.Ressources.Mushrooms);
        Model.Arena.PvPNextFreeFight = (long)Model.Server.EstimatedServerTime + 60;
        Visit(NavigationSection.Arena);
        // Set once more after the visit, so that the full 60 seconds lie ahead when the dialog
        // opens, whatever time the visit took.
        Model.Arena.PvPNextFreeFight = (long)Model.Server.EstimatedServerTime + 60;
        Challenge(0);
        Assert.False(CanClick("okButton"));
        // One second more than the 60 that were set; the second of running afterwards lets the
        // open dialog take notice.
        client.Wait(61);
        client.Host.Run(seconds: 1);
        Assert.True(CanClick("okButton"));
    }

    /// <summary>The guild has fought as well: whether the player wants to see it or not, the answer comes in the midst of his duel.</summary>
    [Theory]
    [InlineData("cancelButton", "GroupGetBattle")]
    [InlineData("okButton", "PlayerCombatLogView")]
    public void A_duel_is_watched_to_its_end_though_another_fight_arrives(string button, string command)
    {
        const int LateMilliseconds = 5000;
        client = new PlayedClient().EnterGuild(GuildRankType.Leader);
        client.Bless("guildattacked");
        client.Bless("guildfight");
        Features.Open(NavigationSection.Town);
        // Escapes one dialog after another until either the plain question about the guild's fight
        // or nothing is left.
        for (client.Settle(); Dialog is not (ScreenType.Dialog or ScreenType.None); client.Settle()) client.Host.Press(Key.Escape);
        client.World.Control.Fail(command, FaultKind.Late, LateMilliseconds);
        client.Host.Click(button);
        Features.Open(NavigationSection.Arena);
        // The arena counts as ready only when its first place holds an enemy; a click before that
        // would open no duel.
        client.Host.Until(() => Screen == ScreenType.Arena && Opponents is [{ Enemy: { } }, ..], what: "the arena");
        client.Host.Click(Opponents[0].Object);
        client.Host.Until(() => Dialog == ScreenType.PvPPrefightDialog && CanClick("okButton"), what: "the opponent");
        client.Host.Click("okButton");
        client.Host.Until(() => OnTop is FightScreen { Visible: true }, what: "the duel");
        // The other fight must still be unanswered here, or it would not arrive in the midst of
        // the duel.
        Assert.True(ARequest.IsRequestInProgress(command));
        // The duel is not skipped but plays to its end, hence the long limit of 200 seconds.
        client.Host.Until(() => IsShown("okButton"), seconds: 200, what: "the result");
        Click("okButton");
        Await(ScreenType.Arena);
    }

    /// <summary>Upright, a video stands in for the mushroom. The news that it was watched comes late.</summary>
    [Fact]
    public void A_video_pays_for_a_duel_with_the_opponent_for_whom_the_player_says_so()
    {
        const int LateMilliseconds = 5000;
        client = new PlayedClient(portrait: true);
        Model.TV.HasUserPermission = true;
        client.Enter(level: 20).WithFilms().Visit(NavigationSection.Arena);
        // Uses up the free duel by a direct request, so that the following one has to be paid for.
        client.Do(new PlayerArenaFightRequest(Opponents[0].Enemy!.Name, SkipFlag.None));
        Visit(NavigationSection.Arena);
        long mushrooms = Model.Ressources.Mushrooms;
        Challenge(0);
        client.World.Control.Fail(Partners.FilmWatched, FaultKind.Late, LateMilliseconds);
        client.Press("skipArenaVideoButton");
        // The fault stops being pending once the report of the watched film has met it; from then
        // on the news is 5000 ms away.
        client.Host.Until(() => !client.World.Control.WillFail(Partners.FilmWatched), what: "the end of the video");
        EscapeDialogs();
        Challenge(1);
        string name = Opponents[1].Enemy!.Name;
        // Ten seconds outlast the delay of five, so the news comes while the second opponent's
        // dialog is open. It must not start a fight by itself.
        client.Host.Run(seconds: 10);
        Assert.Equal(ScreenType.PvPPrefightDialog, Dialog);
        Click("skipArenaVideoButton");
        Await(ScreenType.Fight);
        // The fight is against the second opponent, not the one for whom the video was started,
        // and no mushroom was taken.
        Assert.Equal((name, mushrooms), (Model.Battles.CurrentBattle!.GetFight(0)!.RightCombatant!.Name, Model.Ressources.Mushrooms));
    }

    /// <summary>Beside his name, the same line challenges him.</summary>
    [Fact]
    public void The_name_of_an_opponent_leads_to_the_hall_of_fame()
    {
        client = new PlayedClient().Enter(level: 20).Visit(NavigationSection.Arena);
        var name = Opponents[1].Object.Find("nameText")!.Get<RichText>()!;
        client.ClickLink(name, "showplayer");
        Await(ScreenType.HallOfFame);
        Visit(NavigationSection.Arena);
        // The text found before leaving is used again after the return, this time clicked at the
        // centre of its rectangle, away from the link.
        client.ClickAt(name.Rect.ToScreen(name.Rect.Rect.Center));
        Assert.Equal(ScreenType.PvPPrefightDialog, Dialog);
    }

    /// <summary>Of whom nothing can be learnt, his place stays empty.</summary>
    [Fact]
    public void The_arena_opens_even_if_nobody_came()
    {
        client = new PlayedClient().Enter();
        // Refuses up to 99 look-ups, so that each place stays empty and not just the first.
        client.World.Control.Fail("PlayerLookAt", FaultKind.Refused, text: "player not found", times: 99);
        Visit(NavigationSection.Arena);
        Assert.All(Opponents, opponent => Assert.Null(opponent.Enemy));
        client.Click(Opponents[1].Object);
        Assert.Equal(ScreenType.None, Dialog);
    }
}
