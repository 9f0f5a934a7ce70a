namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of the blacksmith and the witch, who work on the items of whoever is shown beside or below them.</summary>
public abstract class AWorkshopScreen<T> : AInventoryScreen<T> where T : class, IScreenProperties
{
    public override void RegisterEvents()
    {
        Follow(GameModel.Players.Own.OwnInventory, OnItemsChanged);
        if (Restrictions.HasCompanions(GameModel)) Follow(GameModel.Towers.Own, OnItemsChanged);
        if (Restrictions.HasDoll(GameModel)) Follow(PlayerHelper.GetDollInventory(GameModel), OnItemsChanged);
        FollowWearer(OnItemsChanged);
    }

    public override void OnOpenScreen() => ShowSheetBeside();

    public override void OnCloseScreen()
    {
        ItemChoice.Withdraw();
        BackpackPanel.Instance?.ClosePanel();
        InventoryPanel.Instance?.ClosePanel();
        ItemSlotHelper.ItemEvaluationContext = ItemEvaluationContext.None;
    }

    public override void OnLocalize() => OnItemsChanged();

    /// <summary>The own items have changed, or whose are shown.</summary>
    protected abstract void OnItemsChanged();

    /// <summary>Has every slot judge its item again, after a change of something else that the verdict depends on.</summary>
    protected void JudgeItemsAgain()
    {
        EventBus.Instance.OnItemEvaluationContextChanged(ItemSlotHelper.ItemEvaluationContext);
        OnItemsChanged();
    }
}
