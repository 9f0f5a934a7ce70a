/*
 * Handles the friends tab: writing to the selected friend, removing him, and keeping the selection
 * when the list changes. As with battles, an ID is remembered beside the list's index.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The friends, and those who are ignored.</summary>
public sealed partial class InboxScreen
{
    [Bound] WriteButton writeToFriendButton = null!;
    [Bound] KestroButton removeFriendButton = null!;

    /// <summary>The selection follows him when the list changes.</summary>
    long selectedFriend;

    Friend? SelectedFriend => GameModel.Friends.GetFriendByIndex(lists[FriendsTab].SelectedIndex);

    public void OnNewMailToFriendClicked()
    {
        if (SelectedFriend is { } friend) new OpenMailCommand(MailScreenMode.Create, friend.Name).Execute();
    }

    public void OnRemoveFriend()
    {
        removeFriendButton.ResetConfirmation("delete");
        if (SelectedFriend is { } friend) Send(removeFriendButton, new SetFriendStatusCommand(FriendStatus.Neutral, friend.PlayerID, friendChangeEvent: null));
    }

    void InitFriends()
    {
        // The index is restored first, because both branches below refresh the buttons and thereby
        // store selectedFriend anew.
        if (GameModel.Friends.GetIndexFromID(selectedFriend) is >= 0 and var index) lists[FriendsTab].SelectIndexSilently(index);
        // Refresh would open the chosen friend over a letter being written, so in that case only
        // the lists are redrawn.
        if (Tab == FriendsTab && !IsWritingMail) Refresh();
        else ShowLists();
    }

    void UpdateFriendButtons()
    {
        var friend = ScreenManager.IsLandscape ? SelectedFriend : null;
        if (Tab == FriendsTab) selectedFriend = SelectedFriend?.PlayerID ?? 0;
        long subject = friend?.PlayerID ?? 0;
        // A confirmation begun for one friend must not carry over to another; 0 stands for nobody.
        if (!removeFriendButton.Subject.Equals(subject)) removeFriendButton.ResetConfirmation("delete");
        removeFriendButton.Subject = subject;
        removeFriendButton.Object.Active = friend != null;
        writeToFriendButton.Object.Active = friend?.FriendStatus == FriendStatus.Friend;
        writeToFriendButton.Refresh();
    }
}
