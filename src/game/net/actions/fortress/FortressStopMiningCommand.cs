/*
 * Asks the server to stop the running gem search.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class FortressStopMiningCommand : AGameAction
{
    protected override void DoExecute() => Send(new FortressGemstoneStopRequest());
}
