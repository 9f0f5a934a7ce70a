/*
 * Gives the item in the given area and slot to the witch and plays the drop sound only once the
 * server has accepted it.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Throws an item into the witch's cauldron.</summary>
/// <param name="errorAction">Also after a lost answer.</param>
public sealed class WitchSpendItemCommand(
    DragDropArea sourceArea, int sourceSlot, string dropSound, Action? errorAction = null, Action<Response>? additionalResponseAction = null) : AGameAction
{
    protected override void DoExecute() => Send(new PlayerWitchSpendItemRequest(sourceArea, sourceSlot) { Ended = OnEnded });

    void OnEnded(Response? response)
    {
        if (response is { Success: true }) SoundPlayer.LoadAndPlay(dropSound, restartExisting: true);
        else errorAction?.Invoke();
        // After a refusal both callbacks run, errorAction first; after a lost answer there is no
        // response to pass on, so only errorAction runs.
        if (response != null) additionalResponseAction?.Invoke(response);
    }
}
