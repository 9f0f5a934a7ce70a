namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Enters the guild tournament.</summary>
public sealed class StartGuildTournamentCommand(bool reachedNewLevel, Guild? showGuild, int raidArea) : AUIAction
{
    protected override void DoExecute()
    {
        _ = (reachedNewLevel, showGuild, raidArea); // shell
        Features.Return(NavigationSection.GuildTournament);
    }
}
