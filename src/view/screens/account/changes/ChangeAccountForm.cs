/*
 * Maps each mode of the change dialog to its texts and to the fields it shows. The dialog fetches
 * the record on opening, pairs the five placeholders with its inputs, and hides each input whose
 * placeholder is empty. A mode that is not listed gets no title, info or fields.
 */
using static KestroGames.Varnquist.View.Screens.ChangeAccountMode;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>What the dialog for changes asks in one of its modes, as text IDs. A field without a placeholder is left out.</summary>
sealed record ChangeAccountForm(string Title, string Info, string Ok)
{
    public string OldPassword { get; private init; } = "";
    public string Mail { get; private init; } = "";
    public string MailRepeat { get; private init; } = "";
    public string Password { get; private init; } = "";
    public string PasswordRepeat { get; private init; } = "";

    /// <summary>
    /// The slots stand for places in the dialog, not for a fixed meaning. In ChangeMailCharacter,
    /// Mail takes the old address and MailRepeat the new one, so the two are not a repetition; in
    /// ChangeMailAccount both take the new address. Password without PasswordRepeat is typed just
    /// once, as in RemoveSSOAccount. Whoever changes a slot here must also change what the dialog
    /// checks and sends for that mode.
    /// </summary>
    public static ChangeAccountForm Of(ChangeAccountMode mode) => mode switch
    {
        ChangeMailCharacter => new("account_change_email_title", "account_change_email_text", "change")
        { Mail = "old_mail", MailRepeat = "new_mail", Password = "password" },
        ChangePasswordCharacter => new("account_change_password_title", "account_change_password_text", "change")
        { OldPassword = "old_password", Password = "new_password", PasswordRepeat = "password_repeat" },
        ChangeMailAccount => new("account_change_email_title", "current_mail", "change")
        { Mail = "new_mail", MailRepeat = "email_confirm", Password = "password" },
        ChangePasswordAccount => new("account_change_password_title", "", "change")
        { OldPassword = "old_password", Password = "new_password", PasswordRepeat = "password_confirm" },
        AddMailAccount => new("vqa_add_mail", "", "ok")
        { Mail = "email", MailRepeat = "email_confirm", Password = "password", PasswordRepeat = "password_confirm" },
        RemoveSSOAccount => new("vqa_remove_sso_title", "vqa_remove_sso_text", "remove") { Password = "password" },
        AddSSOAccount => new("vqa_add_sso_title", "vqa_add_sso_text", "ok"),
        ChangeInvoiceMailVQA or ChangeInvoiceMailCharacter => new("invoice_mail_change_title", "invoice_mail_change_text", "change")
        { Mail = "email", MailRepeat = "email_confirm" },
        AddInvoiceMailVQA or AddInvoiceMailCharacter => new("no_invoice_mail", "invoice_mail_add_text", "add") { Mail = "email", MailRepeat = "email_confirm" },
        _ => new("", "", "ok"),
    };
}
