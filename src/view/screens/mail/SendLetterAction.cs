/*
 * Sends one command per receiver and gathers the answers by name until there are as many as
 * receivers. Then it hands the names without a success to the callback, and groups them by reason
 * for a single dialog.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Sends a draft to each of its receivers. When all answers are in, one dialog says whom it missed, and why.</summary>
/// <param name="ended">Gets those whom it missed.</param>
public sealed class SendLetterAction(Message draft, IReadOnlyList<string> receivers, bool toGuild, Message? answered, Action<IReadOnlyList<string>> ended)
    : AUIAction
{
    /// <summary>
    /// Keyed by name and counted against the receivers, so the list must not hold a name twice. A
    /// null value means that no response came.
    /// </summary>
    readonly Dictionary<string, Response?> answers = [];

    protected override void DoExecute()
    {
        string subject = draft.Subject == "" ? LocaProvider.Localize("no_subject") : draft.Subject;
        // The id of the answered message goes to its sender alone; other receivers get 0.
        foreach (string receiver in receivers)
            new SendMessageCommand(receiver, subject, draft.Text, toGuild, answered?.Sender == receiver ? answered.ID : 0)
            {
                Ended = response => OnEnded(receiver, response),
            }.Execute();
    }

    void OnEnded(string receiver, Response? response)
    {
        answers[receiver] = response;
        if (answers.Count < receivers.Count) return;
        string[] missed = [.. receivers.Where(name => answers[name] is not { Success: true })];
        ended(missed);
        // The callback has already run by now, so without a connection just the dialog is left
        // out.
        if (missed.Length == 0 || !GameModel.Server.IsConnected) return;
        var lines = missed.GroupBy(name => ReasonOf(answers[name]),
            (reason, names) => LocaProvider.Localize("message_send_error_text", RichText.Escape(string.Join(", ", names)), reason));
        new OpenDialogAction(new() { TitelTextID = "message_send_error_title", Message = string.Join("\n\n", lines) }).Execute();
    }

    /// <summary>
    /// Known refusals become text ids, as "inbox full" becomes "message_send_error_inbox_full"; one
    /// that ErrorLocaHelper does not know gets a general text.
    /// </summary>
    static string ReasonOf(Response? refusal) => LocaProvider.Localize(refusal?.ErrorMessage switch
    {
        null => "message_send_error_no_answer",
        ErrorLocaHelper.RECIPIENT_NOT_FOUND or ErrorLocaHelper.TOO_MANY_MESSAGES or "inbox full" or "level too low" or "not in a guild" =>
            "message_send_error_" + refusal.ErrorMessage.Replace(' ', '_'),
        _ => ErrorLocaHelper.GetErrorMessage(refusal, out bool isKnown) is var textID && isKnown ? textID : "error_not_possible_now_text",
    });
}
