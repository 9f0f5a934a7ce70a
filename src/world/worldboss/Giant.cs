namespace KestroGames.PracticeWorld;

/// <summary>The giant who stands before the town: a part for each level of the tower.</summary>
sealed class Giant
{
    public static readonly WbTowerLevel[] Levels = [WbTowerLevel.Top, WbTowerLevel.Middle, WbTowerLevel.Bottom];

    public int Level { get; set; }
    /// <summary>Of each part, when it is whole.</summary>
    public long PartLife { get; set; }
    public long Arrived { get; set; }
    /// <summary>By the character.</summary>
    public bool WasShotAt { get; set; }
    public GiantPart[] Parts { get; set; } = [];

    public bool HasFallen => Array.TrueForAll(Parts, part => part.IsBroken);

    public static Giant Arrive(int level, long partLife, long moment) =>
        new() { Level = level, PartLife = partLife, Arrived = moment, Parts = [.. Levels.Select(_ => new GiantPart { Life = partLife })] };

    public GiantPart PartAt(WbTowerLevel level) => Parts[level - WbTowerLevel.Top];

    public double LifePercentAt(WbTowerLevel level) => 100.0 * PartAt(level).Life / PartLife;
}
