/*
 * Writes moments and durations as display text. Dates and clock times mostly go through Fill,
 * which puts numbers in place of letter tokens in a pattern, either fixed here or taken from the
 * language file; LocalizeTimeOfDay and LocalizeDateTime use .NET formats instead, the latter with
 * Fill as its fallback. Durations arrive in seconds, lose their fraction and are split by
 * division. Nothing is stored, but LocalizeListTime and LocalizeMessageDate depend on the current
 * day from KestroDateTime.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Dates, clock times and durations. The language files supply the patterns of dates.</summary>
public static class TimeLocaHelper
{
    public const string HoursAbbreviation = "h";
    public const string MinutesAbbreviation = "m";
    public const string SecondsAbbreviation = "s";
    public const int SecondsPerHour = 3600;
    /// <summary>
    /// Written in the tokens of LocalizeTime, where ii means minutes. It is not a .NET format and
    /// must not be passed to ToString.
    /// </summary>
    public const string timeFormatArena = "hh:ii:ss";
    public const string timeFormatChat = "hh:ii";

    const string DatePattern = "time_format_witch";
    const int MostDays = 999;

    // ---- dates and clock times

    /// <summary>Replaces m, d, yyyy, yy, hh, ii and ss, wherever they stand.</summary>
    public static string LocalizeTime(DateTime time, string template) => Fill(template,
        ("m", time.Month, 1), ("d", time.Day, 1), ("yyyy", time.Year, 1), ("yy", time.Year % 100, 1),
        ("hh", time.Hour, 2), ("ii", time.Minute, 2), ("ss", time.Second, 2));

    /// <summary>
    /// Knows just d, m and yyyy; clock tokens in the pattern would stay as letters.
    /// </summary>
    public static string LocalizeDate(DateTime date) =>
        Fill(LocaProvider.Localize(DatePattern), ("d", date.Day, 1), ("m", date.Month, 1), ("yyyy", date.Year, 1));

    /// <summary>The date's pattern begins with three characters such as "d.m".</summary>
    public static string LocalizeDateNoYear(DateTime date)
    {
        // Math.Min keeps the cut within a pattern shorter than three characters. With "d.m.yyyy"
        // the cut leaves "d.m", and 5 March becomes "5.3".
        string pattern = LocaProvider.Localize(DatePattern);
        return Fill(pattern[..Math.Min(3, pattern.Length)], ("d", date.Day, 1), ("m", date.Month, 1));
    }

    /// <summary>
    /// The pattern comes from the language file, so it may use the tokens LocalizeTime replaces and
    /// no others.
    /// </summary>
    public static string LocalizeWorkTime(DateTime time) => LocalizeTime(time, LocaProvider.Localize("time_format_work"));
    public static string LocalizeListsTime(DateTime time) => LocalizeTime(time, LocaProvider.Localize("time_format_lists"));
    public static string LocalizeFortressTime(DateTime time) => LocalizeTime(time, LocaProvider.Localize("time_format_fort"));
    public static string LocalizeServerStart(DateTime time) => LocalizeTime(time, LocaProvider.Localize("time_format_server_start"));
    public static string LocalizeMessageTime(DateTime time) => LocalizeTime(time, timeFormatChat);
    public static string LocalizeChatTime(DateTime time) => LocalizeTime(time, timeFormatChat);
    public static string LocalizeArenaTime(DateTime time) => LocalizeTime(time, timeFormatArena);

    public static string LocalizeGuildFightTime(DateTime time) => Fill(LocaProvider.Localize("time_format_guild_fight"),
        ("m", time.Month, 1), ("d", time.Day, 1), ("hh", time.Hour, 2), ("ii", time.Minute, 2));

    public static string LocalizePotionTime(DateTime time) => Fill(LocaProvider.Localize("time_format_potion"),
        ("m", time.Month, 1), ("d", time.Day, 1), ("yy", time.Year, 1), ("hh", time.Hour, 2), ("ii", time.Minute, 2));

    /// <summary>Today's times without the date.</summary>
    public static string LocalizeListTime(DateTime time) =>
        LocalizeTime(time, time.Date == KestroDateTime.Now.Date ? timeFormatChat : LocaProvider.Localize(DatePattern));

    public static string LocalizeMessageDate(DateTime time)
    {
        // Compares calendar days, not elapsed hours: a message from 23:59 reads as yesterday two
        // minutes later.
        if (time.Date == KestroDateTime.Today.Date) return LocaProvider.Localize("today");
        return time.Date == KestroDateTime.Yesterday.Date ? LocaProvider.Localize("yesterday") : LocalizeTime(time, LocaProvider.Localize(DatePattern));
    }

    public static string LocalizeMessageDateAndTime(DateTime time) => $"{LocalizeMessageDate(time)}, {LocalizeMessageTime(time)}";

    /// <summary>
    /// A .NET format, in which HH is the 24-hour clock and mm the minutes. The invariant culture
    /// keeps the colon, which other cultures may replace with their own separator.
    /// </summary>
    public static string LocalizeTimeOfDay(DateTime date) => date.ToString("HH:mm", CultureInfo.InvariantCulture);

    /// <param name="format">A standard date format.</param>
    public static string LocalizeDateTime(DateTime dateTime, string format)
    {
        // ToString throws a FormatException for a format it cannot read, such as a single letter
        // that is no standard format. The text is then built by plain replacement, so a bad
        // pattern in a language file does not stop the caller.
        try
        {
            return dateTime.ToString(format, CultureInfo.InvariantCulture);
        }
        catch (FormatException)
        {
            Log.Warning("Could not use date time formatting for string: " + format);
            return FallbackLocalization(dateTime, format);
        }
    }

    /// <summary>
    /// Replacement is case-sensitive, which keeps MM for the month apart from mm for the minutes.
    /// Anything else in the format, such as dd, stays as written.
    /// </summary>
    public static string FallbackLocalization(DateTime dateTime, string format) =>
        Fill(format, ("YYYY", dateTime.Year, 1), ("MM", dateTime.Month, 2), ("HH", dateTime.Hour, 2), ("mm", dateTime.Minute, 2));

    public static string LocalizeDateAndTimeNoYear(DateTime time) =>
        LocalizeDateTime(time, LocaProvider.Localize("time_format_dd_MM_HH_mm"));

    /// <summary>
    /// Replaces the tokens one after another in the order given, so a longer token must come before
    /// a shorter one it contains: with yy ahead of yyyy, the year 2024 would turn "yyyy" into
    /// "2424". Inserted values are digits and cannot be mistaken for a later token. Every
    /// occurrence is replaced, so "mm" in March gives "33" where the token is m, and patterns must
    /// not contain words with these letters.
    /// </summary>
    static string Fill(string pattern, params ReadOnlySpan<(string Token, int Value, int Digits)> parts)
    {
        foreach (var (token, value, digits) in parts) pattern = pattern.Replace(token, value.ToLeadingZeroesString(digits));
        return pattern;
    }

    // ---- durations

    /// <summary>A time that runs out, in whole seconds and never below 0.</summary>
    public static string LocalizeCountdown(double seconds) => LocalizeDuration(Math.Max(0, Math.Floor(seconds)));

    /// <summary>1:02:05 for an hour, two minutes and five seconds; whole days stand before it.</summary>
    /// <param name="showMinuteZeros">45 seconds become "00:45" instead of "45".</param>
    public static string LocalizeDuration(double duration, bool showMinuteZeros = false, bool showLeadingMinuteZero = true,
        bool showReadyText = true, bool allowSeconds = true)
    {
        // The cast drops the fraction, so 0.9 counts as 0 and is reported as ready below.
        long total = (long)duration;
        // Catches negative durations too, so the divisions below work on at least 1. The "00:00"
        // ignores the other switches.
        if (total < 1) return showReadyText ? LocaProvider.Localize("ready") : "00:00";
        long days = total / 86400;
        // The remainder leaves out whole days, which are written separately: 90061 seconds are 1
        // day, 1 hour, 1 minute and 1 second.
        long hours = total / 3600 % 24;
        long minutes = total / 60 % 60;
        long seconds = total % 60;
        string text = days > 0 ? days + DayAbbreviation + " " : "";
        // Tests the total rather than the hours, so that exactly one day still reads 0:00:00 after
        // the day count instead of losing its hour.
        if (total >= 3600) text += hours + ":";
        // Minutes appear from 60 seconds on, or earlier as "00" when showMinuteZeros asks for
        // them.
        bool hasMinutes = total >= 60 || (showMinuteZeros && seconds > 0);
        // Behind an hour the minutes need two digits whatever the caller chose, or 1:02 would read
        // 1:2. Below an hour, 125 seconds give "02:05", or "2:05" without the leading zero.
        if (hasMinutes) text += Digits(minutes, showLeadingMinuteZero || total >= 3600);
        // Without seconds, 3725 gives "1:02". Under a minute the text is empty unless
        // showMinuteZeros is set.
        if (!allowSeconds) return text;
        // Seconds standing alone keep a single digit, so 5 gives "5", but after minutes they are
        // padded: 65 gives "01:05".
        return text + (hasMinutes ? ":" : "") + Digits(seconds, showMinuteZeros || total >= 60);
    }

    /// <summary>
    /// Turns showMinuteZeros on by default, unlike LocalizeDuration, so 45 seconds read "00:45"
    /// after the icon.
    /// </summary>
    public static string LocalizeDurationWithIcon(double seconds, bool showMinuteZeros = true, bool showLeadingMinuteZero = true) =>
        $"{DurationIcon(0)} {LocalizeDuration(seconds, showMinuteZeros, showLeadingMinuteZero)}";

    public static string LocalizeDurationWithIconLast(double seconds, bool showMinuteZeros = true, bool showLeadingMinuteZero = true) =>
        $"{LocalizeDuration(seconds, showMinuteZeros, showLeadingMinuteZero)} {DurationIcon(0)}";

    /// <summary>The two largest units.</summary>
    public static string LocalizeDurationCompact(double duration)
    {
        // Smaller units are cut, not rounded: 3725 seconds give "01h 02m", and 59 give "00m 59s".
        long seconds = (long)duration;
        return seconds switch
        {
            >= 86400 => $"{seconds / 86400}{DayAbbreviation} {seconds / 3600 % 24:00}{HoursAbbreviation}",
            >= 3600 => $"{seconds / 3600:00}{HoursAbbreviation} {seconds / 60 % 60:00}{MinutesAbbreviation}",
            _ => $"{seconds / 60:00}{MinutesAbbreviation} {seconds % 60:00}{SecondsAbbreviation}",
        };
    }

    public static string LocalizeCompactHours(int hours) => $"{hours} {HoursAbbreviation}";

    public static string LocalizeArenaDuration(double seconds)
    {
        // Turns the duration into a point in time so that the clock patterns can print it. These
        // have no token for days, so it suits durations under 24 hours.
        var time = UnixTimestamp.ToDateTime(Math.Max(0, seconds));
        return LocalizeTime(time, time.Hour == 0 ? "ii:ss" : timeFormatArena);
    }

    public static string LocalizeTimeLeft(double secondsLeft, int spriteIndex = 0)
    {
        long seconds = (long)Math.Max(0, secondsLeft);
        if (seconds < 1) return LocaProvider.Localize("ready");
        // A unit is used from two of it upwards, so days, hours and minutes need no singular: 7199
        // seconds are 119 minutes and 7200 are 2 hours. Seconds alone can have a count of 1.
        var (id, count) = seconds switch
        {
            >= 2 * 86400 => ("until_days", seconds / 86400),
            >= 2 * 3600 => ("until_hours", seconds / 3600),
            >= 2 * 60 => ("until_minutes", seconds / 60),
            _ => ("until_seconds", seconds),
        };
        return $"{DurationIcon(spriteIndex)} {LocaProvider.Localize(id, count.ToString())}";
    }

    /// <summary>Empty in the last two minutes.</summary>
    public static string LocalizeAvailableFor(double secondsLeft, bool useClaimableForInsteadOfValidUntil = true)
    {
        long seconds = (long)secondsLeft;
        // Also covers negative values, and guarantees the last arm below at least 2 minutes.
        if (seconds < 2 * 60) return "";
        var (id, count) = seconds switch
        {
            >= 2 * 86400 => ("days_plural", seconds / 86400),
            >= 2 * 3600 => ("hour_plural", seconds / 3600),
            _ => ("minutes_plural", seconds / 60),
        };
        // The amount is localized first and then inserted into the surrounding sentence, so the
        // language file decides where it stands.
        return LocaProvider.Localize(useClaimableForInsteadOfValidUntil ? "claimable_for" : "valid_until", LocaProvider.Localize(id, count.ToString()));
    }

    /// <summary>The last hour is told in minutes: "0 hours" would read as its end.</summary>
    public static string GetMountOrPotionDurationText(double secondsLeft)
    {
        // The cast comes before the division, so this counts full hours.
        long hours = (long)secondsLeft / 3600;
        long days = hours / 24;
        if (days > MostDays) return LocaProvider.Localize("days_plural", MostDays + "+");
        // Never shows less than one minute: 30 seconds, 0 and negative values all give "1m", and
        // 3599 seconds give "59m".
        if (hours < 1) return $"{Math.Max(1, (long)secondsLeft / 60)}{MinutesAbbreviation}";
        if (days < 1) return LocaProvider.Localize(hours < 2 ? "hour_singular" : "hour_plural", hours.ToString());
        // Reached from 24 hours up to the end of day 999: 90000 seconds are 25 hours and give one
        // day and "01h".
        return $"{days}{DayAbbreviation} {hours % 24:00}{HoursAbbreviation}";
    }

    /// <summary>
    /// Zero takes the plural.
    /// </summary>
    public static string GetDaysLongID(int days) => days == 1 ? "days_singular" : "days_plural";

    /// <summary>
    /// Looked up at each use, so it follows the language, whereas h, m and s are fixed.
    /// </summary>
    static string DayAbbreviation => LocaProvider.Localize("day_abbreviation");

    static string DurationIcon(int index) => $"<sprite=\"symbol_duration\" index={index}>";

    static string Digits(long value, bool two) => value.ToString(two ? "00" : "0", CultureInfo.InvariantCulture);
}
