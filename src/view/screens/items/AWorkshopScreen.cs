namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of the blacksmith and the witch, who work on the items of whoever is shown beside or below them.</summary>
public abstract class AWorkshopScreen<T> : AInventoryScreen<T> where T : class, IScreenProperties
{
    public override void RegisterEvents()
    {
        Follow(GameModel.Players.Own.OwnInventory, OnItemsChanged);
        if (Restrictions.HasCompanions(GameModel)) Follow(GameModel.Towers.Own, OnItemsChanged);
        if (Restrictions.HasDoll(GameModel)) Follow(PlayerHelper.GetDollInventory(GameModel), OnItemsChanged);
        EventBus.Instance.OnCompanionChangedEvent += OnWearerChanged;
        EventBus.Instance.OnInventoryDisplayChangedEvent += OnWearerChanged;
    }

    public override void UnregisterEvents()
    {
        EventBus.Instance.OnCompanionChangedEvent -= OnWearerChanged;
        EventBus.Instance.OnInventoryDisplayChangedEvent -= OnWearerChanged;
    }

    public override void OnOpenScreen()
    {
        if (ScreenManager.IsLandscape) new ShowPlayerCommand(GameModel.Players.Own.Name, ScreenPosition.Left, CharacterScreenMode.Own).Execute();
    }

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

    void OnWearerChanged(CompanionType wearer) => OnItemsChanged();
}
