/*
 * Deals out a fixed row of buttons from the top, so that what does not apply leaves no hole. Setup
 * starts the count at zero, each action that applies takes the next button, and those left over
 * are hidden. The order of the calls in Setup is therefore the order on the screen. Whether an
 * action applies is mostly decided by CharacterScreenHelper; mail and guild invitations are listed
 * even when they are barred, with the reason in place of the action.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Lists what can be done with the character on a sheet, without gaps.</summary>
public sealed class CharacterInteractionInfoTab : Component
{
    /// <summary>Seven, the most that apply at once.</summary>
    [Bound] List<SheetActionButton> interactionButtons = null!;
    /// <summary>Fills the room below the own character's only button.</summary>
    [Bound] SceneObject ownHint = null!;

    CharacterScreenProperties? sheet;
    /// <summary>
    /// How many buttons this Setup has dealt out, and also the index of the next one.
    /// </summary>
    int usedButtons;

    static GameModel GameModel => GameModelManager.CurrentGameModel;

    /// <summary>
    /// Each call uses up a button, so call it once per action and keep the result if it is needed
    /// again. Past the end of the list it throws.
    /// </summary>
    SheetActionButton NextButton() => interactionButtons[usedButtons++];

    public void Setup(CharacterScreenProperties properties)
    {
        sheet = properties;
        var player = sheet.Player!;
        bool isWithinReach = sheet.IsWithinReach();
        // Setup also runs again on the same sheet after a comparison opens; without the reset the
        // buttons would be dealt out from where the last run stopped.
        usedButtons = 0;
        if (isWithinReach)
        {
            // Up to six buttons come from the two blocks for players within reach, and comparing
            // makes seven. Watching a fight never adds an eighth: it needs the global hall of fame
            // as source, which IsWithinReach rules out.
            NextButton().ShowArenaFight(sheet);
            if (sheet.CheckIfUnderworldIsOpenable()) NextButton().ShowUnderworldLure(sheet);
            AddMail(player);
            AddStatus(player, FriendStatus.Friend,
                (IconProvider.BefriendIcon, "character_friend_button"), (IconProvider.UnfriendIcon, "character_unfriend_button"));
        }
        if (sheet.CheckIfWatchFightIsOpenable()) NextButton().ShowWatchFight(sheet);
        if (sheet.CheckIfCompareIsOpenable()) AddCompare();
        // Asked a second time only for the order: ignoring and inviting come after comparing.
        if (isWithinReach)
        {
            AddStatus(player, FriendStatus.Ignore,
                (IconProvider.IgnoreIcon, "character_ignore_button"), (IconProvider.UnignoreIcon, "character_unignore_button"));
            AddGuildInvite(player);
        }
        if (sheet.IsOwnPlayer) NextButton().Show(IconProvider.InfoLookIcon, "change_appearance", sheet.ChangeAppearance);
        ownHint.Active = sheet.IsOwnPlayer;
        // Takes away what an earlier Setup may have left on the other buttons.
        foreach (var unused in interactionButtons.Skip(usedButtons)) unused.Hide();
    }

    /// <summary>In landscape the own sheet opens beside this one, or closes again; upright there is a screen for it.</summary>
    public void OnCompareClicked()
    {
        // Covers a click before the first Setup too, when there is no sheet yet.
        if (sheet?.CheckIfCompareIsOpenable() != true) return;
        var own = GameModel.Players.Own;
        var screens = ScreenManager.Instance!;
        if (ScreenManager.IsPortrait)
        {
            new OpenScreenAction<CharacterCompareScreenProperties>(ScreenType.CharacterCompare, new(own, sheet.Player!, sheet.SourceScreenInfo)).Execute();
        }
        else if (ItemViewHelper.IsSideBySideComparison())
        {
            // The left side is cleared first; a sheet that came from a guild then has the member
            // list opened again.
            screens.CurrentScreen?.CloseSubScreensAtPos(ScreenPosition.Left);
            if (sheet.SourceScreenInfo?.Guild != null) new ReopenOtherGuildMemberListAction().Execute();
        }
        else
        {
            new ShowPlayerCommand(own.Name, ScreenPosition.Left, CharacterScreenMode.Own, CharacterTab.Attributes,
                sourceScreenInfo: new() { SourceScreenType = screens.CurrentScreenType }).Execute();
            // Run after the own sheet has been opened, because AddCompare reads from the view
            // whether its button is lit. Then this sheet turns to the attributes as well, so that
            // both sides show the same tab.
            Setup(sheet);
            Object.GetAbove<CharacterTabs>()?.SetCharacterTab(CharacterTab.Attributes);
        }
    }

    void AddMail(Player player)
    {
        // Without permission the button gets no action but the ID of the reason; with it, the
        // reason is empty.
        bool mayWrite = Restrictions.CanSendMail(GameModel);
        NextButton().Show(IconProvider.SendMessageIcon, "character_messaging_button",
            mayWrite ? () => new OpenMailCommand(MailScreenMode.Create, player.Name).Execute() : null, mayWrite ? "" : "message_send_error_level_too_low");
    }

    /// <summary>A button that gives the player a status, or takes it from him if he has it.</summary>
    void AddStatus(Player player, FriendStatus status, (Sprite Icon, string TextID) giving, (Sprite Icon, string TextID) taking)
    {
        bool hasIt = player.FriendStatus == status;
        var (icon, textID) = hasIt ? taking : giving;
        NextButton().Show(icon, textID, () =>
        {
            // The status is asked again on the click, as it may have changed since the button was
            // drawn. If a friend has been put on the ignore list meanwhile, the old button does
            // nothing, instead of offering to set him to neutral.
            if (!hasIt) new OpenChangeFriendStatusDialog(player, status).Execute();
            else if (player.FriendStatus == status) new OpenChangeFriendStatusDialog(player, FriendStatus.Neutral).Execute();
        });
    }

    void AddCompare()
    {
        var button = NextButton();
        button.Show(IconProvider.CompareIcon, "character_compare_values_button", OnCompareClicked);
        button.SetLit(ItemViewHelper.IsSideBySideComparison());
    }

    void AddGuildInvite(Player player)
    {
        // One string decides both: empty gives the button its action, anything else takes the
        // action away and is shown as the reason.
        string obstacle = GetInviteObstacle(player);
        NextButton().Show(IconProvider.InviteToGuildIcon, "character_guild_invite_button", obstacle == "" ? () => ConfirmInvite(player) : null, obstacle);
    }

    /// <summary>The ID of the text that says why a player cannot be invited; empty if he can.</summary>
    static string GetInviteObstacle(Player player)
    {
        // Having no guild at all ends here too, since null does not match the pattern. The first
        // obstacle found is the one told, so a player's own setting is named only if nothing else
        // stands in the way.
        if (GameModel.Guilds.Own is not { OwnMember.Rank: GuildRankType.Leader or GuildRankType.Officier } guild)
            return "other_player_button_noinvite_wrong_role";
        if (player.GuildName == guild.Name || guild.GetMember(player.ID) != null) return "other_player_button_noinvite_already_member";
        return player.NoGroupInvite ? "other_player_button_noinvite_setting" : "";
    }

    /// <summary>
    /// The invitation is sent only from the OK action. The name is escaped so that signs in it are
    /// not read as markup.
    /// </summary>
    static void ConfirmInvite(Player player) => new OpenDialogAction(new()
    {
        TitelTextID = "invite_player_confirmation_title",
        ContentTextID = "invite_player_confirmation_text",
        ContentTextValues = [RichText.Escape(player.Name), player.Level.ToNumberString()],
        ForceShowCancelButton = true,
        OKAction = () => new InviteToGuildCommand(player.ID).Execute(),
    }).Execute();
}
