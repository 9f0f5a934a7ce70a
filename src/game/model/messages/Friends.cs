namespace KestroGames.Varnquist.Models;

/// <summary>The friends, and those whom the player ignores.</summary>
public sealed class Friends(GameModel root) : AModel<GameModel>(root)
{
    public int Count => default; // shell
    public void AddFriend(Friend friend) { } // shell
    public Friend? GetFriendByID(long id) => default; // shell
    public Friend? GetFriend(string name) => default; // shell
    public Friend? GetFriendByIndex(int index) => default; // shell

    public override void ResetModel() { } // shell
}
