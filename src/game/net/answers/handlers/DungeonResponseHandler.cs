/*
 * Stores progress, current enemies and monster previews of the classic dungeons, and the levels of
 * portal and tower. Light and shadow dungeons have separate messages but share one parser each,
 * and the handlers choose which collection of model.Dungeons it fills. Progress and enemies are
 * updated entry by entry, whereas previews are replaced as a whole.
 */
namespace KestroGames.Varnquist.Network.Responses;

/// <summary>The classic dungeons, the portal and the tower.</summary>
public static partial class DungeonResponseHandler
{
    public static void DungeonProgressLight(GameModel model, Response response, string type) =>
        ParseProgress(response.Numbers(type), model.Dungeons.DungeonProgressLight);

    public static void DungeonProgressShadow(GameModel model, Response response, string type) =>
        ParseProgress(response.Numbers(type), model.Dungeons.DungeonProgressShadow);

    static void ParseProgress(Numbers v, Dictionary<DungeonType, int> progress)
    {
        // The position is the dungeon, counted from 0. Dungeons beyond the end of the message keep
        // their earlier progress.
        for (int i = 0; i < v.Count; i++) progress[(DungeonType)i] = v.Int(i);
    }

    public static void PortalProgress(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        // Level, enemy life and day of the last fight are stored together or not at all.
        if (v.Count < 3) return;
        model.Dungeons.PortalLevel = v.Int(0);
        model.Dungeons.PlayerPortalEnemyLife = (short)v[1];
        model.Dungeons.LastPortalFightDay = (short)v[2];
    }

    public static void CurrentEnemiesLight(GameModel model, Response response, string type) =>
        ParseCurrentDungeonMonsters(model, response, type, model.Dungeons.CurrentLightEnemies);

    public static void CurrentEnemiesShadow(GameModel model, Response response, string type) =>
        ParseCurrentDungeonMonsters(model, response, type, model.Dungeons.CurrentShadowEnemies);

    /// <summary>The next enemy of each dungeon. The server counts dungeons from 1.</summary>
    public static void ParseCurrentDungeonMonsters(GameModel model, Response response, string type, Dictionary<DungeonType, DungeonCurrentEnemyData> enemies)
    {
        foreach (var v in response.Numbers(type).Groups(6))
        {
            // Sent as 1, the first dungeon becomes 0, the same key that ParseProgress gives it.
            // Without the subtraction, enemies and progress would belong to different dungeons.
            // Dungeons that are not in the message keep their enemy.
            var dungeon = (DungeonType)(v[1] - 1);
            enemies[dungeon] = new DungeonCurrentEnemyData(v.Int(0), dungeon, v.Int(2), (Class)v[3], (ElementalType)v[4], v.Int(5));
        }
        response.AddDirtyModel(model.Dungeons);
    }

    public static void PreviewMonsterLight(GameModel model, Response response, string type) =>
        ParsePreviewMonsters(model, response, type, model.Dungeons.PreviewMonsterLight);

    public static void PreviewMonsterShadow(GameModel model, Response response, string type) =>
        ParsePreviewMonsters(model, response, type, model.Dungeons.PreviewMonsterShadow);

    public static void ParsePreviewMonsters(GameModel model, Response response, string type, List<DungeonPreviewMonsterData> monsters)
    {
        // Unlike the enemies above, previews sit in a plain list, so old ones would pile up if it
        // were not emptied.
        monsters.Clear();
        foreach (var v in response.Numbers(type).Groups(3))
            monsters.Add(new DungeonPreviewMonsterData(v.Int(0), (DungeonType)(v[1] - 1), (DungeonRewardType)v[2]));
        response.AddDirtyModel(model.Dungeons);
    }

    /// <summary>No message of the server brings it yet.</summary>
    public static void SinglePortalEnemyLevel(GameModel model, Response response, string type) => Log.Warning("SinglePortalEnemyLevel not handled!");

    public static void OwnTowerLevel(GameModel model, Response response, string type) => model.Towers.Own.EnemyLevel = response.Number(type);
}
