namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the international hall of fame, at the own rank without another.</summary>
public sealed class OpenGlobalRankingCommand(RankingType rankingType, int? rank, bool showLureButton) : AUIAction
{
    protected override void DoExecute()
    {
        _ = (rankingType, rank, showLureButton); // shell
        Features.Return(NavigationSection.HallOfFameInternational);
    }
}
