/*
 * Plays the fortress through its own buttons and checks the purse, the buildings and the dialogs
 * after the orders. A test opens the fortress with AtFortress, clicks with Use and Choose, lets
 * game time pass with Wait, and then reads Own and Purse, which show the client's model and so lag
 * behind the world until an answer has come. That is why several tests wait with Until or send a
 * poll before they compare. Order maps a command to the clicks that send it, and the two tests of
 * failing orders share it.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.FortressModel.BuildingType;
using static KestroGames.Varnquist.Stage.FortressPlay;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Building, gathering, training, raiding and digging on the player's own hill.</summary>
public class FortressTests : WithClient
{
    /// <summary>
    /// In seconds, as Wait takes them.
    /// </summary>
    const int Hour = 3600;

    static OwnFortress Own => Model.Fortresses.Own;
    static Resources Purse => Model.Ressources;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_empty_hill_is_built_on_by_paying_or_waiting_and_the_hut_fills_the_store(bool portrait)
    {
        client = new PlayedClient(portrait).AtFortress(0, level: 25);
        long coins = Purse.Coins;
        long mushrooms = Purse.Mushrooms;
        client.Use(Quarry);
        Assert.Equal(("The Fortress has to reach level 1 first.", false), (TextOf("hindranceText"), IsShown("buildButton")));
        EscapeDialogs();

        // The first visit starts the building, the second gives it up and confirms; the whole
        // price in coins has to come back.
        client.Use(Fortress).Choose("buildButton").Use(Fortress).Choose("cancelButton", "okButton");
        Assert.Equal((None, coins), (Own.BuildIndex, Purse.Coins));
        // The first click on finishButton only asks: the mushroom is not spent until the second.
        client.Use(Fortress).Choose("buildButton").Use(Fortress).Choose("finishButton");
        Assert.Equal(mushrooms, Purse.Mushrooms);
        client.Choose("finishButton");
        Assert.Equal((1, mushrooms - 1), (Building(Fortress).Level, Purse.Mushrooms));

        client.Use(WoodCuttersHut).Choose("buildButton").Use(WoodCuttersHut).Wait(600);
        client.Host.Until(() => Building(WoodCuttersHut).Level == 1, what: "the hut");
        // Once the hut stands, the button still open from before has nothing left to pay for. The
        // last check of this test shows that it took no mushroom.
        client.Choose("finishButton");
        Assert.Equal(ScreenType.None, Dialog);
        client.Wait(2 * Hour);
        client.Use(WoodCuttersHut);
        // Two hours bring 120 wood each; the margin of 2 leaves room for a little extra time.
        Assert.InRange(Purse.Wood, 240, 242);

        client.Wait(12 * Hour);
        client.CloseDialogs().Use(WoodCuttersHut).Use(WoodCuttersHut);
        Assert.Equal((Own.WoodMax, ScreenType.FortressBuildingInfoDialog, mushrooms - 1), (Purse.Wood, Dialog, Purse.Mushrooms));
    }

    [Fact]
    public void Recruits_come_one_by_one_or_at_once_and_the_smithy_improves_them_up_to_its_level()
    {
        client = new PlayedClient().AtFortress(1, wood: 600).Choose("attackButton");
        Assert.Equal(ScreenType.Dialog, Dialog);
        client.Choose("okButton").Click(Bar(UnitType.Soldier).Object);
        client.Choose("trainButton").Wait(610);
        client.Host.Until(() => Own.Soldiers == 1, what: "the first soldier");
        // Three recruits were ordered, so one has come and two are left; the soldiers' bar is
        // locked meanwhile.
        Assert.Equal((2, false), (Own.SoldiersInQueue, Bar(UnitType.Soldier).Interactable));

        client.Click(Bar(UnitType.Archer).Object);
        client.Choose("skipButton");
        Assert.Equal((2, 1), ((int)Own.Archers, (int)Purse.HourGlassCount));

        client.Use(Smithy).Choose("smithyButton", "upgradeButtons");
        Assert.Equal((30, false), (Own.GetUnitLevel(UnitType.Soldier), CanClick("upgradeButtons")));
    }

    [Fact]
    public void An_attack_with_soldiers_to_spare_brings_a_quarter_of_the_store_and_the_second_other_opponent_costs_gold()
    {
        client = new PlayedClient().AtFortress(4).Scout(soldiers: 99, sent: 0);
        long first = Own.NextEnemyID;
        long coins = Purse.Coins;
        client.Choose("changeOpponentButton");
        Assert.Equal((true, coins), (Own.NextEnemyID != first, Purse.Coins));
        client.Choose("changeOpponentButton");
        // The first change was free, this one has its price. No soldier is chosen yet, so the
        // attack is still barred.
        Assert.Equal((coins - Model.RerollTimes.FortressRerollPrice, false), (Purse.Coins, CanClick("attackButton")));

        Assert.True(Model.Fortresses.TryGetFortress(new(Own.NextEnemyID, ""), out var theirs));
        // Has to be read before the attack. Whole numbers are divided, so 4003 wood would make
        // 1000.
        long loot = theirs!.Wood / 4;
        long honor = Own.Honor;
        Find("soldierSlider").Get<Slider>()!.Value = 99;
        client.Host.Press(Key.Return);
        SkipFight();
        Await(ScreenType.Fortress);
        // Loot may end up in the store or in the secret depot, so the two are added; the sum
        // equals the loot only because both start empty.
        Assert.Equal((loot, true), (Purse.Wood + Purse.SecretWood, Own.Honor > honor));
    }

    [Fact]
    public void A_raid_costs_wood_raises_the_shield_and_can_be_paid_back_once()
    {
        client = new PlayedClient().AtFortress(12, wood: 8000);
        // Raids are repeated until one raises the shield; the limit of 50 keeps the loop finite. A
        // quarter of the 8000 wood is then gone, which leaves 6000.
        for (int raids = 0; raids < 50 && Own.ProtectionTimeFullLeft == 0; raids++) client.Bless("fortressraid");
        Assert.Equal((6000, true), (Purse.Wood, IsShown("shieldImage")));

        client.Bless("soldiers", 5);
        CombatLogEntry? raid = null;
        client.OpenInbox(InboxScreenMode.Battles).ClickRow<CombatLogEntry>(entry => entry.FightType == FightType.FortDefend && (raid = entry) != null);
        client.Click("revengeButton");
        client.Await(ScreenType.FortressAttack);
        Assert.StartsWith(raid!.Enemy, TextOf("infoText"));
        client.Choose("plusOneButton", "attackButton");
        SkipFight();
        client.Settle();
        new OpenFortressAttackScreen(raid.ID).Execute();
        Await(ScreenType.Dialog);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_depot_gives_what_the_store_has_room_for(bool portrait)
    {
        client = new PlayedClient(portrait).AtFortress(3, wood: 1200);
        client.Bless("depot", 500);
        client.Use(Treasury).Choose("secretDepot");
        // The store holds 1350 and has 1200, so 150 fit in. With the x dropped, 151 is one too
        // many; maxButton takes the 150 and leaves 350 of 500 in the depot.
        Find("enteredAmountInputField").Get<KestroInputField>()!.Text = "1x51";
        Assert.Equal(("That much does not fit into the store.", false), (TextOf("warningText"), CanClick("collectButton")));
        client.Choose("maxButton", "collectButton");
        EscapeDialogs();
        Assert.Equal((1350, 350, 1350), (Purse.Wood, Purse.SecretWood, ((FortressScreen)OnTop).WoodResourceBar.Amount));
        Assert.Equal(8, Model.Players.Own.OwnInventory.Backpack.Length);
    }

    [Fact]
    public void A_gem_waits_for_room_in_the_backpack_and_a_deep_mine_finds_the_way_down()
    {
        client = new PlayedClient().AtFortress(10);
        var inventory = Model.Players.Own.OwnInventory;
        Search();
        client.Host.Until(() => inventory.Backpack.Any(item => item?.Type == ItemType.Gem), what: "the gem");

        client.Bless("companions");
        Search();
        client.Host.Until(() => !Own.IsHarvestingGems, what: "the heart");
        // The news of the underworld must not cover the fortress at once; it comes as a screen of
        // its own a little later.
        client.Host.Run(seconds: 1);
        Assert.Equal(ScreenType.None, Dialog);
        client.Await(ScreenType.FeatureUnlock).CloseDialogs().Visit(NavigationSection.Fortress);
        client.Choose("underworldButton").Await(ScreenType.Underworld).Visit(NavigationSection.Fortress);

        while (!inventory.InventoryFull) client.Bless("epic");
        Search();
        client.Host.Run(seconds: 2);
        // With a full backpack the finished search stays open, so the gem is kept for later, and
        // no dialog disturbs the player.
        Assert.Equal((true, ScreenType.None), (Own.IsHarvestingGems, Dialog));

        void Search() => client.Use(GemMine).Choose("searchForGemsButton", "startMiningButton").Wait(2 * Hour + 1);
    }

    [Fact]
    public void No_price_overflows_and_only_the_mine_goes_beyond_the_last_level()
    {
        client = new PlayedClient().AtFortress(99, level: 800);
        Assert.Equal([GemMine, GemSearch], Enum.GetValues<BuildingType>().Where(type => !Restrictions.IsMaxedOut(Own, type)));
        // A price that had wrapped round could fall below 1, and one above WoodMax could not be
        // saved up for.
        Assert.InRange(Own.GetFortressPrices(GemMine).Wood, 1, Own.WoodMax);
    }

    [Theory]
    [EveryFault("FortressBuildStart", "FortressBuildStop", "FortressBuildFinished", "FortressGather", "FortressGatherTreasure", "FortressBuildUnitStart",
        "FortressUpgrade", "FortressGroupBonusUpgrade", "FortressGemstoneStart", "FortressGemstoneStop", "FortressGemstoneFinished", "FortressEnemy",
        "FortressAttack")]
    public void An_order_that_goes_wrong_leaves_the_screen_usable_and_true(string command, FaultKind fault)
    {
        client = new PlayedClient().AtFortress(8, wood: 7000);
        client.Bless("depot", 100);
        client.Wait(Hour);
        // Stopping and finishing need something under way, which is set up here before the fault.
        if (command is "FortressBuildStop" or "FortressBuildFinished") client.Do(new FortressBuildStartRequest(Fortress));
        if (command is "FortressGemstoneStop" or "FortressGemstoneFinished") client.Do(new FortressGemstoneStartRequest());
        var (building, buttons) = Order(command);
        if (building != None) client.Use(building);
        else if (command == "FortressBuildUnitStart") client.Click(Bar(UnitType.Mage).Object);
        else if (command != "FortressGather") client.Scout(soldiers: 5, sent: 5);
        // Only the last button sends the command; the ones before it are clicked first so that the
        // state is read right before the order.
        client.Choose(buttons.SkipLast(1).ToArray());
        var before = State();

        // Gathering has no button: a click on the hut itself is the order.
        Suffer(command, fault, () => client.Host.Click(buttons.Length == 0 ? Building(WoodCuttersHut).Object : Find(buttons[^1])));
        if (Screen == ScreenType.Fight) SkipFight();
        client.Settle().Do(new PollRequest());
        // A lost or late answer means the world has carried the order out, so the polled state
        // must differ; after the other faults it must be as before.
        Assert.Equal(fault is FaultKind.Lost or FaultKind.Late, State() != before);

        static (long, long, long, long, long, bool) State() => (Purse.Coins, Purse.Wood, Purse.Mushrooms, Own.Honor, Own.NextEnemyID, Own.IsHarvestingGems);
    }

    /// <summary>The command that fetches it gets lost, too.</summary>
    [Theory]
    [InlineData("FortressBuildStop", "FortressBuildFinished")]
    [InlineData("FortressGemstoneStop", "FortressGemstoneFinished")]
    public void What_is_finished_while_the_player_thinks_of_giving_it_up_is_not_lost(string stop, string finish)
    {
        client = new PlayedClient().AtFortress(5, wood: 7000);
        client.Do(stop == "FortressBuildStop" ? new FortressBuildStartRequest(Fortress) : new FortressGemstoneStartRequest());
        var (building, buttons) = Order(stop);
        client.Use(building).Choose(buttons.SkipLast(1).ToArray());
        client.World.Control.Fail(finish, FaultKind.Unsent);
        client.Wait(2 * Hour + 1);
        // The fault is used up when the client has tried to fetch the result and failed, with the
        // question still open.
        client.Host.Until(() => !client.World.Control.WillFail(finish), what: "the end");
        Click("okButton");
        // Leaving and coming back gives the client another occasion to fetch the result.
        Visit(NavigationSection.Town);
        Visit(NavigationSection.Fortress);
        // The fortress began at level 5, so 6 means the building was finished; a gem does the same
        // for the mine. One condition serves both rows.
        client.Host.Until(() => Own.GetBuildingLevel(Fortress) == 6 || Model.Players.Own.OwnInventory.Backpack.Any(item => item?.Type == ItemType.Gem),
            what: "the building or the gem");
    }

    /// <summary>The building to click, if any, and the buttons that lead from there to a command.</summary>
    static (BuildingType, string[]) Order(string command) => command switch
    {
        "FortressBuildStart" => (Fortress, ["buildButton"]),
        "FortressBuildStop" => (Fortress, ["cancelButton", "okButton"]),
        "FortressBuildFinished" => (Fortress, ["finishButton", "finishButton"]),
        "FortressGatherTreasure" => (Treasury, ["secretDepot", "maxButton", "collectButton"]),
        "FortressUpgrade" => (Smithy, ["smithyButton", "upgradeButtons"]),
        "FortressGroupBonusUpgrade" => (Fortress, ["knigthsButton", "upgradeButton"]),
        "FortressGemstoneStart" => (GemMine, ["searchForGemsButton", "startMiningButton"]),
        "FortressGemstoneStop" => (GemMine, ["cancelMiningButton", "okButton"]),
        "FortressGemstoneFinished" => (GemMine, ["finishMiningButton"]),
        "FortressBuildUnitStart" => (None, ["trainButton"]),
        "FortressEnemy" => (None, ["changeOpponentButton"]),
        "FortressAttack" => (None, ["attackButton"]),
        _ => (None, []),
    };
}
