using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>What has become of a <see cref="DailyPlayer"/>, and when. Days count from 1.</summary>
sealed class Biography(DailyPlayer player)
{
    /// <summary>What opens besides the features that have a habit of their own.</summary>
    static readonly (string Name, Unlock Unlock)[] landmarks =
    [
        ("Library", new(UnlockType.ScrapbookLibrary, 1)), ("Grail", new(UnlockType.HolyGrail, 1)), ("Doll", new(UnlockType.Doll, 1)),
        ("SecondWheel", new(UnlockType.WheelOfFortune, 1)), ("Tower", Dungeon.Tower.Key), ("Twister", new Dungeon(DungeonType.Twister, true).Key),
        ("ShadowWorld", new Dungeon(DungeonType.DesecratedCatacombs, true).Key), ("Gallery", Dungeon.Gallery.Key),
    ];

    readonly List<int> levels = [];
    readonly Dictionary<Habit, double> earned = player.Habits.ToDictionary(habit => habit, _ => 0.0);
    readonly Dictionary<string, (double Own, double All)> paydays = [];

    /// <summary>The day on which each feature was first used; null for one that never was.</summary>
    public Dictionary<string, int?> Openings { get; } =
        player.Habits.Select(habit => habit.Name).Concat(landmarks.Select(landmark => landmark.Name)).ToDictionary(name => name, _ => (int?)null);

    public int LevelOn(int day) => levels[day - 1];

    /// <summary>In percent of a day's gold and experience: what the days on which something paid were worth.</summary>
    public IEnumerable<(string Source, double Percent)> Paydays =>
        paydays.Select(day => (day.Key, 100 * day.Value.Own / day.Value.All)).OrderByDescending(day => day.Item2);

    public void NoteTheDay()
    {
        var today = player.Habits.ToDictionary(habit => habit, habit => habit.Courier.Gold + habit.Courier.Experience - earned[habit]);
        foreach (var (habit, pay) in today.Where(habit => habit.Value > 0))
        {
            var (own, all) = paydays.GetValueOrDefault(habit.Name);
            paydays[habit.Name] = (own + pay, all + today.Values.Sum());
            earned[habit] += pay;
        }
        levels.Add(player.Me.Character.Level);
        foreach (var habit in player.Habits.Where(habit => habit.Courier.WasSent)) Openings[habit.Name] ??= levels.Count;
        foreach (var (name, _) in landmarks.Where(landmark => player.Me.Unlocks.Found.Contains(landmark.Unlock))) Openings[name] ??= levels.Count;
    }

    /// <summary>In percent of all that was earned of something, by habit, the greatest first.</summary>
    public (string Source, double Percent)[] Shares(Func<Courier, double> earned)
    {
        double all = player.Habits.Sum(habit => earned(habit.Courier));
        var shares = player.Habits.Select(habit => (habit.Name, Percent: 100 * earned(habit.Courier) / all));
        return [.. shares.Where(share => share.Percent > 0).OrderByDescending(share => share.Percent)];
    }
}
