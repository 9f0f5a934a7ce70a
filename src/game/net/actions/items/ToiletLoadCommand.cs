/*
 * Sends the item in the given area and slot to the toilet; the callback also gets refusals, so it
 * must check Success.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Throws an item into the toilet.</summary>
public sealed class ToiletLoadCommand(DragDropArea sourceArea, int sourceSlot, Action<Response>? responseAction) : AGameAction
{
    protected override void DoExecute() => Send(new PlayerToiletLoadRequest(sourceArea, sourceSlot) { ResponseAction = responseAction });
}
