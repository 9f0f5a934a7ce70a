/*
 * Gives static access to the traveling dungeon's enemies in a game model, and builds their text
 * keys.
 */
namespace KestroGames.Varnquist.Models;

public static class TravelingDungeonHelper
{
    public const int MaxLevel = 10;
    public const int MinPlayerLevel = 10;
    public const string DUNGEONTRAVELING = "dungeon_traveling_";
    public const string TEXT = "_text";

    /// <summary>
    /// Hands out the model's own list, which ResetModel later empties.
    /// </summary>
    public static List<TravelingDungeonPreviewMonsterData> GetTravelingDungeonPreviewMonsterData(GameModel model) =>
        model.TravelingDungeon.TravelingDungeonEnemies;
    public static TravelingDungeonCurrentEnemyData? GetCurrentTravelingDungeonMonster(GameModel model) => model.TravelingDungeon.CurrentTravelingDungeonEnemy;
    public static bool HasCurrentMonster(GameModel model) => GetCurrentTravelingDungeonMonster(model) != null;
    /// <summary>
    /// Monster 3 gives "dungeon_traveling_3_text"; the invariant format keeps the key independent
    /// of the device's language.
    /// </summary>
    public static string TravelingDungeonDescriptionTextID(int monsterID) => FormattableString.Invariant($"{DUNGEONTRAVELING}{monsterID}{TEXT}");
}
