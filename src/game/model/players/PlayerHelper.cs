namespace KestroGames.Varnquist.Models;

/// <summary>Ties the own player to its companions and its doll.</summary>
public static class PlayerHelper
{
    /// <summary>The order in which the character sheet steps through its wearers.</summary>
    public static readonly IReadOnlyList<CompanionType> CompanionOrder =
        [CompanionType.None, CompanionType.Bert, CompanionType.Mark, CompanionType.Kunigunde];

    public static Companion? GetCompanion(GameModel gameModel, CompanionType type) => default; // shell
    public static Inventory? GetCompanionInventory(GameModel gameModel, CompanionType type) => GetCompanion(gameModel, type)?.Inventory;
    public static Doll? GetDoll(GameModel gameModel) => default; // shell
    public static Inventory? GetDollInventory(GameModel gameModel) => GetDoll(gameModel)?.Inventory;
    public static Inventory? GetActiveInventory(GameModel gameModel, DragDropArea area) => default; // shell
    public static Class GetCompanionClass(CompanionType type, Player player) => default; // shell
    public static Class GetCompanionClass(CompanionType type) => default; // shell
    public static Race GetCompanionFolk(CompanionType type, Player player) => default; // shell
    public static Race GetCompanionFolk(CompanionType type) => default; // shell
    public static Gender GetCompanionGender(CompanionType type, Player player) => default; // shell
    public static Gender GetCompanionGender(CompanionType type) => default; // shell
    public static NavigationSection GetNavigationSection(CompanionType type) => default; // shell
    public static DragDropArea GetDragDropArea(CompanionType type) => default; // shell
    public static Class GetClassForArea(GameModel gameModel, DragDropArea area) => default; // shell

    /// <summary>Seconds until another character of this device ends its action; -1 when none has one.</summary>
    public static int GetLowestOtherAccountActionTimer(GameModel gameModel) => -1; // shell
}
