namespace KestroGames.Varnquist.Models;

/// <summary>The player's choices of push notifications; without the first one none is sent.</summary>
[Flags]
public enum PushNotificationStatus
{
    None = 0,
    NotificationsActive = 1,
    NotificationsEvents = 2,
    NotificationsGuild = 4,
    NotificationsBuildings = 8,
    NotificationsTavern = 16,
}
