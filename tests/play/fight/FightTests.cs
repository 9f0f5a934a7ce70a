/*
 * Plays prepared fights in an offscreen client and checks what the fight screen shows, from the
 * first round to the way out. Start puts a named example state on the screen; the test then moves
 * time on by frames, seconds or a condition and reads lives and texts through Screen and Find,
 * which look at the screen that is current at that moment. Watch turns a whole run into a list
 * that can be compared with lives. Once the fight has been left, Screen must not be used, since
 * its cast to FightScreen would fail.
 */
using KestroGames.PracticeWorld;
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The same fight of eight rounds each time: a hit, a block, a critical hit, a hit taken, a miss, and so on to the end.</summary>
public class FightTests : Fresh
{
    /// <summary>
    /// Each entry is "round: player's life, enemy's life", written down when one of the three
    /// changes. The step from "2: 2600 2277" to "2: 2600 1151" is the critical hit, 1126 points; a
    /// blocked or missed round changes only the number in front.
    /// </summary>
    static readonly string[] lives = ["0: 2600 2710", "0: 2600 2277", "1: 2600 2277", "2: 2600 2277", "2: 2600 1151", "3: 2600 1151",
        "3: 2300 1151", "4: 2300 1151", "5: 2300 1151", "5: 1700 1151",
        "6: 1700 1151", "6: 1700 700", "7: 1700 700", "7: 1700 0"];

    static FightScreen Screen => (FightScreen)ScreenManager.Instance!.CurrentScreen!;
    static SceneObject Find(string name) => Screen.Object.Find(name)!;
    static string Text(string name) => Find(name).Get<RichText>()!.PlainText;

    static PlayedClient Start(string state = "from the start", bool portrait = false)
    {
        var client = new PlayedClient(portrait);
        Assert.True(States.Show("Fight", state, client));
        return client;
    }

    /// <summary>Round by round, where the life bars of both sides lead.</summary>
    static List<string> Watch(PlayedClient client, out int frames)
    {
        List<string> seen = [];
        // The cap of 2000 frames ends a fight that hangs, and the frame counts then fail the test.
        // The sample is taken before the frame, so what changes in the very frame that brings
        // okContainer is not in the list.
        for (frames = 0; !Find("okContainer").Active && frames < 2000; frames++)
        {
            string now = $"{Screen.CurrentRoundIdx}: {Screen.PlayerTargetLife} {Screen.EnemyTargetLife}";
            if (seen.LastOrDefault() != now) seen.Add(now);
            client.Host.Frame();
        }
        return seen;
    }

    [Fact]
    public void Every_speed_tells_the_same_story()
    {
        using var client = Start();
        Assert.Equal(lives, Watch(client, out int slow));
        Assert.InRange(slow, 250, 400);

        Assert.True(States.Show("Fight", "again, at full speed", client));
        Assert.Equal(lives, Watch(client, out int fast));
        // Integer division sets the limits: 300 slow frames allow 75 to 150 fast ones.
        Assert.InRange(fast, slow / 4, slow / 2);
        client.Host.Run(seconds: 1);
        // The right panel is the enemy's: 0 left of the 2710 he began with, as in the last and
        // first entries of lives.
        Assert.Equal(("0 / 2,710", "Won"), (Find("rightPanel").Find("lifeText")!.Get<RichText>()!.PlainText, Text("resultText")));
    }

    [Fact]
    public void A_rage_that_lasts_to_the_last_blow_does_not_stay_over_the_result()
    {
        using var client = Start("everything at once");
        // Seeing the overlay first matters: without it the last check would also pass for a fight
        // in which no rage came up.
        client.Host.Until(() => Find("berserkOverlay").Active, what: "the rage");
        client.Host.Until(() => Find("okContainer").Active, seconds: 60, what: "the result");
        client.Host.Run(seconds: 1);
        Assert.False(Find("berserkOverlay").Active);
    }

    [Fact]
    public void The_result_names_each_gain_in_the_right_number()
    {
        using var client = Start("won");
        client.Host.Run(seconds: 1);
        Assert.Equal(["1,210 experience", "1 mushroom", "12.40 gold"], Find("facts").Rect.Children.Where(fact => fact.Object.Active).Select(Words));

        static string Words(RectTransform fact) =>
            $"{fact.Object.Find("valueText")!.Get<RichText>()!.PlainText} {fact.Object.Find("labelText")!.Get<RichText>()!.PlainText}";
    }

    [Fact]
    public void A_skip_in_the_middle_of_a_blow_leads_to_the_same_end()
    {
        using var client = Start();
        // Round 2 holds the critical hit, and the visible hit image shows that the blow is still
        // under way when the skip comes.
        client.Host.Until(() => Screen.CurrentRoundIdx == 2 && IsHitSeen, what: "a critical hit");
        client.Host.Click("skipBattleButton");
        client.Host.Run(seconds: 1);
        Assert.Equal(("7: 1700 0", true, false),
            ($"{Screen.CurrentRoundIdx}: {Screen.PlayerTargetLife} {Screen.EnemyTargetLife}", Find("okContainer").Active, IsHitSeen));
        client.Host.Run(seconds: 2);
        client.Host.Click("okButton");
        client.Host.Until(() => ScreenManager.Instance!.CurrentScreenType != ScreenType.Fight, what: "the way back");
    }

    /// <summary>The right fighter's: his comes first.</summary>
    static bool IsHitSeen => Find("fronts").Find("hitImage")!.Get<Image>()!.Color.A > 0;

    /// <summary>What cannot be shown is passed over; the result is there all the same.</summary>
    [Fact]
    public void A_broken_fight_does_not_stop_the_battle()
    {
        using var client = Start("a broken fight in the middle");
        client.Host.Until(() => Find("okContainer").Active, seconds: 60, what: "the result");
        Assert.Equal((2, "Won"), (Screen.CurrentFightIdx, Text("resultText")));
    }

    /// <summary>The answer of a fight may lack the battle.</summary>
    [Theory]
    [InlineData(null, ScreenType.Arena)]
    [InlineData("PlayerArenaEnemy", ScreenType.Town)]
    public void A_fight_without_a_battle_leads_on_as_if_it_had_been_seen(string? refused, ScreenType next)
    {
        using var client = new PlayedClient().Enter();
        // Leaves the command without a battle to show. With no fault the arena comes next; if the
        // request for the opponents is refused, the town does.
        PlayedClient.Model.Battles.ResetModel();
        if (refused != null) client.World.Control.Fail(refused, FaultKind.Refused, text: "server full");
        new OpenFightScreenCommand(FightType.PVP, FightOrigin.None).Execute();
        client.Host.Until(() => ScreenManager.Instance!.CurrentScreen is { Visible: true, Type: var type } && type == next, seconds: 10, what: $"{next}");
        Assert.False(ScreenManager.Instance!.IsLoading);
    }

    [Fact]
    public void Every_special_plays_to_its_end()
    {
        List<string> complaints = [];
        // Subscribed before the client exists, so errors during its start count as well. Messages
        // with "404" are left out.
        Log.Written += (level, text) =>
        {
            if (level == LogLevel.Error && !text.Contains("404")) complaints.Add(text);
        };
        using var client = new PlayedClient(portrait: true);
        foreach (string state in new[]
        {
            "battle mage", "counterspell", "berserker", "eagle", "song", "minion", "minion blocks", "ray", "healing block", "revival", "catapult"
        })
        {
            Assert.True(States.Show("Fight", state, client));
            client.Host.Until(() => Find("okContainer").Active, seconds: 40, what: $"the end of \"{state}\"");
        }
        Assert.Equal([], complaints);
    }

    /// <summary>The button is locked after the first click, and so are the keys.</summary>
    [Theory]
    [InlineData(Key.Return, Key.Return)]
    [InlineData(Key.Return, Key.Escape)]
    [InlineData(Key.Escape, Key.Escape)]
    public void Two_keys_leave_a_fight_only_once(Key first, Key second)
    {
        using var client = Start("won");
        // The poll sent on leaving is answered late, so the second key comes while the first is
        // still being dealt with.
        client.World.Control.Fail("Poll", FaultKind.Late, number: 2000);
        client.Host.Press(first);
        client.Host.Press(second);
        Assert.Single(ARequest.Requests, request => request is PollRequest);
    }

    /// <summary>What a real duel brought is held back until it has been seen.</summary>
    [Fact]
    public void A_duel_keeps_its_outcome_to_itself_until_the_end()
    {
        using var client = new PlayedClient().Enter(Class.Paladin);
        var model = PlayedClient.Model;
        client.Do(new PlayerArenaEnemyRequest());
        client.Do(new PlayerLookAtRequest(model.Arena.Enemies[0].ToString(CultureInfo.InvariantCulture)));
        long honor = model.Players.Own.Honor;
        new FightPlayerCommand(model.Players.CurrentPlayer, SkipFlag.None,
            new OpenFightScreenCommand(FightType.PVP, FightOrigin.None) { UserTriggered = true }).Execute();
        client.Host.Until(() => ScreenManager.Instance!.CurrentScreen is FightScreen { Visible: true }, what: "the fight");

        client.Host.Run(seconds: 3);
        // The battle has been fetched by now, yet three seconds into the show the honor must still
        // be the old one.
        Assert.Equal(honor, model.Players.Own.Honor);
        client.Host.Until(() => Find("okContainer").Active, seconds: 200, what: "the result");
        var battle = model.Battles.CurrentBattle!;
        // The duel may go either way, so the expected text and honor come from the battle itself
        // and not from fixed values.
        Assert.Equal((honor + battle.Honor, battle.Won ? "Won" : "Lost"), (model.Players.Own.Honor, Text("resultText")));
        // Rounds count from 0, so the last one is RoundAmount - 1; its left side is the player's
        // and its right side the enemy's.
        var last = battle.LastFight!.GetRound(battle.LastFight.RoundAmount - 1)!;
        Assert.Equal((last.LeftState.Life, last.RightState.Life), (Screen.PlayerTargetLife, Screen.EnemyTargetLife));
        Assert.Empty(model.PostponedResponses.Responses);
    }
}
