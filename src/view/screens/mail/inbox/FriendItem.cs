namespace KestroGames.Varnquist.View.Components;

/// <summary>The calling card of a friend, or of somebody who is ignored.</summary>
public sealed class FriendItem : AInboxItem<Friend>
{
    [Bound] KestroText nameText = null!;
    [Bound] KestroText guildText = null!;
    [Bound] KestroText levelText = null!;
    [Bound] Image icon = null!;

    protected override void Show(Friend friend)
    {
        bool isIgnored = friend.FriendStatus == FriendStatus.Ignore;
        nameText.Text = RichText.Escape(friend.Name);
        guildText.Text = friend.Guild == "" ? LocaProvider.Localize("lists_no_guild") : $"[{RichText.Escape(friend.Guild)}]";
        levelText.Text = LocaProvider.Localize("level", $"{friend.Level}");
        icon.Sprite = isIgnored ? IconProvider.IgnoreIcon
            : friend.Class == default ? IconProvider.BefriendIcon
            : ContentManager.GetContent<PlayerIconSprites>()?.GetClassIconSprite(friend.Class, large: true);
        toolTip?.Enabled = isIgnored;
    }

    protected override void Open(Friend friend)
    {
        if (ScreenManager.IsLandscape) new ShowFriendCommand(Index).Execute();
        else if (GameModel.Players.TryGetPlayer(friend.PlayerID, OpenContextMenuForPlayer, out var known)) OpenContextMenuForPlayer(known);
    }

    static void OpenContextMenuForPlayer(Player? player)
    {
        if (player != null && InboxScreen.Current is { Tab: InboxScreen.FriendsTab }) new OpenFriendContextMenuAction(player).Execute();
    }
}
