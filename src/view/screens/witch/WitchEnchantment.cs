/*
 * Keeps one worn item staged for enchantment and shows its price and effect. Choices arrive
 * through Stage, and RefreshEnchantment checks them against the inventory, falls back to the first
 * suitable item and redraws the slot. EnchantStagedItem sends the command, and TryShowError
 * handles the one error that has its own display here.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Enchants what is worn. It stages the next item that a scroll fits, unless the player has chosen another.</summary>
public sealed class WitchEnchantment : Component, IItemHandler
{
    const ItemEvaluationContext Context = ItemEvaluationContext.WitchEnchant;
    /// <summary>
    /// Compared word for word with the error that comes back, so it must not be translated or
    /// reworded.
    /// </summary>
    const string NotEnoughGold = "need more gold";

    /// <summary>Everything that is shown only with a staged item.</summary>
    [Bound] SceneObject offer = null!;
    [Bound] Slot enchantmentSlot = null!;
    [Bound] KestroButton enchantmentButton = null!;
    [Bound] LocaText effectName = null!;
    [Bound] KestroText effectDescription = null!;

    ItemInfos? toEnchant;
    /// <summary>
    /// The area seen at the last refresh, needed to notice that the player has turned to another
    /// one.
    /// </summary>
    DragDropArea shownArea = DragDropArea.None;

    static GameModel Model => GameModelManager.CurrentGameModel;

    public void Stage(ItemInfos? item)
    {
        toEnchant = item;
        RefreshEnchantment();
    }

    void IItemHandler.StageItem(ItemInfos? itemInfos, Slot slot) => Stage(itemInfos);

    public void RefreshEnchantment()
    {
        var area = ItemChoice.WornArea;
        // Compared before shownArea is overwritten. An item from the area just left is dropped,
        // while one staged from the newly shown area is kept.
        bool hasTurnedAway = toEnchant?.Area == shownArea && area != shownArea;
        shownArea = area;
        // The kept item is looked up again, since the inventory may have changed. If it is not
        // found, the first suitable one takes its place, or null if there is none.
        toEnchant = (toEnchant == null || hasTurnedAway ? null : ItemChoice.FindAgain(toEnchant, Context, toEnchant.Area)) ?? FirstEnchantable(area);
        // Hands over Stage as the callback, so a choice leads back into this method.
        ItemChoice.Offer(Stage);
        ItemChoice.Highlight(toEnchant);
        ItemChoice.ShowIn(enchantmentSlot, toEnchant);
        offer.Active = toEnchant != null;
        if (toEnchant?.Item is { } item) ShowOffer(item.Type);
    }

    protected override void OnWake() => Get<ItemSlotAnimationHandler>()!.ChangingSlots = [enchantmentSlot];

    /// <summary>
    /// The player's choice does not outlast the component being disabled.
    /// </summary>
    protected override void OnDisabled() => toEnchant = null;

    /// <summary>
    /// Index counts from 1, so the first slot is 1. The check of the item's own Index skips empty
    /// slots before Suits is asked.
    /// </summary>
    static ItemInfos? FirstEnchantable(DragDropArea area) => PlayerHelper.GetActiveInventory(Model, area)?.ItemsEquipped
        .Select((item, index) => new ItemInfos { Area = area, Index = index + 1, Item = item })
        .FirstOrDefault(worn => worn.Item!.Index > 0 && ItemChoice.Suits(worn, Context));

    void ShowOffer(ItemType type)
    {
        long price = Model.MagicShop.WitchPrice;
        // Decides both the colour of the price and whether the button can be used.
        bool canPay = Model.Ressources.Coins >= price;
        string cost = ResourceLocaHelper.LocalizeCoins(price);
        enchantmentButton.Offer($"{LocaProvider.Localize("enchantment_price")}<br>({(canPay ? cost.MakeWhite() : cost.MakeRed())})", canPay);
        effectName.SetValues(LocaProvider.Localize(ItemLocaHelper.GetItemTypeTextID(type, singular: false)),
            LocaProvider.Localize(WitchLocaHelper.GetEnchantmentNameID(type.ToEnchantmentType())).MakeYellow());
        effectDescription.Text = WitchLocaHelper.GetEffectText(type, showEffect: false);
    }

    void EnchantStagedItem()
    {
        if (toEnchant?.Item is not { } item) return;
        // The shop counts scrolls from 0 and the command from 1, hence the addition below.
        int scroll = Model.MagicShop.GetFirstMatchingScrollIndex(item);
        enchantmentButton.Send(new WitchEnchantItemCommand(scroll + 1, toEnchant.Area, WitchSoundHelper.PlayEnchanted, TryShowError));
    }

    /// <summary>
    /// Returns true only if the error has been shown here; false leaves it to the caller. The slot
    /// must still be running, because the answer can arrive after the tab was closed.
    /// </summary>
    bool TryShowError(string error)
    {
        if (error != NotEnoughGold || !enchantmentSlot.Running) return false;
        FloatingError.ShowFloatingError(enchantmentSlot.Rect, "floating_error_need_more_gold");
        return true;
    }
}
