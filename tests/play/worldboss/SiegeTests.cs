/*
 * Plays the siege with the client, from joining and shifts on the decks to the catapult's shop,
 * the chests, the rankings and the mail. Time, the giant's life and the upgrades are moved by
 * blessings of the practice world, and the results are read from Boss and from the texts on the
 * screen. Buy and IsThere serve the shop tests. The tests with a fault take the preparing steps
 * undisturbed, let only one act suffer, and then compare the client with what the world must hold.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The siege, from the intro to the prizes in the mail.</summary>
public class SiegeTests : WithClient
{
    static WorldBoss Boss => Model.WorldBoss;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_shift_with_a_catapult_earns_the_chests_that_pay_for_its_upgrades(bool portrait)
    {
        client = new PlayedClient(portrait).JoinSiege().RentCatapult();
        Assert.Equal(WorldBoss.MaxBannerAmount - 11, Boss.Banners);
        // Taken before the shift, so that the growth divided by the levels of one kill gives the
        // number of giants beaten in the three hours.
        long giant = Boss.BossLevel;
        client.ReturnToFight().Besiege(hours: 3);
        Assert.InRange((Boss.BossLevel - giant) / WorldBoss.BossLevelsPerKill, 3, 5);
        // Read before the chests are opened, since opening sets the count to 0 and the catalysts
        // are reckoned from it.
        long chests = Boss.ChestsFight;
        long coins = Model.Ressources.Coins;
        Assert.InRange(chests, 12, 30);

        client.Click("fightRewardChestView");
        client.Await(ScreenType.WorldBossFightReward).Host.Run(seconds: 2);
        // Two seconds into the reward dialog the shown coins must still be the old ones; the gold
        // is counted in only when the dialog is confirmed.
        Assert.Equal(coins, Model.Ressources.Coins);
        Click("okButton");
        // Each chest yields five catalysts, so 12 chests must give 60.
        Assert.Equal((5 * chests, 0), (Boss.Catalysts, Boss.ChestsFight));
        Assert.Equal(coins + Boss.Rewards.Single(reward => reward.Type == RewardType.Gold).Amount, Model.Ressources.Coins);

        // With less than five hours left, an offer costs four fifths.
        coins = Model.Ressources.Coins;
        // The reduced price is rounded up to a full hundred: 1230 becomes 12.3, four fifths of
        // that are 9.84, which rounds up to 10 and costs 1000. It is worked out before the
        // purchase, while the offer still stands in its place.
        long gold = (long)Math.Ceiling(Boss.UpgradeOffers[0].BasePrice[0].Amount / 100 * 0.8) * 100;
        client.VisitEngineer();
        Buy("itemBuyBasePriceButton");
        // The purchase also takes one catalyst, besides the gold.
        Assert.Equal((1, coins - gold, 5 * chests - 1), (Boss.CatapultLevel, Model.Ressources.Coins, Boss.Catalysts));
        Assert.Equal("Catapult (1)", ShownText("headerTitleText"));
    }

    [Fact]
    public void Missing_banners_cost_mushrooms_and_a_catapult_rests_when_the_shift_ends()
    {
        client = new PlayedClient().EnterSiege().RentCatapult().ReturnToFight();
        client.Bless("banners", 1);
        long mushrooms = Model.Ressources.Mushrooms;
        client.Click("joinButton");
        Await(ScreenType.WorldBossJoinDialog);
        var slider = Find("slider").Get<KestroSlider>()!;
        slider.Value = 0;
        Assert.False(CanClick("submitButton"));
        slider.Value = 3;
        Click("submitButton");
        // Three banners were wanted and one was there, so the two missing ones cost a mushroom
        // each.
        Assert.Equal((0, mushrooms - 2), (Boss.Banners, Model.Ressources.Mushrooms));

        client.World.Control.Bless("time", 4 * 3600);
        // The join button comes back only when the client has learnt that the shift is over, so
        // the model is read after that.
        client.Host.Until(() => Main.Root.Find("joinButton") is { ActiveInHierarchy: true }, what: "the veil");
        Assert.Equal((5 * 3600, 2), (Boss.CatapultSecondsLeft, Boss.Banners));
    }

    [Fact]
    public void Upgrades_act_only_on_their_level_and_at_their_life_and_the_panel_says_the_same()
    {
        client = new PlayedClient().JoinSiege().RentCatapult().ReturnToFight();
        // The rate without upgrades, by which each later one is divided, so that only the effect
        // of the bonuses is compared.
        long plain = Boss.DamagePerHour;
        client.Bless("giantcatapult", 6);
        HashSet<long> rates = [];
        foreach (string deck in (string[])["topDeck", "middleDeck", "bottomDeck"])
        {
            client.Click(deck);
            // Two close pairs of values, so that an upgrade whose limit lies between the two of a
            // pair shows on one side and not on the other.
            foreach (int life in (int[])[71, 70, 31, 29])
            {
                client.Bless("giantlife", life);
                // Without a bonus this is 1 * 100 / 10000 = 0.01, which the division by 1.01 below
                // cancels. With 4 more chance and 50 more damage it is 5 * 150 / 10000 = 0.075.
                double critical = (1 + Bonus(WbUpgradeEffectType.CriticalChance)) * (100 + Bonus(WbUpgradeEffectType.CriticalDamage)) / 10_000;
                double speed = 600.0 / WorldBoss.GetAttackInterval(Bonus(WbUpgradeEffectType.AttackSpeed));
                Assert.Equal((1 + Bonus(WbUpgradeEffectType.AttackDamage) / 100) * speed * (1 + critical) / 1.01, (double)Boss.DamagePerHour / plain, 0.001);
                rates.Add(Boss.DamagePerHour);
            }
        }
        // If no upgrade ever acted, each comparison above would hold with the same rate. More than
        // two different rates show that the bonuses did come and go.
        Assert.True(rates.Count > 2);

        static float Bonus(WbUpgradeEffectType effect) =>
            Boss.CatapultUpgrades.Where(upgrade => upgrade.Effect == effect && WbUpgrades.IsActive(Boss, upgrade)).Sum(upgrade => upgrade.UpgradeValue);
    }

    [Fact]
    public void A_move_is_told_as_under_way_until_the_new_level_counts_the_player()
    {
        client = new PlayedClient().JoinSiege();
        // Picks a deck on which the player does not stand, since only a real change of place shows
        // the ladder.
        string deck = Boss.TowerLevel == WbTowerLevel.Top ? "middleDeck" : "topDeck";
        var toolTip = Main.Root.Find(deck)!.GetBelow<ToolTip>()!;
        client.Click(deck);
        // The text is asked for anew at each call, so the same tool tip first tells of the way and
        // later of the arrival.
        Assert.Contains("ladder", toolTip.GetText!());
        client.Bless("time", 10);
        Assert.Contains("You fight here", toolTip.GetText!());
    }

    [Fact]
    public void Five_last_steps_sell_the_shop_out_and_destroying_the_catapult_opens_it_again()
    {
        client = new PlayedClient().JoinSiege().RentCatapult();
        client.Bless("giantcatapult", 9);
        client.Bless("mushrooms", 20);
        // Each purchase adds one level, so the 50 in the title is reached only if every slot took
        // its last step.
        for (int slot = 0; slot < WorldBoss.UpgradeSlotsPerCatapult; slot++) Buy("itemBuyMushroomsButton");
        Assert.Equal("Catapult (50)", ShownText("headerTitleText"));
        Assert.True(IsThere("catapultSoldOutState"));

        client.Click("catapultDeleteButton");
        Await(ScreenType.WorldBossDestroyCatapult);
        Click("destroyButton");
        // The first click on the button only asks for confirmation; the level must be untouched
        // until the second.
        Assert.Equal(50, Boss.CatapultLevel);
        Click("destroyButton");
        Assert.Equal((ScreenType.None, true, 0), (Dialog, IsThere("catapultBuyButton"), Boss.CatapultLevel));
    }

    [Fact]
    public void The_third_broken_part_brings_the_next_giant_and_midnight_the_chests_for_it()
    {
        client = new PlayedClient().JoinSiege();
        client.Bless("giant", 50);
        foreach (string deck in (string[])["topDeck", "middleDeck", "bottomDeck"])
        {
            client.Click(deck);
            client.Bless("giantlife", 0);
        }
        // Gives the views a second to change to the pictures of the next giant.
        client.Host.Run(seconds: 1);
        // The last two characters of each picture name are cut off, so only the deck and the
        // number are compared.
        string[] parts = [.. Main.Root.GetAllBelow<WbEnemyLevelView>().Select(view => view.Image.Picture[..^2])];
        Assert.Equal(["boss_top_2", "boss_middle_1", "boss_bottom_1"], parts);
        client.Click("fightsTab");
        Assert.Equal(6, Main.Root.GetAllBelow<FightRankListItem>().First(row => row.Index == 0).Object.GetAllBelow<KestroText>()
            .Count(text => text.Text.HasPrefix(PlayedClient.Name)));

        Assert.Equal(0, Boss.ChestsBossLastHit);
        client.Bless("day");
        client.CloseDialogs().VisitEngineer().CloseDialogs();
        // The chests for the last hit come only with the new day; right after the third part broke
        // the count was still 0.
        Assert.InRange(Boss.ChestsBossLastHit, 3, 12);
        client.ReturnToFight().Await(ScreenType.WorldBossDailyReward);
        Assert.Equal(0, Boss.ChestsBossLastHit);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_end_sends_chests_and_prizes_by_mail_and_the_winner_gets_his_frame(bool portrait)
    {
        client = new PlayedClient(portrait).JoinSiege().Besiege(hours: 2);
        client.Bless("giantchests", 40);
        client.Bless("worldboss", 3);
        client.AwaitSiege(ScreenType.WorldBossEnd).CloseDialogs().Host.Run(seconds: 2);
        var portal = NavigationDataConfigurator.GetNavigationButtonData(NavigationSection.Events);
        Assert.True(portal.ButtonState.HasFlag(NavigationButtonState.EventEnding));
        // Two days at most, with an hour of margin for the time that has already passed.
        Assert.InRange(portal.CurrentEventTimer!.SecondsLeft, 47 * 3600, 48 * 3600);

        var parcels = Model.Messages.PendingRewardsMessageList.OfType<PendingRewardsMessage>().ToArray();
        // Several parcels may bear the same name, so the names are made distinct and sorted before
        // they are compared.
        Assert.Equal(["wb_mail_chests", "wb_mail_international_ranking", "wb_mail_world_ranking"], parcels.Select(parcel => parcel.Name).Distinct().Order());
        // DistinctBy keeps the first of each name, which after the sorting is the parcel with the
        // lowest ID.
        foreach (var parcel in parcels.OrderBy(one => one.ID).DistinctBy(one => one.Name))
            Assert.True(client.Do(new PendingRewardClaimRequest(parcel.ID)).Success);
        Assert.True(Boss.Catalysts > 0);
        Assert.True(client.Do(new PlayerSetActiveFrameRequest(FrameType.WorldBossGold)).Success);

        client.CloseDialogs().ReadBoard("worldTab").Bless("day", 3);
        client.CloseDialogs().Await(ScreenType.Town);
    }

    [Theory]
    [InlineData("worldTab", "121", 120)]
    [InlineData("worldTab", "sir barnaby", 120)]
    [InlineData("internationalTab", "15", 14)]
    [InlineData("internationalTab", "INT #14", 14)]
    [InlineData("internationalTab", "world 14", 14)]
    public void A_search_reaches_the_last_row(string tab, string typed, int row)
    {
        client = new PlayedClient().EnterSiege().ReadBoard(tab);
        client.Besiege(hours: 12);
        Find("searchInput").Get<KestroInputField>()!.Text = typed;
        Click("searchButton");
        // A typed rank counts from 1 and the rows from 0, so 121 leads to row 120. The names with
        // 14 in them also lead to row 14, where the rank would be 15.
        Assert.NotNull(Find("scrollList").Get<KestroScrollList>()!.GetItemInstance(row));
    }

    [Theory]
    [EveryFault("WorldBossEnter")]
    public void An_entry_that_fails_can_be_tried_again(string command, FaultKind fault)
    {
        client = new PlayedClient().MeetGiant();
        Suffer(command, fault, () => client.Host.Click("startButton"));
        // After Late the entry still goes through by itself. After the other faults, Lost among
        // them, the player has to press again.
        if (fault != FaultKind.Late) client.Click("startButton");
        client.AwaitSiege(ScreenType.WorldBossFight);
        // Entering costs no banner, not even when it took two tries.
        Assert.Equal(WorldBoss.MaxBannerAmount, Boss.Banners);
    }

    [Theory]
    [EveryFault("WorldBossUpgradeUnlock", "WorldBossUpgradeBuy", "WorldBossUpgradeDestroy")]
    public void After_a_fault_the_shop_shows_what_the_world_holds(string command, FaultKind fault)
    {
        client = new PlayedClient().EnterSiege().VisitEngineer().CloseDialogs();
        // Buying and destroying need a catapult, which is unlocked here before the fault is set.
        // For the unlocking itself the place must still be empty.
        if (command != "WorldBossUpgradeUnlock") client.Click("catapultBuyButton");
        client.Host.Run(seconds: 1);
        (string before, string after, string[] clicks) = command switch
        {
            "WorldBossUpgradeUnlock" => ("Catapult", "Catapult (0)", new[] { "catapultBuyButton" }),
            "WorldBossUpgradeBuy" => ("Catapult (0)", "Catapult (1)", ["offer0", "itemBuyMushroomsButton", "itemBuyMushroomsButton"]),
            _ => ("Catapult (0)", "Catapult", ["catapultDeleteButton", "destroyButton", "destroyButton"]),
        };
        foreach (string name in clicks[..^1]) client.Click(name);
        Suffer(command, fault, () => client.Host.Click(clicks[^1]));
        client.Do(new PollRequest());
        // Late and Lost reach the world, so the title after the change is right; after the other
        // faults the old one must stand. The button to buy a catapult belongs only to the title
        // without a level.
        string title = fault is FaultKind.Late or FaultKind.Lost ? after : before;
        Assert.Equal((title, title == "Catapult"), (ShownText("headerTitleText"), IsThere("catapultBuyButton")));
    }

    [Theory]
    [EveryFault("WorldBossOpenChest")]
    public void A_chest_that_stays_shut_shows_no_old_loot(string command, FaultKind fault)
    {
        client = new PlayedClient().JoinSiege().Besiege(hours: 1);
        // Opens a first chest without a fault, so that there is old loot which could wrongly
        // appear when the second one fails.
        client.Do(new WorldBossOpenChestRequest(openDailyReward: false));
        client.Besiege(hours: 1);
        Suffer(command, fault, () =>
        {
            client.Host.Click("fightRewardChestView");
            // Only a late answer brings up the reward dialog, which has to be closed here so that
            // the check for no dialog holds for each fault.
            if (fault != FaultKind.Late) return;
            client.Host.Until(() => Dialog == ScreenType.WorldBossFightReward, what: "the chest");
            client.Host.Click(Find("okButton"));
        });
        Assert.Equal(ScreenType.None, Dialog);
        client.Do(new PollRequest());
        // The chests are gone after Late and Lost, because the world opened them; otherwise they
        // must still be there to be opened.
        Assert.Equal(fault is FaultKind.Late or FaultKind.Lost, Boss.ChestsFight == 0);
    }

    [Theory]
    [EveryFault("WorldBossEventPoll")]
    public void A_poll_that_fails_does_not_stop_the_next(string command, FaultKind fault)
    {
        client = new PlayedClient().JoinSiege();
        // The jump in time is the act that suffers: it ends the shift, and the poll that would
        // tell of it meets the fault.
        Suffer(command, fault, () => client.World.Control.Bless("time", 9 * 3600));
        client.Host.Until(() => IsThere("joinButton"), what: "the veil");
        client.CloseDialogs().Click("joinButton");
        client.Await(ScreenType.WorldBossJoinDialog).Click("submitButton");
        client.World.Control.Bless("time", 9 * 3600);
        // A second shift is joined and ended without a fault, and its end must be known within
        // three seconds, which shows that polling goes on.
        client.Host.Until(() => Boss.JoinedEnd == 0, seconds: 3, what: "the next poll");
    }

    void Buy(string button)
    {
        // Opens the first offer. The first click on the price then only asks, and the second one
        // buys.
        client.Click("offer0");
        client.Click(button);
        client.Click(button);
    }

    /// <summary>
    /// False for an element that is missing as well as for one that is there but not active.
    /// </summary>
    static bool IsThere(string name) => Main.Root.Find(name) is { ActiveInHierarchy: true };
}
