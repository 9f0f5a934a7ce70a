namespace KestroGames.Varnquist.Models;

/// <summary>What an item is compared with in tool tips.</summary>
public static class ItemCompareHelper
{
    public static Class GetDisplayedClass(GameModel gameModel, CompanionType companionType) => default; // shell
    public static Item[]? GetCompareItems(Item item, GameModel gameModel, CompanionType companionType) => default; // shell
    public static Item[]? GetCompareItemsFromPlayer(Item item, GameModel gameModel) => default; // shell
    public static Item[]? GetCompareItemsFromDoll(Item item, GameModel gameModel) => default; // shell
    public static Item[]? GetCompareItemsFromCompanion(Item item, GameModel gameModel, CompanionType companionType) => default; // shell
}
