/*
 * Shows the run's merchant items and hands the chosen one to the callback given at opening.
 * OnStartMerchant stores the shop type and the callback, then MerchantShowOffer fills the views
 * from the model. Clicks set the selection, and UpdateButtons derives both buttons from it, from
 * the model and from a running reroll. OnUpdate refills the views whenever the model holds another
 * list than the one shown.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A merchant's offers, laid over his room. The dialog takes the choice; the room buys it.</summary>
public sealed class DungeonMerchantDialog : Component
{
    [Bound] DungeonRoomScreen roomScreen = null!;
    [Bound] LocaText title = null!, choose = null!, buyButtonLabel = null!;
    [Bound] List<DungeonShopOffer> merchantBuff = [];
    [Bound] KestroButton merchantBuyButton = null!, merchantRerollButton = null!;

    List<DungeonMerchantItem> offers = [];
    DungeonMerchantItem? selected;
    DungeonStep shopType;
    Action<DungeonMerchantItem>? buy;
    bool isRerolling;

    /// <summary>Since the room last reported them.</summary>
    public int RerollCount { get; set; }

    GameModel Model => roomScreen.GameModel;
    /// <summary>
    /// Only this type of shop checks prices against the keys and shows the reroll button.
    /// </summary>
    bool SellsBlessings => shopType == DungeonStep.Special_Merchant;

    public void OnStartMerchant(DungeonStep type, Action<DungeonMerchantItem> onBuy)
    {
        shopType = type;
        buy = onBuy;
        // A reroll still marked as running would keep both buttons disabled and make cancelling do
        // nothing.
        isRerolling = false;
        SoundPlayer.LoadAndPlay("sounds/dot/special/special_merchant_open", SoundType.Effect, 0.75f);
        Object.Active = true;
        (title.TextID, choose.TextID, buyButtonLabel.TextID) = SellsBlessings
            ? ("dot_shop_name", "choose_one", "buy")
            : ("dot_debuff_shop_name", "choose_one_debuff", "ok");
        merchantRerollButton.Object.Active = SellsBlessings;
        foreach (var view in merchantBuff) view.Init(shopType);
        MerchantShowOffer();
    }

    public void Hide() => Object.Active = false;

    public void OnMerchantBuffClicked(int index)
    {
        // An index outside the list gives null, which leaves nothing selected and the buy button
        // disabled.
        selected = offers.ElementAtOrDefault(index);
        for (int i = 0; i < merchantBuff.Count; i++) merchantBuff[i].SetSelectionState(i == index);
        UpdateButtons();
    }

    public void OnMerchantBuyButtonClicked()
    {
        // Interactable carries the price and reroll rules of UpdateButtons, so a call that does
        // not come from a click obeys them too.
        if (selected == null || !merchantBuyButton.Interactable) return;
        Hide();
        buy?.Invoke(selected);
    }

    public void OnMerchantRerollClicked()
    {
        if (!merchantRerollButton.Interactable) return;
        isRerolling = true;
        UpdateButtons();
        // Both outcomes end the reroll, but only the first callback counts it as paid.
        roomScreen.SendInRoom(new DungeonInteractRequest(DungeonInteractionType.MerchantReroll), () => EndReroll(paid: 1), _ => EndReroll(paid: 0));
    }

    public void OnCancleMerchant()
    {
        // The dialog stays open until EndReroll has run.
        if (isRerolling) return;
        Hide();
        roomScreen.ReturnToChoices();
    }

    /// <summary>New offers may also come with a later answer than their own.</summary>
    protected override void OnUpdate()
    {
        if (offers != Model.Dungeons.MerchantItems) MerchantShowOffer();
    }

    void EndReroll(int paid)
    {
        RerollCount += paid;
        isRerolling = false;
        Input.Spend();
        UpdateButtons();
    }

    void MerchantShowOffer()
    {
        // Keeping the model's own list, not a copy, is what lets OnUpdate tell by reference that
        // nothing has changed. A copy would be refilled on each update, and the selection lost
        // with it.
        offers = Model.Dungeons.MerchantItems;
        for (int i = 0; i < merchantBuff.Count; i++)
        {
            // With two offers and three views the third is hidden, and so is a view whose offer
            // has the type None. Setup runs only for those shown.
            merchantBuff[i].Object.Active = i < offers.Count && offers[i].Type != DungeonBuffType.None;
            if (merchantBuff[i].Object.Active) merchantBuff[i].Setup(offers[i], Model.Dungeons.Keys, shopType);
        }
        selected = null;
        UpdateButtons();
    }

    void UpdateButtons()
    {
        // At a price of 5 with 4 keys a blessing cannot be bought, while the other shops let any
        // selected item through.
        merchantBuyButton.Interactable = !isRerolling && selected != null && (!SellsBlessings || selected.KeyPrice <= Model.Dungeons.Keys);
        // A reroll needs at least one mushroom and at least one offer whose price is not zero.
        merchantRerollButton.Interactable = !isRerolling && Model.Ressources.Mushrooms > 0 && offers.Exists(offer => offer.KeyPrice != 0);
    }
}
