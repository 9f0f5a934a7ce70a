/*
 * Tells friends from ignored players; Neutral is 0 and so the value a new Player starts with.
 */
namespace KestroGames.Varnquist.Models;

public enum FriendStatus
{
    Ignore = -1,
    Neutral = 0,
    Friend = 1,
}
