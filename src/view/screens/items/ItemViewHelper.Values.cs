/*
 * Writes the lines about an item's worth: selling, dismantling, buying, upgrading and flushing.
 * The methods append to the caller's builder, and those with a contentAdded flag report through it
 * whether something was written. The sell and dismantle lines put an icon and a label in front and
 * leave the amounts to the matching yield method, which can also be called alone with another
 * spacing.
 */
using System.Text;

namespace KestroGames.Varnquist.View.Components;

// What an item costs, and what it brings.
partial class ItemViewHelper
{
    public const string ValueSpacing = "  ";

    public static void GetSellValueLine(StringBuilder builder, GameModel model, Item item, ref bool contentAdded)
    {
        // A missing value is told in words, so the flag is set on this path too.
        if (item.HasNoSellValue || item.Coins <= 0)
        {
            builder.Append(Label("no_sell_value").ApplyTooltipStylePlain3());
            contentAdded = true;
            return;
        }
        // A kettle item gets another icon and title and twice the coins: 150 become 300. The
        // materials added by GetSellYield are not doubled.
        bool forKettle = Restrictions.HasWitch(model) && ItemSlotHelper.IsCurrentWitchItemType(item.Type, item.Coins, model);
        builder.Append(forKettle ? TextIcons.IconSellWitch : TextIcons.IconSell).Append(' ')
            .Append(Label(forKettle ? "witch_cauldron_title" : "sell_value").WithColon()).Append(' ');
        GetSellYield(builder, model, item, forKettle ? 2 * item.Coins : item.Coins, ValueSpacing, ref contentAdded);
    }

    /// <summary>The coins, and what an upgraded item returns of its materials.</summary>
    public static void GetSellYield(StringBuilder builder, GameModel model, Item item, long coins, string spacing, ref bool contentAdded)
    {
        // Spacing follows each amount here, also the last one, unlike in AppendMaterials.
        builder.Append(ResourceLocaHelper.LocalizeCoinsIconFirst(coins)).Append(spacing);
        if (Restrictions.CanHaveBlacksmith(model))
        {
            var materials = PriceCalculations.GetArcaneMetalSellPrice(item);
            if (materials.Metal > 0) builder.Append(ResourceLocaHelper.LocalizeMetalIconFirst(materials.Metal)).Append(spacing);
            if (materials.Arcane > 0) builder.Append(ResourceLocaHelper.LocalizeArcaneIconFirst(materials.Arcane)).Append(spacing);
        }
        contentAdded = true;
    }

    public static void GetDismantleValueLine(StringBuilder builder, GameModel model, Item item, ref bool contentAdded)
    {
        // Without a blacksmith the reward stays at its default of no metal and no arcane, and the
        // next check ends the method.
        var reward = Restrictions.CanHaveBlacksmith(model) ? PriceCalculations.GetBlacksmithDismantleReward(item) : default;
        if (reward is { Metal: <= 0, Arcane: <= 0 })
        {
            // Overwrites what the caller passed in. On entry the flag tells whether a break is
            // needed first, on return whether this line was written.
            contentAdded = false;
            return;
        }
        if (contentAdded) builder.Append('\n');
        builder.Append(TextIcons.IconDismantle).Append(' ').Append(Label("dismantle").WithColon()).Append(' ');
        GetDismantleYield(builder, model, reward, ValueSpacing, ref contentAdded);
    }

    public static void GetDismantleYield(StringBuilder builder, GameModel model, BlacksmithPrice blacksmithPrice, string spacing, ref bool contentAdded)
    {
        AppendMaterials(builder, blacksmithPrice, spacing, metal => ResourceLocaHelper.LocalizeMetalIconFirst(metal),
            arcane => ResourceLocaHelper.LocalizeArcaneIconFirst(arcane));
        contentAdded = true;
    }

    public static void GetPriceLine(StringBuilder builder, Item item)
    {
        builder.Append(TextIcons.IconBuy).Append(' ').Append(Label("costs")).Append(' ');
        // The spacing is added even if no mushrooms follow. An item that costs neither leaves just
        // the label.
        if (item.Coins > 0) builder.Append(ResourceLocaHelper.LocalizeCoins(item.Coins)).Append(ValueSpacing);
        if (item.Mushrooms > 0) builder.Append(ResourceLocaHelper.LocalizeMushrooms(item.Mushrooms));
    }

    public static void GetNextLevelUpgradeCost(StringBuilder builder, GameModel model, Item item, ref bool contentAdded)
    {
        builder.Append(Label("upgrade_costs")).Append('\n');
        // Each material is checked by itself against the player's stock, and an exact amount is
        // enough: 50 metal pay a price of 50.
        AppendMaterials(builder, PriceCalculations.GetBlacksmitUpgradePricing(item), ValueSpacing,
            metal => ResourceLocaHelper.LocalizeMetal(metal, hasEnoughResources: model.Ressources.Metal >= metal),
            arcane => ResourceLocaHelper.LocalizeArcane(arcane, hasEnoughResources: model.Ressources.Arcane >= arcane));
        contentAdded = true;
    }

    /// <summary>
    /// Puts the spacing between two amounts only, so metal 5 with arcane 0 ends without blanks. The
    /// callers choose the wording through the two functions.
    /// </summary>
    static void AppendMaterials(StringBuilder builder, BlacksmithPrice price, string spacing, Func<int, string> metal, Func<int, string> arcane)
    {
        if (price.Metal > 0) builder.Append(metal(price.Metal));
        if (price is { Metal: > 0, Arcane: > 0 }) builder.Append(spacing);
        if (price.Arcane > 0) builder.Append(arcane(price.Arcane));
    }

    /// <summary>The mana that the toilet makes of an item.</summary>
    public static void GetFlushValue(StringBuilder builder, Item item, Tavern tavern, bool forceFullEfficiency, ref bool contentAdded)
    {
        // An item without a mana value leaves both the builder and the flag as they were.
        if (!tavern.TryGetItemManaValue(item, forceFullEfficiency, out int mana)) return;
        builder.Append(CultureInfo.InvariantCulture, $"{TextIcons.IconMana} {mana}");
        contentAdded = true;
    }
}
