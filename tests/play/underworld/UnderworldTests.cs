/*
 * Plays the underworld through the client against a practice world: buildings, units and buttons
 * are chosen on the screen, and the outcome is read from the model through Own and Purse. Each
 * test first assigns client, since the later steps act on the game that it runs. Several values
 * are mostly compared as one tuple, so a failure shows them side by side. The last test takes
 * orders through the kinds of fault and compares a snapshot of the state before with one after.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.UnderworldModel.UnderworldBuildingType;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Pressing souls, luring heroes and riding the time machine.</summary>
public class UnderworldTests : WithClient
{
    static Underworld Own => Model.Underworld;
    static Resources Purse => Model.Ressources;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_extractor_costs_only_gold_and_its_souls_pay_for_goblins(bool portrait)
    {
        client = new PlayedClient(portrait).AtUnderworld(0).Use(GoblinPit);
        Assert.Equal(("You cannot pay for that yet.", false), (TextOf("hindranceText"), IsShown("buildButton")));
        EscapeDialogs();
        client.Use(SoulExtractor).Choose("buildButton").Wait(200);
        client.Host.Until(() => Own.HasBuilding(SoulExtractor), what: "the extractor");
        client.Wait(3 * 3600);
        client.Use(SoulExtractor).Use(GoblinPit).Choose("buildButton").Use(GoblinPit).Choose("finishButton", "finishButton");
        // Read before the upgrade, because the expected text counts from it: a goblin of level 10
        // must then show 14.
        int level = Own.GetUnit(UnderworldUnitType.Goblin)!.Level;
        client.Inspect(UnderworldUnitType.Goblin).Choose("upgradeButton");
        Assert.Equal(($"{level + 4}", false), (TextOf("levelText"), CanClick("upgradeButton")));
    }

    [Theory]
    [InlineData(3)]
    [InlineData(15)]
    public void Heroes_are_offered_until_the_gate_has_had_its_fill_and_most_of_them_lose(int buildings)
    {
        client = new PlayedClient().AtUnderworld(buildings).Choose("lureButton");
        // The lure button is pressed only once, before the loop. Each later prefight dialog has to
        // come up by itself when the fight before it has been skipped.
        for (int lure = 0; lure < Own.HeroesLuredMax; lure++)
        {
            client.Await(ScreenType.PvPPrefightDialog).Choose("okButton");
            SkipFight();
        }
        client.Await(ScreenType.Underworld).Settle();
        Assert.Equal((ScreenType.None, false), (Dialog, CanClick("lureButton")));
        // Souls divided by the souls of one kill give the number of heroes beaten. The lower bound
        // is a strict majority: of 5 heroes, 5 / 2 + 1 asks for at least 3.
        Assert.InRange(Purse.Souls / Own.SoulsPerKilledHero, Own.HeroesLuredMax / 2 + 1, Own.HeroesLuredMax);
    }

    [Fact]
    public void Unused_thirst_is_ridden_off_as_quests_and_the_dialog_comes_back()
    {
        client = new PlayedClient().AtUnderworld(6, days: 3).Use(TimeMachine);
        Assert.Equal((72, true), (Own.AdventureTimeInStore, IsShown("noMountWarningText")));
        long coins = Purse.Coins;
        client.Host.Press(Key.Return);
        Await(ScreenType.Fight);
        // The reward must not show in the purse while the fight is still running. Only after it
        // has been skipped may the coins rise, and the stored time falls from 72 to 66.
        Assert.Equal(coins, Purse.Coins);
        SkipFight();
        Await(ScreenType.UnderworldBuildingInfoDialog);
        Assert.Equal((66, true), (Own.AdventureTimeInStore, Purse.Coins > coins));
    }

    [Fact]
    public void A_third_click_does_not_fill_the_time_machine_again()
    {
        client = new PlayedClient().AtUnderworld(6).Use(TimeMachine).Choose("fillTimeMachineButton");
        long mushrooms = Purse.Mushrooms;
        Find("slider").Get<Slider>()!.Value = 4;
        client.World.Control.Fail("UnderworldLoadTimeMachine", FaultKind.Late, 2000);
        // The clicks follow each other while the answer is held back. One order takes two clicks,
        // so four clicks could send two, and 8 mushrooms instead of 4 would be gone.
        for (int click = 0; click < 4; click++) client.Host.Click(Find("fillButton"));
        client.Settle().Choose("closeButton").Await(ScreenType.UnderworldBuildingInfoDialog);
        Assert.Equal((4, mushrooms - 4), (Own.TimeMachineMushrooms, Purse.Mushrooms));
    }

    [Theory]
    [EveryFault("UnderworldBuildStart", "UnderworldBuildStop", "UnderworldBuildFinished", "UnderworldGather", "UnderworldUpgradeUnit",
        "UnderworldLoadTimeMachine", "UnderworldAttack")]
    public void An_order_that_goes_wrong_leaves_the_screen_usable_and_true(string command, FaultKind fault)
    {
        client = new PlayedClient().AtUnderworld(6, souls: 300_000, days: 1);
        // Stopping and finishing need a building under way. It is started by a direct request
        // before the fault is set, so the fault meets only the order under test.
        if (command is "UnderworldBuildStop" or "UnderworldBuildFinished") client.Do(new UnderworldBuildStartRequest(HeartOfDarkness));
        (UnderworldBuildingType Building, string[] Buttons) order = command switch
        {
            "UnderworldBuildStart" => (HeartOfDarkness, ["buildButton"]),
            "UnderworldBuildStop" => (HeartOfDarkness, ["cancelButton", "okButton"]),
            "UnderworldBuildFinished" => (HeartOfDarkness, ["finishButton", "finishButton"]),
            "UnderworldGather" => (TimeMachine, ["collectTimeMachineButton"]),
            "UnderworldLoadTimeMachine" => (TimeMachine, ["fillTimeMachineButton", "fillButton", "fillButton"]),
            "UnderworldUpgradeUnit" => (None, ["guardBars", "upgradeButton"]),
            _ => (None, ["lureButton", "okButton"]),
        };
        if (order.Building != None) client.Use(order.Building);
        // Everything up to the last button is pressed without a fault, and the snapshot is taken
        // after that, so a difference can come only from the last click and what follows it.
        client.Choose(order.Buttons[..^1]);
        var before = State();

        Suffer(command, fault, () => client.Host.Click(Find(order.Buttons[^1])));
        if (Screen == ScreenType.Fight) SkipFight();
        // The poll fetches what the world holds, which the client cannot know yet when the answer
        // was lost.
        client.Settle().Do(new PollRequest());
        // After Lost and Late the world has carried the order out and only its answer suffered, so
        // the state must differ. After the other faults all four numbers must be as before.
        Assert.Equal(fault is FaultKind.Lost or FaultKind.Late, State() != before);

        static (long, long, long, long) State() => (Purse.Souls, Purse.Mushrooms, Own.BattlesToday, Own.AdventureTimeInStore);
    }
}
