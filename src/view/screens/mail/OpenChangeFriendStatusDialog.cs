namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks before a player becomes a friend, is ignored, or is neither any more.</summary>
public sealed class OpenChangeFriendStatusDialog(Player player, FriendStatus newStatus) : AUIAction
{
    /// <summary>The status of a player has been changed.</summary>
    public static event Action? FriendChangeEvent;

    string Change => newStatus switch
    {
        FriendStatus.Ignore => "ignore",
        FriendStatus.Friend => "friend",
        _ => player.FriendStatus == FriendStatus.Friend ? "unfriend" : "unignore",
    };

    protected override void DoExecute() => new OpenDialogAction(new()
    {
        TitelTextID = $"{Change}_player_confirmation_title",
        ContentTextID = $"{Change}_player_confirmation_text",
        ContentTextValues = [RichText.Escape(player.Name), $"{player.Level}"],
        ForceShowCancelButton = true,
        OKAction = new SetFriendStatusCommand(newStatus, player.ID, () => FriendChangeEvent?.Invoke()).Execute,
    }).Execute();

    static void Forget() => FriendChangeEvent = null;
}
