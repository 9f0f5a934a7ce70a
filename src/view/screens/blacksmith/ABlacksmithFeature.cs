namespace KestroGames.Varnquist.View.Components;

/// <summary>One service of the blacksmith: has every slot say whether its item suits it, takes the chosen one onto the anvil, and offers the job.</summary>
public abstract class ABlacksmithFeature : Component, IItemHandler
{
    public enum ElementLayout { Single = 0, Double = 1 }

    static readonly Ruleset noConditions = new();

    public Sprite? Icon { get; set; }
    [Names(NameKind.Text)] public string Title { get; set; } = "";
    [Names(NameKind.Text)] public string Description { get; set; } = "";

    /// <summary>Says what to choose.</summary>
    [Names(NameKind.Text)] public string Hint { get; set; } = "";

    public abstract ItemEvaluationContext EvaluationContext { get; }
    public virtual Ruleset UnlockRuleset => noConditions;
    public bool IsUnlocked => UnlockRuleset.Conditions.All(condition => condition.Fulfilled);

    protected virtual ElementLayout SubmitButtonLayout => ElementLayout.Single;

    /// <summary>A chosen item leaves the anvil when it is in none of these.</summary>
    protected virtual HashSet<DragDropArea> AreasToCheck => [DragDropArea.Backpack, ItemChoice.WornArea];

    protected BlacksmithScreen ParentScreen => field ??= Object.GetAbove<BlacksmithScreen>()!;
    protected GameModel GameModel => ParentScreen.GameModel;
    protected KestroButton SubmitButton => ParentScreen.SubmitButtons[0];

    public void Show()
    {
        Object.Active = true;
        ParentScreen.SectionTitle.TextID = Title;
        ParentScreen.SectionDescription.TextID = Description;
        ParentScreen.SubmitButtons[1].Object.Active = SubmitButtonLayout == ElementLayout.Double;
        ItemSlotHelper.ItemEvaluationContext = EvaluationContext;
        UpdateSelectedItemSlot();
    }

    public virtual void Hide() => Object.Active = false;

    public virtual void StageItem(ItemInfos? itemInfos, Slot slot)
    {
        ParentScreen.SelectedItem = itemInfos;
        UpdateSelectedItemSlot();
    }

    /// <summary>Looks whether the chosen item is still there and still suits, and shows what the job would be.</summary>
    public virtual void UpdateSelectedItemSlot()
    {
        var selected = ParentScreen.SelectedItem = FindAgain(ParentScreen.SelectedItem);
        ItemChoice.Offer(OnItemClicked);
        ShowChoice(selected);
        ParentScreen.ShowHint(selected == null ? Hint : "");
        ShowState(selected?.Item);
    }

    /// <param name="button">Which of the submit buttons was clicked.</param>
    public abstract void Submit(ItemInfos item, int button);

    /// <summary>Fills the buttons and the service's own parts for the item on the anvil, or for none.</summary>
    protected abstract void ShowState(Item? item);

    protected virtual void ShowChoice(ItemInfos? selected)
    {
        ItemChoice.ShowIn(ParentScreen.StagingSlot, selected);
        ItemChoice.Highlight(selected);
    }

    protected virtual void OnItemClicked(ItemInfos item) => StageItem(item, ParentScreen.StagingSlot);

    protected ItemInfos? FindAgain(ItemInfos? item) => ItemChoice.FindAgain(item, EvaluationContext, AreasToCheck);

    /// <summary>Sends a job after which the anvil is empty, unless another item has been chosen meanwhile.</summary>
    protected void Finish(ItemInfos item, ACommand job, Action? succeeded = null) => ParentScreen.Submit(job, () =>
    {
        succeeded?.Invoke();
        if (ParentScreen.SelectedItem?.Position == item.Position) StageItem(null, ParentScreen.StagingSlot);
    });

    /// <summary>For the jobs that the server takes as a move into a special area.</summary>
    protected void MoveTo(DragDropArea area, ItemInfos item) => Finish(item, new MoveItemAction(item.Area, item.Index, item.Item, area, targetSlot: 0));

    /// <summary>Lets developers compare the client's figures with what the server then takes.</summary>
    protected void RecordPrediction(BlacksmithPrice price)
    {
        if (DebugPanel.ShowResourceHistory)
            DebugPanel.AddResourceHistory(GameModel, ResourceHistoryMode.ShowPredictedSubtraction, price.Metal, price.Arcane, dontAddIfEqual: true);
    }
}
