namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the hall of fame at a player's rank.</summary>
public sealed class OpenRankingForPlayerCommand(string playerName, RankingType rankingType, bool openIfPlayerNotFound) : AUIAction
{
    public string PlayerName => playerName;
    public RankingType RankingType => rankingType;
    public bool OpenIfPlayerNotFound => openIfPlayerNotFound;

    protected override void DoExecute() => Features.Open(NavigationSection.HallOfFameNational); // shell
}
