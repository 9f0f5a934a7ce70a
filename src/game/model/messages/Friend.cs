/*
 * Describes one listed player; FriendStatus decides which list Friends puts the entry in.
 */
namespace KestroGames.Varnquist.Models;

public sealed class Friend
{
    public long PlayerID { get; set; }
    public string Name { get; set; } = "";
    public string Guild { get; set; } = "";
    public long Level { get; set; }
    public FriendStatus FriendStatus { get; set; }
    public Class Class { get; set; }
}
