/*
 * Stores listed players twice: in dictionaries for lookup by name or ID, and in two lists that
 * give the display order. AddFriend fills both and ResetModel empties both, so a change to one
 * store has to reach the other.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The friends, and those whom the player ignores.</summary>
public sealed class Friends(GameModel root) : AModel<GameModel>(root)
{
    readonly Dictionary<string, Friend> friendListByName = [];
    readonly Dictionary<long, Friend> friendListByID = [];
    readonly List<Friend> friends = [];
    readonly List<Friend> ignored = [];

    /// <summary>
    /// Counts friends and ignored players together, by distinct name without regard to case.
    /// </summary>
    public int Count => friendListByName.Count;

    public void AddFriend(Friend friend)
    {
        // GetFriend lowers its argument in the same way. A later entry with the same name or ID
        // replaces the earlier one in the lookup.
        friendListByName[friend.Name.ToLowerInvariant()] = friend;
        friendListByID[friend.PlayerID] = friend;
        (friend.FriendStatus == FriendStatus.Friend ? friends : ignored).Add(friend);
    }

    public Friend? GetFriendByID(long id) => friendListByID.GetValueOrDefault(id);
    public Friend? GetFriend(string name) => friendListByName.GetValueOrDefault(name.ToLowerInvariant());

    /// <summary>First the friends, then the ignored.</summary>
    public Friend? GetFriendByIndex(int index) => index < friends.Count ? friends.ElementAtOrDefault(index) : ignored.ElementAtOrDefault(index - friends.Count);

    /// <summary>The place of a friend in that order, or -1.</summary>
    public int GetIndexFromID(long id) => friends.Concat(ignored).ToList().FindIndex(friend => friend.PlayerID == id);

    public override void ResetModel()
    {
        friendListByName.Clear();
        friendListByID.Clear();
        friends.Clear();
        ignored.Clear();
    }
}
