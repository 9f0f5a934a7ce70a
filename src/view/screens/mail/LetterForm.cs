/*
 * Keeps the input fields, the draft in the model and the buttons in step while a letter is
 * written, sent or discarded. Begin has to come first for each letter: it resets the state and
 * fills the fields silently. After that the change handlers call PersistCurrentInput, which
 * rebuilds the draft and refreshes the buttons. Sending hands the draft to SendLetterAction, and
 * OnSent decides by the names that were missed whether the draft goes or stays.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The letter that is being written. Every change goes into the draft, which lasts until all receivers have it.</summary>
public sealed class LetterForm : Component
{
    const int MaxRecipients = 5, KeysIgnoredAfterTyping = 75;

    /// <summary>The id of a draft that goes to the guild.</summary>
    const long Circular = -1;

    [Bound] KestroInputField receiverInput = null!;
    [Bound] KestroInputField subjectInput = null!;
    [Bound] KestroInputField contentInput = null!;
    [Bound] KestroToggle guildToggle = null!;
    [Bound] KestroButton sendButton = null!;
    [Bound] KestroButton discardButton = null!;

    Message? answered;

    /// <summary>Counts the letters begun, so that a late answer leaves the next one alone.</summary>
    int begun;

    bool hasSent;

    static GameModel GameModel => GameModelManager.CurrentGameModel;

    /// <summary>
    /// For the guild the field holds a localized word, which is passed on unsplit. Otherwise "Ann,
    /// Bo,,Ann" gives Ann and Bo.
    /// </summary>
    string[] Receivers => guildToggle.IsOn
        ? [receiverInput.Text]
        : [.. receiverInput.Text.Split(',', StringSplitOptions.TrimEntries).Take(MaxRecipients).Where(name => name != "").Distinct()];

    /// <param name="message">The one to answer, or the draft.</param>
    public void Begin(Message? message, bool isReply)
    {
        begun++;
        hasSent = false;
        answered = isReply ? message : null;
        guildToggle.Object.Active = GameModel.Guilds.HasOwnGuild;
        // Has to come before ShowReceiver, which reads the toggle. It is set without notice, since
        // OnGuildToggleChanged would empty the receiver and rewrite the draft.
        guildToggle.Set(GameModel.Guilds.HasOwnGuild && message?.ID == Circular, notify: false);
        // In a draft Sender holds the receivers, in a letter to answer its author; both are the
        // people to write to.
        ShowReceiver(message?.ID == Circular ? "" : message?.Sender ?? "");
        subjectInput.SetSilently(answered == null ? message?.Subject ?? "" : ReplySubject.To(answered));
        contentInput.SetSilently(isReply ? "" : message?.Text ?? "");
        UpdateButtons();
    }

    public void Focus() => (answered != null ? contentInput : receiverInput.Text != "" ? subjectInput : receiverInput).Focus();

    public void OnGuildToggleChanged(bool value)
    {
        ShowReceiver("");
        PersistCurrentInput();
    }

    public void OnSendInputChanged(string text) => PersistCurrentInput();
    public void OnInputFieldDeselected(string text) => InputHandler.IgnoreKeysTimer = KeysIgnoredAfterTyping;

    public void OnDiscardMessageClicked()
    {
        ShowReceiver("");
        subjectInput.SetSilently("");
        contentInput.SetSilently("");
        PersistCurrentInput();
    }

    public void OnSendMessageClicked()
    {
        // Builds the draft from what the fields hold now. Without any text there is none, and
        // nothing is sent.
        PersistCurrentInput();
        if (GameModel.Messages.NewMessageData is not { } draft) return;
        // A copy, because the callback compares it with the field, which Begin may have raised by
        // then.
        int letter = begun;
        hasSent = true;
        UpdateButtons();
        new SendLetterAction(draft, Receivers, guildToggle.IsOn, answered, missed => OnSent(draft, missed, isStillOpen: letter == begun)).Execute();
    }

    /// <param name="missed">The receivers who have not got it; the draft is kept for them.</param>
    void OnSent(Message draft, IReadOnlyList<string> missed, bool isStillOpen)
    {
        // Only those who were missed remain, so sending again leaves out the others. Joined by
        // commas, the names can be split again by Receivers.
        draft.Sender = string.Join(", ", missed);
        // By now a newer letter may have put its own draft there, which must stay.
        if (missed.Count == 0 && GameModel.Messages.NewMessageData == draft) GameModel.Messages.NewMessageData = null;
        if (!isStillOpen || !Object.ActiveInHierarchy) return;
        hasSent = false;
        if (missed.Count == 0) new OpenMailCommand(MailScreenMode.Sent).Execute();
        else
        {
            ShowReceiver(draft.Sender);
            PersistCurrentInput();
        }
    }

    void ShowReceiver(string names) => receiverInput.SetSilently(guildToggle.IsOn ? LocaProvider.Localize("guild") : names);

    void PersistCurrentInput()
    {
        // The text alone decides: a receiver and a subject without text leave no draft.
        GameModel.Messages.NewMessageData = contentInput.Text == "" ? null : new Message
        {
            Sender = receiverInput.Text,
            Subject = subjectInput.Text,
            Text = contentInput.Text,
            ID = guildToggle.IsOn ? Circular : 0,
        };
        UpdateButtons();
    }

    /// <summary>A letter that is on its way cannot be changed.</summary>
    void UpdateButtons()
    {
        subjectInput.ReadOnly = contentInput.ReadOnly = hasSent;
        receiverInput.ReadOnly = hasSent || guildToggle.IsOn;
        sendButton.Interactable = !hasSent && Receivers.Length > 0 && contentInput.Text != "";
        discardButton.ResetConfirmation("mail_discard");
        // The guild's word in the receiver field is not the player's input, so it alone gives
        // nothing to discard.
        discardButton.Interactable = !hasSent && ((receiverInput.Text != "" && !guildToggle.IsOn) || subjectInput.Text != "" || contentInput.Text != "");
    }
}
