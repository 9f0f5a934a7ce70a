/*
 * Runs the page where the own guild's seats are managed. Setup must come first: it hands over the
 * guild and the callback that brings the book back, and passes both on to slotManagement.
 * UpdateTab then redraws lists, counters and the revolt button from the guild's present state and
 * can be repeated at will. The click handlers open questions or run commands, and choose by the
 * player's own rank.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The book's page for invitations, open places, ranks, revolt and leaving.</summary>
public sealed class GuildMemberManagement : Component
{
    [Bound] GuildSlotManagement slotManagement = null!;
    [Bound] LocaText freeSlots = null!;
    [Bound] KestroScrollList freeSlotsList = null!;
    [Bound] SceneObject noFreeSlots = null!;
    [Bound] KestroButton revoltButton = null!;
    Guild guild = null!;
    Action reopenScreen = null!;

    [Bound] public KestroScrollList MemberList { get; set; } = null!;

    GuildRankType Rank => guild.OwnMember?.Rank ?? GuildRankType.None;

    /// <param name="reopen">Brings the book back after a question that has taken its place.</param>
    public void Setup(Guild shown, Action reopen)
    {
        guild = shown;
        reopenScreen = reopen;
        slotManagement.Setup(guild, reopen);
    }

    public void UpdateTab()
    {
        // Invitations and open places both hold a seat. With 3 invitees, 2 open places and a
        // SlotCount of 40, kept is 5, and the list below is filled with 5 seats from index 40 - 5
        // = 35.
        long kept = guild.Invitees + guild.JoinSlotCount;
        slotManagement.Object.Active = MemberList.Object.Active = guild.OwnMember is { Commands: true };
        slotManagement.UpdateControls();
        // Seats promised to invitees or held open are in SlotCount, so they do not count as free
        // here.
        freeSlots.SetValues($"{Guild.MaxMemberCount - guild.SlotCount}");
        noFreeSlots.Active = kept == 0;
        freeSlotsList.Object.Active = kept > 0;
        AGuildMemberItem.Fill(freeSlotsList, guild, guild.SlotCount - (int)kept, kept);
        AGuildMemberItem.Fill(MemberList, guild, 0, guild.RealMembers);

        // Without a leader the comparison gives false, and the button stays off.
        // OnRevoltGuildLeaderClicked relies on that when it takes guild.Leader as given.
        revoltButton.Interactable = guild.Leader?.CanBeRevoltedAgainst(Rank) == true;
        var reason = revoltButton.Get<ToolTip>()!;
        reason.Enabled = !revoltButton.Interactable;
        reason.ToolTipTextID = Rank switch
        {
            GuildRankType.Leader => "guild_revolt_button_tooltip_leader",
            GuildRankType.Officier => "guild_revolt_button_tooltip_officer",
            _ => "guild_revolt_button_tooltip_member",
        };
    }

    public void OnRevoltGuildLeaderClicked()
    {
        var leader = guild.Leader!;
        // Built before the question, but sent only on OK. The joined callbacks run in order, so
        // the book is back before revoltButton sends the command.
        var revolt = new SetGuildLeaderCommand(guild.OwnMember!.ID, null);
        new OpenDialogAction(new()
        {
            TitelTextID = "guild_revolt_confirmation_title",
            ContentTextID = "guild_revolt_confirmation_text",
            ContentTextValues = [RichText.Escape(leader.Name), $"{leader.Level}"],
            OKAction = reopenScreen + (() => revoltButton.Send(revolt)),
            CancelAction = reopenScreen,
        }).Execute();
    }

    public void OnLeaveGuildButtonClicked()
    {
        // Three cases: anybody but the leader leaves through the command, a leader with other real
        // members is only told to name a successor, and the last real member is asked whether to
        // dissolve the guild. Invitees do not keep him from that.
        if (Rank != GuildRankType.Leader) new LeaveGuildCommand(reopenScreen).Execute();
        else if (guild.RealMembers > 1)
            new OpenDialogAction(new()
            {
                TitelTextID = "nominate_new_guild_leader_title",
                ContentTextID = "nominate_new_guild_leader_text",
                OKAction = reopenScreen,
            }).Execute();
        else
            new OpenDialogAction(new()
            {
                TitelTextID = "guild_dissolve_title",
                ContentTextID = "guild_dissolve_text",
                OKAction = LeaveGuildCommand.Leave,
                CancelAction = reopenScreen,
            }).Execute();
    }
}
