/*
 * Asks the server to start a gem search in the fortress.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class FortressStartMiningCommand : AGameAction
{
    protected override void DoExecute() => Send(new FortressGemstoneStartRequest());
}
