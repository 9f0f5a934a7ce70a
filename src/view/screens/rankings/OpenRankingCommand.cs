namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the hall of fame, at the own rank without another.</summary>
public sealed class OpenRankingCommand(RankingType rankingType, int? rank, bool showLureButton) : AUIAction
{
    protected override void DoExecute()
    {
        _ = (rankingType, rank, showLureButton); // shell
        Features.Return(NavigationSection.HallOfFameNational);
    }
}
