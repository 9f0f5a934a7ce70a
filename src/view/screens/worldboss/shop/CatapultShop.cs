namespace KestroGames.Varnquist.View.Components;

/// <summary>The counter with the three upgrades on offer. One is chosen, and bought for gold and catalysts or for mushrooms.</summary>
public sealed class CatapultShop : Component
{
    const int Nothing = -1;

    [Bound] List<CatapultShopEffectEntry> effectEntries = [];
    [Bound] KestroButton itemBuyBasePriceButton = null!;
    [Bound] KestroButton itemBuyMushroomsButton = null!;

    int selectedIndex = Nothing;
    /// <summary>The level of the catapult for which the offers were made.</summary>
    int offersLevel;

    static WorldBoss WorldBoss => GameModelManager.CurrentGameModel.WorldBoss;

    KestroButton[] Buttons => [itemBuyBasePriceButton, itemBuyMushroomsButton];

    /// <summary>While the shutter is down, the last offers stay behind it.</summary>
    public void SetupShop(bool isOpen)
    {
        foreach (var button in Buttons) button.Object.Active = isOpen;
        if (isOpen) Select(Nothing);
    }

    /// <summary>A purchase brings new offers, even one whose answer was lost: the choice must not pass on to them.</summary>
    public void UpdateState()
    {
        if (offersLevel != WorldBoss.CatapultLevel) Select(Nothing);
        else if (!Buttons.Any(button => button.ConfirmText)) ShowOffers();
    }

    public void OnEffectClicked(int index) => Select(index);

    public void OnBuyBasePriceButtonClicked() => BuyUpgrade(itemBuyBasePriceButton, payAlternativePrice: false);

    public void OnBuyMushroomsButtonClicked() => BuyUpgrade(itemBuyMushroomsButton, payAlternativePrice: true);

    void BuyUpgrade(KestroButton button, bool payAlternativePrice)
    {
        // An offer is bought by its place, where another one lies if a purchase was made whose answer was lost.
        if (PollingSystem.IsUpToDate()) button.Send(new WorldBossUpgradeBuyRequest(selectedIndex + 1, payAlternativePrice), _ => Select(Nothing));
        Select(Nothing);
    }

    void Select(int index)
    {
        selectedIndex = index;
        offersLevel = WorldBoss.CatapultLevel;
        foreach (var button in Buttons) button.ResetConfirmation(textID: "");
        ShowOffers();
    }

    void ShowOffers()
    {
        foreach (var (index, (entry, offer)) in effectEntries.Zip(WorldBoss.UpgradeOffers).Index())
            entry.Show(offer, WorldBoss.CatapultUpgrades, isSelected: index == selectedIndex, () => Costs(offer));
        var chosen = WorldBoss.UpgradeOffers.ElementAtOrDefault(selectedIndex);
        ShowButton(itemBuyBasePriceButton, chosen?.BasePrice, priceWithoutChoice: "");
        ShowButton(itemBuyMushroomsButton, chosen == null ? null : [chosen.AlternativePrice], $" ({RewardHelper.GetTextIcon(RewardType.Mushrooms)})");
    }

    /// <param name="prices">Null while no offer is chosen.</param>
    void ShowButton(KestroButton button, ResourcePrice[]? prices, string priceWithoutChoice)
    {
        button.Interactable = prices != null && !Buttons.Any(one => one.Locked) && prices.Select(Reduced).All(ResourcePriceHelper.HasEnoughResources);
        button.Text!.ShowAsItIs(LocaProvider.Localize("buy") + (prices == null ? priceWithoutChoice : $"\n({PriceText(prices)})"));
    }

    static string Costs(WbUpgradeOffer offer) =>
        $"{LocaProvider.Localize("costs")} {PriceText(offer.BasePrice)}   {LocaProvider.Localize("or")}   {PriceText(offer.AlternativePrice)}";

    static string PriceText(params ResourcePrice[] prices) =>
        string.Join("  ", prices.Select(price => ResourcePriceHelper.GetResourceCostStringChecked(Reduced(price), withSpace: false)));

    static ResourcePrice Reduced(ResourcePrice price) =>
        ContentManager.GetContent<WbUpgradeCostReductionConfig>(WbUpgradeCostReductionConfig.ContentIdentifier)!.Reduce(price, WorldBoss.CatapultSecondsLeft);
}
