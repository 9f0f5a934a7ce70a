namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the own guild, or the search for one.</summary>
public sealed class OpenOwnGuildCommand : AUIAction
{
    /// <summary>Arms that somebody proposed.</summary>
    public COA? SuggestedCOA { get; set; }
    public bool OpenGuildActions { get; set; }

    protected override void DoExecute() => Features.Open(NavigationSection.Guild); // shell
}
