namespace KestroGames.PracticeWorld;

sealed class AchievementSheets : Sheets
{
    public const string Name = "achievement";

    protected override IEnumerable<Sheet> List => [new(Name, me => Write(me.Achievements))];

    /// <summary>Whether each is finished, how far each counted one has come, and a last value that means nothing.</summary>
    static string Write(Achievements own) => Wire.Numbers(
    [
        .. Achievements.All.Select(type => own.Finished.Contains(type) ? 1L : 0),
        .. Achievements.All.Select(type => AchievementTables.GetTarget(type) is > 0 and var target ? Math.Min(target, own.ProgressOf(type)) : 0),
        0,
    ]);
}
