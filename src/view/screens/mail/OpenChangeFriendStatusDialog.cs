namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks before a player becomes a friend, is ignored, or is neither any more.</summary>
public sealed class OpenChangeFriendStatusDialog(Player player, FriendStatus newStatus) : AUIAction
{
    /// <summary>The status of a player has been changed.</summary>
    public static event Action? FriendChangeEvent;

    protected override void DoExecute()
    {
        _ = (player, newStatus, FriendChangeEvent); // shell
        Features.ShowClosed();
    }

    static void Forget() => FriendChangeEvent = null;
}
