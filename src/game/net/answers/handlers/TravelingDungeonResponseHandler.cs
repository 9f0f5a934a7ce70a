/*
 * Keeps the progress, the preview of enemies and the current enemy of the travelling dungeon, each
 * replaced by what the answer holds.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class TravelingDungeonResponseHandler
{
    public static void TravelingDungeonProgress(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        model.TravelingDungeon.TravelingDungeonProgressLevel = v.Int(0);
        model.TravelingDungeon.DungeonNextFreeTry = v[1];
    }

    public static void TravelingDungeonEnemiesList(GameModel model, Response response, string type)
    {
        var enemies = model.TravelingDungeon.TravelingDungeonEnemies;
        // The same list is emptied and refilled, so an answer without pairs leaves it empty.
        enemies.Clear();
        foreach (var v in response.Numbers(type).Groups(2))
            enemies.Add(new TravelingDungeonPreviewMonsterData(v.Int(0), (DungeonRewardType)v[1]));
    }

    public static void TravelingDungeonCurrentEnemy(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        // No numbers means no current enemy; null keeps the former one from lingering.
        model.TravelingDungeon.CurrentTravelingDungeonEnemy = v.Exists
            ? new TravelingDungeonCurrentEnemyData(v.Int(0), v.Int(1), (Class)v[2], (ElementalType)v[3], v.Int(4))
            : null;
    }
}
