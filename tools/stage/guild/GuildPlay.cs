namespace KestroGames.Varnquist.Stage;

/// <summary>Going about the club house as a player does, for states and played tests.</summary>
public static class GuildPlay
{
    static readonly ScreenType[] tabs = [ScreenType.GuildOverview, ScreenType.GuildMemberList, ScreenType.GuildActions, ScreenType.GuildUpgrades];

    public static Guild OwnGuild => PlayedClient.Model.Guilds.Own!;

    /// <summary>A rich member of the world's best guild, who has been there for a day. Its strangers have not begun the day's quarrels.</summary>
    public static PlayedClient EnterGuild(this PlayedClient client, GuildRankType rank = GuildRankType.Member, int level = 160, int guild = 1)
    {
        client.Enter(level: level);
        client.Bless("gold", 900_000_000);
        client.Bless("mushrooms", 100);
        client.Bless("guild", guild);
        client.Bless("guildrank", (int)rank);
        client.Bless("guilddays", 1);
        return client.Visit(NavigationSection.Guild);
    }

    public static PlayedClient FoundGuild(this PlayedClient client, string name = "The Honourable Order of Spoons", int level = 160)
    {
        client.Enter(level: level).Bless("gold", 900_000_000);
        client.Visit(NavigationSection.Guild);
        All<KestroInputField>("guildNameInput").Single().Text = name;
        return client.Use("guildFoundButton").Await(ScreenType.GuildHUB);
    }

    public static PlayedClient OpenTab(this PlayedClient client, ScreenType tab) => client.CloseDialogs().Use("boards", Array.IndexOf(tabs, tab));

    public static PlayedClient OpenManagement(this PlayedClient client) => client.OpenTab(ScreenType.GuildMemberList).Use("tabButtons", 2);

    /// <summary>The names of some heroes of the hall of fame who are in no guild.</summary>
    public static string[] Outsiders(this PlayedClient client)
    {
        const int Middle = 500, Reach = 15;
        client.Do(new PlayerGetHallOfFameRequest { Rank = Middle, HigherRanks = Reach, LowerRanks = Reach });
        var heroes = Enumerable.Range(Middle - Reach, 2 * Reach).Select(rank => PlayedClient.Model.Ranking.Hero.GetRank(rank)!);
        return [.. heroes.Where(hero => hero.GuildName == "").Select(hero => hero.PlayerName)];
    }

    /// <summary>Clicks one of the things of that name that are shown, counted from 0.</summary>
    public static PlayedClient Use(this PlayedClient client, string name, int index = 0)
    {
        client.Click(All<KestroButton>(name).ElementAt(index).Object);
        return client.Settle();
    }

    /// <summary>For a button that asks first.</summary>
    public static PlayedClient UseTwice(this PlayedClient client, string name, int index = 0) => client.Use(name, index).Use(name, index);

    /// <summary>Of the dialog, or without one of all screens; from the top down, which the rows of a list are not made in.</summary>
    public static IEnumerable<T> All<T>(string name) where T : Component =>
        (ScreenManager.Instance!.CurrentDialog?.Object ?? ScreenManager.ScreenContainer.Object).GetAllBelow<T>()
        .Where(part => part.Object.Name == name && part.Object.ActiveInHierarchy).OrderBy(DepthInList);

    static float DepthInList(Component part) =>
        -((Component?)part.Object.GetAbove<KestroListItem>() ?? part.Object.GetAbove<AGuildEntry>())?.Rect.AnchoredPosition.Y ?? 0;
}
