namespace KestroGames.Varnquist.View.Components;

/// <summary>What a tap on an item opens in portrait: the item with all that can be done with it, and below it the one that it would replace.</summary>
public sealed class ItemCompareMenu : SingletonBehaviour<ItemCompareMenu>
{
    const float Margin = 16;

    [Bound] SceneObject boxes = null!;
    [Bound] RectTransform column = null!;
    [Bound] CompareMenuActiveItemBox activeItemBox = null!;
    [Bound] CompareMenuInventoryBox inventoryBox = null!;

    ItemInfos currentItem = ItemInfos.Invalid;
    List<ContextEntry> entries = [];

    public static bool IsVisible => Instance?.boxes.Active == true;

    static GameModel Model => GameModelManager.CurrentGameModel;

    /// <param name="area">None for a reward that is not won yet.</param>
    public static void Open(DragDropArea area, int slot, Item item) => Instance?.SetupCompareView(new() { Area = area, Index = slot, Item = item });

    public static void Close()
    {
        if (!IsVisible) return;
        Instance!.boxes.Active = false;
        Input.Spend();
    }

    /// <summary>Closes the menu for the back button, and says whether it was open.</summary>
    public static bool TryClose()
    {
        if (!IsVisible) return false;
        Close();
        return true;
    }

    public static void OnLocaChanged()
    {
        if (Instance is not { } menu) return;
        LocaText.LocalizeBelow(menu.Object);
        if (IsVisible) menu.SetupCompareView(menu.currentItem);
    }

    public void OnCloseClicked() => Close();

    protected override void OnWake()
    {
        base.OnWake();
        activeItemBox.Initialize(Close);
        inventoryBox.Initialize(ShowActiveItem, OnSwapItems);
        boxes.Active = false;
    }

    void SetupCompareView(ItemInfos infos)
    {
        ToolTip.CloseAll();
        Input.Spend();
        currentItem = infos;
        var item = infos.Item!;
        entries = new ItemContextMenuHelper(infos.Area, infos.Index, item, ItemContextMenuFlags.All).GetItemActions();
        boxes.Active = true;
        inventoryBox.Object.Active = item.IsEquipment && !infos.Area.IsEquipment();
        if (inventoryBox.Object.Active) inventoryBox.Open(Model, item, infos.Area, ItemViewHelper.GetCurrentActiveCharacter());
        else ShowActiveItem(compareWith: null);
    }

    /// <summary>Two items with every improvement are a little higher than the screen.</summary>
    void ShowActiveItem(Item? compareWith)
    {
        activeItemBox.SetItem(Model, currentItem.Area, currentItem.Item!, entries, compareWith);
        Layout.Rebuild(column);
        column.LocalScale = new(MathF.Min(1, (Rect.Size.Y - 2 * Margin) / column.Size.Y));
    }

    void OnSwapItems(DragDropArea area, int slot)
    {
        new MoveItemAction(currentItem.Area, currentItem.Index, currentItem.Item, area, slot).Execute();
        Close();
    }
}
