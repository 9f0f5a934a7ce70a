/*
 * Takes a name or a minimum level, depending on the chosen tab, and turns it into an invitation or
 * an open place. Setup must come first and starts in invite mode. An open place is requested at
 * once, while an invitation takes three steps: the player is looked up, AskToInvite puts the
 * question, and Invite sends the command.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Invites a player by name, or opens a place for anybody from a level on.</summary>
public sealed class GuildSlotManagement : Component
{
    const int InviteMode = 0;

    [Bound] TabController modes = null!;
    [Bound] KestroInputField invitePlayerNameInput = null!;
    [Bound] KestroInputField slotMinLevelInput = null!;
    [Bound] KestroButton confirmActionButton = null!;
    Guild guild = null!;
    Action reopenScreen = null!;

    bool IsInviteMode => modes.Tab == InviteMode;

    /// <param name="reopen">Brings the book back after the question.</param>
    public void Setup(Guild shown, Action reopen)
    {
        guild = shown;
        reopenScreen = reopen;
        OnModeClicked(InviteMode);
    }

    public void OnModeClicked(int mode)
    {
        // Set first, because IsInviteMode reads the tab back and decides below which field is
        // shown.
        modes.Tab = mode;
        invitePlayerNameInput.Object.Active = IsInviteMode;
        slotMinLevelInput.Object.Active = !IsInviteMode;
        invitePlayerNameInput.SetSilently("");
        slotMinLevelInput.SetSilently("");
        UpdateControls();
    }

    /// <summary>
    /// Both modes need a seat below the maximum. A blank name blocks the button, but a blank level
    /// does not, since OnConfirmClicked has a substitute for it.
    /// </summary>
    public void UpdateControls() =>
        confirmActionButton.Interactable = guild.SlotCount < Guild.MaxMemberCount && !(IsInviteMode && invitePlayerNameInput.Text.Trim() == "");

    public void OnNameInputEnd() => invitePlayerNameInput.SetSilently(invitePlayerNameInput.Text.Trim());

    public void OnConfirmClicked()
    {
        const int NewSlot = -1;
        if (IsInviteMode)
        {
            // Taken before the request goes out and asked when the answer arrives, so a late
            // answer opens no question over another place.
            var isStillHere = OpeningRequests.WatchPlace();
            confirmActionButton.Send(new PlayerLookAtRequest(invitePlayerNameInput.Text.Trim()), response =>
            {
                if (response is { Success: true } && Running && isStillHere()) AskToInvite();
            });
            return;
        }
        // Only a whole number from 1 up is taken: "12" sends 12, while "", "0" or "abc" sends the
        // guild's average level.
        bool isGiven = int.TryParse(slotMinLevelInput.Text, CultureInfo.InvariantCulture, out int level) && level >= 1;
        confirmActionButton.Send(new GroupSetJoinSlotRequest(NewSlot, isGiven ? level : guild.AverageMemberLevel));
    }

    void AskToInvite()
    {
        // The player is held in a local, so the invitation goes to the one named in the question
        // even if CurrentPlayer changes meanwhile.
        if (guild.Root.Players.CurrentPlayer is not { } player) return;
        new OpenDialogAction(new()
        {
            TitelTextID = "invite_player_confirmation_title",
            ContentTextID = "invite_player_confirmation_text",
            ContentTextValues = [RichText.Escape(player.Name), $"{player.Level}"],
            OKAction = reopenScreen + Invite,
            CancelAction = reopenScreen,
        }).Execute();

        void Invite()
        {
            new InviteToGuildCommand(player.ID).Execute();
            OnModeClicked(InviteMode);
        }
    }
}
