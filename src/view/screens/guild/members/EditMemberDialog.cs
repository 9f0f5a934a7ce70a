/*
 * Works on one member, copied on opening by Show, and follows the own guild while it is open.
 * OnGuildChanged closes the dialog when the member or the right to edit is gone, and redraws it
 * when the rank has changed. Promotions, demotions and plain removals go through Order. During a
 * guild tournament a removal first fetches the ranking and then asks about the points that would
 * be lost.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Moves a member one rank up or down, or out of the guild. Each button wants two clicks.</summary>
public sealed class EditMemberDialog : AGuildScreen<EditMemberDialogProperties>
{
    [Bound] KestroText nameText = null!;
    [Bound] LocaText rankText = null!;
    [Bound] Image rankIcon = null!;
    [Bound] KestroButton promoteButton = null!;
    [Bound] Image promoteButtonIcon = null!;
    [Bound] KestroButton demoteButton = null!;
    [Bound] Image demoteButtonIcon = null!;
    [Bound] SceneObject warningText = null!;

    /// <summary>As the dialog was opened: the list's record may be somebody else's after the next answer.</summary>
    (long ID, string Name, int Level, bool IsOfficer) member;

    public override ScreenType Type => ScreenType.EditMemberDialog;
    public override ACommand? AfterCloseClickedAction => BackToTab(ScreenType.GuildMemberList);

    public override void RegisterEvents() => Follow(GameModel.Guilds.Own, OnGuildChanged);
    public override void OnOpenScreen() => Show(Properties.SelectedMember);

    void Show(GuildMember chosen)
    {
        bool isOfficer = chosen.Rank == GuildRankType.Officier;
        // The name is escaped here because it later goes into the text of the tournament question.
        member = (chosen.ID, RichText.Escape(chosen.Name), chosen.Level, isOfficer);
        nameText.Text = GuildViewHelper.NameAndLevel(chosen);
        rankText.TextID = isOfficer ? "guild_officer" : "guild_member_singular";
        rankIcon.Sprite = isOfficer ? IconProvider.GuildOfficerIconLarge : IconProvider.GuildMemberIconLarge;
        // Only a leader may promote; an officer is left with the lower button, which removes an
        // ordinary member.
        promoteButton.Object.Active = Properties.EditingMemberRank == GuildRankType.Leader;
        promoteButton.Reset(LocaProvider.Localize(isOfficer ? "guild_promote_officer" : "guild_promote_member"));
        promoteButtonIcon.Sprite = isOfficer ? IconProvider.GuildLeaderIconLarge : IconProvider.GuildOfficerIconLarge;
        demoteButton.Reset(LocaProvider.Localize(isOfficer ? "guild_demote_officer" : "guild_kick_member"));
        demoteButtonIcon.Sprite = isOfficer ? IconProvider.GuildMemberIconLarge : IconProvider.KickMemberIconLarge;
        warningText.Active = isOfficer;
    }

    /// <summary>What was ordered before the dialog was closed and opened again may have happened only now.</summary>
    void OnGuildChanged()
    {
        var guild = GameModel.Guilds.Own;
        // Without a guild both become null, and the check below closes the dialog.
        var (own, now) = (guild?.OwnMember?.Rank, guild?.GetMember(member.ID));
        // Closes if the member has left, if the viewer's own rank is no longer the one he opened
        // with, or if the member's new rank is out of his reach. Other guild news changes nothing
        // unless the officer flag differs, so the buttons are not reset needlessly.
        if (now == null || own != Properties.EditingMemberRank || !GuildMemberItem.CanEditMember(Properties.EditingMemberRank, now.Rank)) CloseDialog();
        else if (member.IsOfficer != (now.Rank == GuildRankType.Officier)) Show(now);
    }

    /// <summary>
    /// An officer becomes leader, an ordinary member becomes officer.
    /// </summary>
    public void OnPromoteButtonClicked() =>
        Order(promoteButton, member.IsOfficer ? new SetGuildLeaderCommand(member.ID, null) : new SetGuildOfficerCommand(member.ID, null));

    public void OnDemoteButtonClicked()
    {
        // For an officer this takes the rank away, by the same command that grants it to a member.
        // Only somebody who is no officer is removed from the guild.
        if (member.IsOfficer) Order(demoteButton, new SetGuildOfficerCommand(member.ID, null));
        else if (GameModel.GuildTournament.IsActive)
        {
            // Bound to this dialog before the request goes out, so that the answer's question
            // belongs to the place where it was asked for.
            var ask = new ExecuteActionAction(AskAboutTournament).IfStillHere();
            Send(demoteButton, new GroupTournamentRankingOwnGroupRequest(), _ => ask.Execute());
        }
        else Order(demoteButton, new RemoveGuildMemberCommand(member.ID, null));
    }

    /// <summary>One at a time: the same command promotes and demotes.</summary>
    void Order(KestroButton button, ACommand command)
    {
        // Both are locked before sending. A second SetGuildOfficerCommand for the same member
        // could undo the first.
        promoteButton.Interactable = demoteButton.Interactable = false;
        Send(button, command, _ => CloseDialog());
    }

    void AskAboutTournament()
    {
        // A member without an entry in the tournament counts as having 0 points.
        long points = GameModel.GuildTournament.GetMember(member.ID)?.Points ?? 0;
        // Used for both answers. On OK it comes first in the combined action, so the way back to
        // the member list is taken before the removal is sent.
        Action back = () => AfterCloseClickedAction?.Execute();
        new OpenDialogAction(new()
        {
            TitelTextID = "guild_kick_tokens_loss_title",
            ContentTextID = "gt_kick_dialog_text_new",
            ContentTextValues = [member.Name, member.Level.ToNumberString(), points.ToNumberString(), $"{GuildTournament.NoContributionTimeKick}"],
            OKAction = back + new RemoveGuildMemberCommand(member.ID, null).Execute,
            CancelAction = back,
        }).Execute();
    }
}
