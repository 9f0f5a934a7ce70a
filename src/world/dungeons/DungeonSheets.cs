namespace KestroGames.PracticeWorld;

/// <summary>How many floors of each dungeon are won. All are still closed.</summary>
sealed class DungeonSheets : Sheets
{
    const int Dungeons = 37;
    const long Closed = -1;

    protected override IEnumerable<Sheet> List =>
    [
        new("dungeonprogresslight", _ => Wire.Numbers([.. Enumerable.Repeat(Closed, Dungeons)])),
        new("dungeonprogressshadow", _ => Wire.Numbers([.. Enumerable.Repeat(Closed, Dungeons)])),
    ];
}
