namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The way into the guild tournament. It leads to the intro for whoever has not joined.</summary>
/// <param name="showGuild">The name of a guild to look for in the ranking.</param>
/// <param name="raidArea">Any but 0 leads to the raids.</param>
public sealed class StartGuildTournamentCommand(bool reachedNewLevel, string? showGuild, int raidArea) : AUIAction
{
    [Opens(NavigationSection.GuildTournament)]
    static ACommand FromPortal() => new StartGuildTournamentCommand(reachedNewLevel: false, showGuild: null, raidArea: 0);

    /// <summary>Where it leads who has joined.</summary>
    public GuildTournamentScreenState State { get; init; } = raidArea == 0 ? GuildTournamentScreenState.Monster : GuildTournamentScreenState.Guild;

    protected override void DoExecute()
    {
        var tournament = GameModel.GuildTournament;
        if (!GameModel.Config.CheckVersion(GameModel.Config.required_client_version_min))
            new OpenClientUpdateDialog("client_update_needed_title", "client_update_needed_text", isUpdateRequired: true).Execute();
        else if (tournament.IsInClaimPhase) LiftHelper.Enter(new(reachedNewLevel, showGuild, State));
        else if (tournament.CurrentTournamentType != GuildTournamentType.None && GameModel.Players.Own.Character.Level < GuildTournament.LevelRequirement)
            IngameEventLocaHelper.ShowLevelTooLowError(GuildTournament.LevelRequirement);
        else if (!tournament.IsActive) IngameEventLocaHelper.ShowCannotEnterErrorText();
        else if (!tournament.Joined) new OpenScreenAction<NullScreenProperties>(ScreenType.GuildTournamentIntro, NullScreenProperties.Properties).Execute();
        else LiftHelper.Enter(new(reachedNewLevel, showGuild, State));
    }
}
