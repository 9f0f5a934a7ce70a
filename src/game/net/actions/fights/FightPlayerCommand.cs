namespace KestroGames.Varnquist.Network.Actions;

/// <summary>A duel in the arena.</summary>
public sealed class FightPlayerCommand(
    Player? player, SkipFlag skipFlag, ACommand<GameModel>? followCommand, Action<Response>? followAction = null, Action<Response>? failedFollowAction = null)
    : AFightCommand(followCommand, followAction, failedFollowAction)
{
    /// <summary>Called whatever became of the request, with nothing after a lost answer.</summary>
    public Action<Response?>? Ended { get; init; }

    public override bool CanExecute => base.CanExecute && player != null;

    protected override ARequest CreateRequest() => new PlayerArenaFightRequest(player!.Name, skipFlag);

    protected override void OnFought() => GameModel.Ranking.Hero.MarkAttacked(player!.Name);
    protected override void OnEnded(Response? response) => Ended?.Invoke(response);
}
