/*
 * Shows the equipment of one wearer on a character sheet and helps to compare it with an item
 * pointed at elsewhere. InitSlots has to come first, since it stores the model, the side of the
 * screen and the mode that the other methods read. SetInventory then fills the slots and the
 * weapon effect. ShowToolTip marks the fitting slots and opens the tool tips of their items, and
 * HideToolTips takes that back. Slots marked through Select are remembered by index, so that
 * HideToolTips can leave their marks standing.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The ten places of a character sheet, and the picture of what a wand or bow sends out.</summary>
public sealed class InventoryView : Component, IItemDisplay
{
    /// <summary>
    /// Indices count from zero: 0 to 3 are the left column, 4 to 7 the right one, and the two
    /// weapon places follow.
    /// </summary>
    const int SlotsPerColumn = 4, GlovesIndex = 2;

    /// <summary>Upright the tool tip of the worn item stands at the top, clear of the one that it is compared with.</summary>
    static readonly Vector2 upToTheEdge = new(-45, 5000);

    /// <summary>In the server's order: left column, right column, weapon, second hand.</summary>
    [Bound] List<Slot> inventorySlots = null!;
    /// <summary>Stands where other classes have their second hand.</summary>
    [Bound] Image hitFX = null!;
    [Bound] Image fxImage = null!;

    /// <summary>
    /// Zero-based indices of the slots that Select has marked. They hold until the next Select or
    /// SetInventory.
    /// </summary>
    HashSet<int> indicesOfFeatureSelectedSlots = [];
    /// <summary>
    /// Null until InitSlots has run; OnUpdate does nothing until then.
    /// </summary>
    GameModel? gameModel;
    ScreenPosition screenPos;
    CharacterScreenMode screenMode;
    Class playerClass;

    public DragDropArea DragDropArea => inventorySlots[0].Area;
    public Inventory? Inventory { get; private set; }
    public IReadOnlyList<Slot> InventorySlots => inventorySlots;

    ICharacterSheet? Sheet => Object.GetAbove<ICharacterSheet>();

    public void ModifySlots(Action<Slot> operation) => inventorySlots.ForEach(operation);

    public void Select(IReadOnlyList<ItemPosition>? items) => indicesOfFeatureSelectedSlots = ItemViewHelper.SetSlotsFeatureSelected(inventorySlots, items);

    /// <summary>Each time the sheet opens.</summary>
    public void InitSlots(GameModel model, bool enabled, ScreenPosition position, CharacterScreenMode mode)
    {
        gameModel = model;
        screenPos = position;
        screenMode = mode;
        foreach (var slot in inventorySlots)
        {
            slot.GameModel = model;
            slot.Enabled = enabled;
            slot.CanDrop = mode == CharacterScreenMode.Own;
            slot.ToolTip!.ToolTipCanvas = position == ScreenPosition.Left ? ToolTipCanvasType.LeftScreen : ToolTipCanvasType.RightScreen;
        }
        Get<ItemSlotAnimationHandler>()?.RegisterSlots(inventorySlots);
        // Also moves the tool tips to their usual places, which depend on how the screen is held.
        HideToolTips(instantly: true);
    }

    public void SetArea(DragDropArea area) => ModifySlots(slot => slot.Area = area);

    /// <summary>Shows what a companion or the doll wears, and tells everybody who compares with it.</summary>
    public void SetInventory(Inventory inventory, CompanionType companionType, bool canDrag, ItemEvaluationContext evaluationContext, bool showPrice)
    {
        // Needs the model from InitSlots, because the class of a companion is looked up through
        // the own player.
        SetInventory(inventory, PlayerHelper.GetCompanionClass(companionType, gameModel!.Players.Own), canDrag, evaluationContext, showPrice);
        // Sent last, so that listeners who read Inventory already find the new one.
        EventBus.Instance.OnInventoryDisplayChanged(companionType);
    }

    public void SetInventory(Inventory inventory, Class wearer, bool canDrag, ItemEvaluationContext itemEvaluationContext, bool showPrice)
    {
        Inventory = inventory;
        playerClass = wearer;
        // These marks belonged to the former items. The set is emptied as well, or HideToolTips
        // would put them back on the new ones.
        foreach (int index in indicesOfFeatureSelectedSlots) inventorySlots[index].View?.RemoveSelectedState(instantly: true);
        indicesOfFeatureSelectedSlots.Clear();
        foreach (var slot in inventorySlots)
        {
            slot.ToolTip!.GetText = null;
            // Drops what was set for the former inventory, so whoever wants clicks on these slots
            // must set the action after this call.
            slot.ItemClickAction = null;
            slot.DragItem!.CanDrag = canDrag;
        }
        EquipmentSlots.Fill(inventorySlots, inventory, wearer, itemEvaluationContext, showPrice);
        ShowWeaponEffect(inventorySlots[Inventory.WeaponIndex].Item);
    }

    /// <summary>The golden frame brings its own borders.</summary>
    public void SetGoldenOverlay(bool goldenInventory)
    {
        for (int i = 0; i < inventorySlots.Count; i++)
        {
            // The slots of the two columns lose their frame altogether; the weapon and the second
            // hand keep the left and right sides.
            var inGold = i < Inventory.WeaponIndex ? Slot.SlotBackgroundFrame.None : Slot.SlotBackgroundFrame.LeftRightOnly;
            inventorySlots[i].SetSlotBackground(goldenInventory ? inGold : Slot.SlotBackgroundFrame.AllSides);
        }
    }

    /// <summary>Shows where an item that is pointed at elsewhere would go, and what it would replace.</summary>
    public void ShowToolTip(Item? item, DragDropArea itemOrigin, int slotNumber)
    {
        // An item from the fortress chest is compared on the own sheet only.
        if (item == null || (itemOrigin == DragDropArea.FortressChest && screenMode != CharacterScreenMode.Own)) return;
        if (ScreenManager.IsPortrait && BackpackPanel.Instance?.ShownState == BackpackPanel.BackpackState.Full) return;
        if (item.Type == ItemType.Gem)
        {
            // A gem goes into an item instead of replacing one, so the slots are chosen by socket
            // and not by type, and no tool tips are opened.
            foreach (var slot in inventorySlots.Where(slot => slot.Item?.HasSocket == true)) slot.View?.SetSlotDropSelected();
            return;
        }
        // An item that is already worn here has no other place to be shown.
        if (Inventory?.ItemsEquipped.Contains(item) == true || !IsWorthComparing(item)) return;
        // Two slots can match, since the second hand takes its type from the wearer's class and
        // may hold a weapon too. It is skipped where it is inactive because the class has none.
        foreach (var slot in inventorySlots.Where(slot => slot.ItemType == item.Type && slot.Object.Active))
        {
            if (slot.HasItem) ShowRival(slot);
            // A slot under the pointer gets the highlight in place of the drop mark.
            if (slot.IsHovered) slot.ForceHighlightItem(true);
            else slot.View?.SetSlotDropSelected();
        }
    }

    public void HideToolTips(bool instantly)
    {
        for (int i = 0; i < inventorySlots.Count; i++)
        {
            var slot = inventorySlots[i];
            slot.ToolTip!.ForceShow = false;
            // ShowRival may have moved the tool tip, so its usual place is restored for ordinary
            // hovering.
            PlaceToolTip(slot.ToolTip, i);
            // A slot marked through Select gets that mark again, since the drop mark may have
            // covered it, and skips the removal below.
            if (indicesOfFeatureSelectedSlots.Contains(i))
            {
                slot.View?.SetSlotFeatureSelected();
                continue;
            }
            slot.View?.RemoveSelectedState(instantly);
            slot.ForceHighlightItem(false);
        }
    }

    /// <summary>On the sheet of another player, what the own album still lacks wobbles.</summary>
    protected override void OnUpdate()
    {
        if (gameModel == null) return;
        for (int i = 0; i < inventorySlots.Count; i++)
        {
            var slot = inventorySlots[i];
            // A sheet whose items can be dragged passes false here, so the wobble is left to
            // sheets that are only looked at.
            ItemViewHelper.WobbleIfMissingInAlbum(slot, i, gameModel, mayWobble: !slot.DragItem!.CanDrag);
        }
    }

    /// <summary>
    /// Items for any class pass, as do all items on another player's sheet that was opened without
    /// a source screen. Otherwise the class on display must be able to wear the item; without a
    /// sheet above, that is looked up with no companion.
    /// </summary>
    bool IsWorthComparing(Item item)
    {
        if (!item.Type.IsClassSpecific()) return true;
        if (screenMode == CharacterScreenMode.Other && Sheet?.SourceScreenInfo?.SourceScreenType == ScreenType.None) return true;
        return item.IsEquippableByClass(ItemCompareHelper.GetDisplayedClass(gameModel!, Sheet?.CurrentCompanion ?? CompanionType.None));
    }

    void ShowRival(Slot slot)
    {
        // Only a weapon in the second hand counts here; a shield in the same slot is treated like
        // any other item.
        bool isSecondWeapon = slot is { SlotNumber: Inventory.ShieldSlotIndex, ItemType: ItemType.Weapon };
        // With two weapons worn, upright only the first one opens its tool tip.
        if (isSecondWeapon && ScreenManager.IsPortrait) return;
        bool hangsBelow = screenPos switch
        {
            ScreenPosition.Left => isSecondWeapon,
            ScreenPosition.Right => isSecondWeapon || !ItemViewHelper.IsSideBySideComparison(),
            _ => !ItemViewHelper.IsSideBySideComparison(),
        };
        // Where this is not needed, the position from PlaceToolTip stands.
        if (hangsBelow) slot.ToolTip!.SetPivotAndOffset(new(1, 1), ScreenManager.IsPortrait ? upToTheEdge : new(-45, -100));
        slot.ToolTip!.ForceShow = true;
    }

    /// <summary>Towards the middle of the sheet, and clear of a finger.</summary>
    static void PlaceToolTip(ToolTip toolTip, int index)
    {
        const float aside = 90, aboveFinger = 200;
        // In landscape, index 5 gives side 1, so pivot x is 1 and the offset is (-90, 90). Index
        // 2, the gloves, gives side -1, pivot x 0 and (90, -90). Index 8 gives side 0, pivot x 0.5
        // and (0, 90). Upright the second number is 200 for all of them.
        float side = index < SlotsPerColumn ? -1 : index < 2 * SlotsPerColumn ? 1 : 0;
        float lift = ScreenManager.IsPortrait ? aboveFinger : index == GlovesIndex ? -aside : aside;
        toolTip.SetPivotAndOffset(new((side + 1) / 2, 0), new(-side * aside, lift));
    }

    void ShowWeaponEffect(Item? weapon)
    {
        // Goes by playerClass, so SetInventory must have stored the new wearer before it calls
        // this.
        hitFX.Object.Active = playerClass.HasFXSlot();
        if (!hitFX.Object.Active) return;
        var sprites = ContentManager.GetContent<CharacterUiSprites>();
        if (sprites != null) hitFX.Sprite = weapon != null ? sprites.ContainerInfoSmall : sprites.ContainerInfoSmallInactive;
        // Emptied first, because an empty hand or a weapon of another class loads nothing below
        // and would leave the former effect standing.
        fxImage.Sprite = null;
        if (weapon?.Class == Class.Mage) FightSprites.LoadMageHit(fxImage, weapon.Index);
        else if (weapon?.Class == Class.Scout) ShotSprites.LoadShot(fxImage, Class.Scout, weapon.Index, weapon.Color);
    }
}
