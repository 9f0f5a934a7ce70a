/*
 * Finds the worn items that a tool tip sets against an item. The companion type picks the
 * inventory and the class, and Rivals leaves the search to Inventory.GetItemsOfSameType. The
 * result is null, not empty, if there is no such inventory, the class cannot wear the item, it is
 * already worn there, or nothing of its type is.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>What an item is compared with in tool tips.</summary>
public static class ItemCompareHelper
{
    /// <summary>The class that items are judged for: that of the companion's pictures, or the own one.</summary>
    public static Class GetDisplayedClass(GameModel gameModel, CompanionType companionType) =>
        companionType.IsTowerCompanion() ? (Class)companionType : gameModel.Players.Own.Class;

    public static Item[]? GetCompareItems(Item item, GameModel gameModel, CompanionType companionType) => companionType switch
    {
        CompanionType.Doll => GetCompareItemsFromDoll(item, gameModel),
        CompanionType.Player => GetCompareItemsFromPlayer(item, gameModel),
        _ => GetCompareItemsFromCompanion(item, gameModel, companionType),
    };

    public static Item[]? GetCompareItemsFromPlayer(Item item, GameModel gameModel) =>
        Rivals(gameModel.Players.Own.Inventory, item, gameModel.Players.Own.Class);
    public static Item[]? GetCompareItemsFromDoll(Item item, GameModel gameModel) =>
        Rivals(gameModel.Players.Own.Doll?.Inventory, item, gameModel.Players.Own.Class);
    /// <summary>
    /// The cast relies on tower companions having the same numbers as their classes.
    /// </summary>
    public static Item[]? GetCompareItemsFromCompanion(Item item, GameModel gameModel, CompanionType companionType) =>
        Rivals(gameModel.Towers.Own.GetCompanion(companionType)?.Inventory, item, (Class)companionType);

    /// <summary>
    /// Without the limit, both weapons of a character who wears two are returned.
    /// </summary>
    static Item[]? Rivals(Inventory? inventory, Item item, Class wearer) => inventory?.GetItemsOfSameType(item, wearer, limitToOne: false);
}
