/*
 * Builds the rich text of the tooltip for a stored character from its saved data alone.
 * GetPlayerTooltip starts with name and level and adds coloured lines for the world, the last
 * login, the sign-on method and a warning. GetLastLogin turns the timestamp into words and a
 * colour, and GetSignOnText finds a text for the method if there is one.
 */
using System.Text;

namespace KestroGames.Varnquist.View.Components;

/// <summary>What the device knows about a character that is not playing.</summary>
public static class PlayerSelectTooltipHelper
{
    /// <summary>
    /// All in minutes but the last two, which are days and are multiplied by DayMinutes, 1440,
    /// where they are compared.
    /// </summary>
    const int HourMinutes = 60, DayMinutes = 24 * HourMinutes, RecentMinutes = 5, SoonAnHour = 55, ForgottenDays = 14, LongAgoDays = 22;

    public static string GetPlayerTooltip(PlayerData player)
    {
        var colors = ColorProvider.FontColors;
        var text = new StringBuilder(RichText.Escape(player.Name).MakeWhite());
        if (player.Level > 0) text.Append($" ({Localize("hero_level", player.Level.ToDigits())})");
        Add(RichText.Escape(WorldSelectLocaHelper.StripCredentials(player.Server)), colors.Disabled);
        var (age, color) = GetLastLogin(player.LastLoginTimestamp);
        // The age follows a colon, so its first letter is made small. It must not be empty, or
        // age[0] throws.
        Add($"{Localize("last_login").WithColon()} {char.ToLowerInvariant(age[0])}{age[1..]}", color);
        if (GetSignOnText(player.SSO) is { Length: > 0 } signOn) Add(signOn, colors.Green);
        // One warning at most: an unsaved character is told to be saved before it is told to join
        // an account.
        if (player.Unsaved) Add(Localize("character_not_saved_yet"), colors.Red);
        else if (!player.ConnectedToVQAccount) Add(Localize("vqa_connect_character_hint"), colors.Red);
        return text.ToString();

        void Add(string line, Color lineColor) => text.Append("<br>").Append(line.Colorize(lineColor));
    }

    static (string Age, Color Color) GetLastLogin(int timestamp)
    {
        var colors = ColorProvider.FontColors;
        if (timestamp < 1) return ("?", colors.Grey);
        double minutes = (UnixTimestamp.UtcSeconds - timestamp) / 60d;
        // Green below 60 minutes, red above 14 days, which is 20160 minutes, and white between.
        var color = minutes < HourMinutes ? colors.Green : minutes > ForgottenDays * DayMinutes ? colors.Red : colors.White;
        // The first matching arm wins, so the limits must rise. Minutes are rounded to tens: 14
        // gives 19 / 10 * 10 = 10, and 15 gives 20. From 55 minutes up to two hours it is one
        // hour. Hours and days are cut off, so 47 hours are still one day.
        return (minutes switch
        {
            < RecentMinutes => Localize("member_activity_min", "< 5"),
            < SoonAnHour => Localize("member_activity_min", ((int)(minutes + 5) / 10 * 10).ToDigits()),
            < 2 * HourMinutes => Localize("member_activity_1_hour"),
            < DayMinutes => Localize("member_activity_hours", ((int)(minutes / HourMinutes)).ToDigits()),
            < 2 * DayMinutes => Localize("member_activity_1_day"),
            < LongAgoDays * DayMinutes => Localize("member_activity_days", ((int)(minutes / DayMinutes)).ToDigits()),
            _ => TagStripper.StripBadTags(Localize("member_inactive")),
        }, color);
    }

    /// <summary>Not every method has a text.</summary>
    static string GetSignOnText(string method)
    {
        string key = method.Replace(' ', '_');
        // The title text is tried first, then the method's own name. If neither ID exists the
        // result is empty, and the caller leaves out the line.
        return key == "" ? "" : new[] { $"connected_with_{key}_title", key }.FirstOrDefault(LocaProvider.HasLoca) is { } id ? Localize(id) : "";
    }

    static string Localize(string id, params string[] values) => LocaProvider.Localize(id, values);
}
