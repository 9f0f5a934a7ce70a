namespace KestroGames.Varnquist.View.Screens;

/// <summary>Offers a socket, and the setting of the gem, when one was dropped on an item that has none.</summary>
public sealed class BlacksmithAddSocketAndGemDialog : AVQScreen<AddSocketAndGemScreenProperties>
{
    [Bound] Slot itemSlot = null!;
    [Bound] Slot gemSlot = null!;
    /// <summary>For mushrooms, and for metal and arcane.</summary>
    [Bound] List<KestroButton> payButtons = null!;

    public override ScreenType Type => ScreenType.BlacksmithAddSocketAndGemDialog;

    public override void OnOpenScreen()
    {
        Display(itemSlot, Properties.ItemToSocket);
        Display(gemSlot, Properties.Gem);
    }

    public override void OnLocalize() => payButtons.OfferBothWays("smith_add_socket", Blacksmith.AddGemSocketMushroomPrice,
        PriceCalculations.GetBlacksmithAddingGemSocketPricing(Properties.ItemToSocket));

    /// <summary>Only to be looked at: the slot neither drags nor opens a menu.</summary>
    void Display(Slot slot, Item item)
    {
        slot.GameModel = GameModel;
        slot.InsertItem(item, ItemEvaluationContext.None, item.Class, showPrice: false, compare: false);
        slot.Enabled = false;
    }

    void OnPayMushroomsClicked()
    {
        OnCloseClicked();
        Properties.OKAction?.Invoke();
    }

    void OnPayResourcesClicked()
    {
        Properties.CancelAction?.Invoke();
        OnCloseClicked();
    }
}
