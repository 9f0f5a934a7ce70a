namespace KestroGames.Varnquist.View.Screens;

/// <summary>A guild of the list, and whether its notice is unfolded. It outlasts the rows, which are used again.</summary>
public sealed class JoinableGuildEntryData(JoinableGuild guild)
{
    public JoinableGuild Guild => guild;
    public bool IsExpanded { get; set; }
}
