namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Looks for another fortress to attack. The first search of a while is free.</summary>
public sealed class FortressChangeOpponentCommand(Action? responseAction) : AGameAction(responseAction)
{
    protected override void DoExecute() => Send(new FortressEnemyRequest(useCoins: !GameModel.Fortresses.Own.HasFreeTry) { ResponseAction = OnAnswer });

    void OnAnswer(Response response)
    {
        if (!response.Success) return;
        GameModel.Fortresses.Own.Changed();
        ExecuteFollowAction();
    }
}
