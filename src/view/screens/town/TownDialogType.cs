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
