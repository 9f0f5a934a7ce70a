/*
 * Slot.Evaluate calls Show with the state it has just worked out. Show sets the badge, then fills
 * the picture's resource texts with strings from YieldsOf, which picks the calculation by
 * SlotInfoState. Nothing is stored here: badge, material and texts are overwritten on each call,
 * so a picture that now shows another item, or none, keeps nothing of the last.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Writes onto an item's picture what the feature on screen makes of it: a badge, or what it would yield.</summary>
static class SlotInfos
{
    public static void Show(DraggableItemView picture, SlotState state, Item? item, GameModel model)
    {
        ShowBadge(picture, state, item?.UpgradeLevel ?? 0);
        var yields = item != null && model.Settings.ShowItemYield ? YieldsOf(item, state, model).ToList() : [];
        // Runs over the texts, not the yields: with three texts and two yields the third is
        // blanked, and yields beyond the last text are dropped.
        for (int i = 0; i < picture.ResourceInfos.Count; i++) picture.ResourceInfos[i].Text = yields.ElementAtOrDefault(i) ?? "";
    }

    static void ShowBadge(DraggableItemView picture, SlotState state, int upgradeLevel)
    {
        // The second value chooses the material: an upgradable item at level 0 gets the badge in
        // the inactive one, with "0x" beside it.
        var (badge, isReached) = state.SlotInfoState switch
        {
            SlotInfoState.FeatureLocked => (IconProvider.LockClosedIcon, true),
            SlotInfoState.Upgradable => (IconProvider.UpgradeIcon, upgradeLevel > 0),
            SlotInfoState.Enchantable => (IconProvider.EnchantedIcon, state.ErrorReasons.Contains(SlotErrorReason.WitchAlreadyEnchanted)),
            _ => ((Sprite?)null, true),
        };
        picture.StateImage.Sprite = badge;
        picture.StateImage.Material = isReached ? MaterialProvider.DefaultUI : MaterialProvider.InactiveBlueDarker;
        picture.StateImageText.Text = state.SlotInfoState == SlotInfoState.Upgradable ? $"{upgradeLevel}x" : "";
    }

    static IEnumerable<string> YieldsOf(Item item, SlotState state, GameModel model) => state.SlotInfoState switch
    {
        SlotInfoState.Dismantling => Materials(PriceCalculations.GetBlacksmithDismantleReward(item), least: 0),
        SlotInfoState.ToiletManaGainable => ToiletYields(item, state, model.Tavern),
        SlotInfoState.Sellable => SellingYields(item, item.Coins),
        SlotInfoState.SellableWitch => SellingYields(item, 2 * item.Coins),
        _ => [],
    };

    static IEnumerable<string> ToiletYields(Item item, SlotState state, Tavern tavern)
    {
        if (tavern.TryGetItemManaValue(item, forceFullEfficiency: state.EvaluationContext == ItemEvaluationContext.Washing, out int mana))
            return [ResourceLocaHelper.LocalizeManaIconFirst(mana), .. Materials(PriceCalculations.GetArcaneMetalSellPrice(item), least: 1)];
        Log.Warning("Cannot show item mana gain even though we should be able to.");
        return [];
    }

    /// <summary>
    /// Coins come first, but a value of 0 is left out, and the materials then move up.
    /// </summary>
    static IEnumerable<string> SellingYields(Item item, long coins)
    {
        if (coins != 0) yield return ResourceLocaHelper.LocalizeCoinsIconFirst(coins);
        if (!item.IsEquipment) yield break;
        foreach (string material in Materials(PriceCalculations.GetArcaneMetalSellPrice(item), least: 1)) yield return material;
    }

    /// <summary>
    /// With metal 0 and arcane 5, a least of 1 gives arcane alone, in first place; a least of 0
    /// gives both, so arcane stays second.
    /// </summary>
    static IEnumerable<string> Materials(BlacksmithPrice price, int least)
    {
        if (price.Metal >= least) yield return ResourceLocaHelper.LocalizeMetalIconFirst(price.Metal, showZero: false);
        if (price.Arcane >= least) yield return ResourceLocaHelper.LocalizeArcaneIconFirst(price.Arcane, showZero: false);
    }
}
