namespace KestroGames.Varnquist.Stage;

/// <summary>Handling a character sheet as a player does, for states and played tests.</summary>
public static class SheetPlay
{
    /// <summary>The sheet that was opened last.</summary>
    public static CharacterPortraitScreen Sheet => (CharacterPortraitScreen)ICharacterSheet.Open.Last();

    public static PlayedClient OpenSheet(this PlayedClient client)
    {
        new OpenCharacterCommand().Execute();
        return client.Await(ScreenManager.IsPortrait ? ScreenType.CharacterPortrait : ScreenType.Character).Settle();
    }

    /// <summary>Clicks one of several things of that name on the sheet, counted from 0.</summary>
    public static PlayedClient ClickOnSheet(this PlayedClient client, string name, int index = 0)
    {
        client.Click(OnSheet<KestroButton>(name).ElementAt(index).Object);
        return client.Settle();
    }

    public static PlayedClient TurnTo(this PlayedClient client, CharacterTab tab) => client.ClickOnSheet("tabButtons", (int)tab - 1);

    public static PlayedClient TurnTo(this PlayedClient client, CompanionType wearer)
    {
        new ShowCompanionCommand(wearer).Execute();
        return client.Settle();
    }

    /// <summary>Opens the sheet of the hero at a rank, as the hall of fame does.</summary>
    public static PlayedClient LookAt(this PlayedClient client, int rank)
    {
        var heroes = PlayedClient.Model.Ranking.Hero;
        heroes.TryGetRank(rank, callback: null, out _);
        client.Settle();
        var source = new VQSourceScreenInfo { Ranking = RankingType.Heroes, Rank = rank };
        new ShowPlayerCommand(heroes.GetRank(rank)!.PlayerName, ScreenPosition.Right, CharacterScreenMode.Other, sourceScreenInfo: source).Execute();
        return client.Settle();
    }

    public static IEnumerable<T> OnSheet<T>(string name) where T : Component => Sheet.Object.GetAllBelow<T>().Where(part => part.Object.Name == name);
}
