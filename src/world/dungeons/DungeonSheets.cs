namespace KestroGames.PracticeWorld;

/// <summary>How many floors of each dungeon are won. Only the training camp opens, and nobody has been inside.</summary>
sealed class DungeonSheets : Sheets
{
    const int Dungeons = 37;
    const long Closed = -1;

    protected override IEnumerable<Sheet> List =>
    [
        new("dungeonprogresslight", me => Wire.Numbers([.. Enumerable.Range(0, Dungeons).Select(dungeon => Opens((DungeonType)dungeon, me) ? 0 : Closed)])),
        new("dungeonprogressshadow", _ => Wire.Numbers([.. Enumerable.Repeat(Closed, Dungeons)])),
    ];

    static bool Opens(DungeonType dungeon, Hero me) => dungeon == DungeonType.TrainingCamp && me.Character.Level >= Restrictions.DungeonsUnlockLevel;
}
