/*
 * Fills a text's four values in order: localized world name, opening date, opening time in chat
 * format and server time zone, after turning the Unix timestamp into local time.
 */
namespace KestroGames.Varnquist.Loca;

public static class MiscLocaHelper
{
    /// <summary>World, date, time and time zone of a world's opening.</summary>
    public static void SetGameWorldStartValues(Server serverModel, LocaText text)
    {
        var start = UnixTimestamp.ToDateTime(serverModel.ServerStartTime).ToLocalTime();
        text.SetValues(WorldSelectLocaHelper.GetLocalizedWorldName(serverModel.CurrentServerDomain), TimeLocaHelper.LocalizeDate(start),
            TimeLocaHelper.LocalizeTime(start, TimeLocaHelper.timeFormatChat), serverModel.ServerTimezone);
    }
}
