/*
 * Sets up the siege's screens and dialogs, one state for each situation. The states build on the
 * steps of SiegePlay, which lean on each other: meeting the giant, entering the siege, then
 * joining it on the tower. Blessings then set progress, life or wealth, and most states end by
 * waiting for their screen or by letting a few seconds run. Explain and Preview hold what the tool
 * tips and the prize lists have in common.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The siege, from the first shadow to the feast.</summary>
static class SiegeStates
{
    [State("WorldBossIntro", "arrived")]
    static void Arrived(PlayedClient client) => client.MeetGiant();

    [State("WorldBossFight", "watching")]
    static void Watching(PlayedClient client) => client.EnterSiege();

    [State("WorldBossFight", "on the tower")]
    static void Fighting(PlayedClient client)
    {
        client.JoinSiege().Bless("giantcatapult", 10);
        client.Besiege(hours: 3).Bless("giant", 5);
        client.Bless("giantlife", 64);
        // Gives the screen time to catch up with the blessings, which Explain relies on too.
        client.Host.Run(seconds: 2);
    }

    [State("WorldBossFight", "who stands on a level")]
    static void LevelToolTip(PlayedClient client) => Explain(client, "topDeck");

    [State("WorldBossFight", "the damage explained")]
    static void DamageToolTip(PlayedClient client) => Explain(client, "damageTooltip");

    [State("WorldBossFight", "a broken part")]
    static void Broken(PlayedClient client)
    {
        client.JoinSiege().Bless("giant", 430);
        // No life left is what breaks the part; the two seconds after it let that be seen.
        client.Bless("giantlife", 0);
        client.Host.Run(seconds: 2);
    }

    [State("WorldBossJoinDialog", "too dear")]
    static void TooDear(PlayedClient client)
    {
        client.EnterSiege().Bless("banners", 1);
        // Takes away exactly what he owns, so 120 mushrooms become 0. This has to happen before
        // the click, so that the dialog opens for a hero who cannot pay.
        client.Bless("mushrooms", -PlayedClient.Model.Ressources.Mushrooms);
        client.Click("joinButton");
        client.Await(ScreenType.WorldBossJoinDialog);
    }

    [State("WorldBossJoinDialog", "longer")]
    static void Longer(PlayedClient client)
    {
        // Three of the eight hours on the tower are over, so he still stands there and can extend.
        client.JoinSiege().Besiege(hours: 3).Click("extendButton");
        client.Await(ScreenType.WorldBossJoinDialog);
    }

    /// <summary>
    /// Leaves the greeting open that ForHire closes.
    /// </summary>
    [State("WorldBossIntroShop", "first visit")]
    static void FirstVisit(PlayedClient client) => client.EnterSiege().VisitEngineer().Await(ScreenType.WorldBossIntroShop);

    [State("WorldBossUpgradeShop", "for hire")]
    static void ForHire(PlayedClient client) => client.EnterSiege().VisitEngineer().CloseDialogs();

    [State("WorldBossUpgradeShop", "last steps")]
    static void LastSteps(PlayedClient client)
    {
        // One below the 10 that SoldOut uses, so there is still something to buy. RentCatapult has
        // left the client in the shop, where the offer can be clicked.
        client.JoinSiege().RentCatapult().Bless("giantcatapult", 9);
        client.Bless("catalysts", 300);
        client.Click("offer1");
    }

    [State("WorldBossUpgradeShop", "sold out")]
    static void SoldOut(PlayedClient client)
    {
        // Blessed before the visit, so the shop opens with nothing left to sell.
        client.JoinSiege().Bless("giantcatapult", 10);
        client.VisitEngineer().CloseDialogs();
    }

    [State("WorldBossDestroyCatapult", "asked")]
    static void Destroy(PlayedClient client)
    {
        client.JoinSiege().RentCatapult().Click("catapultDeleteButton");
        client.Await(ScreenType.WorldBossDestroyCatapult);
    }

    [State("WorldBossFightReward", "opened")]
    static void FightChests(PlayedClient client)
    {
        client.JoinSiege().Besiege(hours: 4).Click("fightRewardChestView");
        client.Await(ScreenType.WorldBossFightReward).Host.Run(seconds: 3);
    }

    [State("WorldBossDailyReward", "all three")]
    static void BossChests(PlayedClient client)
    {
        // The chests are given while he is in the shop, so that their dialog greets him on the
        // return to the fight.
        client.JoinSiege().VisitEngineer().CloseDialogs().Bless("giantchests", 6);
        client.ReturnToFight().Await(ScreenType.WorldBossDailyReward).Host.Run(seconds: 5);
    }

    /// <summary>
    /// Eight hours are the whole stay that JoinSiege began, so its outcome can show on the board.
    /// </summary>
    [State("WorldBossRanking", "the own world")]
    static void World(PlayedClient client) => client.JoinSiege().Besiege(hours: 8).ReadBoard("worldTab");

    [State("WorldBossRanking", "the giants")]
    static void Giants(PlayedClient client)
    {
        client.JoinSiege().Bless("giantcatapult", 10);
        client.Besiege(hours: 4).ReadBoard("fightsTab");
    }

    [State("WorldBossRanking", "all worlds")]
    static void Worlds(PlayedClient client) => client.EnterSiege().ReadBoard("internationalTab");

    [State("GuildTournamentRewardPreview", "of the siege")]
    static void Prizes(PlayedClient client) => Preview(client.EnterSiege().ReadBoard("worldTab"));

    [State("GuildTournamentRewardPreview", "of all worlds")]
    static void WorldPrizes(PlayedClient client) => Preview(client.EnterSiege().ReadBoard("internationalTab"));

    [State("WorldBossEnd", "the feast")]
    static void Feast(PlayedClient client)
    {
        // MeetGiant set this phase to 2; 3 moves on to the end, whose screen must stand before its
        // dialogs can be closed.
        client.JoinSiege().Besiege(hours: 2).Bless("worldboss", 3);
        client.AwaitSiege(ScreenType.WorldBossEnd).CloseDialogs();
    }

    /// <summary>
    /// Builds the whole fight first, then hovers over the named object, which must exist by then.
    /// The short wait lets the tool tip appear.
    /// </summary>
    static void Explain(PlayedClient client, string name)
    {
        Fighting(client);
        client.Host.Hover(Main.Root.Find(name)!);
        client.Host.Run(seconds: 0.3);
    }

    /// <summary>
    /// Expects the ranking to be open on the wanted tab, as ReadBoard leaves it, because both prize
    /// states press the same button.
    /// </summary>
    static void Preview(PlayedClient client)
    {
        client.Click("rewardButton");
        client.Await(ScreenType.GuildTournamentRewardPreview);
    }
}
