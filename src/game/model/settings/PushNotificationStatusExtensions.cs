/*
 * Tests the NotificationsActive bit alone: 1 | 4 passes, 4 does not.
 */
namespace KestroGames.Varnquist.Models;

public static class PushNotificationStatusExtensions
{
    public static bool IsNotificationsActive(this PushNotificationStatus status) => status.HasFlag(PushNotificationStatus.NotificationsActive);
}
