/*
 * Sorts messages by kind; only News is announced by TryShowNewIngameNewsMessage.
 */
namespace KestroGames.Varnquist.Models;

public enum MessageType
{
    Player = 0,
    News = 1,
    Guild = 2,
    PendingRewards = 3,
}
