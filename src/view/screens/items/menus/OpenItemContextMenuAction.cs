/*
 * Collects the entries when the action is created and opens the menu, headed by the item's picture
 * and name, when it is executed. The entries therefore reflect the game state at creation.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the menu of what can be done with an item, if anything can.</summary>
public sealed class OpenItemContextMenuAction : AContextMenuAction
{
    readonly Item item;

    public OpenItemContextMenuAction(DragDropArea area, int slot, Item item)
    {
        this.item = item;
        entries.AddRange(new ItemContextMenuHelper(area, slot, item, ItemContextMenuFlags.All).GetItemActions());
    }

    public override bool CanExecute => true;

    protected override void DoExecute()
    {
        // CanExecute is true even without entries, so an empty menu is held back here.
        if (entries.Count == 0) return;
        string name = ItemViewHelper.GetItemName(item, ItemLocaHelper.ItemNameTextID(item.Identifier), item.IsEquipment, tryAddQualityLevel: false);
        KestroContextMenu.OpenContextMenu(entries, ItemSprites.GetSpriteFromCache(item.Identifier), name);
    }
}
