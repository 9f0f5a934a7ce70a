namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Fetches the last guild battle, to be shown if there is a follow-up command.</summary>
/// <param name="afterwards">Also after a refusal.</param>
public sealed class FightGuildBattleCommand(ACommand<GameModel>? followCommand, Action? afterwards = null) : AFightCommand(followCommand)
{
    protected override IReadOnlyList<string> HeldBack => followCommand == null ? [] : ResultMessages;

    protected override ARequest CreateRequest() => new GroupGetBattleRequest(followCommand != null);

    protected override void OnEnded(Response? response) => afterwards?.Invoke();
}
