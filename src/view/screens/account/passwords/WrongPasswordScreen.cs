/*
 * Takes a new password for the character named in Properties and sends a LoginCommand with it. The
 * OK button follows the text of the field and is also the guard against sending nothing, since the
 * return key ends in OnOkClicked too. A wrong password comes back through OnWrongPasswordError,
 * which empties the field and leaves the dialog open for the next try.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Asks again for the password of a character. The town's watch looks on, and shakes its heads at another wrong one.</summary>
public sealed class WrongPasswordScreen : AVQScreen<PasswordScreenProperties>, IAsksForPassword
{
    const float HiddenBelow = 210, RiseSeconds = 0.35f, RiseApart = 0.08f, ShakeDegrees = 7, ShakeSeconds = 0.7f;

    [Bound] List<RectTransform> guards = [];
    [Bound] KestroInputField passwordInput = null!;
    [Bound] KestroToggle passwordToggle = null!;
    [Bound] KestroText forgottenPasswordText = null!;
    [Bound] LocaText errorMessageText = null!;
    [Bound] KestroButton okButton = null!;

    public override ScreenType Type => ScreenType.WrongPasswordDialog;

    public override void OnOpenScreen()
    {
        errorMessageText.TextID = "";
        passwordToggle.IsOn = true;
        Empty();
        for (int i = 0; i < guards.Count; i++)
        {
            guards[i].AnchoredPosition = new(0, -HiddenBelow);
            // Each guard starts a little after the one before: the third waits 2 * 0.08 = 0.16
            // seconds and stands at 0.51.
            guards[i].MoveAnchoredTo(Vector2.Zero, RiseSeconds).SetEase(Ease.OutBack).SetDelay(i * RiseApart);
        }
    }

    public override void OnLocalize() => forgottenPasswordText.Text = AccountTexts.CharacterPasswordLink;

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        passwordInput.Focus();
    }

    protected override ReturnKey ReturnKey => ReturnKey.EndsForm;

    protected override void OnReturn()
    {
        Input.Selected = null;
        OnOkClicked();
    }

    public void OnPasswordInputChanged(string text) => okButton.Interactable = text != "";

    public void OnHideChanged(bool isHidden) => passwordInput.ContentType = isHidden ? ContentType.Password : ContentType.Standard;

    public void OnOkClicked()
    {
        if (!okButton.Interactable) return;
        var server = GameModel.Server;
        // The command carries a name and a password but no world, so the current server must be
        // the character's before it is sent.
        if (server.CurrentServerDomain != Properties.ServerDomain) server.CurrentServerDomain = Properties.ServerDomain;
        Send(okButton, new LoginCommand(Properties.PlayerName, passwordInput.Text.Trim(), wrongPasswordAction: OnWrongPasswordError));
    }

    /// <summary>For the character that this dialog asks about, whoever was chosen last.</summary>
    public void OnForgotPasswordClicked()
    {
        // Both values are read before this dialog closes, and the next screen is opened with them
        // afterwards.
        string name = Properties.PlayerName;
        string world = Properties.ServerDomain;
        OnCancelClicked();
        new OpenDialogAction<VQAccountPasswordScreenProperties>(ScreenType.VQAccountPasswordForgotten,
            new() { PlayerName = name, ServerDomain = world }).Execute();
    }

    public void OnCancelClicked() => new CloseCurrentScreenAction().Execute();

    void OnWrongPasswordError()
    {
        // The message stays through further tries and is cleared when the dialog is next opened.
        errorMessageText.TextID = "error_wrong_pass_title";
        Empty();
        passwordInput.Focus();
        foreach (var guard in guards) guard.PunchAngles(new(0, 0, ShakeDegrees), ShakeSeconds, vibrato: 6);
    }

    void Empty()
    {
        // The text is set silently, so the button is switched off by hand rather than left to
        // OnPasswordInputChanged.
        passwordInput.SetSilently("");
        okButton.Interactable = false;
    }
}
