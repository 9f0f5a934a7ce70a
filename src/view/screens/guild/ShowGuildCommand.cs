namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows any guild.</summary>
public sealed class ShowGuildCommand(string guildName, bool showOtherMemberList, LinkSource linkSource) : AUIAction
{
    public string GuildName => guildName;
    public bool ShowOtherMemberList => showOtherMemberList;
    public LinkSource LinkSource => linkSource;

    protected override void DoExecute() => Features.Open(NavigationSection.Guild); // shell
}
