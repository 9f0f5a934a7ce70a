namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows the crossroad, or goes on with it after one of its dialogs.</summary>
public sealed class OpenExpeditionsCrossroadAction(CrossroadContext context, int bonusPoints = 0, Vector3 bonusPointsStartPosition = default) : AUIAction
{
    protected override void DoExecute() => new OpenScreenAction<ExpeditionsCrossroadProperties>(
        ScreenType.ExpeditionsCrossroad, new(context, bonusPoints, bonusPointsStartPosition), hideChat: false).Execute();
}
