/*
 * Opens the siege's ranking, on the left when the layout is wide and in the default position
 * upright.
 */
namespace KestroGames.Varnquist.View.UIActions;

public sealed class OpenWBRankingCommand : AUIAction
{
    protected override void DoExecute() => new OpenScreenAction<NullScreenProperties>(ScreenType.WorldBossRanking, NullScreenProperties.Properties,
        position: ScreenManager.IsPortrait ? ScreenPosition.Default : ScreenPosition.Left).Execute();
}
