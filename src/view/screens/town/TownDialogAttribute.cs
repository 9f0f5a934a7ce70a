namespace KestroGames.Varnquist.View.Screens;

/// <summary>What the town may show to who enters it. The higher ones come later, and each once a visit.</summary>
public enum TownDialogType
{
    None = 0,
    /// <summary>Only when the player asked for them.</summary>
    DailyTasks = 1,
    VacationRewards = 2,
    AdventsCalendar = 3,
    DailyLoginBonus = 4,
    /// <summary>The comic that opens the story; the way to the tavern is shown after it.</summary>
    Tutorial = 5,
    RateApp = 6,
    GuildFight = 7,
    PendingRewards = 8,
    IngameNews = 9,
    FeatureUnlock = 10,
    EventReminder = 11,
}

/// <summary>Marks a static method that takes the <see cref="GameModel"/> and makes the command which shows that kind in the town, or gives
/// null when there is nothing to show. A command that cannot run leaves its turn to the next kind.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TownDialogAttribute(TownDialogType type) : Attribute
{
    public TownDialogType Type { get; } = type;
}
