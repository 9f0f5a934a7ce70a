/*
 * Turns a server timestamp into whole days or hours left, measured against the server's estimated
 * clock rather than the device's.
 */
namespace KestroGames.Varnquist.Models;

public static class ServerHelper
{
    /// <summary>
    /// Division drops the remainder: 90,000 seconds left give 1 day here and 25 in HoursLeft. Under
    /// a day gives 0, and a time long past gives a negative count.
    /// </summary>
    public static int DaysLeft(Server server, long timestamp) => SecondsLeft(server, timestamp) / 86_400;

    public static int HoursLeft(Server server, long timestamp) => SecondsLeft(server, timestamp) / 3_600;

    static int SecondsLeft(Server server, long timestamp) => (int)(timestamp - server.EstimatedServerTime);
}
