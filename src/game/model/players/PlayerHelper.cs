/*
 * Translates a wearer (the own player, the doll or a companion) or a drag-and-drop area into the
 * inventory, class, race, gender, section or area that belongs to it. Inventories are read from
 * the GameModel passed in, while companion traits come from fixed tables. Overloads that take a
 * Player answer for Player and Doll from that player and hand other types to the table overload.
 * Areas are first turned into a wearer, and an area without one gives null or Class.None.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Ties the own player to its companions and its doll.</summary>
public static class PlayerHelper
{
    /// <summary>The order in which the character sheet steps through its wearers.</summary>
    public static readonly IReadOnlyList<CompanionType> CompanionOrder =
        [CompanionType.None, CompanionType.Bert, CompanionType.Mark, CompanionType.Kunigunde];

    public static Companion? GetCompanion(GameModel gameModel, CompanionType type) => gameModel.Towers.Own.GetCompanion(type);
    public static Inventory? GetCompanionInventory(GameModel gameModel, CompanionType type) => GetCompanion(gameModel, type)?.Inventory;
    public static Doll? GetDoll(GameModel gameModel) => gameModel.Players.Own.Doll;
    public static Inventory? GetDollInventory(GameModel gameModel) => GetDoll(gameModel)?.Inventory;
    public static Inventory? GetActiveInventory(GameModel gameModel, DragDropArea area)
    {
        if (!area.TryGetCompanionType(out var wearer)) return null;
        // Player and Doll are picked out first because they hang on the own player; other wearers
        // are looked up among the companions of the own tower. The result is null when there is no
        // doll or companion to ask.
        return wearer switch
        {
            CompanionType.Player => gameModel.Players.Own.Inventory,
            CompanionType.Doll => GetDollInventory(gameModel),
            _ => GetCompanionInventory(gameModel, wearer),
        };
    }

    /// <summary>
    /// Player and Doll must be caught here, before the one-argument overload would cast their
    /// number to a class.
    /// </summary>
    public static Class GetCompanionClass(CompanionType type, Player player) => IsOwnCharacter(type) ? player.Class : GetCompanionClass(type);

    /// <summary>Bert is a class of his own; the others have the class of their number.</summary>
    public static Class GetCompanionClass(CompanionType type) => type == CompanionType.Bert ? Class.Bert : (Class)type;

    public static Race GetCompanionFolk(CompanionType type, Player player) => IsOwnCharacter(type) ? player.Character.Race : GetCompanionFolk(type);

    /// <summary>
    /// Player, Doll and None end in Race.None here, so a caller that may hold one of the first two
    /// needs the overload with a player.
    /// </summary>
    public static Race GetCompanionFolk(CompanionType type) => type switch
    {
        CompanionType.Bert => Race.Human,
        CompanionType.Mark => Race.Gnome,
        CompanionType.Kunigunde => Race.Elf,
        _ => Race.None,
    };

    public static Gender GetCompanionGender(CompanionType type, Player player) => IsOwnCharacter(type) ? player.Character.Gender : GetCompanionGender(type);

    public static Gender GetCompanionGender(CompanionType type) => type switch
    {
        CompanionType.Bert or CompanionType.Mark => Gender.Male,
        CompanionType.Kunigunde => Gender.Female,
        _ => Gender.None,
    };

    public static NavigationSection GetNavigationSection(CompanionType type) => type switch
    {
        CompanionType.Player or CompanionType.Doll => NavigationSection.OwnCharacter,
        CompanionType.Bert => NavigationSection.Companion1,
        CompanionType.Mark => NavigationSection.Companion2,
        CompanionType.Kunigunde => NavigationSection.Companion3,
        _ => NavigationSection.Clear,
    };

    /// <summary>
    /// Player has no arm of its own and shares the default with None, so Inventory cannot be turned
    /// back into one certain type.
    /// </summary>
    public static DragDropArea GetDragDropArea(CompanionType type) => type switch
    {
        CompanionType.Bert => DragDropArea.TowerCompanion1,
        CompanionType.Mark => DragDropArea.TowerCompanion2,
        CompanionType.Kunigunde => DragDropArea.TowerCompanion3,
        CompanionType.Doll => DragDropArea.Doll,
        _ => DragDropArea.Inventory,
    };

    /// <summary>The class that an area's items are judged for; here Bert counts as a warrior, so that he may wear a shield.</summary>
    public static Class GetClassForArea(GameModel gameModel, DragDropArea area)
    {
        if (!area.TryGetCompanionType(out var wearer)) return Class.None;
        // The plain cast is intended: GetCompanionClass would return Class.Bert here and so lose
        // the warrior's rules for him.
        return IsOwnCharacter(wearer) ? gameModel.Players.Own.Class : (Class)wearer;
    }

    /// <summary>Seconds until another character of this device ends its action; -1 when none has one.</summary>
    public static int GetLowestOtherAccountActionTimer(GameModel gameModel)
    {
        PlayerPrefHandling.TryGetCurrentPlayerData(out var current);
        // Negative times are dropped before the minimum, or an idle character would win over a
        // busy one: -1, 40 and 15 give 15. DefaultIfEmpty supplies the -1 when nothing is left,
        // where Min alone would throw.
        return PlayerPrefHandling.GetPlayers(ignoreNotInitialized: true)
            .Where(player => !player.Equals(current))
            .Select(player => player.GetNextActionTime(UnixTimestamp.UtcSeconds))
            .Where(seconds => seconds >= 0)
            .DefaultIfEmpty(-1).Min();
    }

    static bool IsOwnCharacter(CompanionType type) => type is CompanionType.Player or CompanionType.Doll;
}
