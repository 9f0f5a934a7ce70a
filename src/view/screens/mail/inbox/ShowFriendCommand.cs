namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows the sheet of whoever stands at a place of the list of friends.</summary>
public sealed class ShowFriendCommand(int index) : AUIAction
{
    protected override void DoExecute()
    {
        if (GameModel.Friends.GetFriendByIndex(index) is { } friend)
            new ShowPlayerCommand(friend.Name, ScreenPosition.Right, CharacterScreenMode.Other).Execute();
    }
}
