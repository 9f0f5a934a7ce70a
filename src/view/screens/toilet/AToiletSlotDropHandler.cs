namespace KestroGames.Varnquist.View.Components;

/// <summary>Base of the bowl and the basin, which take any own item and wait for the world's answer.</summary>
public abstract class AToiletSlotDropHandler : SlotDropHandler
{
    public override bool ValidateDrop(DraggedItem draggedItem, Slot slot) =>
        draggedItem is { Exists: true, Item.Type: not ItemType.None } && draggedItem.OriginSlot.Area.IsOwnedByPlayer();

    /// <summary>Begins an action that tells only of its success. The drop has failed when nothing is asked or awaited any more.</summary>
    protected SlotDropResult Attempt(Action<Action> begin)
    {
        var result = new SlotDropResult();
        begin(result.MarkSuccess);
        Run(GiveUp(result));
        return result;
    }

    static IEnumerable<Wait> GiveUp(SlotDropResult result)
    {
        yield return Wait.Frame;
        yield return Wait.Until(() => ARequest.RequestCount == 0 && ScreenManager.Instance?.CurrentDialog == null);
        if (!result.IsCompleted) result.MarkFailed();
    }
}
