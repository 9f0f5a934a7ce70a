/*
 * Keeps two items staged, the first in the screen's SelectedItem and the second in a field of its
 * own. Whichever is there, the first before the second, becomes the shared reference item in
 * ItemSlotHelper. Every staging or refresh looks for both items again and resets that reference
 * before the base class shows the result.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets two items exchange their runes. Once one is chosen, every slot judges its item against it.</summary>
public sealed class BlacksmithSwapRunesView : ABlacksmithFeature
{
    [Bound] Slot secondaryStagingSlot = null!;

    ItemInfos? secondarySelectedItem;

    public override ItemEvaluationContext EvaluationContext => ItemEvaluationContext.BlacksmithSwitchRunes;
    public override Ruleset UnlockRuleset => Rulesets.ArenaManagerUnlock;

    /// <summary>The two items may be worn by different people.</summary>
    protected override HashSet<DragDropArea> AreasToCheck { get; } =
    [
        DragDropArea.Backpack, DragDropArea.Inventory, DragDropArea.Doll,
        DragDropArea.TowerCompanion1, DragDropArea.TowerCompanion2, DragDropArea.TowerCompanion3,
    ];

    public override void Hide()
    {
        base.Hide();
        secondarySelectedItem = null;
        // The reference is shared with the other services, so it must not outlive this one.
        ItemSlotHelper.ItemEvaluationReferenceItem = null;
    }

    public override void StageItem(ItemInfos? itemInfos, Slot slot)
    {
        // An item already staged in either slot is ignored, as it can't swap with itself. Null
        // passes and empties the given slot.
        if (itemInfos?.Item is { } item && (item.Equals(ParentScreen.SelectedItem?.Item) || item.Equals(secondarySelectedItem?.Item))) return;
        if (slot == secondaryStagingSlot) secondarySelectedItem = itemInfos;
        else ParentScreen.SelectedItem = itemInfos;
        UpdateSelectedItemSlot();
    }

    public override void UpdateSelectedItemSlot()
    {
        ParentScreen.SelectedItem = FindAgain(ParentScreen.SelectedItem);
        // The order matters: the first item is settled and made the reference before the second is
        // looked up. The second call then takes account of a second item that has gone.
        SetReferenceItem();
        secondarySelectedItem = FindAgain(secondarySelectedItem);
        SetReferenceItem();
        base.UpdateSelectedItemSlot();
    }

    public override void Submit(ItemInfos item, int button)
    {
        // Sent without Finish, so both items stay staged after the swap.
        if (secondarySelectedItem is { } other) ParentScreen.Submit(new PlayerSmithSwapRunesRequest(item.Area, item.Index, other.Area, other.Index));
    }

    protected override void OnItemClicked(ItemInfos item) =>
        StageItem(item, ParentScreen.SelectedItem == null ? ParentScreen.StagingSlot : secondaryStagingSlot);

    protected override void ShowChoice(ItemInfos? selected)
    {
        ItemChoice.ShowIn(ParentScreen.StagingSlot, selected, withDetails: true);
        ItemChoice.ShowIn(secondaryStagingSlot, secondarySelectedItem, withDetails: true);
        ItemChoice.Highlight(selected, secondarySelectedItem);
    }

    protected override void ShowState(Item? item)
    {
        bool hasBoth = item != null && secondarySelectedItem != null;
        // The base class drops the hint as soon as the first item is chosen, so it is set again
        // here until both are.
        ParentScreen.ShowHint(hasBoth ? "" : Hint);
        SubmitButton.OfferForMushrooms("smith_swap", Blacksmith.SwitchRunesMushroomPrice, isReady: hasBoth);
    }

    void SetReferenceItem() => ItemSlotHelper.ItemEvaluationReferenceItem = (ParentScreen.SelectedItem ?? secondarySelectedItem)?.Item;
}
