/*
 * Reads the own guild from the game model on execution: without one the guild finder opens,
 * otherwise OpenGuildCommand takes over, with the member list only in landscape and with the
 * proposed arms and OpenGuildActions passed on.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the own guild, or the search for one.</summary>
public sealed class OpenOwnGuildCommand : AUIAction
{
    /// <summary>Arms that somebody proposed.</summary>
    public COA? SuggestedCOA { get; set; }
    public bool OpenGuildActions { get; set; }

    [Opens(NavigationSection.Guild)]
    static ACommand OpenFromAnywhere() => new OpenOwnGuildCommand();

    [LeadsBack(1)]
    static ACommand? BackToFoundedGuild(VQSourceScreenInfo source) => source.GuildFound ? new OpenOwnGuildCommand() : null;

    protected override void DoExecute()
    {
        if (GameModel.Guilds.Own is not { } guild) new OpenGuildFinderCommand().Execute();
        else new OpenGuildCommand(guild, ScreenManager.IsLandscape, openGuildActions: OpenGuildActions) { SuggestedCOA = SuggestedCOA }.Execute();
    }
}
