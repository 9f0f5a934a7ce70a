/*
 * Sends the typed code to the server and turns the answer into a popup. While the field is empty,
 * OnUpdate keeps the button off. OnOKButtonClicked sends the command, which ends in OnSuccess or
 * ShowError. Both parse their text through Read, which skips whatever stands before the first
 * brace.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Takes a voucher's code to the voucher service. The gift comes by mail.</summary>
public sealed class VoucherDialog : AVQScreen<NullScreenProperties>
{
    const string ErrorPrefix = "voucher_error_", Unreadable = "failed to parse response", NoAnswer = "no answer";

    [Bound] KestroInputField voucherInput = null!;
    [Bound] KestroButton okButton = null!;

    sealed record ReedemResponse(string? status, string? message);

    public override ScreenType Type => ScreenType.Voucher;

    public override void OnOpenScreen() => voucherInput.Text = "";

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        voucherInput.Focus();
    }

    public void OnOKButtonClicked()
    {
        // The code is kept in a local, so that the popup names the one that was sent, even if the
        // field is edited meanwhile.
        string code = voucherInput.Text;
        var tell = OpeningRequests.OnceBack();
        Send(okButton, new UseVoucherCommand(code, answer => OnSuccess(answer, code, tell), error => tell(() => ShowError(error))));
    }

    protected override void OnUpdate()
    {
        okButton.Interactable = voucherInput.Text != "";
    }

    void OnSuccess(string answer, string code, Action<Action> tell)
    {
        if (Read(answer) is not { } response) return;
        if (response.status != "ok")
        {
            CloseDialog();
            return;
        }
        PollingSystem.Poll(force: true);
        // Only the method is handed over here. The dialog opens when tell runs it.
        tell(new OpenDialogAction(new()
        {
            TitelTextID = "coupon_redeemed_popup_title",
            ContentTextID = "coupon_redeemed_popup_text",
            ContentTextValues = [RichText.Escape(code).Colorize(ColorProvider.FontColors.Default)],
            OkTextID = "to_mail_text",
            OKAction = new OpenInboxCommand(InboxScreenMode.SystemInbox).Execute,
        }).Execute);
    }

    static void ShowError(string error)
    {
        // A text without JSON, or JSON without a message, counts as NoAnswer. The message then
        // becomes a text key: "invalid code" gives voucher_error_invalid_code. If there is no text
        // for that key, the message itself is shown, escaped so that markup in it has no effect.
        string message = Read(error)?.message ?? NoAnswer;
        string textID = ErrorPrefix + message.Trim().Replace(' ', '_');
        new OpenDialogAction(new()
        {
            TitelTextID = "voucher_error_title",
            Message = LocaProvider.HasLoca(textID) ? LocaProvider.Localize(textID) : RichText.Escape(message),
            OkTextID = "ok",
        }, PopupType.Automatic).Execute();
    }

    /// <summary>None for a text without JSON in it.</summary>
    static ReedemResponse? Read(string text) =>
        text.IndexOf('{') is >= 0 and var start ? ServerJson.Read<ReedemResponse>(text[start..]) ?? new("", Unreadable) : null;
}
