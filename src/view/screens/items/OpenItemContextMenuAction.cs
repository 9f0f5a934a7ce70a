namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the menu of what can be done with an item.</summary>
public sealed class OpenItemContextMenuAction(DragDropArea area, int slotIndex) : AUIAction
{
    protected override void DoExecute() => _ = (area, slotIndex); // shell
}
