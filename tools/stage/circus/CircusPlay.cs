namespace KestroGames.Varnquist.Stage;

/// <summary>The ways through the circus that example states and tests share.</summary>
public static class CircusPlay
{
    /// <summary>Before the intro.</summary>
    public static PlayedClient MeetCircus(this PlayedClient client)
    {
        client.Enter(level: 112).Bless("circus", 2);
        client.CloseDialogs();
        Features.Open(NavigationSection.Circus);
        return client.Await(ScreenType.CircusIntro);
    }

    /// <summary>Before the first artist, with the help read.</summary>
    public static PlayedClient JoinCircus(this PlayedClient client)
    {
        client.MeetCircus().Click("startButton");
        return client.Await(ScreenType.Info).CloseDialogs().AwaitRing();
    }

    /// <summary>Until the curtains stand still.</summary>
    public static PlayedClient AwaitRing(this PlayedClient client)
    {
        client.Await(ScreenManager.IsPortrait ? ScreenType.CircusInteractionFrame : ScreenType.CircusRanking);
        client.Host.Until(() => Main.Root.GetBelow<GuildTournamentElevatorDoors>() is { IsAnimating: false }, what: "the curtains");
        return client;
    }

    /// <param name="strength">In percent of his usual one.</param>
    public static PlayedClient MeetDirector(this PlayedClient client, int strength)
    {
        client.Bless("goldtickets", 1);
        client.Bless("director", strength);
        if (ScreenManager.IsPortrait) Features.Open(NavigationSection.CircusBoss);
        else client.Click("ropeButton");
        return client.AwaitRing();
    }

    /// <summary>Fights whoever is in the ring, and leaves the result.</summary>
    public static PlayedClient Perform(this PlayedClient client)
    {
        client.Host.Click("fightButton");
        client.Await(ScreenType.Fight).Click("skipBattleButton");
        client.Host.Until(() => PlayedClient.OnTop.Object.Find("okButton") is { ActiveInHierarchy: true }, what: "the result");
        client.Click(PlayedClient.OnTop.Object.Find("okButton")!);
        return client;
    }
}
