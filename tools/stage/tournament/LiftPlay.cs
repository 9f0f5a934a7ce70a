namespace KestroGames.Varnquist.Stage;

/// <summary>The ways through the guild tournament that example states and tests share.</summary>
public static class LiftPlay
{
    /// <summary>One of twenty members, in the middle of the ranking.</summary>
    public const int UsualGuild = 15;

    static ScreenType Home => ScreenManager.IsPortrait ? ScreenType.GuildTournamentInteractionFrame : ScreenType.GuildTournamentRanking;

    /// <summary>Before the intro.</summary>
    /// <param name="guild">0 for none.</param>
    public static PlayedClient MeetLift(this PlayedClient client, int guild = UsualGuild, Class own = Class.Warrior)
    {
        client.Enter(own, level: 112).Bless("tournament", 2);
        client.Bless("guild", guild);
        return client.Visit(NavigationSection.GuildTournament).Await(ScreenType.GuildTournamentIntro);
    }

    /// <summary>On the first floor, with the help read.</summary>
    public static PlayedClient JoinLift(this PlayedClient client, int guild = UsualGuild, Class own = Class.Warrior)
    {
        client.MeetLift(guild, own).Click("enterButton");
        return client.Await(ScreenType.Info).CloseDialogs().AwaitLift();
    }

    /// <summary>Until the doors stand still.</summary>
    public static PlayedClient AwaitLift(this PlayedClient client)
    {
        client.Await(Home).Host.Until(() => Main.Root.GetBelow<GuildTournamentElevatorDoors>() is { IsAnimating: false }, what: "the doors");
        return client;
    }

    /// <summary>By the console, or upright by the menu.</summary>
    public static PlayedClient RideTo(this PlayedClient client, NavigationSection floor)
    {
        if (ScreenManager.IsPortrait) Features.Open(floor);
        else client.Click(floor switch
        {
            NavigationSection.GuildTournamentShop => "shopButton",
            NavigationSection.GuildTournamentRaid => "guildFightButton",
            _ => "monsterButton",
        });
        return client.AwaitLift();
    }

    /// <summary>Fights on the present floor until it is won, and leaves the result.</summary>
    public static PlayedClient WinFloor(this PlayedClient client)
    {
        long floor = PlayedClient.Model.GuildTournament.Level;
        for (client.Perform(); PlayedClient.Model.GuildTournament.Level == floor; client.Perform()) client.AwaitLift();
        return client;
    }

    /// <summary>Comes back after midnight, to the morning's report.</summary>
    public static PlayedClient SleepInHotel(this PlayedClient client)
    {
        client.Visit(NavigationSection.Town).Bless("day", 1);
        return client.Visit(NavigationSection.GuildTournament).Await(ScreenType.GuildTournamentDailyDialog);
    }

    /// <summary>Ends the tournament with the own guild on a rank.</summary>
    public static PlayedClient FinishAt(this PlayedClient client, int rank)
    {
        client.Bless("gtplace", rank);
        client.Bless("tournament", 3);
        return client.Settle();
    }
}
