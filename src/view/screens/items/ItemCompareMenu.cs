namespace KestroGames.Varnquist.View.Components;

/// <summary>An item beside the one that it would replace.</summary>
public static class ItemCompareMenu
{
    public static void Open(DragDropArea area, int slotIndex, Item item) { } // shell

    public static void Close() { } // shell
}
