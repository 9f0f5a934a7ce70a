namespace KestroGames.Varnquist.Stage;

/// <summary>The ways through the siege that example states and tests share.</summary>
public static class SiegePlay
{
    /// <summary>Before the intro, at noon of the siege's first day.</summary>
    public static PlayedClient MeetGiant(this PlayedClient client)
    {
        const int Noon = 12 * 3600;
        client.Enter(level: 112).Bless("day");
        client.Bless("time", Noon);
        client.Bless("worldboss", 2);
        client.CloseDialogs();
        Features.Open(NavigationSection.WorldBoss);
        return client.Await(ScreenType.WorldBossIntro);
    }

    /// <summary>Before the tower, not on it.</summary>
    public static PlayedClient EnterSiege(this PlayedClient client)
    {
        client.MeetGiant().Click("startButton");
        return client.AwaitSiege(ScreenType.WorldBossFight);
    }

    /// <summary>On the tower for eight hours.</summary>
    public static PlayedClient JoinSiege(this PlayedClient client)
    {
        client.EnterSiege().Click("joinButton");
        client.Await(ScreenType.WorldBossJoinDialog).Click("submitButton");
        // Or the pointer would rest on the tower, under its tool tip.
        client.Host.Hover(Main.Root.Find("enemyVisuals")!);
        return client.Settle();
    }

    /// <summary>Until that screen stands beside the ranking, or upright alone.</summary>
    public static PlayedClient AwaitSiege(this PlayedClient client, ScreenType type)
    {
        client.Host.Until(() => Main.Root.GetAllBelow<AWbRightScreen>().Any(screen => screen.Type == type && screen.Visible), what: $"{type}");
        return client.Settle();
    }

    /// <summary>With whatever dialog greets the player there.</summary>
    public static PlayedClient VisitEngineer(this PlayedClient client)
    {
        if (ScreenManager.IsPortrait) Features.Open(NavigationSection.WorldBossShop);
        else client.Click("shopSign");
        return client.AwaitSiege(ScreenType.WorldBossUpgradeShop);
    }

    public static PlayedClient ReturnToFight(this PlayedClient client)
    {
        if (ScreenManager.IsPortrait) Features.Open(NavigationSection.WorldBossFight);
        else client.Click("fightSign");
        return client.AwaitSiege(ScreenType.WorldBossFight);
    }

    /// <summary>Until the shutter is up.</summary>
    public static PlayedClient RentCatapult(this PlayedClient client)
    {
        client.VisitEngineer().CloseDialogs().Click("catapultBuyButton");
        client.Host.Run(seconds: 1);
        return client;
    }

    /// <summary>In landscape the ranking is there already.</summary>
    public static PlayedClient ReadBoard(this PlayedClient client, string tab)
    {
        if (ScreenManager.IsPortrait) client.Visit(NavigationSection.WorldBossRanking);
        client.Click(tab);
        return client;
    }

    /// <summary>Lets hours pass.</summary>
    public static PlayedClient Besiege(this PlayedClient client, int hours)
    {
        client.Bless("time", hours * 3600);
        return client.CloseDialogs();
    }
}
