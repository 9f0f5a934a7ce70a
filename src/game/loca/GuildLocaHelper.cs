/*
 * Turns guild data into texts and text IDs for member lists, raids, rankings and the chat
 * language. SetActivity fills one label by combining three methods that each judge the time since
 * a member was last online. Raid names come from a title that repeats every fifty levels and a
 * suffix for the difficulty.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Texts of guilds: how lately members were seen, raids, ranks and the language of the chat.</summary>
public static class GuildLocaHelper
{
    public const string RankingArrowUp = "<sprite=\"symbol_arrow_up\" index=0 color=#55FF55FF>";
    public const string RankingArrowDown = "<sprite=\"symbol_arrow_down\" index=0 color=#FF1100>";
    /// <summary>
    /// Has to stay a constant, because GetChatLanguage uses it in a pattern.
    /// </summary>
    public const string noLanguagePreference = "xx";

    const int RaidsPerDifficulty = 50;
    const int DaysToInactive = 22;
    const int DaysToGrey = 3;

    public static readonly IReadOnlyList<string> GuildLanguages =
        ["en", "cs", "da", "de", "el", "es", "fr", "hu", "it", "nl", "pl", "pt", "ro", "sk", "sv", "tr", noLanguagePreference];

    // ---- activity

    public static void SetActivity(LocaText activityLocaText, TimeSpan lastOnline, bool isOwn, bool isOnVacation, bool isBlocked)
    {
        // GetActivityValue knows nothing of vacation or blocking, so both are turned into 0 here;
        // 0 then leaves the text without values.
        int value = isOnVacation || isBlocked ? 0 : GetActivityValue(lastOnline, isOwn);
        activityLocaText.Values = value == 0 ? null : [[value.ToNumberString()]];
        activityLocaText.TextID = GetActivityTextID(lastOnline, isOwn, isOnVacation, isBlocked);
        activityLocaText.Color = GetActivityColor(lastOnline, isOnVacation, isBlocked);
    }

    /// <summary>
    /// The first match wins: the own entry reads as online even when blocked, and blocked outranks
    /// vacation. The time limits have to agree with GetActivityValue, which supplies the number for
    /// the days, hours and minutes texts.
    /// </summary>
    public static string GetActivityTextID(TimeSpan ts, bool isOwn, bool isOnVacation, bool isBlocked)
    {
        if (isOwn) return "member_activity_now";
        if (isBlocked) return "guild_blocked";
        if (isOnVacation) return "vacation";
        return ts switch
        {
            { TotalDays: >= DaysToInactive } => "member_inactive",
            { TotalDays: >= 2 } => "member_activity_days",
            { TotalDays: >= 1 } => "member_activity_1_day",
            { TotalHours: >= 2 } => "member_activity_hours",
            { TotalMinutes: >= 55 } => "member_activity_1_hour",
            { TotalMinutes: > 5 } => "member_activity_min",
            _ => "member_activity_now",
        };
    }

    /// <summary>
    /// Days and hours are cut off, minutes are rounded to tens: 14 minutes become (14 + 5) / 10 *
    /// 10 = 10, and 15 become 20. From 55 minutes to an hour the result is 0, as the text for one
    /// hour is chosen by then.
    /// </summary>
    public static int GetActivityValue(TimeSpan ts, bool isOwn) => ts switch
    {
        _ when isOwn => 0,
        { TotalDays: >= DaysToInactive } => 0,
        { TotalDays: >= 1 } => (int)ts.TotalDays,
        { TotalHours: >= 1 } => (int)ts.TotalHours,
        { TotalMinutes: > 5 and < 55 } => ((int)ts.TotalMinutes + 5) / 10 * 10,
        _ => 0,
    };

    /// <summary>
    /// Exactly three days still count as recent. Vacation keeps the default colour however long the
    /// absence, but blocking overrides it.
    /// </summary>
    public static Color GetActivityColor(TimeSpan lastOnline, bool isOnVacation, bool isBlocked) =>
        isBlocked || (!isOnVacation && lastOnline.TotalDays > DaysToGrey) ? ColorProvider.FontColors.GuildInactive : ColorProvider.FontColors.Default;

    // ---- raids: the same fifty in three difficulties

    public static string RaidTitleTextID(int level) => $"guild_raid_name_{(level - 1) % RaidsPerDifficulty + 1:000}";

    /// <summary>
    /// Level 50 has no suffix, 51 to 100 get the second difficulty, and everything above gets the
    /// third. RaidTitleTextID starts again at 001 for level 51, so only the suffix tells it from
    /// level 1.
    /// </summary>
    public static string BuildRaidNameWithDifficulty(string raidName, int level) =>
        raidName + level switch { <= RaidsPerDifficulty => "", <= 2 * RaidsPerDifficulty => " (II)", _ => " (III)" };

    public static string NextRaidName(Guild guild) =>
        BuildRaidNameWithDifficulty(LocaProvider.Localize(RaidTitleTextID((int)guild.NextRaidLevel)), (int)guild.NextRaidLevel);

    public static string GetNextRaidNameWithProgress(Guild guild) => $"{NextRaidName(guild)} ({guild.NextRaidLevel}/{Guild.RaidMax})";

    // ---- the rest

    public static string GetAttackDeclarerName(Guild guild) => RichText.Escape(
        guild.GetMember(guild.AttackDeclarer)?.Name ?? guild.Root.Players.GetPlayer(new WorldIdentity(guild.AttackDeclarer, guild.World))?.Name ?? "???");

    public static string GetRankingDifference(Guild guild, BasicGuild otherGuild)
    {
        long difference = guild.Rank - otherGuild.Rank;
        // The arrow points to where the other guild stands: rank 10 against rank 25 gives -15,
        // shown as 15 with the arrow down. Equal ranks show 0 with the arrow up.
        return $"({Math.Abs(difference).ToNumberString()} {(difference < 0 ? RankingArrowDown : RankingArrowUp)})";
    }

    public static string GetLevelInfo(int minLevel, int maxLevel, int averageLevel) => $"{minLevel}...{maxLevel}(~{averageLevel})";

    public static string GetChatLanguage(string chatLanguageCode)
    {
        string language = chatLanguageCode is noLanguagePreference or "" ? "chat_lang_no_preference" : "language_name_" + chatLanguageCode;
        return $"{LocaProvider.Localize("chat_language").Colorize(ColorProvider.FontColors.Default).WithColon()} {LocaProvider.Localize(language)}";
    }
}
