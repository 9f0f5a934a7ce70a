/*
 * Decides which of the blacksmith's actions an item allows and finds the partners for a swap of
 * runes. CanPerformAction is the centre: it checks what all actions have in common, then the
 * condition of the one asked for, and CanUpgrade and CanUpgradeEquipped build on it. Only
 * CanUpgrade looks at what the player can afford, and only for an upgrade. The points for
 * dismantling are set from outside and are only read here.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>What the blacksmith can do with an item, and how often today.</summary>
public sealed class Blacksmith(GameModel root) : AModel<GameModel>(root)
{
    public const int SwitchRunesMushroomPrice = 20;
    public const int ChangeLookMushroomPrice = 10;
    public const int RemoveGemMushroomPrice = 10;
    public const int AddGemSocketMushroomPrice = 25;
    public const int MaxDailyDismantle = 5;
    public const int MaxDailyDismantleEvent = 15;
    public const int MaxUpgradeLevel = 20;

    /// <summary>Points left for dismantling today.</summary>
    public long SmithSpendCountToday { get; set; }

    public long SmithDateLastSpend { get; set; }

    /// <summary>
    /// The null check must stay first, since the rest reads the item. The switch is reached only
    /// when the common conditions hold, and an action without a case of its own is refused. An item
    /// of upgrade level 19 may be upgraded, one of level 20 may not.
    /// </summary>
    public bool CanPerformAction(Item? item, ItemEvaluationContext action) => item != null
        && item.Type.IsEquippable()
        && Restrictions.CanHaveBlacksmith(Root)
        && action switch
        {
            ItemEvaluationContext.BlacksmithDismantle => HasEnoughDismantlePointsForItem(item),
            ItemEvaluationContext.BlacksmithAddSocket => !item.HasSocket && item.Type != ItemType.Shield,
            ItemEvaluationContext.BlacksmithRemoveGem => item.HasGem,
            ItemEvaluationContext.BlacksmithUpgradeItem => item.UpgradeLevel < MaxUpgradeLevel,
            ItemEvaluationContext.BlacksmithChangeLook => CanChangeLook(Root, item),
            ItemEvaluationContext.BlacksmithSwitchRunes => item.HasRune && HasOtherRuneItems(Root, item),
            _ => false,
        };

    /// <summary>
    /// A weapon of any class but Warrior needs 2 points, everything else 1. With 1 point left, a
    /// mage's weapon is refused while a warrior's passes.
    /// </summary>
    public static int DismantlePointsNeeded(Item item) => item.Type == ItemType.Weapon && item.Class != Class.Warrior ? 2 : 1;
    public bool HasEnoughDismantlePointsForItem(Item item) => SmithSpendCountToday >= DismantlePointsNeeded(item);
    public static bool CanChangeLook(GameModel gameModel, Item item) =>
        (item.IsEpic || item.IsLegendary) && gameModel.Players.Own.HasScrapbookLibrary;

    /// <summary>Whether an item can be made better: by an upgrade that can be paid, or by a socket.</summary>
    public bool CanUpgrade(Item item) =>
        (CanPerformAction(item, ItemEvaluationContext.BlacksmithUpgradeItem) && Root.Ressources.CanAffordAttributeUpgrade(item))
        || CanPerformAction(item, ItemEvaluationContext.BlacksmithAddSocket);

    public bool CanUpgradeEquipped() => Root.Players.Own.Inventory.ItemsEquipped.Any(CanUpgrade);
    /// <summary>
    /// Gives 15 while the tavern reports a blacksmith event, otherwise 5.
    /// </summary>
    public static int GetMaxDailyDismantle(GameModel gameModel) => gameModel.Tavern.IsBlacksmithEvent ? MaxDailyDismantleEvent : MaxDailyDismantle;

    /// <summary>The items that can swap their runes with the chosen one, in search order.</summary>
    public static Dictionary<ItemPosition, Item> FindRuneItems(GameModel gameModel, Item item)
    {
        var own = gameModel.Players.Own;
        var found = new Dictionary<ItemPosition, Item>();
        Search(own.Inventory.ItemsEquipped, Worn(DragDropArea.Inventory));
        Search(own.OwnInventory.Backpack, OwnInventory.GetPositionFromBackpackIndex);
        // The doll and the companions may have no inventory; Search then gets null and adds
        // nothing.
        Search(PlayerHelper.GetDollInventory(gameModel)?.ItemsEquipped, Worn(DragDropArea.Doll));
        foreach (var companion in new[] { CompanionType.Bert, CompanionType.Mark, CompanionType.Kunigunde })
        {
            Search(PlayerHelper.GetCompanionInventory(gameModel, companion)?.ItemsEquipped, Worn(PlayerHelper.GetDragDropArea(companion)));
        }
        return found;

        // Positions of worn items count from 1 and the arrays from 0, so index 0 becomes 1.
        static Func<int, ItemPosition> Worn(DragDropArea area) => index => new(area, index + 1);

        void Search(Item[]? items, Func<int, ItemPosition> position)
        {
            // With items null, the comparison with a null length is false and the loop doesn't
            // run.
            for (int i = 0; i < items?.Length; i++)
            {
                var other = items[i];
                // Leaves out the chosen item itself, then pairs weapons with weapons and other
                // items with other items. Add throws on a position that is already there, so the
                // searched places must not share positions.
                if (other != item && other.HasRune && (other.Type == ItemType.Weapon) == (item.Type == ItemType.Weapon)) found.Add(position(i), other);
            }
        }
    }

    /// <summary>
    /// Runs the whole search just for a yes or no, at each check of BlacksmithSwitchRunes for an
    /// item with a rune.
    /// </summary>
    public static bool HasOtherRuneItems(GameModel gameModel, Item item) => FindRuneItems(gameModel, item).Count > 0;

    public override void ResetModel() => SmithSpendCountToday = SmithDateLastSpend = 0;
}
