namespace KestroGames.Varnquist.View.Screens;

/// <param name="EditingMemberRank">The viewer's.</param>
public sealed record EditMemberDialogProperties(GuildMember SelectedMember, GuildRankType EditingMemberRank) : IScreenProperties;
