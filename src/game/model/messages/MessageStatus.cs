/*
 * Tells how a message was handled; Message.IsRead tests only for Unread.
 */
namespace KestroGames.Varnquist.Models;

public enum MessageStatus
{
    Unread = 0,
    Read = 1,
    Replied = 2,
    Delete = 9,
}
