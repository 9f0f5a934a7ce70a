/*
 * Has the item in the given area and slot washed; the callback also gets refusals, so it must
 * check Success.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Washes an item in the toilet.</summary>
public sealed class WashItemCommand(DragDropArea sourceArea, int sourceSlot, Action<Response>? responseAction) : AGameAction
{
    protected override void DoExecute() => Send(new PlayerToilettWashRequest(sourceArea, sourceSlot) { ResponseAction = responseAction });
}
