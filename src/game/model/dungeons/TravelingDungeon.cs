namespace KestroGames.Varnquist.Models;

/// <summary>The traveling dungeon, an event of ten levels.</summary>
public sealed class TravelingDungeon(GameModel root) : AModel<GameModel>(root)
{
    public long FightCooldownSeconds { get; set; } = 3600;
    public List<TravelingDungeonPreviewMonsterData> TravelingDungeonEnemies { get; } = [];
    public TravelingDungeonCurrentEnemyData? CurrentTravelingDungeonEnemy { get; set; }
    public int TravelingDungeonProgressLevel { get; set; }
    public long DungeonNextFreeTry { get; set; }
    public long StartTime { get; set; }
    public long EndTime { get; set; }

    /// <summary>The dungeon was opened since the character logged in.</summary>
    public bool SendOpenRequestOneTime { get; set; }

    public double SecondsLeftUntilNextFight => DungeonNextFreeTry - Root.Server.EstimatedServerTime;
    public bool HasFreeTry => Root.Server.EstimatedServerTime >= DungeonNextFreeTry;
    public double SecondsUntilOpening => StartTime - Root.Server.EstimatedServerTime;
    public double SecondsLeft => EndTime - Root.Server.EstimatedServerTime;
    public bool IsActive => Root.Server.IsBetween(StartTime, EndTime);

    public override void ResetModel()
    {
        CurrentTravelingDungeonEnemy = null;
        TravelingDungeonEnemies.Clear();
        TravelingDungeonProgressLevel = 0;
        StartTime = EndTime = DungeonNextFreeTry = 0;
        SendOpenRequestOneTime = false;
    }
}
