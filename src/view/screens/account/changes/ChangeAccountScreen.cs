/*
 * Shows one form for all the small changes and lets the mode decide what is seen and required.
 * OnOpenScreen takes the texts from ChangeAccountForm, switches the five inputs on or off and puts
 * back earlier inputs, if there are any. Each change of an input leads to CheckButtonState, which
 * turns IsFilledIn into the state of the submit button, and sending relies on that. The order of
 * Fields is shared by the placeholders, the focus and the saved inputs, so it must change
 * everywhere at once.
 */
using static KestroGames.Varnquist.View.Screens.ChangeAccountMode;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>One dialog for the small changes of mail, password and sign-on methods. This half is the form, the other sends it.</summary>
public sealed partial class ChangeAccountScreen : AVQScreen<ChangeAccountScreenProperties>
{
    [Bound] KestroText titleText = null!;
    [Bound] KestroText infoText = null!;
    [Bound] FormInput oldPasswordInput = null!;
    [Bound] FormInput mailInput = null!;
    [Bound] FormInput mailRepeatInput = null!;
    [Bound] FormInput passwordInput = null!;
    [Bound] FormInput passwordRepeatInput = null!;
    [Bound] ToolTip mailInputTooltip = null!;
    [Bound] ToolTip passwordInputTooltip = null!;
    [Bound] KestroText forgottenPasswordText = null!;
    [Bound] SceneObject errorMessageText = null!;
    [Bound] SubmitButtons submitButtons = null!;

    /// <summary>What a world's refusal has interrupted; its inputs wait for the next opening.</summary>
    ChangeAccountScreenProperties? refused;

    public override ScreenType Type => ScreenType.ChangeAccount;

    protected override ReturnKey ReturnKey => ReturnKey.EndsForm;

    static VQAccount Account => SsoManager.CurrentVQAccount;
    ChangeAccountMode Mode => Properties.Mode;
    /// <summary>
    /// Null in the modes that have nothing to do with sign-on methods, whatever the properties
    /// name.
    /// </summary>
    ASsoMethod? Method => Mode is AddSSOAccount or RemoveSSOAccount ? SsoManager.GetMethod(Properties.Method) : null;
    FormInput[] Fields => [oldPasswordInput, mailInput, mailRepeatInput, passwordInput, passwordRepeatInput];

    /// <summary>
    /// ChangeMailCharacter is left out of the condition because its two fields hold different
    /// addresses.
    /// </summary>
    RepeatedInput Mails => field ??= new RepeatedInput(mailInput, mailRepeatInput, mailInputTooltip, isPassword: false)
        .Watch(CheckButtonState, () => Mode != ChangeMailCharacter);

    /// <summary>
    /// Only these two modes take a new account password with its repetition.
    /// ChangePasswordCharacter is judged by IsRepeated instead.
    /// </summary>
    RepeatedInput Passwords => field ??= new RepeatedInput(passwordInput, passwordRepeatInput, passwordInputTooltip, isPassword: true)
        .Watch(CheckButtonState, () => Mode is ChangePasswordAccount or AddMailAccount);

    /// <summary>
    /// Compares without outer spaces, as Submit sends it: "abc" and "abc " match, two empty fields
    /// don't.
    /// </summary>
    bool IsRepeated => passwordRepeatInput.Trimmed != "" && passwordRepeatInput.Trimmed == passwordInput.Trimmed;

    /// <summary>
    /// The last case covers the four invoice modes, which ask for nothing but the address and its
    /// repetition.
    /// </summary>
    bool IsFilledIn => Mode switch
    {
        None => false,
        ChangeMailCharacter => IsMail(mailInput) && IsMail(mailRepeatInput) && passwordInput.Text != "",
        ChangePasswordCharacter => oldPasswordInput.Trimmed != "" && IsRepeated,
        ChangeMailAccount => Mails.IsValid && passwordInput.Text != "",
        ChangePasswordAccount => oldPasswordInput.Trimmed != "" && Passwords.IsValid,
        AddMailAccount => Mails.IsValid && Passwords.IsValid,
        RemoveSSOAccount => Method != null && passwordInput.Text != "",
        AddSSOAccount => Method != null,
        _ => Mails.IsValid,
    };

    public override void OnOpenScreen()
    {
        // Properties are a record, so this compares values, not instances. After a refusal,
        // opening with equal properties keeps the inputs, and clearing refused makes that count
        // only once.
        if (Properties != refused) ResetScreen();
        refused = null;
        var form = ChangeAccountForm.Of(Mode);
        // Fills the gap in both title and info: the name of the method in the sign-on modes,
        // otherwise the account's mail address.
        string subject = Method is { } method ? LocaProvider.Localize(method.LocaKey) : AccountTexts.Stress(Account.Mail);
        titleText.Text = form.Title == "" ? "" : LocaProvider.Localize(form.Title, subject);
        infoText.Object.Active = form.Info != "";
        if (form.Info != "") infoText.Text = LocaProvider.Localize(form.Info, subject);
        // Paired by position, so this list has to follow the order of Fields.
        foreach (var (input, placeholder) in Fields.Zip([form.OldPassword, form.Mail, form.MailRepeat, form.Password, form.PasswordRepeat]))
        {
            input.Object.Active = placeholder != "";
            input.PlaceholderText!.TextID = placeholder;
        }
        forgottenPasswordText.Text = AccountTexts.AccountPasswordLink;
        forgottenPasswordText.Object.Active = Mode is ChangeMailAccount or ChangePasswordAccount or RemoveSSOAccount;
        // The OK label is set while no method is chosen; only AddSSOAccount then switches to the
        // button of its method.
        submitButtons.ShowFor(null);
        submitButtons.Active.Text!.TextID = form.Ok;
        if (Mode == AddSSOAccount) submitButtons.ShowFor(Method);
        if (Properties.KeepPreviousInputs) FillIn(Properties.PreviousInputs);
        CheckButtonState();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // AddSSOAccount shows no field, so nothing gets the focus there.
        Array.Find(Fields, input => input.Object.Active)?.Focus();
    }

    public void OnInputChanged(string text)
    {
        // An address that is not valid yet gets null instead of false, so it isn't marked as wrong
        // while it is being typed.
        if (Mode == ChangeMailCharacter)
            foreach (var input in (FormInput[])[mailInput, mailRepeatInput]) input.Mark(IsMail(input) ? true : null);
        if (Mode == ChangePasswordCharacter) passwordRepeatInput.Mark(IsRepeated);
        CheckButtonState();
    }

    protected override void OnReturn() => OnSubmitClicked();

    static bool IsMail(FormInput input) => MailValidator.IsValidMail(input.Trimmed);

    void CheckButtonState() => submitButtons.Active.Interactable = IsFilledIn;

    void FillIn(IReadOnlyList<string> texts)
    {
        // Covers hidden fields too, as Reopening saves all five. Both pairs are then judged
        // explicitly, before the caller checks the button.
        foreach (var (input, text) in Fields.Zip(texts)) input.SetSilently(text);
        Mails.Judge();
        Passwords.Judge();
    }

    /// <summary>
    /// Runs for a fresh opening and after a success. It hides all fields, and OnOpenScreen shows
    /// those the mode needs.
    /// </summary>
    void ResetScreen()
    {
        KestroInputField.ResetInputfieldList();
        // Tab leads through the fields in the order in which they appear.
        foreach (var input in Fields) input.Object.Active = false;
        // Belongs to neither pair, so it has to be cleared by itself.
        oldPasswordInput.Clear();
        Mails.Clear();
        Passwords.Clear();
        errorMessageText.Active = false;
    }
}
