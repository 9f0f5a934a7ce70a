namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Turns the open tournament to one of its floors or to its ranking.</summary>
public sealed class SwitchGuildTournamentScreenCommand(GuildTournamentScreenState newState) : AUIAction
{
    [Opens(NavigationSection.GuildTournamentMonster)]
    static ACommand ToMonster() => new SwitchGuildTournamentScreenCommand(GuildTournamentScreenState.Monster);

    [Opens(NavigationSection.GuildTournamentShop)]
    static ACommand ToShop() => new SwitchGuildTournamentScreenCommand(GuildTournamentScreenState.Shop);

    [Opens(NavigationSection.GuildTournamentRaid)]
    static ACommand ToRaids() => new SwitchGuildTournamentScreenCommand(GuildTournamentScreenState.Guild);

    [Opens(NavigationSection.GuildTournamentRanking)]
    static ACommand ToRanking() => new SwitchGuildTournamentScreenCommand(GuildTournamentScreenState.Ranking);

    protected override void DoExecute()
    {
        switch (screenManager.CurrentScreen)
        {
            case GuildTournamentInteractionFrameScreen frame: frame.OnButtomButton(newState); break;
            case GuildTournamentRankingScreen ranking:
                if (newState != GuildTournamentScreenState.Ranking) ranking.OnButtomButton(newState);
                break;
            // The upright menu also stays below a fight, and below the way into the next area.
            default: new StartGuildTournamentCommand(reachedNewLevel: false, showGuild: null, raidArea: 0) { State = newState }.Execute(); break;
        }
    }
}
