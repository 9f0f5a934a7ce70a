namespace KestroGames.Varnquist.View.Components;

/// <summary>A screen, or a part of one, that keeps items in slots of its own to work on them.</summary>
public interface IItemHandler
{
    /// <param name="itemInfos">None empties the slot.</param>
    void StageItem(ItemInfos? itemInfos, Slot slot);
}
