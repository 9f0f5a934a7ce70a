/*
 * Fills a row with a friend's name, guild, level and icon, and opens him on a click. In landscape
 * that goes by the row's index, in portrait by his ID through a player lookup that may answer
 * later.
 */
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
        // Ignoring outranks the class, and a friend whose class is still the default value gets
        // the general friend icon.
        icon.Sprite = isIgnored ? IconProvider.IgnoreIcon
            : friend.Class == default ? IconProvider.BefriendIcon
            : ContentManager.GetContent<PlayerIconSprites>()?.GetClassIconSprite(friend.Class, large: true);
        toolTip?.Enabled = isIgnored;
    }

    protected override void Open(Friend friend)
    {
        if (ScreenManager.IsLandscape) new ShowFriendCommand(Index).Execute();
        else OpenContextMenu(friend.PlayerID);
    }

    static void OpenContextMenu(long id)
    {
        var isAwaited = OpeningRequests.WatchLatest();
        // A known player is opened at once; otherwise Open is handed over as the callback. By then
        // the player may have moved on, so it checks the wish and the tab again.
        if (GameModel.Players.TryGetPlayer(id, Open, out var known)) Open(known);

        void Open(Player? player)
        {
            if (player != null && isAwaited() && InboxScreen.Current is { Tab: InboxScreen.FriendsTab }) new OpenFriendContextMenuAction(player).Execute();
        }
    }
}
