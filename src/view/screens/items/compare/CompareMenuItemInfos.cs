/*
 * Decides which improvements of an item are worth showing and fills a cell for each. A cell
 * appears when the player has the feature behind it or, for gems and enchantments, when the item
 * already has one. Buttons come from the action entries, matched by context, so an action that is
 * not offered leaves its cell without a button. The row starts hidden and is switched on only for
 * equipment other than shields.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>
/// The row that shows an item's rune, gem, enchantment and upgrades, pale where it lacks one, each with the button that leads to its workshop.
/// </summary>
public sealed class CompareMenuItemInfos : Component
{
    [Bound] CompareMenuItemInfo rune = null!;
    [Bound] CompareMenuItemInfo gem = null!;
    [Bound] CompareMenuItemInfo enchantment = null!;
    [Bound] CompareMenuItemInfo upgrade = null!;
    [Bound] Image gemIcon = null!;
    [Bound] SceneObject enchantIconLockedIcon = null!;

    /// <param name="entries">None for a row without buttons.</param>
    public void SetupInfoStates(GameModel model, Item? item, IReadOnlyList<ContextEntry>? entries)
    {
        Object.Active = false;
        if (item is not { IsEquipment: true, Type: not ItemType.Shield }) return;
        bool hasBlacksmith = Restrictions.CanHaveBlacksmith(model);
        rune.Object.Active = Restrictions.HasIdleGame(model);
        gem.Object.Active = item.HasSocket || hasBlacksmith;
        enchantment.Object.Active = item.IsEnchanted || Restrictions.HasWitch(model);
        upgrade.Object.Active = hasBlacksmith;
        // Upgrade need not be asked about: it shows only with a blacksmith, and then the gem cell
        // shows too.
        Object.Active = rune.Object.Active || gem.Object.Active || enchantment.Object.Active;

        ShowRune(item, EntryFor(ItemEvaluationContext.BlacksmithSwitchRunes));
        // The button follows the socket, not the gem: an item with a socket looks for the removal
        // entry, one without for the entry that adds a socket.
        gem.Show(item.HasSocket, "", EntryFor(item.HasSocket ? ItemEvaluationContext.BlacksmithRemoveGem : ItemEvaluationContext.BlacksmithAddSocket));
        gemIcon.Object.Active = item.HasGem;
        SpriteProvider.SetGemSprite(gemIcon, item.Socket);
        var enchant = item.IsEnchanted ? null : EntryFor(ItemEvaluationContext.WitchEnchant);
        enchantment.Show(item.IsEnchanted, "", enchant);
        // The lock means that enchanting is not on offer now. It stays away from rows without
        // buttons and from items already enchanted.
        enchantIconLockedIcon.Active = entries != null && !item.IsEnchanted && enchant == null;
        upgrade.Show(item.UpgradeLevel > 0, item.UpgradeLevel > 0 ? $"{item.UpgradeLevel}x" : "", EntryFor(ItemEvaluationContext.BlacksmithUpgradeItem));

        ContextEntry? EntryFor(ItemEvaluationContext context) => entries?.FirstOrDefault(entry => entry.ContextType == context);
    }

    void ShowRune(Item item, ContextEntry? entry)
    {
        var (type, value) = ItemHelper.GetRuneAndValue(item);
        // BetterItemQuality is written as a plain number, other runes as a percentage without a
        // sign; without a rune the text is empty.
        rune.Show(item.HasRune, !item.HasRune ? "" : type == RuneAttributeType.BetterItemQuality ? $"{value}" : value.ToPercentString(signed: false), entry);
        // The general rune icon is set first, so an item without a rune does not keep the picture
        // of the one before.
        rune.Icon.Sprite = IconProvider.RuneRewardSmall;
        if (item.HasRune) SpriteProvider.SetRuneSprite(rune.Icon, type);
    }
}
