/*
 * Opens a context menu for one player from the friends list, whether friend or ignored. DoExecute
 * looks up the present friend status, collects the entries and passes them with Title to
 * PortraitContextMenu. The status affects only the wording of the last entry.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>What can be done with a friend, or with somebody who is ignored, in portrait.</summary>
public sealed class OpenFriendContextMenuAction(Player player) : AContextMenuAction
{
    const int DetailSize = 75;

    string Title
    {
        get
        {
            // Names are written by players, so they are escaped before they enter rich text.
            // Without a guild the line break goes too, and the level stands alone.
            string guild = string.IsNullOrEmpty(player.GuildName) ? "" : $"\n[{RichText.Escape(player.GuildName)}]";
            string details = (LocaProvider.Localize("level", $"{player.Level}") + guild).MakeYellow();
            return $"{RichText.Escape(player.Name)}\n{VQRichTextHelper.ToSize(details, DetailSize)}";
        }
    }

    protected override void DoExecute()
    {
        // Somebody missing from the friends gives null here, which counts as no friend and leads
        // to the label for ending an ignore.
        bool isFriend = GameModel.Friends.GetFriendByID(player.ID)?.FriendStatus == FriendStatus.Friend;
        AddEntry(LocaProvider.Localize("view_character"), new ShowPlayerCommand(player.Name, ScreenPosition.Right, CharacterScreenMode.Other,
            sourceScreenInfo: new() { InboxScreenMode = InboxScreenMode.Friends }).Execute);
        AddEntry(LocaProvider.Localize("compose"), new OpenMailCommand(MailScreenMode.Create, player.Name).Execute);
        AddEntry(LocaProvider.Localize("attack_player"), new AttackPlayerCommand(player, FightOrigin.FriendsList).Execute);
        if (GameModel.Underworld.CanLure)
        {
            var fight = new OpenFightScreenCommand(FightType.Underworld, FightOrigin.FriendsList) { UserTriggered = true };
            AddEntry(LocaProvider.Localize("lure_hero_button"), new LurePlayerCommand(player, fight).Execute);
        }
        // Unfriending and unignoring are the same command, as both set the status back to Neutral.
        // It is the one entry here that asks for confirmation.
        AddEntry(LocaProvider.Localize(isFriend ? "unfriend_player_confirmation_title" : "character_unignore_button"),
            new SetFriendStatusCommand(FriendStatus.Neutral, player.ID, friendChangeEvent: null).Execute, ColorProvider.FontColors.Red,
            needsConfirmation: true);
        PortraitContextMenu.Open(entries, title: Title);
    }
}
