/*
 * Keeps the enemies, progress and free-try time of the traveling dungeon. The event's own times
 * come from AEventModel, and its fight countdown uses the estimated server time.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The traveling dungeon, an event of ten levels.</summary>
public sealed class TravelingDungeon(GameModel root) : AEventModel(root)
{
    public long FightCooldownSeconds { get; set; } = 3600;
    public List<TravelingDungeonPreviewMonsterData> TravelingDungeonEnemies { get; } = [];
    public TravelingDungeonCurrentEnemyData? CurrentTravelingDungeonEnemy { get; set; }
    public int TravelingDungeonProgressLevel { get; set; }
    public long DungeonNextFreeTry { get; set; }

    /// <summary>The dungeon was opened since the character logged in.</summary>
    public bool SendOpenRequestOneTime { get; set; }

    /// <summary>
    /// Turns negative once the free try is due.
    /// </summary>
    public double SecondsLeftUntilNextFight => DungeonNextFreeTry - Root.Server.EstimatedServerTime;
    /// <summary>
    /// The exact second counts, and the 0 left by a reset means a free try.
    /// </summary>
    public bool HasFreeTry => Root.Server.EstimatedServerTime >= DungeonNextFreeTry;

    public override void ResetModel()
    {
        base.ResetModel();
        CurrentTravelingDungeonEnemy = null;
        // Emptied in place, so holders of the list see it empty too.
        TravelingDungeonEnemies.Clear();
        TravelingDungeonProgressLevel = 0;
        DungeonNextFreeTry = 0;
        SendOpenRequestOneTime = false;
    }
}
