/*
 * Shows what a chosen wearer has on in the place of the tapped item, and offers to swap or equip.
 * Open builds one tab per wearer and selects one, which sets off a chain: the character tab calls
 * ShowWearer, which sets the weapon tab, which calls ShowHand. ShowHand draws the worn item and
 * reports it through the callback, so that the upper box can compare against it. Initialize must
 * come before Open, because it connects that chain.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The lower box of the compare menu: what the character, the doll or a companion wears in the place of the item above.</summary>
public sealed class CompareMenuInventoryBox : Component
{
    const float UnusableAlpha = 0.35f;

    /// <summary>
    /// The order is that of the tabs on screen: compareTabs, the tab buttons and, shifted by one,
    /// lockedIcons are all indexed by it.
    /// </summary>
    static readonly CompanionType[] wearers = [CompanionType.Player, CompanionType.Doll, CompanionType.Bert, CompanionType.Mark, CompanionType.Kunigunde];

    [Bound] CompareMenuItem item = null!;
    [Bound] TabController characterTabs = null!;
    /// <summary>Over every tab but the first.</summary>
    [Bound] List<SceneObject> lockedIcons = null!;
    /// <summary>The assassin's two hands.</summary>
    [Bound] TabController weaponTabs = null!;
    [Bound] KestroButton swapButton = null!;
    [Bound] KestroButton equipButton = null!;

    CompareMenuTab[] compareTabs = [];
    Action<Item?>? compareItemChanged;
    Action<DragDropArea, int>? swapItems;
    GameModel model = null!;
    ItemType selectedItemType;
    bool canSwapOrEquipDirectly;

    CompareMenuTab SelectedTab => compareTabs[characterTabs.Tab];

    public void Initialize(Action<Item?> onCompareItemChanged, Action<DragDropArea, int> onSwapItems)
    {
        compareItemChanged = onCompareItemChanged;
        swapItems = onSwapItems;
        characterTabs.OnTabChanged = _ => ShowWearer();
        weaponTabs.OnTabChanged = _ => ShowHand();
    }

    /// <summary>Begins with whoever is on screen, or else with the first who can wear the item.</summary>
    public void Open(GameModel gameModel, Item topItem, DragDropArea topItemArea, CompanionType currentActiveCharacter)
    {
        model = gameModel;
        selectedItemType = topItem.Type;
        // Rewards and shop goods can be compared here but not put on from this box.
        canSwapOrEquipDirectly = topItemArea != DragDropArea.None && !topItemArea.IsShop();
        compareTabs = [.. wearers.Select(wearer => new CompareMenuTab(model, wearer, topItem))];
        // With a single unlocked wearer there is nothing to choose, so the row of tabs is hidden.
        characterTabs.Object.Active = compareTabs.Count(tab => !tab.FeatureLocked) > 1;
        for (int i = 0; i < compareTabs.Length; i++) DrawTab(i);
        int active = Array.IndexOf(wearers, currentActiveCharacter);
        // Comes last because the tab callback reads the fields set above. The current character
        // must be among the wearers, as its index is used unchecked. If nobody can wear the item,
        // FindIndex gives -1 and Max turns it into the first tab.
        characterTabs.Tab = compareTabs[active].Interactable ? active : Math.Max(0, Array.FindIndex(compareTabs, tab => tab.Interactable));
    }

    /// <summary>
    /// Only an assassin's second weapon goes to the shield slot; in all other cases the weapon tab
    /// stands at 0 and slot 0 is passed.
    /// </summary>
    public void OnSwapItemsClicked() => swapItems?.Invoke(SelectedTab.Area, weaponTabs.Tab == 0 ? 0 : Inventory.ShieldSlotIndex);

    void DrawTab(int index)
    {
        var tab = compareTabs[index];
        characterTabs.SetTabInteractable(index, tab.Interactable);
        characterTabs.TabButtons[index].Icon?.SetAlpha(tab.Interactable ? 1 : UnusableAlpha);
        if (index > 0) lockedIcons[index - 1].Active = tab.FeatureLocked;
        var toolTip = characterTabs.TabButtons[index].Get<ToolTip>()!;
        toolTip.ToolTipTextID = tab.TooltipKey;
        toolTip.Enabled = !tab.Interactable;
    }

    void ShowWearer()
    {
        weaponTabs.Object.Active = SelectedTab.CharacterClass == Class.Assassin && selectedItemType == ItemType.Weapon;
        // Drawing the item depends on this assignment raising OnTabChanged, even when the tab was
        // 0 already, for nothing else here calls ShowHand.
        weaponTabs.Tab = 0;
    }

    void ShowHand()
    {
        var tab = SelectedTab;
        var worn = tab.GetItem(weaponTabs.Tab);
        item.Show(model, DragDropArea.Inventory, worn, entries: null);
        // Being unable to wear the item is checked first, so a locked wearer, who has no items to
        // show, is not reported as merely wearing nothing.
        if (!tab.Interactable) item.Stats.Say("not_equipable");
        else if (worn == null) item.Stats.Say("no_item_equipped");
        else item.Stats.Setup(model, worn, tab.CharacterClass, compareWith: null);

        swapButton.Object.Active = tab.Interactable && canSwapOrEquipDirectly && worn != null;
        // At most one of the two buttons shows: swap over a worn item, equip over an empty place.
        // A wearer who cannot use the item gets the equip button, but disabled. For a usable item
        // from a shop both stay hidden.
        equipButton.Object.Active = !tab.Interactable || (canSwapOrEquipDirectly && worn == null);
        equipButton.Interactable = tab.Interactable;
        compareItemChanged?.Invoke(worn);
    }
}
