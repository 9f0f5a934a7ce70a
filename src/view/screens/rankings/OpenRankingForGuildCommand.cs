namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the hall of fame at a guild's rank.</summary>
public sealed class OpenRankingForGuildCommand(string guildName, RankingType rankingType, bool openIfGuildNotFound) : AUIAction
{
    public string GuildName => guildName;
    public RankingType RankingType => rankingType;
    public bool OpenIfGuildNotFound => openIfGuildNotFound;

    protected override void DoExecute() => Features.Open(NavigationSection.HallOfFameNational); // shell
}
